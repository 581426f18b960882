/** Has the release's page run the script of page.ts in place of its own. */
import type { Page } from "@playwright/test";
import { build } from "esbuild";
import type { Plugin } from "vite";
import { chanceFrom } from "../../../tools/play/chance";
import { serveRelease } from "../serve";

const ENTRY = "tests/browser/player/page.ts";
const SCRIPT = /\/assets\/index-[^/]*\.js$/;
const type = "text/javascript";
/** ms that a picture takes to come when they are late. */
const [LEAST, MOST] = [200, 3000];

async function scriptOf(entry: string) {
  const { outputFiles } = await build({ entryPoints: [entry], bundle: true, format: "esm", write: false });
  return outputFiles[0].text;
}

/** On a page of a test, which may have a script of its own that has more to tell. */
export async function watch(page: Page, entry = ENTRY) {
  const body = await scriptOf(entry);
  await page.route(SCRIPT, (route) => route.fulfill({ contentType: type, body }));
}

/** For all browsers that ask this server. With a seed for it pictures come late. */
export async function serveWatched(lateness: number | null = null) {
  const body = await scriptOf(ENTRY);
  const chance = lateness === null ? null : chanceFrom(lateness);
  const watched: Plugin = {
    name: "watched",
    configurePreviewServer({ middlewares }) {
      middlewares.use(({ url = "" }, reply, next) => {
        const [path] = url.split("?");
        if (SCRIPT.test(path)) reply.setHeader("Content-Type", type).end(body);
        else if (chance && /\.(png|jpg|webp|zip)$/.test(path))
          setTimeout(next, LEAST + chance() * (MOST - LEAST));
        else next();
      });
    },
  };
  return serveRelease([watched]);
}
