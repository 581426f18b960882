/** A picture has arrived, but the device can't decode it. Old phones don't know WebP, for example. */
export class UnreadablePicture extends Error {
  constructor(url: string) {
    super(`${url} is no picture that can be read`);
  }
}
