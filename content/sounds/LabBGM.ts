/**
 * Music of the research lab: the marimba goes round like a wheel, and a short tune returns, each time a little longer.
 * It is complete in the last bar, which leads back to the beginning.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

/** Steps inside the wheel. */
const steps = "E5 . . . A5 . . .";

const wheel: Section = {
  chords: "Am | F | C | G7",
  marimba:
    "A4 E4 C5 E4 A4 E4 C5 E4 | A4 F4 C5 F4 A4 F4 C5 F4 | G4 E4 C5 E4 G4 E4 C5 E4 | G4 F4 B4 F4 G4 F4 B4 F4",
  bass: "A2 - - - E2 - - - | F2 - - - C3 - - - | C3 - - - G2 - - - | G2 - - - B2 - - -",
  wood: steps,
};

const thought: Section = {
  ...wheel,
  chords: "Am | F | C | G7 | Am | F | C | E7",
  kalimba: `
    . . . . E5 - A5 -     | C6 - - - A5 - - -     | G5 - - - E5 - - -     | D5 - - - - - . .    |
    . . . . E5 - A5 -     | C6 - D6 - C6 - A5 -   | G5 - E5 - C5 - - -    | B4 - - - - - . .`,
  marimba: `
    A4 E4 C5 E4 A4 E4 C5 E4 | A4 F4 C5 F4 A4 F4 C5 F4 | G4 E4 C5 E4 G4 E4 C5 E4 | G4 F4 B4 F4 G4 F4 B4 F4 |
    A4 E4 C5 E4 A4 E4 C5 E4 | A4 F4 C5 F4 A4 F4 C5 F4 | G4 E4 C5 E4 G4 E4 C5 E4 | G#4 E4 B4 E4 G#4 E4 B4 E4`,
  bass: `
    A2 - - - E2 - - -     | F2 - - - C3 - - -     | C3 - - - G2 - - -     | G2 - - - B2 - - -   |
    A2 - - - E2 - - -     | F2 - - - C3 - - -     | C3 - - - G2 - - -     | E2 - - - B2 - - -`,
};

/** An experiment bubbles over. */
const experiment: Section = {
  chords: "F | G7 | Em7 | Am | Dm7 | G7 | C | E7",
  solo: `
    A4 - C5 - F5 - E5 -   | D5 - - - B4 - - -     | G4 - B4 - E5 - D5 -   | C5 - - - A4 - - -   |
    F4 - A4 - D5 - C5 -   | B4 - - - D5 - - -     | E5 - - - C5 - - -     | B4 - - - - - . .`,
  kalimba: ". . C6 . . . A5 . | . . B5 . . . D6 . | . . B5 . . . G5 . | . . C6 . . . E6 .",
  bass: `
    F2 - - - C3 - - -     | G2 - - - D3 - - -     | E2 - - - B2 - - -     | A2 - - - E2 - - -   |
    D3 - - - A2 - - -     | G2 - - - B2 - - -     | C3 - - - G2 - - -     | E2 - - - G#2 - - -`,
  shaker: "x . x . x . x x",
  wood: steps,
};

export const LabBGM: Song = {
  tempo: 104,
  swing: 0.54,
  loose: 0.008,
  softer: { marimba: 7, wood: 5, shaker: 4 },
  bar: [1, 0.6, 0.8, 0.6, 0.9, 0.6, 0.8, 0.65],
  sections: [wheel, thought, experiment],
};
