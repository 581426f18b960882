/** Serves the release and the sandbox to the tests, on a free port. */
import { type Plugin, preview } from "vite";
import { sandbox } from "../../sandbox/sandbox";

/** The folder with the release in site/: that of the test run, or the last one made. */
export const BUILD_FOLDER = process.env.GAME_BUILD ?? "build";

export default () => serveRelease();

export async function serveRelease(plugins: Plugin[] = []) {
  const server = await preview({
    plugins: [...plugins, sandbox(`${BUILD_FOLDER}/sandbox`)],
    build: { outDir: `${BUILD_FOLDER}/site` },
    preview: { host: "127.0.0.1" },
    logLevel: "warn",
  });
  process.env.GAME_ADDRESS = server.resolvedUrls?.local[0];
  return () => server.close();
}
