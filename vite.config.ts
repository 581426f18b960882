import { readFileSync, rmSync } from "node:fs";
import sharp from "sharp";
import { defineConfig, type Plugin } from "vite";

const CONTENT = "build/content";
const LICENCES = "res/licences.txt";

export default defineConfig({
  base: "./", // relative addresses, so that a release works from any folder of a server
  publicDir: CONTENT,
  appType: "mpa", // a missing file is a 404, not the start page
  optimizeDeps: { entries: "*.html" },
  server: {
    host: true, // also reachable for a phone in the same network
    watch: { ignored: ["**/build/!(content)/**"] },
  },
  build: {
    outDir: "build/site",
    license: { fileName: LICENCES },
    chunkSizeWarningLimit: Number.POSITIVE_INFINITY, // no warning: the game can't start before all scripts are loaded
  },
  plugins: [inlineLoadingPicture(), finishRelease()],
});

/**
 * Puts a tiny version of the loading picture (24 dots wide) into the page itself, so that it is shown before anything is
 * loaded.
 */
function inlineLoadingPicture(): Plugin {
  return {
    name: "first-picture",
    transformIndexHtml: {
      order: "pre", // before other plugins resolve the addresses in styles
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

function finishRelease(): Plugin {
  return {
    name: "release",
    generateBundle: {
      order: "post",
      /** Appends the licences of the scripts to those of fonts and pictures, which the content has. */
      handler(_, bundle) {
        const scripts = bundle[LICENCES];
        if (scripts?.type !== "asset") throw new Error(`There is no ${LICENCES} for the scripts`);
        scripts.source = `${readFileSync(`${CONTENT}/${LICENCES}`, "utf8")}\n${scripts.source}`;
      },
    },
    /** Removes the content for tests and the gallery, which a release doesn't need. */
    writeBundle: ({ dir }) => rmSync(`${dir}/sandbox`, { recursive: true, force: true }),
  };
}
