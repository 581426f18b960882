/** Uses the server of `npm run gallery` if it is running, or else starts one. */
import { createServer } from "vite";
import { buildContent } from "../run/content";

/** Address of `npm run gallery`, unless another server has taken the port. */
const DEFAULT_URL = "http://localhost:5173";

export async function openServer(): Promise<{ gallery: string; close(): Promise<void> }> {
  // A server only gives out files of its own project: a reply shows that it serves this folder, and not another checkout.
  const own = await fetch(`${DEFAULT_URL}/@fs${process.cwd()}/gallery.html`).then(
    (reply) => reply.text(),
    () => "",
  );
  if (own.includes("/tools/gallery/main.ts"))
    return { gallery: `${DEFAULT_URL}/gallery.html`, close: async () => {} };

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
