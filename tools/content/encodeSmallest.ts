/** Finds the smallest file for a page of drawings, and searches long only where that pays. */
import { encode, type Picture } from "./encode";

const LOSSLESS = { lossless: true, quality: 100 };

/**
 * WebP guesses dots from their neighbours where that seems to pay. In drawings it seldom does: only then are all ways tried,
 * which takes ten seconds a page, and makes it a third smaller.
 */
export async function encodeSmallest(picture: Picture) {
  const quick = await encode(picture, "webp", LOSSLESS);
  if (!guessesDots(quick)) return quick;
  const thorough = await encode(picture, "webp", { ...LOSSLESS, effort: 6 });
  return thorough.length < quick.length ? thorough : quick;
}

const [GUESS, GREEN] = [0b001, 0b101];
/** Behind the heads and the size each step of the encoder has three bits; the one for green may come before the guesses. */
function guessesDots(file: Uint8Array) {
  const [first, second] = [file[25] & 7, (file[25] >> 3) & 7];
  return first === GUESS || (first === GREEN && second === GUESS);
}
