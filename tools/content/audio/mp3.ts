/** Writes MP3 files that tell how long they are, so that players leave out the silence that the format adds. */
import { createMp3Encoder } from "wasm-media-encoders";
import { RATE } from "./strike";

/** By the samples of a second: those in a frame, where its head ends, and kbit/s by the bits that say them there. */
const kinds = {
  32000: { frame: 1152, head: 21, speeds: [0, 32, 40, 48, 56, 64, 80, 96] },
  24000: { frame: 576, head: 13, speeds: [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160] },
};
/** Samples of silence that the encoder puts first. */
const LEAD = 576;
/** Of `speeds`: that of the first frame, which has room enough then. */
const FIRST = 5;

/** `rate` in samples a second. Either all of it has so many kbit/s, or as many as that quality wants, from 0 down to 9. */
export async function mp3(
  sound: Float32Array,
  rate: keyof typeof kinds,
  wanted: { bitrate: 96 } | { vbrQuality: number },
): Promise<Uint8Array> {
  const { frame, head, speeds } = kinds[rate];
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, outputSampleRate: rate, channels: 1, ...wanted });
  // Copied one by one, because both calls give the same piece of memory.
  const music = Buffer.concat([Buffer.from(encoder.encode([sound])), Buffer.from(encoder.finalize())]);

  const sizeOf = (bits: number) => Math.floor((frame / 8) * ((speeds[bits] * 1000) / rate));
  let frames = 0;
  for (let at = 0; at < music.length; frames++) at += sizeOf(music[at + 2] >> 4) + ((music[at + 2] >> 1) & 1);

  // A silent frame goes first, in which players look for what to leave out at both ends.
  const first = Buffer.alloc(sizeOf(FIRST));
  music.copy(first, 0, 0, 4);
  first[2] = (FIRST << 4) | (first[2] & 0b1100);
  let at = head + first.write("bitrate" in wanted ? "Info" : "Xing", head);
  at = first.writeUInt32BE(3, at); // says that the next two numbers are there
  at = first.writeUInt32BE(frames, at);
  at = first.writeUInt32BE(first.length + music.length, at);
  at += first.write("LAME3.100", at) + 12; // what lies between may stay empty
  first.writeUIntBE(LEAD * 4096 + Math.round(frames * frame - LEAD - (sound.length * rate) / RATE), at, 3);
  return Buffer.concat([first, music]);
}
