/**
 * Music of the day on 退订岛: the main theme as hold music, which starts over just before its last note. After seven
 * stamps somebody answers.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const office = "v . 3 . 2 . 3 .";
const stamp = ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . E5 . A5 .";

/** The signal before the hold music. */
const hold: Section = {
  chords: "C | G7",
  bell: "G5 - E5 - C6 - - - | - - - - . . . .",
  ukulele: office,
  bass: "C3 - - - G2 - - - | G2 - - - B2 - - -",
};

const first: Section = {
  chords: "C | Em7 | F | G7",
  kalimba: `
    G4 . C5 . E5 - - -    | D5 - - B4 G4 - . .    | A4 . C5 . F5 - E5 -   | D5 - - - . . . .`,
  ukulele: office,
  wood: stamp,
  bass: `
    C3 - - - G2 - - -     | E2 - - - B2 - - -     | F2 - - - C3 - - -     | G2 - - - B2 - - -`,
};

/** The theme once more, which gets a little further. */
const second: Section = {
  chords: "C | Em7 | F | G7 | Am | C | Dm7 | G7",
  kalimba: `
    G4 . C5 . E5 - - -    | D5 - - B4 G4 - . .    | A4 . C5 . F5 - E5 -   | D5 - - - . . . . |
    C5 . E5 . A5 - - -    | G5 - - E5 C5 - . .    | F5 . D5 . A4 - C5 -   | D5 - - - . . . .`,
  marimba: `
    E4 - - - - - - -      | G4 - - - - - - -      | F4 - - - - - - -      | F4 - - - - - - - |
    E4 - - - - - - -      | E4 - - - - - - -      | F4 - - - - - - -      | F4 - - - - - - -`,
  ukulele: office,
  wood: stamp,
  bass: `
    C3 - - - G2 - - -     | E2 - - - B2 - - -     | F2 - - - C3 - - -     | G2 - - - B2 - - - |
    A2 - - - E2 - - -     | C3 - - - G2 - - -     | D3 - - - A2 - - -     | G2 - - - B2 - - -`,
};

/** The lunch break. */
const lunch: Section = {
  chords: "F | G7 | Em7 | Am | Dm7 | G7 | C | E7",
  solo: `
    A4 - - C5 F5 - - -    | D5 - - B4 G4 - - -    | G4 - - B4 E5 - - -    | C5 - - - A4 - - - |
    F4 - - A4 D5 - - -    | B4 - - D5 F5 - - -    | E5 - - - C5 - - -     | B4 - - - G#4 - - -`,
  ukulele: office,
  bass: `
    F2 - - - C3 - - -     | G2 - - - B2 - - -     | E2 - - - B2 - - -     | A2 - - - E2 - - - |
    D3 - - - A2 - - -     | G2 - - - B2 - - -     | C3 - - - G2 - - -     | E2 - - - B2 - - -`,
};

/** Somebody answers, and the theme reaches its end. */
const through: Section = {
  chords: "C | Em7 | F | G7 | Am | D7 | G7 | C",
  kalimba: `
    G4 . C5 . E5 - - -    | D5 - - B4 G4 - . .    | A4 . C5 . F5 - E5 -   | D5 - - - . . . . |
    C5 . E5 . A5 - - -    | F#5 - - D5 A4 - . .   | B4 . D5 . G5 - F5 -   | E5 - - - C5 - - -`,
  marimba: `
    E4 - - - - - - -      | G4 - - - - - - -      | F4 - - - - - - -      | F4 - - - - - - - |
    E4 - - - - - - -      | F#4 - - - - - - -     | F4 - - - - - - -      | G4 - - - - - - -`,
  ukulele: office,
  wood: stamp,
  bass: `
    C3 - - - G2 - - -     | E2 - - - B2 - - -     | F2 - - - C3 - - -     | G2 - - - B2 - - - |
    A2 - - - E2 - - -     | D3 - - - F#2 - - -     | G2 - - - B2 - - -     | C3 - - - - - - -`,
};

export const RefundBGM: Song = {
  tempo: 104,
  swing: 0.54,
  loose: 0.01,
  softer: { marimba: 8, bell: 8, ukulele: 6, wood: 8 },
  bar: [1, 0.65, 0.8, 0.65, 0.9, 0.65, 0.8, 0.65],
  sections: [hold, first, hold, second, lunch, second, through],
};
