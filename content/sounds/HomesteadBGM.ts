/**
 * Music of the day on 长住: the main theme turned upside down, so that it comes down and reaches the tonic at the end of
 * each verse. A second instrument joins in, and between the verses the four seasons pass.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const porch = "v - 3 2 ^ - 3 2";

/** A doorbell. */
const doorbell: Section = {
  chords: "C | C",
  bell: "G5 - - - E5 - - - | - - - - . . . .",
  bass: ". . . . . . . . | C3 - - - G2 - - -",
};

const verse: Section = {
  chords: "C | Em7 | F | C | Am | Dm7 | G7 | C",
  kalimba: `
    E5 - D5 - C5 - G4 -   | B4 - D5 - G4 - - -    | A4 - C5 - F5 - D5 -   | E5 - - - C5 - - - |
    C5 - E5 - A5 - - -    | F5 - E5 - D5 - A4 -   | B4 - D5 - F5 - D5 -   | C5 - - - - - . .`,
  ukulele: porch,
  bass: `
    C3 - - - G2 - - -     | E2 - - - B2 - - -     | F2 - - - A2 - - -     | C3 - - - G2 - - - |
    A2 - - - E2 - - -     | D3 - - - A2 - - -     | G2 - - - B2 - - -     | C3 - - - G2 - - -`,
};

/** The second instrument, the neighbours, joins in. */
const together: Section = {
  ...verse,
  marimba: `
    G4 - - - E4 - - -     | G4 - - - - - B4 -     | C5 - A4 - - - - -     | G4 - - - E4 - - - |
    A4 - - - C5 - E5 -    | D5 - - - F4 - - -     | G4 - - - F4 - - -     | E4 - - - - - . .`,
};

/** The seasons of sun, rain, fog and wind, two bars each. */
const year: Section = {
  chords: "F | C | Dm7 | Am | F | Em7 | D7 | G7",
  solo: `
    A4 - C5 - F5 - C5 -   | G4 - C5 - E5 - - -    | . . . . . . . .       | . . . . . . . . |
    . . . . . . . .       | . . . . . . . .       | F#4 - A4 - D5 - C5 -  | B4 - - - D5 - - -`,
  kalimba: `
    . . . . . . . .       | . . . . . . . .       | D5 . A4 . F5 . A4 .   | C5 . A4 . E5 . . . |
    . . . . . . . .       | . . . . . . . .       | . . . . . . . .       | . . . . . . . .`,
  wood: `
    . . . . . . . .       | . . . . . . . .       | . A5 . E5 . . A5 .    | . E5 . . . A5 . E5 |
    . . . . . . . .       | . . . . . . . .       | . . . . . . . .       | . . . . . . . .`,
  bell: `
    . . . . . . . .       | . . . . . . . .       | . . . . . . . .       | . . . . . . . . |
    C6 - - - - - - -      | D6 - - - - - - -      | . . . . . . . .       | . . . . . . . .`,
  shaker: `
    . . . . . . . .       | . . . . . . . .       | . . . . . . . .       | . . . . . . . . |
    . . . . . . . .       | . . . . . . . .       | x x x . x x x .       | x x x . x - - -`,
  ukulele: porch,
  bass: `
    F2 - - - C3 - - -     | C3 - - - G2 - - -     | D3 - - - A2 - - -     | A2 - - - E2 - - - |
    F2 - - - - - - -      | E2 - - - - - - -      | D3 - - - A2 - - -     | G2 - - - B2 - - -`,
};

export const HomesteadBGM: Song = {
  tempo: 100,
  swing: 0.58,
  loose: 0.011,
  softer: { marimba: 8, bell: 7, ukulele: 7, wood: 7, shaker: 8 },
  bar: [1, 0.65, 0.82, 0.65, 0.9, 0.65, 0.82, 0.65],
  sections: [doorbell, verse, together, year, together],
};
