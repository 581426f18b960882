/**
 * Music of the home screen, in three-four time. It has the main theme: the tune climbs so, do, mi and stops on re, one
 * step before the tonic. When it does reach do, the chord is still another one; only the last bar has both.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

/**
 * One bar of six steps, without note names, so the same figure fits under any chord. It takes its
 * harmony from the section's `chords`, which is why four bars or eight can share it.
 */
const rocking = "4 - 3 2 1 2";

/**
 * No tune yet: the bass is silent for two bars and then enters with D3. The last chord, G7, pulls
 * towards the C that opens `question`.
 */
const waking: Section = {
  chords: "C | Am | Dm7 | G7",
  ukulele: rocking,
  bass: ". . . . . . | . . . . . . | D3 - - - A2 - | G2 - - - - -",
};

/**
 * The tune stops on D5 over G7, so the verse stays open and needs `answer` after it. Each line has
 * eight bars, one per chord.
 */
const question: Section = {
  chords: "C | Em7 | F | C | Am | C | Dm7 | G7",
  kalimba: `
    G4 - C5 - E5 -    | D5 - - - - -      | A4 - C5 - F5 -    | E5 - - - - - |
    C5 - E5 - A5 -    | G5 - - - E5 -     | F5 - - E5 D5 C5   | D5 - - - - -`,
  ukulele: rocking,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - - -      | C3 - - - - - |
    A2 - - - - -      | C3 - - - - -      | D3 - - - A2 -     | G2 - - - - -`,
};

/**
 * Begins like `question`, but bar 4 has E7 instead of C, and the marimba's G#4 leads to Am. F#5
 * belongs to D7 and must become F5 when G7 comes. The tune ends on C5, yet the chord is Am; the
 * bass's last E2 then slides a semitone up to the F2 of `middle`.
 */
const answer: Section = {
  chords: "C | Em7 | F | E7 | Am | D7 | G7 | Am",
  kalimba: `
    G4 - C5 - E5 -    | D5 - - E5 D5 B4   | A4 - C5 - F5 -    | E5 - - - - - |
    C5 - E5 - A5 -    | A5 - G5 - F#5 -   | F5 - D5 - B4 -    | C5 - - - - -`,
  marimba: `
    E4 - - - - -      | G4 - - - - -      | F4 - - - - -      | . . G#4 - B4 - |
    A4 - - - - -      | F#4 - - - A4 -    | G4 - - - F4 -     | E4 - - - A4 -`,
  ukulele: rocking,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - A2 -     | E2 - - - - - |
    A2 - - - - -      | D3 - - - - -      | G2 - - - - -      | A2 - - - E2 -`,
};

/** The ukulele has the tune; the kalimba only plays single notes. */
const middle: Section = {
  chords: "F | G7 | Am | Em7 | Dm7 | Fm6 | C | G7",
  solo: `
    A4 - - - G4 F4    | B4 - - - A4 G4    | C5 - - - B4 A4    | G4 - - - B4 - |
    A4 - - - G4 F4    | G#4 - - - F4 D4   | G4 - - - E4 C4    | D4 - - - - -`,
  kalimba: `
    . . C5 - F5 -     | . . D5 - F5 -     | . . E5 - A5 -     | . . D5 - G5 - |
    . . D5 - F5 -     | . . C5 - F5 -     | . . C5 - E5 -     | . . B4 - F5 -`,
  bass: `
    F2 - - - C3 -     | G2 - - - D3 -     | A2 - - - E3 -     | E2 - - - B2 - |
    D3 - - - A2 -     | F2 - - - - -      | G2 - - - - -      | G2 - - - - -`,
};

/**
 * Bar 6 has Fm6 where `answer` has D7: G#5 is its minor third, written as a sharp, and sinks to G5
 * over C. The end on G7 is open again, so that `home` can begin with C5 over Am.
 */
const again: Section = {
  chords: "C | Em7 | F | E7 | Am | Fm6 | C | G7",
  kalimba: `
    G4 - C5 - E5 -    | D5 - - E5 D5 B4   | A4 - C5 - F5 -    | E5 - - F5 E5 D5 |
    C5 - E5 - A5 -    | G#5 - - - F5 -    | G5 - E5 - C5 -    | F5 - D5 - B4 -`,
  marimba: `
    E4 - - - G4 -     | G4 - - - - -      | F4 - - - - -      | G#4 - - - B4 - |
    A4 - - - C5 -     | C5 - - - G#4 -    | E4 - - - - -      | F4 - - - - -`,
  ukulele: rocking,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - A2 -     | E2 - - - - - |
    A2 - - - - -      | F2 - - - - -      | C3 - - - - -      | G2 - - - - -`,
};

/**
 * The ukulele is written out because its last two bars leave the `rocking` figure and come to
 * rest. The bass stays on G2 under the C of bar 2, which saves the low C3 for the final chord.
 */
const home: Section = {
  chords: "Am | C | G7 | C",
  kalimba: "C5 - - - - -      | G4 - C5 - E5 -    | D5 - - - - -      | C5 - - - - -",
  marimba: "E4 - - - A4 -     | E4 - - - G4 -     | F4 - - - - -      | E4 - - - - -",
  ukulele: "4 - 3 2 1 2       | 4 - 3 2 1 2       | 4 - 3 2 1 -       | v - - - - -",
  bass: "   A2 - - - - -      | G2 - - - - -      | G2 - - - - -      | C3 - - - - -",
};

/**
 * `bar` has one weight for each of the six steps, with the three beats on steps 1, 3 and 5. The
 * marimba is made softer because it plays beneath the kalimba's tune.
 */
export const CoverBGM: Song = {
  tempo: 84,
  swing: 0.54,
  loose: 0.012,
  softer: { marimba: 8 },
  bar: [1, 0.7, 0.85, 0.7, 0.85, 0.7],
  sections: [waking, question, answer, middle, again, home],
};
