/**
 * Paints drawings and encodes them as picture files. Empty borders stay, so that a picture fills its box, unless `trim` is
 * set.
 */
import { encodeDrawing, encodeScene } from "./encode";
import { type Box, paint } from "./paint";

interface Options {
  /** Dots per design pixel. */
  scale?: number;
  trim?: boolean;
}

/** For drawings with sharp edges, which may be transparent. */
export const drawingFile = async (picture: string, box: Box, { scale, trim = false }: Options = {}) =>
  encodeDrawing(await paint(picture, box, { scale, trim }));

/** For whole scenes. */
export const sceneFile = async (picture: string, box: Box, { scale, trim = false }: Options = {}) =>
  encodeScene(await paint(picture, box, { scale, trim }));

/** For pictures that a mini-game moves about: fewer dots are enough for them. */
export const gamePartFile = (picture: string, box: Box, options: Options = {}) =>
  drawingFile(picture, box, { scale: 1.2, ...options });
