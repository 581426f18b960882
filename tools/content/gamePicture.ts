/** A picture that a mini-game moves about: as fine as its phone needs, and with its empty border unless it is trimmed. */
import { encodeDrawing } from "./encode";
import { paint } from "./paint";

export const gamePicture = async (
  picture: string,
  box: Parameters<typeof paint>[1],
  { scale = 1.2, trim = false } = {},
) => encodeDrawing(await paint(picture, box, { scale, trim }));
