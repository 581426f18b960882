/**
 * The signs that music is written in. A line has one sign a step, and | between its bars:
 *
 *   C5 F#4 Bb3   a note                                 -         the last sound goes on
 *   x            a stroke without pitch                 .         silence
 *   v ^          the whole chord, struck down or up     1 2 3 4   one string of the chord
 */

/** One sign of a line, from one step of the song up to another. */
export interface Stroke {
  sign: string;
  from: number;
  to: number;
}

export const barsOf = (line: string) => line.split("|").map((bar) => bar.trim().split(/\s+/));

/** Repeats a line that has fewer bars than there are from step `start` to step `end`. `steps` are the steps of a bar. */
export function strokesOf(line: string, start: number, end: number, steps: number): Stroke[] {
  const bars = barsOf(line);
  const odd = bars.findIndex((bar) => bar.length !== steps);
  if (odd >= 0) throw new Error(`bar ${odd + 1} has ${bars[odd].length} signs instead of ${steps}`);
  const signs = bars.flat();
  const strokes: Stroke[] = [];
  for (let step = start; step < end; step++) {
    const sign = signs[(step - start) % signs.length];
    const last = strokes.at(-1);
    if (sign === "-" && last) last.to = step + 1;
    else strokes.push({ sign, from: step, to: step + 1 });
  }
  return strokes.filter(({ sign }) => sign !== ".");
}

/** MIDI number at which a stroke without pitch sounds. */
const UNPITCHED_NOTE = 84;

/**
 * MIDI numbers (60 is C4) that a sign stands for, in the order in which they sound. Those of `chord` go from string 4 to
 * string 1.
 */
export function pitchesOf(sign: string, chord: number[]): number[] {
  if (sign === "x") return [UNPITCHED_NOTE];
  if (sign === "v") return chord;
  if (sign === "^") return chord.slice(1).reverse(); // on its way up a finger seldom reaches the last string
  if (/^[1-4]$/.test(sign)) return [chord[4 - Number(sign)]];
  const [, letter, half, octave] = /^([A-G])([#b]?)([1-7])$/.exec(sign) ?? [];
  if (!letter) throw new Error(`"${sign}" is neither a note nor a sign`);
  return [12 * (Number(octave) + 1) + "C D EF G A B".indexOf(letter) + ["b", "", "#"].indexOf(half) - 1];
}
