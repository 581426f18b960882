/** The last steps before a sound becomes a file: the right loudness, and an end without a click. */
import { RATE } from "./strike";

/** The highest sample, so that what MP3 adds to it isn't cut off. */
const CEILING = 0.6;

/** Brings the loudest `seconds` of a sound to `level`, in dB below the most that a file can hold. */
export function finish(sides: Float32Array[], level: number, seconds: number) {
  const size = sides[0].length;
  const peak = sides.reduce(
    (top, side) => side.reduce((most, sample) => Math.max(most, Math.abs(sample)), top),
    0,
  );
  const gain = Math.min(10 ** ((level - loudness(sides, seconds)) / 20), CEILING / peak);
  const fall = Math.min(size / 3, 0.3 * RATE);
  for (const side of sides)
    for (let i = 0; i < size; i++) side[i] *= gain * Math.min(1, (size - 1 - i) / fall);
}

/** Of the loudest stretch that is `seconds` long. */
export function loudness(sides: Float32Array[], seconds: number) {
  const stretch = Math.round(seconds * RATE);
  let [power, most] = [0, 0];
  for (let i = 0; i < sides[0].length; i++) {
    for (const side of sides) power += side[i] ** 2 - (i < stretch ? 0 : side[i - stretch] ** 2);
    most = Math.max(most, power);
  }
  return 10 * Math.log10(most / stretch / sides.length);
}
