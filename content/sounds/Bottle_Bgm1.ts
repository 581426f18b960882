/**
 * Music of the mini-game with three coconuts: a waltz that goes round in circles. In every fourth bar the tune pauses.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const round = "v . ^ . ^ .";

const bow: Section = {
  chords: "Am | E7",
  ukulele: round,
  bass: "A2 - . . . . | E2 - . . . .",
};

const turn: Section = {
  chords: "Am | Dm7 | E7 | Am | Am | Dm7 | E7 | Am",
  kalimba: `
    A4 - C5 - E5 -     | F5 - E5 - D5 -     | B4 - D5 - G#5 -    | A5 - . . . .       |
    C6 - B5 - A5 -     | F5 - A5 - D5 -     | E5 - G#4 - B4 -    | A4 - - - . .`,
  ukulele: round,
  bass: `
    A2 - . . . .       | D3 - . . . .       | E2 - . . . .       | A2 - . . . .       |
    A2 - . . . .       | D3 - . . . .       | E2 - . . . .       | A2 - . . E2 .`,
};

/** The magician bows, and something falls out of his hat. */
const hat: Section = {
  chords: "C | G7 | C | E7 | F | C | Dm7 | E7",
  marimba: `
    E5 - G5 - C6 -     | D5 - F5 - B5 -     | C6 - G5 - E5 -     | G#4 . B4 . E5 .    |
    F5 - A5 - C6 -     | E5 - G5 - C5 -     | D5 - F5 - A4 -     | B4 . . . G#4 .`,
  ukulele: round,
  bass: `
    C3 - . . . .       | G2 - . . . .       | C3 - . . . .       | E2 - . . . .       |
    F2 - . . . .       | C3 - . . . .       | D3 - . . . .       | E2 - . . . .`,
  shaker: "x . x . x .",
};

export const Bottle_Bgm1: Song = {
  tempo: 156,
  swing: 0.5,
  loose: 0.006,
  softer: { ukulele: 6, kalimba: 2, marimba: 3 },
  bar: [1, 0.7, 0.8, 0.7, 0.8, 0.7],
  sections: [bow, turn, hat],
};
