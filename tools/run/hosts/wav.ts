/** Makes the short sounds for our own app as WAV files, which phones start without delay. */
import { type Effect, gameSounds, uiSounds } from "../../../content/sounds/effects";
import { mixEffect } from "../../content/audio/record";
import { SAMPLE_RATE } from "../../content/audio/synth";

/** Files by path. */
export const wavFiles = () => ({
  ...folder("CDN/Sound_Wav/InGame", gameSounds),
  ...folder("3DRes/Sound_Wav/UI", uiSounds),
});

const folder = (path: string, effects: Record<string, Effect>) =>
  Object.fromEntries(
    Object.entries(effects).map(([name, effect]) => [`${path}/${name}.wav`, wav(mixEffect(name, effect))]),
  );

/** A WAV file: mono, 16 bits per sample. */
function wav(samples: Float32Array) {
  const head = Buffer.alloc(44);
  head.write("RIFF");
  head.writeUInt32LE(36 + samples.length * 2, 4);
  head.write("WAVEfmt ", 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(SAMPLE_RATE, 24);
  head.writeUInt32LE(SAMPLE_RATE * 2, 28);
  head.writeUInt16LE(2, 32);
  head.writeUInt16LE(16, 34);
  head.write("data", 36);
  head.writeUInt32LE(samples.length * 2, 40);
  const whole = Int16Array.from(samples, (sample) => Math.round(Math.max(-1, Math.min(1, sample)) * 0x7fff));
  return Buffer.concat([head, Buffer.from(whole.buffer)]);
}
