/**
 * The audit at night: many small feet in step, and nobody speaks. Wood does the counting; when it stops, somebody has
 * looked round.
 *
 * tools/content/audio/signs.ts tells how to read the lines.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const feet = "C5 C5 G4 . C5 C5 G4 .";

const hush: Section = {
  chords: "Am | Am",
  wood: feet,
  bass: "A2 . . . . . . . | E2 . . . . . . .",
};

const file: Section = {
  chords: "Am | E7 | Am | E7 | Dm7 | Am | E7 | Am",
  marimba: `
    A4 A4 C5 . E5 E5 C5 .  | G#4 G#4 B4 . E5 . . .  | A4 A4 C5 . E5 E5 A5 . | G#5 . E5 . B4 . . .  |
    D5 D5 F5 . A5 A5 F5 .  | C5 C5 E5 . A5 . . .    | B4 B4 D5 . G#5 . E5 . | A5 . . . A4 . . .`,
  wood: feet,
  bass: `
    A2 . . . E2 . . .      | E2 . . . B2 . . .      | A2 . . . E2 . . .     | E2 . . . G#2 . . .   |
    D3 . . . A2 . . .      | A2 . . . E2 . . .      | E2 . . . B2 . . .     | A2 . E2 . A2 . . .`,
};

/** Each one has a number, and says it. */
const roll: Section = {
  chords: "F | C | Dm7 | E7",
  kalimba: "F5 . A5 . C6 . A5 . | E5 . G5 . C6 . . . | D5 . F5 . A5 . F5 . | E5 . G#5 . B5 . . .",
  ukulele: "v . . . v . . .",
  shaker: "x x x . x x x .",
  bass: "F2 . . . C3 . . . | C3 . . . G2 . . . | D3 . . . A2 . . . | E2 . . . B2 . . .",
};

export const MouseBgm: Song = {
  tempo: 150,
  swing: 0.56,
  loose: 0.004,
  softer: { ukulele: 6, kalimba: 3, wood: 3 },
  bar: [1, 0.65, 0.85, 0.7, 0.9, 0.65, 0.85, 0.7],
  sections: [hush, file, roll],
};
