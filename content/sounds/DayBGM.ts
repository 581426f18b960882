/**
 * Music of the day on 下周岛: a brisk walk with the main theme of CoverBGM, which ends a semitone beside its last note.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

/**
 * Eight steps without note names. Step 5, the middle of the bar, has no stroke of its own: the one
 * on step 4 is held over it, which gives the walk its lilt.
 */
const island = "v - v ^ - ^ v ^";
/**
 * A stroke on all eight steps, so any stress within the bar has to come from the song's `bar`
 * weights.
 */
const sand = "x x x x x x x x";

/**
 * Two bars without a tune. The bass ends on B2, a semitone below the C3 that begins `question`.
 */
const opening: Section = {
  chords: "C | G7",
  ukulele: island,
  bass: "C3 - - - G2 - - - | G2 - - - B2 - - -",
  shaker: sand,
};

/**
 * C#5 in bar 2 is the third of A7 and leads to Dm7. In bar 7 the chord is D7 with F#5 in the tune,
 * so the bass goes to A2 there and not to F2 as in bar 3, which would rub against it.
 */
const question: Section = {
  chords: "C | A7 | Dm7 | G7 | C | A7 | D7 | G7",
  marimba: `
    G4 . C5 . E5 - D5 -   | C#5 - - E5 - - . .    | A4 . D5 . F5 - E5 -   | D5 - - B4 - - . . |
    G4 . C5 . E5 - G5 -   | A5 - - G5 - - E5 -    | F#5 - - D5 - - C5 -   | D5 - - - - - . .`,
  ukulele: island,
  bass: `
    C3 - - - G2 - - -     | A2 - - - C#3 - - -    | D3 - - - F2 - - -     | G2 - - - B2 - - - |
    C3 - - - E2 - - -     | A2 - - - C#3 - - -    | D3 - - - A2 - - -     | G2 - - - B2 - - -`,
  shaker: sand,
};

/**
 * Bars 5 to 7 have two chords each, four steps apiece, and the bass changes its note on step 5
 * with them. It climbs F2, F#2, G2, A2 below the tune. C5 at the end lies over Am, so the verse
 * does not close.
 */
const answer: Section = {
  chords: "C | A7 | Dm7 | G7 | F F#dim7 | C A7 | Dm7 G7 | Am",
  marimba: `
    G4 . C5 . E5 - D5 -   | C#5 - - E5 - - G5 -   | A4 . D5 . F5 - E5 -   | D5 - - B4 - - . . |
    A5 - F5 - A5 - C6 -   | G5 - - E5 - - C#5 -   | D5 - F5 - D5 - B4 -   | C5 - - - . . . .`,
  kalimba: `
    E4 - - - G4 - - -     | G4 - - - - - - -      | F4 - - - A4 - - -     | F4 - - - - - - - |
    F5 - C5 - C5 - A5 -   | E5 - - C5 C#5 - A4 -  | F4 - A4 - F4 - - -    | E4 - - - . . . .`,
  ukulele: island,
  bass: `
    C3 - - - G2 - - -     | A2 - - - C#3 - - -    | D3 - - - F2 - - -     | G2 - - - B2 - - - |
    F2 - - - F#2 - - -    | G2 - - - A2 - - -     | D3 - - - G2 - - -     | A2 - - - E2 - - -`,
  shaker: sand,
};

/** A pause, as before an announcement. */
const queue: Section = {
  chords: "Am | E7",
  wood: "A5 . E5 . A5 . E5 .",
  bell: "E6 - - - C6 - - - | B5 - - - - - - -",
};

/** Eight serious bars in the middle. */
const middle: Section = {
  chords: "Am | E7 | Am | A7 | Dm7 | Am | D7 | G7",
  solo: `
    E5 - - D5 C5 - A4 -   | G#4 - - - B4 - D5 -   | C5 - - D5 E5 - A5 -   | G5 - - - E5 - C#5 - |
    F5 - - E5 D5 - A4 -   | C5 - - - E5 - - -     | F#5 - - E5 D5 - C5 -  | B4 - D5 - F5 - - -`,
  marimba: ". . 3 2 . . 3 2",
  bass: `
    A2 - - E2 - - A2 -    | E2 - - B2 - - E2 -    | A2 - - E2 - - C3 -    | A2 - - E2 - - A2 - |
    D3 - - A2 - - D3 -    | A2 - - E2 - - A2 -    | D3 - - A2 - - D3 -    | G2 - - - B2 - - -`,
  wood: "A5 . . E5 . . A5 .",
};

/**
 * Only the marimba differs; chords, bass and the rest come from `answer`, so a change there is
 * heard here too. The spread must stay first, or it would overwrite the new tune. The second half
 * repeats the old one, and D5 F5 at the end of bar 4 now climb to its A5.
 */
const again: Section = {
  ...answer,
  marimba: `
    G4 . C5 D5 E5 - D5 -  | C#5 - - E5 - A5 G5 -  | A4 . D5 E5 F5 - E5 -  | D5 - - B4 - D5 F5 - |
    A5 - F5 - A5 - C6 -   | G5 - - E5 - - C#5 -   | D5 - F5 - D5 - B4 -   | C5 - - - . . . .`,
};

/** The theme ends a semitone beside the last note once more, and pauses. */
const almost: Section = {
  chords: "C | A7 | A7",
  marimba: "G4 . C5 . E5 - D5 - | C#5 - - - - - - - | .  . .  . .  . .  .",
  ukulele: "v  - v  ^ -  ^ v  ^ | v   - - - - - - - | .  . .  . .  . .  .",
  bass: "   C3 - -  - G2 - -  - | A2  - - - - - - - | .  . .  . .  . .  .",
  wood: "   .  . .  . .  . .  . | . . . . A5 . E5 . | A5 . E5 . A5 . E5 .",
};

/**
 * Resolves the A7 on which `almost` stopped, through Dm7 and G7 to C. The ukulele leaves `island`
 * here and has a stroke on step 5, just where G7 enters.
 */
const home: Section = {
  chords: "Dm7 G7 | C | C",
  marimba: "A4 . F5 . D5 . B4 . | C5 - - - G4 - E4 - | C4 - - - - - - -",
  ukulele: "v  - v  ^ v  - v  ^ | v  - - - -  - -  - | v  - - - - - - -",
  bass: "   D3 - -  - G2 - -  - | C3 - - - -  - -  - | C3 - - - - - - -",
};

/**
 * The fifth of the eight weights is the second strongest, which marks the half bar where paired
 * chords change. `almost` has to come directly before `home`, since its hanging A7 is answered
 * there.
 */
export const DayBGM: Song = {
  tempo: 116,
  swing: 0.62,
  loose: 0.008,
  softer: { kalimba: 7, ukulele: 7 },
  bar: [1, 0.7, 0.85, 0.7, 0.9, 0.7, 0.85, 0.7],
  sections: [opening, question, answer, queue, middle, again, almost, home],
};
