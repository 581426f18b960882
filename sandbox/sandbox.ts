/**
 * Stands in for the world around the game while it is developed and tested. It is a plugin of the server that gives out
 * the page, and the page's address says what is wanted, all of it or nothing:
 *   ?host=wechat       one of the hosts, see hosts.ts
 *   &services=slow     or refused, or broken: how the game's servers answer, see services.ts
 * Releases for mini-game hosts run at addresses of their own, see miniGame/serve.ts.
 */
import { readFile } from "node:fs/promises";
import { dirname, resolve } from "node:path";
import type { Plugin, PreviewServer, ViteDevServer } from "vite";
import { miniGames, script } from "./miniGame/serve";
import { startServices } from "./services";

/** `folder` is for what the servers keep; the releases for mini-game hosts lie beside it. */
export function sandbox(folder: string): Plugin {
  const addServices = async ({ middlewares }: ViteDevServer | PreviewServer) => {
    middlewares.use(miniGames(dirname(folder)));
    const services = await startServices(folder);
    middlewares.use("/settings.json", ({ headers }, reply) => {
      const page = new URL(headers.referer ?? "http://nowhere");
      const settings = services.settings(page.searchParams.get("services") ?? "");
      reply.setHeader("Content-Type", "application/json").end(JSON.stringify(settings));
    });
  };
  return {
    name: "sandbox",
    configureServer: addServices,
    transformIndexHtml: { order: "post", handler: addHosts },

    async configurePreviewServer(server) {
      await addServices(server);
      const { root, build } = server.config;
      server.middlewares.use(async ({ url = "" }, reply, next) => {
        if (!/^\/(index\.html)?(\?|$)/.test(url)) return next();
        const page = await readFile(resolve(root, build.outDir, "index.html"), "utf8");
        reply.setHeader("Content-Type", "text/html; charset=utf-8").end(await addHosts(page));
      });
    },
  };
}

/** Before all other scripts of the page. */
async function addHosts(page: string) {
  const code = await script("sandbox/hosts.ts");
  return page.replace("<head>", () => `<head>\n<script type="module">\n${code}</script>`);
}
