/**
 * 改期岛 by day: the bass is on time, like the sun. The tune of home comes half a beat after it, a little out of breath, and
 * its last note only when everybody has looked at the clock.
 *
 * tools/content/audio/signs.ts tells how to read the lines.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const rocking = "4 - 3 2 1 2";
const clock = "A5 . . E5 . .";

/** Something is to be announced. */
const attention: Section = {
  chords: "C | C",
  bell: "G5 - E5 - C6 - | - - - - - -",
  wood: clock,
  bass: "C3 - - - - - | - - - - - -",
};

const question: Section = {
  chords: "C | Em7 | F | C | Am | C | Dm7 | G7",
  kalimba: `
    . G4 - C5 - E5    | - D5 - - - .      | . A4 - C5 - F5    | - E5 - - - . |
    . C5 - E5 - A5    | - G5 - - - E5     | - F5 - E5 D5 C5   | - D5 - - - .`,
  ukulele: rocking,
  wood: clock,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - - -      | C3 - - - - - |
    A2 - - - - -      | C3 - - - - -      | D3 - - - A2 -     | G2 - - - - -`,
};

const answer: Section = {
  chords: "C | Em7 | F | E7 | Am | D7 | G7 | Am",
  kalimba: `
    . G4 - C5 - E5    | - D5 - E5 D5 B4   | . A4 - C5 - F5    | - E5 - - - . |
    . C5 - E5 - A5    | - - - G5 - F#5    | - F5 - D5 - B4    | - C5 - - - .`,
  marimba: `
    E4 - - - - -      | G4 - - - - -      | F4 - - - - -      | . . G#4 - B4 - |
    A4 - - - - -      | F#4 - - - A4 -    | G4 - - - F4 -     | E4 - - - A4 -`,
  ukulele: rocking,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - A2 -     | E2 - - - - - |
    A2 - - - - -      | D3 - - - - -      | G2 - - - - -      | A2 - - - E2 -`,
};

/** The sea, far away; it sends its regards. */
const sea: Section = {
  chords: "F | G7 | Em7 | Am | Dm7 | Fm6 | C | G7",
  solo: `
    A4 - - - C5 -     | B4 - - - D5 -     | G4 - - - B4 -     | A4 - - - - - |
    F4 - - - A4 -     | G#4 - - - C5 -    | G4 - - - E4 -     | F4 - - - - -`,
  bell: `
    . . . . . .       | . . . . . .       | . . . . . .       | . . . . E6 - |
    . . . . . .       | . . . . . .       | . . . . . .       | . . . . B5 -`,
  ukulele: rocking,
  bass: `
    F2 - - - C3 -     | G2 - - - - -      | E2 - - - - -      | A2 - - - E2 - |
    D3 - - - - -      | F2 - - - - -      | C3 - - - - -      | G2 - - - - -`,
};

/** The chord is there, and the bass. */
const almost: Section = {
  chords: "Dm7 | G7 | C | C | C",
  kalimba: `
    . A4 - D5 - F5    | - - - D5 - B4     | . . . . . .       | . . . . . .       | . C5 - - - -`,
  ukulele: `
    4 - 3 2 1 2       | 4 - 3 2 1 2       | v - - - - -       | . . . . . .       | . . . . . .`,
  wood: `
    . . . . . .       | . . . . . .       | . . . E5 . .      | A5 . . E5 . .     | . . . . . .`,
  bass: `
    D3 - - - - -      | G2 - - - - -      | C3 - - - - -      | . . . . . .       | C3 - - - - -`,
};

export const PostponedBGM: Song = {
  tempo: 88,
  swing: 0.54,
  loose: 0.012,
  softer: { marimba: 6, bell: 8, ukulele: 5, wood: 9 },
  bar: [1, 0.7, 0.85, 0.7, 0.85, 0.7],
  sections: [attention, question, answer, sea, almost],
};
