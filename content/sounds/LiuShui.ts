/**
 * Looking for things where nobody is in a hurry: the kalimba runs like water, the marimba lifts one lid after the other.
 *
 * tools/content/audio/signs.ts tells how to read the lines.
 */
import type { Section, Song } from "../../tools/content/audio/score";

const water = "v . . ^ . . v .";

const look: Section = {
  chords: "C | Am | F | G7 | C | Am | Dm7 | G7",
  kalimba: `
    C5 E5 G5 E5 C6 G5 E5 G5 | C5 E5 A5 E5 C6 A5 E5 C5 | C5 F5 A5 F5 C6 A5 F5 A5 | B4 D5 G5 D5 B5 G5 F5 D5 |
    C5 E5 G5 E5 C6 G5 E5 G5 | C5 E5 A5 E5 C6 A5 E5 C5 | D5 F5 A5 F5 C6 A5 F5 D5 | B4 D5 G5 F5 D5 - . .`,
  ukulele: water,
  bass: `
    C3 - - - G2 - - -       | A2 - - - E2 - - -       | F2 - - - C3 - - -       | G2 - - - D3 - - -     |
    C3 - - - G2 - - -       | A2 - - - E2 - - -       | D3 - - - A2 - - -       | G2 - - - B2 - - -`,
};

/** Was that one here a moment ago? */
const lift: Section = {
  chords: "F | C | Dm7 | G7 | F | C | D7 | G7",
  marimba: `
    . . A4 C5 F5 - . .      | . . G4 C5 E5 - . .      | . . F4 A4 D5 - . .      | . . B4 D5 G5 - . .    |
    . . A4 C5 F5 - A5 -     | . . G4 C5 E5 - G5 -     | F#5 - E5 - D5 - C5 -    | B4 - D5 - G5 - - -`,
  kalimba: `
    . . . . . . C6 A5       | . . . . . . C6 G5       | . . . . . . A5 F5       | . . . . . . B5 G5     |
    . . . . . . . .         | . . . . . . . .         | . . . . . . . .         | . . . . . . . .`,
  ukulele: water,
  bass: `
    F2 - - - C3 - - -       | C3 - - - G2 - - -       | D3 - - - A2 - - -       | G2 - - - D3 - - -     |
    F2 - - - C3 - - -       | C3 - - - E2 - - -       | D3 - - - F#2 - - -      | G2 - - - B2 - - -`,
  shaker: "x . x . x . x .",
};

export const LiuShui: Song = {
  tempo: 116,
  swing: 0.54,
  loose: 0.008,
  softer: { ukulele: 6, kalimba: 3, bass: 2 },
  bar: [1, 0.7, 0.85, 0.7, 0.92, 0.7, 0.85, 0.75],
  sections: [look, lift],
};
