import { beforeEach, expect, test, vi } from "vitest";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { SoundManager } from "../../../src/engine/sound/SoundManager";

let speaker: HeadlessDevice["speaker"];
let sound: SoundManager;
/** Endless sounds that are playing, with their volumes. */
const playing = () => [...speaker.playing.values()].map(({ url, volume }) => `${url} ${volume}`);

beforeEach(() => {
  speaker = new HeadlessDevice().speaker;
  sound = new SoundManager(speaker, (url) => `cdn/${url}`);
});

test("one track of music plays at a time, beside any number of effects", () => {
  sound.music.play("home.mp3");
  sound.music.play("day.mp3");
  sound.effects.play("alarm.mp3", 0);
  sound.effects.play("alarm.mp3", 0);
  sound.effects.play("rain.mp3", 0);
  expect(playing()).toEqual(["cdn/day.mp3 1", "cdn/alarm.mp3 1", "cdn/alarm.mp3 1", "cdn/rain.mp3 1"]);
  sound.effects.stop("alarm.mp3");
  expect(playing()).toEqual(["cdn/day.mp3 1", "cdn/rain.mp3 1"]);
  sound.effects.stop();
  expect(playing()).toEqual(["cdn/day.mp3 1"]);
  sound.music.stop();
  expect(playing()).toEqual([]);
});

test("volume and mute switch apply to current and later sounds of their own channel only", () => {
  sound.music.play("day.mp3");
  sound.music.volume = 0.4;
  sound.effects.muted = true;
  sound.effects.play("alarm.mp3", 0);
  expect(playing()).toEqual(["cdn/day.mp3 0.4", "cdn/alarm.mp3 0"]);
  sound.effects.muted = false;
  sound.music.muted = true;
  expect(playing()).toEqual(["cdn/day.mp3 0", "cdn/alarm.mp3 1"]);
  sound.music.play("home.mp3");
  sound.music.muted = false;
  expect(playing()).toEqual(["cdn/alarm.mp3 1", "cdn/home.mp3 0.4"]);
});

test("a missing sound is reported once", async () => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.spyOn(speaker, "play").mockImplementation((url, { onEnd }) => {
    queueMicrotask(() => onEnd?.(new Error(`${url} is gone`)));
    return 1;
  });
  for (const url of ["a.mp3", "a.mp3", "b.mp3"]) {
    sound.effects.play(url);
    await Promise.resolve();
  }
  expect(warn.mock.calls.map(([text]) => text)).toEqual([
    "No sound: cdn/a.mp3 is gone",
    "No sound: cdn/b.mp3 is gone",
  ]);
  warn.mockRestore();
});
