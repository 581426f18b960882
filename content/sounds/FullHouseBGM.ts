/**
 * Music of the day on 满房岛: one instrument begins the main theme, another one ends it. They never play a bar together,
 * except in the last round.
 *
 * tools/content/audio/notation.ts explains the notation.
 */
import type { Section, Song } from "../../tools/content/audio/score";

/**
 * Six steps to a bar, the same figure as in CoverBGM but a separate copy: a change here leaves the
 * other song as it is.
 */
const rocking = "4 - 3 2 1 2";

/** Three knocks, and three knocks in answer. */
const knocking: Section = {
  chords: "C | C | G7 | G7",
  wood: "A5 . A5 . A5 . | . . . . . . | E5 . E5 . E5 . | . . . . . .",
  bass: ". . . . . .    | C3 - - - - - | . . . . . .    | G2 - - - - -",
};

/**
 * The kalimba has the odd bars and the marimba the even ones; where one plays, the other has a bar
 * of six rests. Whoever moves a phrase to the other instrument must swap the rests as well. Chords
 * and bass are those of the `question` in CoverBGM, and the last D5 over G7 leaves the verse open
 * in the same way.
 */
const question: Section = {
  chords: "C | Em7 | F | C | Am | C | Dm7 | G7",
  kalimba: `
    G4 - C5 - E5 -    | . . . . . .       | A4 - C5 - F5 -    | . . . . . . |
    C5 - E5 - A5 -    | . . . . . .       | F5 - - E5 D5 C5   | . . . . . .`,
  marimba: `
    . . . . . .       | D5 - - - B4 -     | . . . . . .       | E5 - - - - - |
    . . . . . .       | G5 - - - E5 -     | . . . . . .       | D5 - - - - -`,
  ukulele: rocking,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - - -      | C3 - - - - - |
    A2 - - - - -      | C3 - - - - -      | D3 - - - A2 -     | G2 - - - - -`,
};

/**
 * The roles are exchanged: now the marimba begins and the kalimba ends. As the marimba also had
 * the last bar of `question`, it plays two bars in a row at the seam. Between bars 6 and 7 the
 * line passes from the kalimba's F#5 to the marimba's F5, a semitone lower, as D7 turns into G7.
 * The kalimba's final C5 lies over Am, and the bass's E2 leads up to the F2 of `corridor`.
 */
const answer: Section = {
  chords: "C | Em7 | F | E7 | Am | D7 | G7 | Am",
  kalimba: `
    . . . . . .       | D5 - E5 D5 B4 -   | . . . . . .       | E5 - - - - - |
    . . . . . .       | A5 - G5 - F#5 -   | . . . . . .       | C5 - - - - -`,
  marimba: `
    G4 - C5 - E5 -    | . . . . . .       | A4 - C5 - F5 -    | . . . . . . |
    C5 - E5 - A5 -    | . . . . . .       | F5 - D5 - B4 -    | . . . . . .`,
  ukulele: rocking,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - A2 -     | E2 - - - - - |
    A2 - - - - -      | D3 - - - - -      | G2 - - - - -      | A2 - - - E2 -`,
};

/** The corridor: a door, steps, another door. */
const corridor: Section = {
  chords: "F | G7 | Em7 | Am | Dm7 | Fm6 | C | G7",
  bell: `
    . . . . C6 -      | . . . . . .       | . . . . B5 -      | . . . . . . |
    . . . . A5 -      | . . . . . .       | . . . . E6 -      | . . . . . .`,
  solo: `
    A4 - - - C5 -     | B4 - - - D5 -     | G4 - - - B4 -     | A4 - - - - - |
    F4 - - - A4 -     | G#4 - - - C5 -    | G4 - - - E4 -     | F4 - - - - -`,
  wood: "E5 . . A5 . . | . . . . . .",
  ukulele: rocking,
  bass: `
    F2 - - - C3 -     | G2 - - - - -      | E2 - - - - -      | A2 - - - E2 - |
    D3 - - - - -      | F2 - - - - -      | C3 - - - - -      | G2 - - - - -`,
};

/** Both instruments play together. */
const together: Section = {
  chords: "C | Em7 | F | C | Am | C | G7 | C",
  kalimba: `
    G4 - C5 - E5 -    | D5 - - - - -      | A4 - C5 - F5 -    | E5 - - - - - |
    C5 - E5 - A5 -    | G5 - - - E5 -     | F5 - - E5 D5 -    | C5 - - - - -`,
  marimba: `
    E4 - G4 - C5 -    | B4 - - - - -      | F4 - A4 - C5 -    | G4 - - - - - |
    A4 - C5 - E5 -    | E5 - - - C5 -     | D5 - - C5 B4 -    | E4 - - - - -`,
  ukulele: rocking,
  bass: `
    C3 - - - - -      | E2 - - - - -      | F2 - - - - -      | C3 - - - - - |
    A2 - - - - -      | C3 - - - - -      | G2 - - - - -      | C3 - - - - -`,
};

/**
 * Tempo, swing, looseness and bar weights equal those of CoverBGM, so the theme keeps its gait.
 * The marimba is softened by 4 and not by 8, because here it carries half of the tune. `together`
 * must stay last: it has both instruments at once, and its C5 over C gives the close that
 * `question` and `answer` withhold.
 */
export const FullHouseBGM: Song = {
  tempo: 84,
  swing: 0.54,
  loose: 0.012,
  softer: { marimba: 4, bell: 9, ukulele: 5, wood: 7 },
  bar: [1, 0.7, 0.85, 0.7, 0.85, 0.7],
  sections: [knocking, question, answer, corridor, together],
};
