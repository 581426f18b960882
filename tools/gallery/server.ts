/** Finds the gallery that `npm run gallery` serves, or serves one. */
import { createServer } from "vite";
import { buildContent } from "../run/content";

/** Where `npm run gallery` is found, if no other server was there first. */
const USUAL = "http://localhost:5173";

export async function openServer(): Promise<{ gallery: string; close(): Promise<void> }> {
  // A server hands out files of its own project only, so this is never the gallery of another folder.
  const own = await fetch(`${USUAL}/@fs${process.cwd()}/gallery.html`).then(
    (reply) => reply.text(),
    () => "",
  );
  if (own.includes("/tools/gallery/main.ts"))
    return { gallery: `${USUAL}/gallery.html`, close: async () => {} };

  const { good, output } = await buildContent();
  if (!good) console.error(`${output}\nThe pictures show the content as it was before.`);
  const server = await createServer({
    cacheDir: "build/cache/gallery",
    logLevel: "error",
    server: { host: "127.0.0.1", hmr: false, watch: null },
  });
  await server.listen();
  return { gallery: `${server.resolvedUrls?.local[0]}gallery.html`, close: () => server.close() };
}
