/** Writes MP3 files that tell how long they are, so that players leave out the silence that the format adds. */
import { createMp3Encoder } from "wasm-media-encoders";
import { RATE } from "./strike";

/** Samples in one frame of the format, and where the head of a frame ends, by the samples of a second. */
const kinds = { 32000: { frame: 1152, head: 21 }, 24000: { frame: 576, head: 13 } };
/** Samples of silence that the encoder puts first. */
const LEAD = 576;

/** `bitrate` in kbit/s, `rate` in samples a second. */
export async function mp3(
  sound: Float32Array,
  bitrate: 40 | 96,
  rate: keyof typeof kinds,
): Promise<Uint8Array> {
  const { frame, head } = kinds[rate];
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, outputSampleRate: rate, channels: 1, bitrate });
  // Copied one by one, because both calls give the same piece of memory.
  const music = Buffer.concat([Buffer.from(encoder.encode([sound])), Buffer.from(encoder.finalize())]);

  // A silent frame goes first, in which players look for what to leave out at both ends.
  const first = Buffer.alloc((frame / 8) * ((bitrate * 1000) / rate));
  const frames = music.length / first.length;
  music.copy(first, 0, 0, 4);
  let at = head + first.write("Info", head);
  at = first.writeUInt32BE(3, at); // says that the next two numbers are there
  at = first.writeUInt32BE(frames, at);
  at = first.writeUInt32BE(first.length + music.length, at);
  at += first.write("LAME3.100", at) + 12; // what lies between may stay empty
  first.writeUIntBE(LEAD * 4096 + Math.round(frames * frame - LEAD - (sound.length * rate) / RATE), at, 3);
  return Buffer.concat([first, music]);
}
