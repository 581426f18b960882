/**
 * Texture source of a picture whose pixels are only kept on the graphics card. The file is decoded for the upload, and the
 * decoded picture is freed after it. When the graphics card has lost the picture, as after a phone's long sleep, it is
 * decoded and uploaded again.
 */
import { TextureSource } from "pixi.js";

/** A decoded picture: an ImageBitmap in browsers, an image element in mini-game hosts. */
export type DecodedPicture = ImageBitmap | HTMLImageElement;

export class PictureSource extends TextureSource<DecodedPicture> {
  override uploadMethodId = "picture";
  /** Number of rows that are on the graphics card. */
  uploadedRows = 0;

  constructor(
    size: { width: number; height: number },
    label: string,
    private readonly decodeFile: () => Promise<DecodedPicture>,
  ) {
    super({ ...size, label });
  }

  get isUploaded() {
    return this.uploadedRows === this.pixelHeight;
  }

  async decode() {
    if (this.isUploaded || this.resource) return;
    const decoded = await this.decodeFile();
    this.alphaMode = isBitmap(decoded) ? "premultiplied-alpha" : "premultiply-alpha-on-upload";
    this.resource = decoded;
  }

  /** Frees the decoded picture, once it is uploaded. */
  releaseDecoded() {
    if (isBitmap(this.resource)) this.resource.close();
    Reflect.deleteProperty(this, "resource");
  }

  /** Frees the picture's memory on the graphics card, until it is needed again. */
  override unload() {
    super.unload();
    this.uploadedRows = 0;
  }

  /** Lets the graphics card generate mipmaps, also for a picture that is uploaded already. */
  addMipmaps() {
    this.mipLevelCount = Math.floor(Math.log2(Math.max(this.pixelWidth, this.pixelHeight))) + 1;
    this.update();
  }
}

export const isBitmap = (picture: DecodedPicture): picture is ImageBitmap => "close" in picture;
