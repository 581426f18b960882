/** Reads a song into notes with their times. */
import { type ChordName, chords, openStrings } from "../../../content/sounds/chords";
import type { InstrumentName } from "../../../content/sounds/instruments";
import { ContentError } from "../job";
import { barsOf, pitchesOf, type Stroke, strokesOf } from "./notation";

/**
 * Some bars of a song: the chords of each bar, and a line for every instrument that plays to them. notation.ts explains the
 * signs.
 */
export type Section = { chords: string } & { [name in InstrumentName]?: string };

export interface Song {
  /** Beats a minute; a beat has two steps. */
  tempo: number;
  /** The first step's share of a beat: 0.5 is straight, 0.67 swings fully. */
  swing: number;
  /** Maximum delay of a note in seconds, since people don't play like clocks. */
  loose: number;
  /** Force of each step of a bar, up to 1. */
  bar: number[];
  /** By how many dB an instrument is quieter, so that the one with the tune stands out. */
  softer: { [name in InstrumentName]?: number };
  /** The song starts over after the last section, so none has to be written twice only to be heard again. */
  sections: Section[];
}

interface Chord extends Stroke {
  /** MIDI numbers of the strings, from string 4 to string 1. */
  pitches: number[];
}
export interface Note extends Stroke {
  instrument: InstrumentName;
  pitch: number;
  /** How hard the note is struck, up to 1. */
  force: number;
  /** dB by which the note is quieter. */
  softer: number;
  /** Start in seconds. */
  at: number;
  length: number;
}
export interface Score {
  chords: Chord[];
  notes: Note[];
  seconds: number;
}

/** Seconds between two strings when a chord is strummed. */
const STRUM_SECONDS = 0.014;

/** `file` is where the song is written, for error messages. */
export function readSong(file: string, { tempo, swing, loose, bar, softer, sections }: Song): Score {
  const score: Score = { chords: [], notes: [], seconds: 0 };
  const secondsAt = (step: number) => (Math.floor(step / 2) + (step % 2) * swing) * (60 / tempo);
  let start = 0;
  for (const [i, { chords: harmony, ...lines }] of sections.entries()) {
    let line = "chords";
    try {
      const sectionChords = chordsOf(harmony, start, bar.length);
      for (const [name, text] of Object.entries(lines)) {
        line = name;
        const instrument = name as InstrumentName;
        for (const { nth, ...sound } of soundsOf(text, sectionChords, bar.length)) {
          const delay = nth * STRUM_SECONDS + loose * ((score.notes.length * 0.618) % 1);
          const at = secondsAt(sound.from) + delay;
          score.notes.push({
            ...sound,
            instrument,
            force: bar[(sound.from - start) % bar.length],
            softer: softer[instrument] ?? 0,
            at,
            length: secondsAt(sound.to) - at,
          });
        }
      }
      score.chords.push(...sectionChords);
      start = sectionChords[sectionChords.length - 1].to;
    } catch (fault) {
      throw new ContentError(file, `section ${i + 1}, ${line}`, (fault as Error).message);
    }
  }
  score.seconds = secondsAt(start);
  return score;
}

/** Splits the strokes of a line into single pitches. `nth` counts the strings of a strummed chord. */
function soundsOf(line: string, sectionChords: Chord[], steps: number) {
  const end = sectionChords[sectionChords.length - 1].to;
  return strokesOf(line, sectionChords[0].from, end, steps).flatMap((stroke) => {
    const chord = sectionChords.findLast(({ from }) => from <= stroke.from) ?? sectionChords[0];
    return pitchesOf(stroke.sign, chord.pitches).map((pitch, nth) => ({ ...stroke, pitch, nth }));
  });
}

/** The chords of a bar get equal shares of its steps. */
function chordsOf(harmony: string, start: number, steps: number): Chord[] {
  return barsOf(harmony).flatMap((names, bar) =>
    names.map((sign, nth) => {
      if (!(sign in chords)) throw new Error(`chords.ts doesn't say how to take "${sign}"`);
      const from = start + (bar + nth / names.length) * steps;
      const frets = [...chords[sign as ChordName]].map(Number);
      return {
        sign,
        from,
        to: from + steps / names.length,
        pitches: frets.map((fret, i) => openStrings[i] + fret),
      };
    }),
  );
}
