/**
 * The short sounds: what is struck, one sign every `pace` ms, with as many signs as it may ring. All keep to the key of
 * the music, C.
 *
 * tools/content/audio/signs.ts tells how to read the lines.
 */
import type { InstrumentName } from "./instruments";
import { voices } from "./voices";

export type Effect = {
  pace: number;
  /** By how many dB it is softer than the others. */
  softer?: number;
} & { [name in InstrumentName]?: string };

/** Of every screen. */
export const uiSounds: Record<string, Effect> = {
  Click: { pace: 40, wood: "G5 - -" },
  /** Cards are dealt, and one is turned. */
  FenPai: { pace: 70, softer: 4, paper: "x x x x - -" },
  KaiPai: { pace: 40, paper: "x - - - - - - - - -", kalimba: ". . G5 - - - - - - -" },
  /** A prize is drawn. */
  KaiJiang: {
    pace: 55,
    marimba: "G4 C5 G4 C5 G4 C5 E5 G5 -  - - - - - - -",
    bell: "   .  .  .  .  .  .  .  .  C6 - - - - - - -",
  },
  /** One thing after another falls into place. */
  LianTiao: { pace: 60, wood: "C5 E5 G5 C6 - -" },
};

/** Of the game itself. */
export const gameSounds: Record<string, Effect> = {
  Page: { pace: 45, softer: 4, paper: "x - - . - - -", shaker: ". . . x - - -" },
  /** A cover falls on the desk, and the pages after it. */
  OpenBook: { pace: 55, softer: 2, wood: "G4 - - - - - -", paper: ". . x . x - -" },
  Pop: { pace: 35, marimba: "C5 G5 - - - - - -" },
  DragEnd: { pace: 40, wood: "C5 - - - -", marimba: "G4 - - - -" },
  BoxLock: { pace: 70, wood: "C5 . G5 - -", marimba: "G4 - - - -" },
  /** One of the last seconds; and a find. */
  Tick: { pace: 35, wood: "C5 - - -", marimba: "C5 - - -" },
  GetScore: { pace: 55, kalimba: "E5 G5 C6 - - - -", wood: "C5 - - - - - -" },
  /** Half a tone beside the mark. */
  Wrong: { pace: 65, marimba: "A4 - G#4 - - - -" },
  /** A wheel begins to turn. */
  MachineStart: { pace: 70, wood: "E4 . G4 . C5 . E5 C5 E5 - - -", marimba: ". . . . C4 - G4 - C5 - - -" },
  Purchase: { pace: 60, shaker: "x . x . . . . . . .", bell: "G5 - C6 - - - - - - -" },
  Finish: { pace: 75, marimba: "G4 C5 E5 G5 -  - - - -", kalimba: ". . . . C6 - - - -" },
  QuestComplete: { pace: 90, kalimba: "E5 G5 . C6 - - - - - -", bell: ". . . C6 - - - - - -" },
  RewardBig: {
    pace: 80,
    ukulele: "v  .  v  -  -  -  -  - - - - - - - - -",
    kalimba: "G4 C5 E5 G5 C6 -  -  - - - - - - - - -",
    bell: "   .  .  .  .  .  G5 E6 - - - - - - - - -",
  },
  /** Points run up, for a second. */
  ShowScore: { pace: 62, softer: 2, wood: "C5 D5 E5 G5 A5 C5 D5 E5 G5 A5 D5 E5 G5 A5 C6 - - -" },
  /** A story is told to its end. */
  End1: {
    pace: 190,
    kalimba: "E5 D5 C5 - G4 C5 - - - - -",
    bell: "   .  .  .  . .  .  E6 - - - -",
  },

  // Games: three swings of two hands, and how they meet.
  Shake: {
    pace: 55,
    softer: 3,
    shaker: "x . . . . . x . . . . . x . . . - -",
    wood: "  G4 . . . . . G4 . . . . . C5 . . . - -",
  },
  Clang: {
    pace: 40,
    wood: "C5 - - - - - - - - - - -",
    bell: "C6 - - - - - - - - - - -",
    marimba: "C4 - - - - - - - - - - -",
  },
  /** A point for us, and one for the others. */
  RoundWin: { pace: 70, marimba: "E5 G5 C6 - - -" },
  RoundLost: { pace: 110, marimba: "E4 D#4 - - -" },
  GameWin: {
    pace: 95,
    marimba: "G4 C5 E5 G5 .  C6 - - - - - -",
    kalimba: ".  .  .  .  .  E6 - - - - - -",
    ukulele: "v  .  .  v  .  v  - - - - - -",
  },
  /** Down the stairs, politely. */
  GameLost: { pace: 150, marimba: "E5 D#5 D5 C#5 - - - -", bass: ". . . A2 - - - -" },

  // The run: up, into something, and caught.
  Jump: { pace: 30, softer: 3, marimba: "G4 C5 G5 - -" },
  Crash: { pace: 45, wood: "G4 E4 - - -", shaker: "x . x - -" },
  Lost: { pace: 120, marimba: "E5 C5 G#4 - - -", wood: ". . . A4 . A4" },

  // The fight: a swing, what it meets, an umbrella that opens, and somebody who sits down.
  Atk1: { pace: 35, wood: "C5 G4 - - -", marimba: "G5 - - - -" },
  Hit: { pace: 40, wood: "E4 C5 - - -", marimba: "C4 - - - -" },
  Defend: { pace: 45, paper: "x x - - - -", marimba: "G4 C5 - - - -" },
  KnockOut: { pace: 110, marimba: "C5 G#4 E4 - - -", wood: ". . . C5 . C5" },

  // The chest: a lock that gives way, and one that doesn't.
  key_turn: { pace: 55, wood: "C5 E5 G5 - -", shaker: "x . x - -" },
  key_open: { pace: 70, wood: "G4 - - - - -", bell: ". . C6 - - -" },
  key_win: { pace: 90, kalimba: "C5 E5 G5 C6 - E6 - - - -", bell: ". . . . . C6 - - - -" },
  key_miss: { pace: 80, wood: "G4 . D4 - -", marimba: ". . F4 - -" },

  // Coconuts: two change places, and the coin is there.
  bottle_1: { pace: 45, softer: 3, wood: "G4 . C5 - -" },
  // Rain and fish: lightning, and somebody stood there.
  Thunder: { pace: 60, bass: "A2 E2 A2 - E2 - - -", shaker: "x x x . x . x -" },
  Electric: { pace: 28, softer: 2, kalimba: "C6 E6 C6 E6 C6 E6 C6 E6 - -", shaker: "x . x . x . x . - -" },
  // Mice: one is stopped, and the books are right.
  Win: { pace: 85, marimba: "C5 E5 G5 . G5 C6 - - -", bell: ". . . . . E6 - - -" },

  /** Aboard, again and again: something is wrong, if you please. */
  Alarm: { pace: 150, softer: 5, marimba: "A4 - E4 - A4 - E4 - - - - - - - - -" },

  /** The tune of the island, which comes home for once. */
  Result: {
    pace: 170,
    kalimba: "G4 C5 E5 D5 - C5 - - - - -",
    ukulele: "v  -  -  -  - v  - - - - -",
  },

  ...voices,
};
