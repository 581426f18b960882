/**
 * Music for comparing pictures, and for finding things in the other places: two voices play the same tune, one of them
 * with small mistakes.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const clock = "C5 . . . G4 . . .";

const first: Section = {
  chords: "C | C | G7 | G7 | Am | D7 | G7 | C",
  marimba: `
    C5 . E5 . G5 . . .      | . . . . . . . .         | B4 . D5 . F5 . . .      | . . . . . . . .       |
    A4 . C5 . E5 . A5 .     | F#5 . D5 . C5 . . .     | B4 D5 F5 G5 B5 - . .    | C6 - - - . . . .`,
  kalimba: `
    . . . . . . . .         | C5 . E5 . G#5 . G5 .    | . . . . . . . .         | B4 . D5 . F#5 . F5 .  |
    . . . . . . . .         | . . . . . . F#5 A5      | . . . . . . . .         | . . . . E5 . C5 .`,
  wood: clock,
  bass: `
    C3 . . . G2 . . .       | C3 . . . G2 . . .       | G2 . . . D3 . . .       | G2 . . . D3 . . .     |
    A2 . . . E2 . . .       | D3 . . . A2 . . .       | G2 . . . B2 . . .       | C3 . G2 . C3 . . .`,
};

const again: Section = {
  chords: "F | C | G7 | C | F | C | D7 | G7",
  marimba: `
    A5 . F5 . C5 . . .      | G5 . E5 . C5 . . .      | F5 . D5 . B4 . . .      | E5 . C5 . G4 . . .    |
    A5 G5 F5 . C5 . . .     | G5 F5 E5 . C5 . . .     | F#5 . A5 . D5 . . .     | G5 . . . . . . .`,
  ukulele: ". . ^ . . . ^ .",
  wood: clock,
  bass: `
    F2 . . . C3 . . .       | C3 . . . G2 . . .       | G2 . . . D3 . . .       | C3 . . . G2 . . .     |
    F2 . . . C3 . . .       | C3 . . . E2 . . .       | D3 . . . F#2 . . .      | G2 . . . B2 . . .`,
  shaker: "x . x . x . x .",
};

export const XunBao: Song = {
  tempo: 126,
  swing: 0.57,
  loose: 0.006,
  softer: { ukulele: 6, kalimba: 3, wood: 4 },
  bar: [1, 0.7, 0.85, 0.7, 0.92, 0.7, 0.85, 0.72],
  sections: [first, again],
};
