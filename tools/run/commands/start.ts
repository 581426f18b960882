/** npm start: serves the game, or another page of the project, and keeps it fresh while its files change. */
import { existsSync } from "node:fs";
import { relative } from "node:path";
import { createServer, type ViteDevServer } from "vite";
import { sandbox } from "../../../sandbox/sandbox";
import { Trouble } from "../basics.mjs";
import { buildContent } from "../content";

export async function run([page = ""]: string[]) {
  const [file] = page.split("?");
  if (file && !existsSync(file))
    throw new Trouble(`There is no page ${file}, only index.html and gallery.html.`);
  await build();
  const freshContent = { name: "fresh-content", configureServer: keepFresh };
  const server = await createServer({ plugins: [freshContent, sandbox("build/sandbox")] });
  await server.listen();
  const { local = [], network = [] } = server.resolvedUrls ?? {};
  console.log(`\nOpen ${local[0]}${page}`);
  for (const address of network) console.log(`On a phone in the same network: ${address}${page}`);
  if (!page) console.log(`As on a host: ${local[0]}?host=wechat (docs/hosts.md)`);
  console.log("Ctrl-C ends it.\n");
}

let fault = "";
async function build() {
  const { good, output } = await buildContent({ show: true });
  fault = good ? "" : output;
  if (fault) console.error(fault);
}

/** Builds after each change of the content; then open pages start anew, or tell the fault and keep what they have. */
function keepFresh({ config, watcher, ws }: ViteDevServer) {
  const tell = () =>
    ws.send(fault ? { type: "error", err: { message: fault, stack: "" } } : { type: "full-reload" });
  ws.on("connection", () => fault && tell());

  let building = Promise.resolve();
  let soon: NodeJS.Timeout;
  watcher.on("all", (_, file) => {
    if (!/^(tools\/)?content\//.test(relative(config.root, file))) return;
    clearTimeout(soon); // an editor, or git, writes several at once
    soon = setTimeout(() => {
      building = building.then(build).then(tell);
    }, 50);
  });
}
