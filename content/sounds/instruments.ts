/**
 * The instruments of the music and the effects. All are plucked or struck, so a sound is described by the tones that
 * ring, and by the noise of the touch.
 */
export interface Instrument {
  /** Tones that ring: pitch as a multiple of the note's frequency, level, and duration on A4 in seconds. */
  tones: [times: number, level: number, seconds: number][];
  /** Noise of finger, mallet or grain: middle of its frequency band in Hz, level, duration in seconds. */
  touch?: { pitch: number; level: number; seconds: number };
  /** Seconds until the sound has its full volume; more is softer. */
  attack: number;
  /** Seconds that a note rings on after its end. */
  rest: number;
  /** Volume relative to the other instruments, in dB. */
  level: number;
  /** Stereo position, from -1 (left) to 1 (right). */
  side: number;
}

/**
 * Overtones of a string that is plucked at the share `at` of its length: whole multiples, of which the higher ones fade
 * sooner.
 */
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
  /** The ukulele when it plays the tune. */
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
