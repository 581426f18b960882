/** Writes MP3 files that tell how long they are, so that players leave out the silence that the format adds. */
import { createMp3Encoder } from "wasm-media-encoders";
import { RATE } from "./strike";

/** Samples in one frame of the format. */
const FRAME = 1152;
/** Samples of silence that the encoder puts first. */
const LEAD = 576;

/** Takes one side or two; `bitrate` in kbit/s. */
export async function mp3(sides: Float32Array[], bitrate: 80 | 96): Promise<Uint8Array> {
  const channels = sides.length === 1 ? 1 : 2;
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, outputSampleRate: RATE, channels, bitrate });
  // Copied one by one, because both calls give the same piece of memory.
  const sound = Buffer.concat([Buffer.from(encoder.encode(sides)), Buffer.from(encoder.finalize())]);

  // A silent frame goes first, in which players look for what to leave out at both ends.
  const first = Buffer.alloc((FRAME / 8) * ((bitrate * 1000) / RATE));
  const frames = sound.length / first.length;
  sound.copy(first, 0, 0, 4);
  let at = channels === 1 ? 21 : 36; // behind the frame's own head
  at += first.write("Info", at);
  at = first.writeUInt32BE(3, at); // says that the next two numbers are there
  at = first.writeUInt32BE(frames, at);
  at = first.writeUInt32BE(first.length + sound.length, at);
  at += first.write("LAME3.100", at) + 12; // what lies between may stay empty
  first.writeUIntBE(LEAD * 4096 + (frames * FRAME - LEAD - sides[0].length), at, 3);
  return Buffer.concat([first, sound]);
}
