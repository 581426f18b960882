/** Reads a song into what sounds when. */
import { type ChordName, chords, openStrings } from "../../../content/sounds/chords";
import type { InstrumentName } from "../../../content/sounds/instruments";
import { ContentError } from "../job";
import { barsOf, pitchesOf, type Stroke, strokesOf } from "./signs";

/** Some bars: the chords of each, and a line for every instrument that plays to them. signs.ts tells how to write one. */
export type Section = { chords: string } & { [name in InstrumentName]?: string };

export interface Song {
  /** Beats a minute; a beat has two steps. */
  tempo: number;
  /** The first step's share of a beat: 0.5 is straight, 0.67 swings fully. */
  swing: number;
  /** Seconds by which a hand may be late, since people don't play like clocks. */
  loose: number;
  /** How hard each step of a bar is struck, up to 1. */
  bar: number[];
  /** By how many dB an instrument steps back for the one that has the tune. */
  softer: { [name in InstrumentName]?: number };
  /** It begins anew after the last, so none need be there twice only to be heard again. */
  sections: Section[];
}

interface Chord extends Stroke {
  /** MIDI numbers, from string 4 to string 1. */
  pitches: number[];
}
export interface Note extends Stroke {
  instrument: InstrumentName;
  pitch: number;
  /** Up to 1. */
  force: number;
  /** In dB. */
  softer: number;
  /** In seconds. */
  at: number;
  length: number;
}
export interface Score {
  chords: Chord[];
  notes: Note[];
  seconds: number;
}

/** Seconds from string to string when a chord is struck. */
const STRUM = 0.014;

/** `file` is where the song is written, for messages about it. */
export function readSong(file: string, { tempo, swing, loose, bar, softer, sections }: Song): Score {
  const score: Score = { chords: [], notes: [], seconds: 0 };
  const secondsAt = (step: number) => (Math.floor(step / 2) + (step % 2) * swing) * (60 / tempo);
  let start = 0;
  for (const [i, { chords: harmony, ...lines }] of sections.entries()) {
    let line = "chords";
    try {
      const held = chordsOf(harmony, start, bar.length);
      for (const [name, text] of Object.entries(lines)) {
        line = name;
        const instrument = name as InstrumentName;
        for (const { nth, ...sound } of soundsOf(text, held, bar.length)) {
          const late = nth * STRUM + loose * ((score.notes.length * 0.618) % 1);
          const at = secondsAt(sound.from) + late;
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
      score.chords.push(...held);
      start = held[held.length - 1].to;
    } catch (fault) {
      throw new ContentError(file, `section ${i + 1}, ${line}`, (fault as Error).message);
    }
  }
  score.seconds = secondsAt(start);
  return score;
}

/** Each pitch of a line, in a struck chord the `nth` of its strings. */
function soundsOf(line: string, held: Chord[], steps: number) {
  const end = held[held.length - 1].to;
  return strokesOf(line, held[0].from, end, steps).flatMap((stroke) => {
    const chord = held.findLast(({ from }) => from <= stroke.from) ?? held[0];
    return pitchesOf(stroke.sign, chord.pitches).map((pitch, nth) => ({ ...stroke, pitch, nth }));
  });
}

/** The chords of a bar share it evenly. */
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
