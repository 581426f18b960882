/** Cuts the fonts to the letters that the game writes, since whole Chinese fonts take long to load. */
import subset from "subset-font";
import { remember } from "./cache";
import { digest } from "./files";
import { fontNames, trueType } from "./fonts";
import type { Job } from "./job";
import { always, writtenLetters } from "./letters";

export const fontJobs = (): Job[] =>
  fontNames.map((name) => ({
    name: `font: ${name}`,
    reads: ["content", "src", "tools/content/fontFiles.ts"],
    async make() {
      const letters = new Set([...always, ...writtenLetters().map(({ letter }) => letter)]);
      const text = [...letters].sort().join("");
      const font = await remember(digest("font", name, text), async () =>
        subset(await trueType(name), text, { targetFormat: "woff2" }),
      );
      return { [`res/${name}.woff2`]: font };
    },
  }));
