/**
 * Music of the spaceship: the main theme without weight. Its notes float up and come down late, a bell answers from far
 * away, and each round ends with the museum's closing music.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const rocking = "4 - 3 2 1 2";
/** Wheels of the sweeper in the corridor. */
const wheels = ". . x . . .";

/** Stars, and silence. */
const stars: Section = {
  chords: "C | Fm6 | C | Fm6",
  bell: "G5 - - - C6 - | - - - - G#5 - | E6 - - - - - | - - - C6 - -",
  ukulele: "v - - - - - | v - - - - - | v - - - - - | v - - - - -",
  bass: "C3 - - - - - | - - - - - - | C3 - - - - - | F2 - - - - -",
};

const question: Section = {
  chords: "C | Em7 | F | Fm6 | C | Am | Dm7 | G7",
  kalimba: `
    G4 - - C5 - -     | E5 - - - - D5     | - - A4 - C5 -     | F5 - - - E5 - |
    C5 - - E5 - -     | A5 - - - - G5     | - - F5 - D5 -     | D5 - - - - -`,
  bell: `
    . . . . . .       | . . . B5 - -      | . . . . . .       | . . . G#5 - - |
    . . . . . .       | . . . E6 - -      | . . . . . .       | . . B5 - D6 -`,
  ukulele: rocking,
  wood: wheels,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - - -      | F2 - - - - - |
    C3 - - - - -      | A2 - - - - -      | D3 - - - - -      | G2 - - - - -`,
};

const answer: Section = {
  chords: "Am | Em7 | F | C | Dm7 | Fm6 | C | G7",
  marimba: `
    C5 - - E5 - -     | G5 - - E5 - -     | A5 - - G5 - F5    | E5 - - - - - |
    F5 - - D5 - -     | C5 - - G#4 - -    | G4 - - - E4 -     | D4 - - - - -`,
  ukulele: rocking,
  wood: wheels,
  bass: `
    A2 - - - - -      | E2 - - - - -      | F2 - - - C3 -     | C3 - - - - - |
    D3 - - - - -      | F2 - - - - -      | C3 - - - G2 -     | G2 - - - - -`,
};

/** The museum's closing music. */
const closing: Section = {
  chords: "F | G7 | Em7 | Am | Dm7 | G7 | C | C",
  solo: `
    A4 - C5 - F5 -    | - - E5 - D5 -     | B4 - D5 - G5 -    | - - E5 - C5 - |
    A4 - D5 - F5 -    | - - D5 - B4 -     | C5 - - - - -      | - - - - - -`,
  ukulele: rocking,
  bass: `
    F2 - - - C3 -     | G2 - - - - -      | E2 - - - B2 -     | A2 - - - - - |
    D3 - - - A2 -     | G2 - - - - -      | C3 - - - G2 -     | C3 - - - - -`,
};

export const SpaceBGM: Song = {
  tempo: 72,
  swing: 0.52,
  loose: 0.014,
  softer: { marimba: 6, bell: 7, ukulele: 6, wood: 12 },
  bar: [1, 0.7, 0.8, 0.75, 0.8, 0.7],
  sections: [stars, question, answer, question, closing, stars],
};
