/** The last steps before a sound becomes a file: the right loudness, and an end without a click. */
import { RATE } from "./strike";

/** The highest sample, so that what MP3 adds to it isn't cut off. */
const CEILING = 0.6;

/** Brings the loudest `seconds` of a sound to `level`, in dB below the most that a file can hold. */
export function finish(sound: Float32Array, level: number, seconds: number) {
  const size = sound.length;
  const peak = sound.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const gain = Math.min(10 ** ((level - loudness(sound, seconds)) / 20), CEILING / peak);
  const fall = Math.min(size / 3, 0.3 * RATE);
  for (let i = 0; i < size; i++) sound[i] *= gain * Math.min(1, (size - 1 - i) / fall);
}

/** Of the loudest stretch that is `seconds` long. */
export function loudness(sound: Float32Array, seconds: number) {
  const stretch = Math.round(seconds * RATE);
  let [power, most] = [0, 0];
  for (let i = 0; i < sound.length; i++) {
    power += sound[i] ** 2 - (i < stretch ? 0 : sound[i - stretch] ** 2);
    most = Math.max(most, power);
  }
  return 10 * Math.log10(most / stretch);
}
