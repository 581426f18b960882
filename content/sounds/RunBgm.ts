/**
 * Music of the running mini-game: the music of the day, chased. The marimba has short tunes; two wood blocks are the
 * cassowary's feet.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const quick = "v . v ^ v ^ v ^";
const feet = "A5 . E5 . A5 . E5 E5";
const sand = "x x x x x x x x";

const off: Section = {
  chords: "Am | E7",
  bass: "A2 - E2 - A2 - E2 - | E2 - B2 - E2 - G#2 -",
  wood: feet,
  shaker: sand,
};

const chase: Section = {
  chords: "Am | Am | E7 | E7 | Am | Am | E7 | Am",
  marimba: `
    A4 . C5 . E5 E5 D5 C5 | A4 . E5 . A5 - . .    | G#4 . B4 . E5 E5 D5 B4 | G#4 . E5 . B5 - . .  |
    A4 . C5 . E5 E5 D5 C5 | A4 . E5 . A5 - G5 -   | F5 E5 D5 C5 B4 A4 G#4 B4 | A4 - - . A5 - . .`,
  ukulele: quick,
  bass: `
    A2 - E2 - A2 - E2 -   | A2 - E2 - A2 - B2 -   | E2 - B2 - E2 - B2 -   | E2 - B2 - E2 - G#2 -  |
    A2 - E2 - A2 - E2 -   | A2 - E2 - C3 - A2 -   | E2 - G#2 - B2 - E2 -  | A2 - E2 - A2 - . .`,
  wood: feet,
  shaker: sand,
};

/** The cassowary seems to lose interest for a moment. */
const hope: Section = {
  chords: "C | G7 | C | E7 | F | C | D7 | E7",
  kalimba: `
    E5 - G5 - C6 - G5 -   | F5 - D5 - B4 - . .    | E5 - G5 - C6 - E5 -   | D5 - B4 - G#4 - . .   |
    A4 - C5 - F5 - A5 -   | G5 - E5 - C5 - . .    | F#5 - D5 - A4 - C5 -  | B4 - E5 - G#5 - B5 -`,
  ukulele: quick,
  bass: `
    C3 - G2 - C3 - G2 -   | G2 - D3 - G2 - B2 -   | C3 - G2 - C3 - G2 -   | E2 - B2 - E2 - G#2 -  |
    F2 - C3 - F2 - A2 -   | C3 - G2 - C3 - E2 -   | D3 - A2 - D3 - F#2 -  | E2 - G#2 - B2 - E2 -`,
  shaker: sand,
};

export const RunBgm: Song = {
  tempo: 176,
  swing: 0.54,
  loose: 0.006,
  softer: { ukulele: 6, kalimba: 3, wood: 2 },
  bar: [1, 0.7, 0.85, 0.7, 0.95, 0.7, 0.85, 0.75],
  sections: [off, chase, hope],
};
