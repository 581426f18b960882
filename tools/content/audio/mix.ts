/** Puts the strokes of a song together in a small wooden room. */
import { instruments } from "../../../content/sounds/instruments";
import type { Score } from "./score";
import { RATE, strike } from "./strike";

/** The samples of the left and of the right side. */
export type Stereo = [Float32Array, Float32Array];

export function mix({ notes, seconds }: Score): Stereo {
  const size = Math.round(seconds * RATE);
  const [left, right]: Stereo = [new Float32Array(size), new Float32Array(size)];
  for (const { instrument, pitch, force, softer, at, length } of notes) {
    const { level, side, rest } = instruments[instrument];
    const gain = force * 10 ** ((level - softer) / 20);
    const angle = ((side + 1) * Math.PI) / 4; // the same power wherever it stands
    const [toLeft, toRight] = [gain * Math.cos(angle), gain * Math.sin(angle)];
    const sound = strike(instrument, pitch, force);
    const start = Math.round(at * RATE);
    const over = length * RATE; // from here on the hand comes to rest on it
    const end = Math.min(sound.length, over + rest * RATE, size - start);
    for (let i = 0; i < end; i++) {
      const sample = i < over ? sound[i] : sound[i] * (1 - (i - over) / (rest * RATE));
      left[start + i] += sample * toLeft;
      right[start + i] += sample * toRight;
    }
  }
  return [left, right];
}

/** Adds what comes back from the walls, on four ways through the room that feed each other. */
export function echo([left, right]: Stereo) {
  const ways = [1031, 1327, 1523, 1871].map((samples) => new Float32Array(samples)); // without common factor
  const heard = [0, 0, 0, 0];
  const dull = [0, 0, 0, 0];
  for (let i = 0; i < left.length; i++) {
    for (const [w, way] of ways.entries()) heard[w] = way[i % way.length];
    const all = heard[0] + heard[1] + heard[2] + heard[3];
    const sent = (left[i] + right[i]) * 0.12;
    for (const [w, way] of ways.entries()) {
      dull[w] += (heard[w] - all / 2 - dull[w]) * 0.5; // wood swallows the high tones
      way[i % way.length] = sent + dull[w] * 0.75;
    }
    left[i] += heard[0] + heard[2];
    right[i] += heard[1] + heard[3];
  }
}
