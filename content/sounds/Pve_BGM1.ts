/**
 * Music of fights: both sides stamp in turn, as in a dance. The bass is the heavy opponent, the marimba the one with
 * the umbrella.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const stamp = "x . . x x . x .";
const chop = "v . ^ v . ^ v .";

const face: Section = {
  chords: "Dm7 | E7",
  bass: "D3 - . D3 - . A2 . | E2 - . E2 - . B2 .",
  wood: "C5 . . C5 . . G4 .",
};

const round: Section = {
  chords: "Am | Am | Dm7 | E7 | Am | Am | E7 | Am",
  marimba: `
    . . . . A4 C5 E5 .    | . . . . A5 E5 C5 .    | . . . . D5 F5 A5 .    | . . . . G#5 E5 B4 .   |
    . . . . A4 C5 E5 .    | . . . . C6 A5 E5 .    | E5 . D5 . B4 . G#4 .  | A4 - - . . . . .`,
  ukulele: chop,
  bass: `
    A2 - A2 . . . . .     | E2 - A2 . . . . .     | D3 - D3 . . . . .     | E2 - E2 . . . . .     |
    A2 - A2 . . . . .     | C3 - A2 . . . . .     | E2 - G#2 - B2 - E2 .  | A2 - E2 - A2 . . .`,
  wood: "C5 . C5 . . . . .",
  shaker: stamp,
};

/** The fight becomes a dance. */
const dance: Section = {
  chords: "C | G7 | F | C | Dm7 | Am | D7 | E7",
  solo: `
    E5 - G5 E5 - C5 - .   | D5 - F5 D5 - B4 - .   | C5 - A5 G5 - F5 - .   | E5 - - - C5 - . .     |
    D5 - F5 A5 - F5 - .   | E5 - C5 A4 - C5 - .   | F#5 - A5 F#5 - D5 - . | E5 - G#5 - B5 - . .`,
  marimba: ". . 3 . . . 2 .",
  ukulele: chop,
  bass: `
    C3 - . G2 - . C3 .    | G2 - . D3 - . B2 .    | F2 - . C3 - . A2 .    | C3 - . G2 - . E2 .    |
    D3 - . A2 - . F2 .    | A2 - . E2 - . C3 .    | D3 - . A2 - . F#2 .   | E2 - . B2 - . G#2 .`,
  shaker: stamp,
};

export const Pve_BGM1: Song = {
  tempo: 152,
  swing: 0.52,
  loose: 0.006,
  softer: { ukulele: 6, wood: 3 },
  bar: [1, 0.7, 0.8, 0.9, 0.9, 0.7, 0.9, 0.7],
  sections: [face, round, dance],
};
