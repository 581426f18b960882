/** Writes MP3 files whose first frame says how long they are, so that players can skip the silence that the format adds. */
import { createMp3Encoder } from "wasm-media-encoders";
import { SAMPLE_RATE } from "./synth";

/**
 * By sample rate: samples in a frame, offset at which its header ends, and the kbit/s that each value of its bitrate bits
 * stands for.
 */
const kinds = {
  32000: { frame: 1152, head: 21, bitrates: [0, 32, 40, 48, 56, 64, 80, 96] },
  24000: { frame: 576, head: 13, bitrates: [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160] },
};
/** Samples of silence that the encoder puts at the start. */
const ENCODER_DELAY = 576;
/** Index into `bitrates` for the first frame: at this bitrate the frame has room for all that is written into it. */
const FIRST_FRAME_BITRATE = 5;

/**
 * `rate` is in samples per second. `wanted` is either a fixed bitrate in kbit/s, or a quality for a variable one, from 0
 * (best) to 9.
 */
export async function encodeMp3(
  sound: Float32Array,
  rate: keyof typeof kinds,
  wanted: { bitrate: 96 } | { vbrQuality: number },
): Promise<Uint8Array> {
  const { frame, head, bitrates } = kinds[rate];
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: SAMPLE_RATE, outputSampleRate: rate, channels: 1, ...wanted });
  // Copied one by one, because both calls return the same piece of memory.
  const music = Buffer.concat([Buffer.from(encoder.encode([sound])), Buffer.from(encoder.finalize())]);

  const sizeOf = (bits: number) => Math.floor((frame / 8) * ((bitrates[bits] * 1000) / rate));
  let frames = 0;
  for (let at = 0; at < music.length; frames++) at += sizeOf(music[at + 2] >> 4) + ((music[at + 2] >> 1) & 1);

  // Players look into a silent first frame for the number of samples to skip at both ends.
  const first = Buffer.alloc(sizeOf(FIRST_FRAME_BITRATE));
  music.copy(first, 0, 0, 4);
  first[2] = (FIRST_FRAME_BITRATE << 4) | (first[2] & 0b1100);
  let at = head + first.write("bitrate" in wanted ? "Info" : "Xing", head);
  at = first.writeUInt32BE(3, at); // flags: the next two numbers are there
  at = first.writeUInt32BE(frames, at);
  at = first.writeUInt32BE(first.length + music.length, at);
  at += first.write("LAME3.100", at) + 12; // the fields between may stay empty
  first.writeUIntBE(
    ENCODER_DELAY * 4096 + Math.round(frames * frame - ENCODER_DELAY - (sound.length * rate) / SAMPLE_RATE),
    at,
    3,
  );
  return Buffer.concat([first, music]);
}
