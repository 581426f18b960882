/**
 * The island's orchestra. Everything in it is plucked or struck, so each instrument is told by the tones that ring
 * when it is touched, and by the noise of the touch itself.
 */
export interface Instrument {
  /** Each tone that rings: its pitch as a multiple of the note's, its level, and the seconds that it lasts on A4. */
  tones: [times: number, level: number, seconds: number][];
  /** The noise of finger, mallet or grain: the middle of its band in Hz, its level, and the seconds it lasts. */
  touch?: { pitch: number; level: number; seconds: number };
  /** Seconds until the sound is there at full; the softer the touch, the longer. */
  attack: number;
  /** Seconds that a note still rings once its time is over. */
  rest: number;
  /** Loudness beside the others, in dB. */
  level: number;
  /** Place between the left (-1) and the right (1) ear. */
  side: number;
}

/** A string plucked at a share of its length: its overtones are whole multiples, and the higher ones die sooner. */
const plucked = (at: number, count: number, softness: number, seconds: number) =>
  Array.from({ length: count }, (_, i): [number, number, number] => {
    const times = i + 1;
    return [times, Math.sin(Math.PI * times * at) / times ** softness, seconds / (1 + 0.35 * i)];
  });

const ukulele: Instrument = {
  tones: plucked(0.22, 14, 1, 1.7),
  touch: { pitch: 2200, level: 0.08, seconds: 0.03 },
  attack: 0.002,
  rest: 0.4,
  level: -6,
  side: -0.35,
};

export const instruments = {
  ukulele,
  /** The same ukulele when it has the tune. */
  solo: { ...ukulele, level: 2, side: -0.1 },
  kalimba: {
    tones: [
      [1, 1, 2.6],
      [2, 0.14, 1.4],
      [3, 0.05, 0.9],
      [5.4, 0.2, 0.4],
      [8.2, 0.07, 0.2],
    ],
    touch: { pitch: 3000, level: 0.1, seconds: 0.03 },
    attack: 0.002,
    rest: 0.9,
    level: 0,
    side: 0.1,
  },
  marimba: {
    tones: [
      [1, 1, 1.1],
      [3.95, 0.3, 0.4],
      [9.5, 0.1, 0.12],
    ],
    touch: { pitch: 900, level: 0.15, seconds: 0.02 },
    attack: 0.002,
    rest: 1,
    level: 2,
    side: 0.25,
  },
  bass: {
    tones: plucked(0.3, 9, 1, 1.6),
    attack: 0.006,
    rest: 0.12,
    level: -6,
    side: 0,
  },
  bell: {
    tones: [
      [1, 1, 2.4],
      [2, 0.4, 1.6],
      [2.99, 0.2, 0.9],
      [4.2, 0.12, 0.5],
    ],
    attack: 0.002,
    rest: 2.4,
    level: -8,
    side: -0.1,
  },
  wood: {
    tones: [
      [1, 1, 0.12],
      [2.7, 0.3, 0.05],
    ],
    touch: { pitch: 2400, level: 0.2, seconds: 0.01 },
    attack: 0.001,
    rest: 0.2,
    level: -3,
    side: 0.4,
  },
  shaker: {
    tones: [],
    touch: { pitch: 6000, level: 1, seconds: 0.07 },
    attack: 0.015,
    rest: 0.1,
    level: -3,
    side: 0.5,
  },
  paper: {
    tones: [],
    touch: { pitch: 3600, level: 1, seconds: 0.16 },
    attack: 0.02,
    rest: 0.1,
    level: -3,
    side: 0,
  },
} satisfies Record<string, Instrument>;
export type InstrumentName = keyof typeof instruments;
