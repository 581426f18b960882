/**
 * Music of rock-paper-scissors, and of fights with pirates: a march on tiptoe. Every other bar counts to three, like
 * the hands in the game.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const tiptoe = "v . ^ . v . ^ .";
const three = ". . . . . . . . | . . A5 . A5 . A5 .";

const stare: Section = {
  chords: "Am | E7",
  bass: "A2 . . . E2 . . . | E2 . . . B2 . . .",
  wood: three,
};

const march: Section = {
  chords: "Am | E7 | Am | E7 | Am | Dm7 | E7 | Am",
  marimba: `
    A4 . C5 . E5 . A4 .   | G#4 . B4 . . . . .    | A4 . C5 . E5 . A5 .   | G#5 . E5 . . . . .  |
    A5 . E5 . C5 . A4 .   | F5 E5 D5 . . . . .    | B4 . D5 . G#5 . B4 .  | A5 - - . . . . .`,
  ukulele: tiptoe,
  bass: `
    A2 . . . E2 . . .     | E2 . . . B2 . . .     | A2 . . . C3 . . .     | E2 . . . G#2 . . .  |
    A2 . . . E2 . . .     | D3 . . . A2 . . .     | E2 . . . B2 . . .     | A2 . E2 . A2 . . .`,
  wood: three,
};

/** Both sides bow to each other. */
const bow: Section = {
  chords: "C | A7 | Dm7 | G7 | C | A7 | D7 | E7",
  solo: `
    G4 - E5 - - D5 C5 -   | C#5 - - - A4 - - -    | A4 - F5 - - E5 D5 -   | D5 - - - B4 - - -   |
    G4 - G5 - - E5 C5 -   | E5 - - - C#5 - - -    | F#5 - - E5 D5 - C5 -  | B4 - G#4 - E4 - - -`,
  marimba: ". . 3 2 . . 3 2",
  bass: `
    C3 - - - G2 - - -     | A2 - - - C#3 - - -    | D3 - - - A2 - - -     | G2 - - - B2 - - -   |
    C3 - - - E2 - - -     | A2 - - - C#3 - - -    | D3 - - - A2 - - -     | E2 - - - B2 - - -`,
  shaker: "x x x x x x x x",
};

const again: Section = {
  ...march,
  kalimba: `
    . . . . . . . .       | . . . . B5 . G#5 .    | . . . . . . . .       | . . . . D6 . B5 .   |
    . . . . . . . .       | . . . . A5 . F5 .     | . . . . . . . .       | A5 . C6 . E6 - - -`,
  shaker: "x . x . x . x .",
};

export const MiniGameBgm: Song = {
  tempo: 132,
  swing: 0.58,
  loose: 0.006,
  softer: { ukulele: 6, kalimba: 5, wood: 3 },
  bar: [1, 0.7, 0.85, 0.7, 0.9, 0.7, 0.85, 0.7],
  sections: [stare, march, bow, again],
};
