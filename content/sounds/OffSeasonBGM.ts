/**
 * Music of the day on 淡季岛: the main theme, thin and slow. Its second half comes first, as the island's kitchen is a day
 * ahead, and the first half ends without an answer.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const rocking = "4 - 3 2 1 2";

/** Taps on a cold water pipe. */
const waking: Section = {
  chords: "Am | Em7",
  bell: "E6 - - - - - | . . . . . .",
  wood: "A5 . . . E5 . | A5 . . . . .",
  bass: "A2 - - - - - | E2 - - - - -",
};

const answer: Section = {
  chords: "Am | Em7 | F | C | Dm7 | Am | E7 | Am",
  kalimba: `
    C5 - E5 - A5 -    | G5 - - - E5 -     | A5 - G5 - F5 -    | E5 - - - - - |
    F5 - D5 - A4 -    | C5 - - - E5 -     | D5 - B4 - G#4 -   | A4 - - - - -`,
  ukulele: rocking,
  bass: `
    A2 - - - - -      | E2 - - - - -      | F2 - - - C3 -     | C3 - - - - - |
    D3 - - - - -      | A2 - - - - -      | E2 - - - B2 -     | A2 - - - - -`,
};

const question: Section = {
  chords: "C | Em7 | F | C | Am | C | Dm7 | G7",
  kalimba: `
    G4 - C5 - E5 -    | D5 - - - - -      | A4 - C5 - F5 -    | E5 - - - - - |
    C5 - E5 - A5 -    | G5 - - - E5 -     | F5 - - E5 D5 C5   | D5 - - - - -`,
  bell: `
    . . . . . .       | . . . . B5 -      | . . . . . .       | . . . . G5 - |
    . . . . . .       | . . . . C6 -      | . . . . . .       | . . B5 - D6 -`,
  ukulele: rocking,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - - -      | C3 - - - - - |
    A2 - - - - -      | C3 - - - - -      | D3 - - - A2 -     | G2 - - - - -`,
};

/** The fire: low and warm notes. */
const fire: Section = {
  chords: "F | Fm6 | C | Am | Dm7 | G7 | C | E7",
  marimba: `
    A4 - - - C5 -     | G#4 - - - C5 -    | G4 - - - E4 -     | A4 - - - - - |
    F4 - A4 - D5 -    | B4 - - - D5 -     | C5 - - - - -      | B4 - - - G#4 -`,
  ukulele: rocking,
  bass: `
    F2 - - - C3 -     | F2 - - - - -      | C3 - - - - -      | A2 - - - E2 - |
    D3 - - - - -      | G2 - - - - -      | C3 - - - G2 -     | E2 - - - - -`,
};

export const OffSeasonBGM: Song = {
  tempo: 80,
  swing: 0.54,
  loose: 0.014,
  softer: { marimba: 6, bell: 8, ukulele: 5 },
  bar: [1, 0.7, 0.85, 0.7, 0.85, 0.7],
  sections: [waking, fire, answer, question],
};
