/** Makes the sound files of the game from what content/sounds says. */
import type { Effect } from "../../../content/sounds/effects";
import { finish } from "./finish";
import { echo, mix, type Stereo } from "./mix";
import { mp3 } from "./mp3";
import { readSong, type Song } from "./score";

/** `file` is where it is written, here and below, for messages about it. */
export function recordSong(file: string, song: Song) {
  const sides = mix(readSong(file, song));
  echo(sides);
  const both = together(sides);
  finish(both, -24, 10);
  return mp3(both, 24000, { vbrQuality: 8 });
}

/** Louder than music, since it answers a touch; an ear takes in about a tenth of a second at once. */
export const recordEffect = (file: string, effect: Effect) =>
  mp3(mixEffect(file, effect), 32000, { bitrate: 96 });

/** A phone has one speaker with hardly anything above 12 kHz, and one side is half the file. */
const together = ([left, right]: Stereo) => left.map((sample, i) => sample + right[i]);

/** Its samples. */
export function mixEffect(file: string, { pace, softer = 0, ...lines }: Effect) {
  const steps = Math.max(...Object.values(lines).map((line) => line.trim().split(/\s+/).length));
  const both = together(
    mix(
      readSong(file, {
        tempo: 30_000 / pace,
        swing: 0.5,
        loose: 0,
        bar: Array(steps).fill(1),
        softer: {},
        sections: [{ chords: "C", ...lines }],
      }),
    ),
  );
  finish(both, -15 - softer, 0.1);
  return both;
}
