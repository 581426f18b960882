/** Reduces the fonts to the letters that the game uses, since whole Chinese fonts take long to load. */
import subset from "subset-font";
import { getOrMake } from "./cache";
import { digest } from "./files";
import { fontNames, trueType } from "./fonts";
import type { Job } from "./job";
import { alwaysNeeded, typedByPlayers, writtenLetters } from "./letters";

/**
 * A letter that occurs less than once in this many letters of all texts, and is on no screen, goes into a second font file
 * ("Rare"), which the game doesn't wait for.
 */
const FREQUENT_ONE_IN = 18_000;

function letterSets(): Record<string, string> {
  const written = writtenLetters();
  const all = written.reduce((sum, { count }) => sum + count, 0);
  const frequent = written.filter(({ count, isOnScreen }) => count * FREQUENT_ONE_IN >= all || isOnScreen);
  const first = new Set([...alwaysNeeded, ...frequent.map(({ letter }) => letter)]);
  const rest = new Set(
    [...typedByPlayers, ...written.map(({ letter }) => letter)].filter((letter) => !first.has(letter)),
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
      for (const [suffix, text] of Object.entries(letterSets()))
        files[`res/${name}${suffix}.woff2`] = await getOrMake(digest("font", name, text), async () =>
          subset(await trueType(name), text, { targetFormat: "woff2" }),
        );
      return files;
    },
  }));
