/**
 * Somebody at a lock that isn't his: a bass on tiptoe, a kalimba that counts the teeth of the key, and a bar in which all
 * hold their breath.
 *
 * tools/content/audio/signs.ts tells how to read the lines.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const tick = "G5 . . . D5 . . .";

const listen: Section = {
  chords: "Dm7 | Dm7",
  bass: "D3 - . . A2 - . . | F2 - . . A2 - . .",
  wood: tick,
};

const turn: Section = {
  chords: "Dm7 | Am | Dm7 | E7 | Dm7 | Am | E7 | Am",
  kalimba: `
    D5 . F5 . A5 . F5 .   | C5 . E5 . A5 . . .    | D5 . F5 . A5 . C6 .   | B5 . G#5 . E5 . . .   |
    D5 . F5 . A5 . F5 .   | C5 . E5 . C5 . A4 .   | G#4 . B4 . D5 . E5 .  | A4 - - . . . . .`,
  bass: `
    D3 - . . A2 - . .     | A2 - . . E2 - . .     | D3 - . . F2 - . .     | E2 - . . B2 - . .     |
    D3 - . . A2 - . .     | A2 - . . C3 - . .     | E2 - . . G#2 - . .    | A2 - . . . . . .`,
  wood: tick,
};

const almost: Section = {
  chords: "F | C | Dm7 | Am | F | C | E7 | E7",
  solo: `
    A4 - C5 - F5 - - .    | E5 - - - G4 - . .     | F4 - A4 - D5 - - .    | C5 - - - A4 - . .     |
    A4 - C5 - F5 - A5 .   | G5 - - - E5 - . .     | E5 - D5 - B4 - G#4 .  | . . . . . . . .`,
  marimba: ". . 3 . . . 2 .",
  bass: `
    F2 - . . C3 - . .     | C3 - . . G2 - . .     | D3 - . . A2 - . .     | A2 - . . E2 - . .     |
    F2 - . . C3 - . .     | C3 - . . G2 - . .     | E2 - . . B2 - . .     | . . . . . . . .`,
  shaker: "x . x . x . x .",
};

export const KeyBgm: Song = {
  tempo: 120,
  swing: 0.58,
  loose: 0.006,
  softer: { wood: 4, kalimba: 2 },
  bar: [1, 0.7, 0.85, 0.7, 0.9, 0.7, 0.85, 0.7],
  sections: [listen, turn, almost],
};
