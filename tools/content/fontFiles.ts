/** Cuts the fonts to the letters that the game writes, since whole Chinese fonts take long to load. */
import subset from "subset-font";
import { remember } from "./cache";
import { digest } from "./files";
import { fontNames, trueType } from "./fonts";
import type { Job } from "./job";
import { always, typed, writtenLetters } from "./letters";

/**
 * One in so many letters of all texts. Who stands less often, and on no screen, comes in a file of its own, which nobody has
 * to wait for.
 */
const OFTEN = 18_000;

function cuts(): Record<string, string> {
  const written = writtenLetters();
  const all = written.reduce((sum, { times }) => sum + times, 0);
  const often = written.filter(({ times, isOnScreen }) => times * OFTEN >= all || isOnScreen);
  const first = new Set([...always, ...often.map(({ letter }) => letter)]);
  const rest = new Set(
    [...typed, ...written.map(({ letter }) => letter)].filter((letter) => !first.has(letter)),
  );
  const text = (letters: Set<string>) => [...letters].sort().join("");
  return { "": text(first), Rare: text(rest) };
}

export const fontJobs = (): Job[] =>
  fontNames.map((name) => ({
    name: `font: ${name}`,
    reads: ["content", "src", "tools/content/fontFiles.ts"],
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [cut, text] of Object.entries(cuts()))
        files[`res/${name}${cut}.woff2`] = await remember(digest("font", name, text), async () =>
          subset(await trueType(name), text, { targetFormat: "woff2" }),
        );
      return files;
    },
  }));
