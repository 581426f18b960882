import { readFileSync, rmSync } from "node:fs";
import sharp from "sharp";
import { defineConfig, type Plugin } from "vite";

const CONTENT = "build/content";
const LICENCES = "res/licences.txt";

export default defineConfig({
  base: "./", // a release works from any folder of a server
  publicDir: CONTENT,
  appType: "mpa", // what isn't there is a 404, not the start page
  optimizeDeps: { entries: "*.html" },
  server: {
    host: true, // also for a phone in the same network
    watch: { ignored: ["**/build/!(content)/**"] },
  },
  build: {
    outDir: "build/site",
    license: { fileName: LICENCES },
    chunkSizeWarningLimit: Number.POSITIVE_INFINITY, // nothing can be seen before all scripts are there
  },
  plugins: [firstPicture(), release()],
});

/** Puts the loading picture into the page itself, 24 dots wide: it is there before anything is loaded. */
function firstPicture(): Plugin {
  return {
    name: "first-picture",
    transformIndexHtml: {
      order: "pre", // what follows reads addresses in styles
      handler: async (page) => {
        const tiny = await sharp(`${CONTENT}/CDN/Common/Loading.webp`)
          .resize(24)
          .webp({ quality: 40 })
          .toBuffer();
        return page.replace("%FIRST_PICTURE%", `data:image/webp;base64,${tiny.toString("base64")}`);
      },
    },
  };
}

function release(): Plugin {
  return {
    name: "release",
    generateBundle: {
      order: "post",
      /** The content brings the licences of its fonts and pictures; those of the scripts go into the same file. */
      handler(_, bundle) {
        const scripts = bundle[LICENCES];
        if (scripts?.type !== "asset") throw new Error(`There is no ${LICENCES} for the scripts`);
        scripts.source = `${readFileSync(`${CONTENT}/${LICENCES}`, "utf8")}\n${scripts.source}`;
      },
    },
    /** What the content has for tests and the gallery stays at home. */
    writeBundle: ({ dir }) => rmSync(`${dir}/sandbox`, { recursive: true, force: true }),
  };
}
