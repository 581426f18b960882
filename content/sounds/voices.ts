/** How people greet whoever touches them: a few notes each, so that one knows them with closed eyes. */
import type { HeroId } from "../events/ruleTexts";
import type { Effect } from "./effects";

export const voices: { [Name in `Hello_${HeroId}`]: Effect } = {
  /** A lift that has arrived. */
  Hello_Chuichui: { pace: 75, softer: 3, marimba: "C4 G4 - - - - -", bell: ". . . G5 - - -" },
  /** Down, and down again, as her head does. */
  Hello_Dandan: { pace: 120, softer: 3, kalimba: "E5 D5 - C5 - -" },
  /** One length, without water. */
  Hello_Bobo: { pace: 60, softer: 3, marimba: "G4 C5 G4 C5 - - -" },
  /** She taps on the desk, then smiles. */
  Hello_Limei: { pace: 70, softer: 3, wood: "G4 G4 . . . . .", kalimba: ". . . C5 E5 - -" },
  Hello_Alex: { pace: 60, softer: 3, ukulele: "v . v - - - -", kalimba: ". . G5 - - - -" },
  /** The sign before the weather. */
  Hello_Ashley: { pace: 75, softer: 3, kalimba: "G5 E5 C6 - - - -" },
  /** A ladle on a very large pot. */
  Hello_Chuck: { pace: 85, softer: 2, marimba: "C4 - C4 - - -", wood: "C4 . C4 . . ." },
  /** He knocks, where there is no door. */
  Hello_Jizai: { pace: 60, softer: 3, wood: "C5 C5 . C5 - - -", marimba: ". . . G4 - - -" },
  /** Up, and gone. */
  Hello_Paname: { pace: 50, softer: 3, kalimba: "C5 D5 E5 G5 . . . .", shaker: ". . . . . x - -" },
  /** Shells in a pan, and a price. */
  Hello_Wang: { pace: 70, softer: 3, shaker: "x x . . . . .", kalimba: ". . G5 D5 E5 - -" },
  /** 嘘。 */
  Hello_Brenwick: { pace: 90, softer: 4, paper: "x - - - - -" },
  Hello_Linke: { pace: 45, softer: 3, marimba: "C5 E5 G5 C5 G5 - - -" },
  /** A stamp, and another one beside it. */
  Hello_Rebecca: { pace: 80, softer: 3, wood: "C4 . G4 - - -", marimba: ". . E4 - - -" },
};
