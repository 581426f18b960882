/**
 * Gives pictures to the graphics card, piece by piece in each frame: a large one at once would halt the game. Takes back
 * what hasn't been seen for longest.
 */
import type { PictureSource } from "./PictureSource";

/** Dots that are given in each frame, however long they take: else small pictures would take a frame each. */
const MIN_PIXELS_PER_FRAME = 150_000;
/**
 * It goes on for a share of the time that frames take now, and for so many ms at least and at most. With the same few ms on
 * every device a slow one, whose frames take a second, would wait that long for each of its pictures.
 */
const [UPLOAD_TIME_SHARE, MIN_UPLOAD_MS, MAX_UPLOAD_MS] = [0.25, 8, 250];
/**
 * Dots of all pictures that the card may hold, seen or not: 112 MB. The fullest screens need a little less, and whoever closes
 * another one finds the beach and its people still there.
 */
const MAX_TEXTURE_PIXELS = 28_000_000;
/** ms after which one goes that nobody sees any more. Until then the screens of a day, which come back on the next one, are there. */
const UNSEEN_TIMEOUT_MS = 120_000;
/** ms after which one that couldn't be unpacked is tried again: a phone may have had no room for it. */
const RETRY_DELAY_MS = 5000;

interface QueuedUpload {
  picture: PictureSource;
  done: () => void;
  fail: (error: unknown) => void;
}

export class TextureUploader {
  private readonly uploads = new Map<PictureSource, Promise<void>>();
  /** Since when. */
  private readonly failedAt = new WeakMap<PictureSource, number>();
  /** What the card has, and when somebody saw it last, in ms: the latest last. */
  private readonly lastSeen = new Map<PictureSource, number>();
  /** Those that nobody has seen yet, and when they came. They will be seen, so they stay although there is little room. */
  private readonly unseenUploads = new Map<PictureSource, number>();
  private decodingCount = 0;
  /** Unpacked. */
  private queue: QueuedUpload[] = [];
  /** When the frame before began, in ms. */
  private lastFrameStart = this.now();

  /** `give` gives the next piece of one, and `now` is in ms. */
  constructor(
    private readonly uploadPart: (picture: PictureSource) => void,
    private readonly now = () => performance.now(),
  ) {}

  /** Done when the card has it; rejects when it can't be unpacked. */
  upload(picture: PictureSource) {
    const known = this.uploads.get(picture);
    if (known || picture.isUploaded) return known ?? Promise.resolve();
    this.decodingCount++;
    const upload = picture
      .decode()
      .finally(() => this.decodingCount--)
      .then(() => new Promise<void>((done, fail) => this.queue.push({ picture, done, fail })))
      .finally(() => this.uploads.delete(picture));
    upload.catch(() => this.failedAt.set(picture, this.now()));
    this.uploads.set(picture, upload);
    return upload;
  }

  /** Asks for those of them that the card lacks. Gives the ones that it may have soon. */
  uploadMissing(visible: ReadonlySet<PictureSource>) {
    const missing = [...visible].filter(
      (picture) =>
        !picture.isUploaded && !(this.now() - (this.failedAt.get(picture) ?? Number.NaN) < RETRY_DELAY_MS),
    );
    for (const picture of missing) this.upload(picture).catch(() => {});
    return missing;
  }

  get isBusy() {
    return this.decodingCount + this.queue.length > 0;
  }

  /** Once a frame. Each round gives dots, or ends with a picture: whatever others do with theirs, the last round comes. */
  uploadQueued() {
    const frameStart = this.now();
    const end =
      frameStart +
      Math.min(
        MAX_UPLOAD_MS,
        Math.max(MIN_UPLOAD_MS, UPLOAD_TIME_SHARE * (frameStart - this.lastFrameStart)),
      );
    this.lastFrameStart = frameStart;
    for (let pixels = 0; this.queue.length && (pixels < MIN_PIXELS_PER_FRAME || this.now() < end); ) {
      const { picture, done, fail } = this.queue[0];
      const { uploadedRows } = picture;
      try {
        if (!picture.destroyed) this.uploadPart(picture);
      } catch (error) {
        fail(error);
      }
      pixels += Math.max(0, picture.uploadedRows - uploadedRows) * picture.pixelWidth;
      if (picture.isUploaded) this.unseenUploads.set(picture, frameStart);
      if (picture.uploadedRows > uploadedRows && !picture.isUploaded) continue;
      this.queue.shift();
      done(); // or its dots are gone: whoever still wants it asks anew
    }
  }

  /** To be told what is to be seen now, before it is drawn: so there is room when more comes. */
  unloadUnseen(visible: ReadonlySet<PictureSource>) {
    const { lastSeen, unseenUploads } = this;
    const now = this.now();
    const isExpired = (last: number) => now - last >= UNSEEN_TIMEOUT_MS;
    for (const picture of visible) {
      lastSeen.delete(picture);
      lastSeen.set(picture, now);
    }
    for (const [picture, uploadedAt] of unseenUploads) {
      if (visible.has(picture) || !picture.isUploaded) unseenUploads.delete(picture);
      else if (isExpired(uploadedAt)) {
        unseenUploads.delete(picture);
        picture.unload();
      }
    }
    let freePixels = [...visible, ...unseenUploads.keys()].reduce(
      (left, picture) => left - pixelCount(picture),
      MAX_TEXTURE_PIXELS,
    );
    for (const [picture, last] of [...lastSeen].reverse()) {
      if (visible.has(picture)) continue;
      if (picture.isUploaded && pixelCount(picture) <= freePixels && !isExpired(last))
        freePixels -= pixelCount(picture);
      else {
        lastSeen.delete(picture);
        if (picture.isUploaded) picture.unload();
      }
    }
  }
}

const pixelCount = ({ pixelWidth, pixelHeight }: PictureSource) => pixelWidth * pixelHeight;
