/** Replaces the release's script by the one of page.ts, which lets tests see and control the game. */
import { statSync } from "node:fs";
import type { Page } from "@playwright/test";
import { build } from "esbuild";
import type { Plugin } from "vite";
import { wrapScript } from "../../../sandbox/miniGame/serve";
import { filesOf } from "../../../tools/content/files";
import { seededRandom } from "../../../tools/play/seededRandom";
import { UserError } from "../../../tools/run/basics.mjs";
import { bundleScript } from "../../../tools/run/hosts/bundleScript";
import { BUILD_FOLDER, serveRelease } from "../serve";

const ENTRY = "tests/browser/player/page.ts";
const SCRIPT = /\/assets\/index-[^/]*\.js$/;
const type = "text/javascript";
/** Loading time of pictures when they are to come late. */
const [MIN_DELAY_MS, MAX_DELAY_MS] = [200, 3000];

async function bundle(entry: string) {
  const { outputFiles } = await build({ entryPoints: [entry], bundle: true, format: "esm", write: false });
  return outputFiles[0].text;
}

/** Replaces the script of mini-games, which gets two things of the page that it wouldn't see otherwise. */
export async function useTestScriptInMiniGames(page: Page) {
  const { code } = await bundleScript(ENTRY);
  const script = wrapScript("noboat.js", Buffer.from(code)).replace(
    "{",
    "{ Object.assign(scope, { pageOfMiniGame: window, MessageChannel });",
  );
  await page.route(/\/noboat\.js$/, (route) => route.fulfill({ contentType: type, body: script }));
}

/** Replaces the script on one page of a test. `entry`: a script that adds something to the usual one. */
export async function useTestScript(page: Page, entry = ENTRY) {
  const body = await bundle(entry);
  await page.route(SCRIPT, (route) => route.fulfill({ contentType: type, body }));
}

/** Throws unless there is a release with the present screens: the script is built from the present code, which needs them. */
function checkRelease() {
  const builtAt = statSync(`${BUILD_FOLDER}/site/index.html`, { throwIfNoEntry: false })?.mtimeMs;
  if (!builtAt) throw new UserError("There is no release to play: npm run build makes it.");
  const screens = ["content/ui", "src/ui/bindings"].flatMap(filesOf);
  if (screens.some((file) => statSync(file).mtimeMs > builtAt))
    throw new UserError("The release is older than its screens: npm run build makes it anew.");
}

/** Serves the release with the replaced script to any browser. With a `delaySeed` pictures come late. */
export async function serveWithTestScript(delaySeed: number | null = null) {
  checkRelease();
  const body = await bundle(ENTRY);
  const nextRandom = delaySeed === null ? null : seededRandom(delaySeed);
  const replaceScript: Plugin = {
    name: "replaceScript",
    configurePreviewServer({ middlewares }) {
      middlewares.use(({ url = "" }, reply, next) => {
        const [path] = url.split("?");
        if (SCRIPT.test(path)) reply.setHeader("Content-Type", type).end(body);
        else if (nextRandom && /\.(png|jpg|webp|zip)$/.test(path))
          setTimeout(next, MIN_DELAY_MS + nextRandom() * (MAX_DELAY_MS - MIN_DELAY_MS));
        else next();
      });
    },
  };
  return serveRelease([replaceScript]);
}
