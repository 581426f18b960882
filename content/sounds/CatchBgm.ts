/**
 * For whatever falls from the sky: drops on a marimba, a little quicker than anybody can run. They come from above, so the
 * tune goes down the stairs.
 *
 * tools/content/audio/signs.ts tells how to read the lines.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const quick = "v . v ^ v ^ v ^";
const patter = "x x x x x x x x";

const first: Section = {
  chords: "C | G7",
  marimba: "C6 . . . G5 . . . | D6 . . B5 . . G5 .",
  shaker: patter,
};

const shower: Section = {
  chords: "C | Am | Dm7 | G7 | C | Am | Dm7 | G7",
  marimba: `
    C6 . G5 . E5 . C5 .   | A5 . E5 . C5 . A4 .   | F5 . D5 . A4 . D5 .   | G5 . F5 . D5 . B4 .  |
    C6 . G5 E5 . C5 . E5  | A5 . E5 C5 . A4 . C5  | D5 F5 A5 . F5 . D5 .  | G5 - . B5 . D6 . .`,
  ukulele: quick,
  bass: `
    C3 - . . G2 - . .     | A2 - . . E2 - . .     | D3 - . . A2 - . .     | G2 - . . B2 - . .    |
    C3 - . . G2 - . .     | A2 - . . E2 - . .     | D3 - . . A2 - . .     | G2 - . . B2 - . .`,
  shaker: patter,
};

/** One looks up for a moment. */
const above: Section = {
  chords: "F | C | D7 | G7",
  kalimba: "A5 - - C6 - - A5 - | G5 - - E5 - - . . | F#5 - - A5 - - D5 - | B4 - D5 - F5 - B5 -",
  ukulele: quick,
  bass: "F2 - . . C3 - . . | C3 - . . G2 - . . | D3 - . . A2 - . . | G2 - . . B2 - . .",
  shaker: patter,
};

export const CatchBgm: Song = {
  tempo: 168,
  swing: 0.54,
  loose: 0.006,
  softer: { ukulele: 7, kalimba: 2, shaker: 4 },
  bar: [1, 0.7, 0.85, 0.7, 0.95, 0.7, 0.85, 0.75],
  sections: [first, shower, above],
};
