/** Has the release's page run the script of page.ts in place of its own. */
import { statSync } from "node:fs";
import type { Page } from "@playwright/test";
import { build } from "esbuild";
import type { Plugin } from "vite";
import { filesOf } from "../../../tools/content/files";
import { chanceFrom } from "../../../tools/play/chance";
import { Trouble } from "../../../tools/run/basics.mjs";
import { BUILD, serveRelease } from "../serve";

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

/** The script is made of the code as it is now, which would miss parts in the screens of an older release. */
function needRelease() {
  const made = statSync(`${BUILD}/site/index.html`, { throwIfNoEntry: false })?.mtimeMs;
  if (!made) throw new Trouble("There is no release to play: npm run build makes it.");
  const screens = ["content/ui", "src/ui/bindings"].flatMap(filesOf);
  if (screens.some((file) => statSync(file).mtimeMs > made))
    throw new Trouble("The release is older than its screens: npm run build makes it anew.");
}

/** For all browsers that ask this server. With a seed for it pictures come late. */
export async function serveWatched(lateness: number | null = null) {
  needRelease();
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
