/** Mixes the strokes of a song into one stereo sound, in a small wooden room. */
import { instruments } from "../../../content/sounds/instruments";
import type { Score } from "./score";
import { SAMPLE_RATE, strokeSamples } from "./synth";

/** Samples of the left and of the right channel. */
export type Stereo = [Float32Array, Float32Array];

export function mix({ notes, seconds }: Score): Stereo {
  const size = Math.round(seconds * SAMPLE_RATE);
  const [left, right]: Stereo = [new Float32Array(size), new Float32Array(size)];
  for (const { instrument, pitch, force, softer, at, length } of notes) {
    const { level, side, rest } = instruments[instrument];
    const gain = force * 10 ** ((level - softer) / 20);
    const angle = ((side + 1) * Math.PI) / 4; // constant power, wherever the instrument stands between left and right
    const [toLeft, toRight] = [gain * Math.cos(angle), gain * Math.sin(angle)];
    const sound = strokeSamples(instrument, pitch, force);
    const start = Math.round(at * SAMPLE_RATE);
    const dampedFrom = length * SAMPLE_RATE; // sample from which the player's hand damps the string
    const end = Math.min(sound.length, dampedFrom + rest * SAMPLE_RATE, size - start);
    for (let i = 0; i < end; i++) {
      const sample = i < dampedFrom ? sound[i] : sound[i] * (1 - (i - dampedFrom) / (rest * SAMPLE_RATE));
      left[start + i] += sample * toLeft;
      right[start + i] += sample * toRight;
    }
  }
  return [left, right];
}

/** Adds reverb: four delay lines that feed each other, as echoes between the walls do. */
export function addReverb([left, right]: Stereo) {
  // Their lengths in samples have no common factor, so that the echoes don't coincide.
  const delayLines = [1031, 1327, 1523, 1871].map((samples) => new Float32Array(samples));
  const echoes = [0, 0, 0, 0];
  const damped = [0, 0, 0, 0];
  for (let i = 0; i < left.length; i++) {
    for (const [n, delayLine] of delayLines.entries()) echoes[n] = delayLine[i % delayLine.length];
    const all = echoes[0] + echoes[1] + echoes[2] + echoes[3];
    const input = (left[i] + right[i]) * 0.12;
    for (const [n, delayLine] of delayLines.entries()) {
      damped[n] += (echoes[n] - all / 2 - damped[n]) * 0.5; // wooden walls absorb the high tones
      delayLine[i % delayLine.length] = input + damped[n] * 0.75;
    }
    left[i] += echoes[0] + echoes[2];
    right[i] += echoes[1] + echoes[3];
  }
}
