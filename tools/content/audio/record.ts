/** Makes the sound files of the game from what content/sounds says. */
import type { Effect } from "../../../content/sounds/effects";
import { finish } from "./finish";
import { echo, mix } from "./mix";
import { mp3 } from "./mp3";
import { readSong, type Song } from "./score";

/** `file` is where it is written, here and below, for messages about it. */
export function recordSong(file: string, song: Song) {
  const sides = mix(readSong(file, song));
  echo(sides);
  finish(sides, -24, 10);
  return mp3(sides, 80);
}

/** Louder than music, since it answers a touch; an ear takes in about a tenth of a second at once. */
export const recordEffect = (file: string, effect: Effect) => mp3([mixEffect(file, effect)], 96);

/** Its samples. */
export function mixEffect(file: string, { pace, softer = 0, ...lines }: Effect) {
  const steps = Math.max(...Object.values(lines).map((line) => line.trim().split(/\s+/).length));
  const [left, right] = mix(
    readSong(file, {
      tempo: 30_000 / pace,
      swing: 0.5,
      loose: 0,
      bar: Array(steps).fill(1),
      softer: {},
      sections: [{ chords: "C", ...lines }],
    }),
  );
  const both = left.map((sample, i) => sample + right[i]);
  finish([both], -15 - softer, 0.1);
  return both;
}
