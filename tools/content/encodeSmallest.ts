/** Finds the smallest lossless file for an atlas page, with a thorough search only where that pays. */
import { encode, type Picture } from "./encode";

const LOSSLESS = { lossless: true, quality: 100 };

/**
 * WebP can predict dots from their neighbours. The quick search sometimes chooses that for drawings, where it seldom helps.
 * Only then all options are tried, which takes ten seconds a page and makes it a third smaller.
 */
export async function encodeSmallest(picture: Picture) {
  const quick = await encode(picture, "webp", LOSSLESS);
  if (!usesPredictor(quick)) return quick;
  const thorough = await encode(picture, "webp", { ...LOSSLESS, effort: 6 });
  return thorough.length < quick.length ? thorough : quick;
}

const [PREDICTOR, SUBTRACT_GREEN] = [0b001, 0b101];
/**
 * Reads the first two transforms of a lossless WebP file: three bits each, behind the headers and the size. "Subtract green"
 * may come before the predictor.
 */
function usesPredictor(file: Uint8Array) {
  const [first, second] = [file[25] & 7, (file[25] >> 3) & 7];
  return first === PREDICTOR || (first === SUBTRACT_GREEN && second === PREDICTOR);
}
