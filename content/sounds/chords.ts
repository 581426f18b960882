/** The chords of the songs, as a ukulele takes them: the fret on its strings G4, C4, E4 and A4. */
export const chords = {
  C: "0003",
  C7: "0001",
  Dm7: "2213",
  D7: "2223",
  Em7: "0202",
  E7: "1202",
  F: "2010",
  Fm6: "1213",
  "F#dim7": "2323",
  G7: "0212",
  Am: "2000",
  A7: "0100",
};
export type ChordName = keyof typeof chords;

/** MIDI numbers of the open strings, from string 4 to string 1. */
export const openStrings = [67, 60, 64, 69];
