/**
 * A picture that is held once: as soon as the graphics card has it, the decoded one is let go. A card that has lost it, as
 * after a phone's long sleep, gets it anew.
 */
import { ExtensionType, type GlTexture, glUploadImageResource, TextureSource } from "pixi.js";

export class PictureSource extends TextureSource<ImageBitmap> {
  /** One has come back since the stage was drawn. */
  static isOneBack = false;

  override uploadMethodId = "picture";
  /** The card keeps it until whoever loaded it releases it: else it would be missing for a moment when it is seen again. */
  override autoGarbageCollect = false;

  /** `again` decodes it once more. */
  constructor(
    resource: ImageBitmap,
    label: string,
    private readonly again: () => Promise<ImageBitmap>,
  ) {
    super({ resource, label, alphaMode: "premultiplied-alpha" });
  }

  /** The card has it. */
  letGo() {
    this.resource.close();
    Reflect.deleteProperty(this, "resource");
  }

  /** The card makes the copies from what it has. */
  addSmaller() {
    this.mipLevelCount = Math.floor(Math.log2(Math.max(this.pixelWidth, this.pixelHeight))) + 1;
    this.update();
  }

  async comeBack() {
    const resource = await this.again().catch(() => null);
    if (this.destroyed || !resource) return;
    this.resource = resource;
    this.update();
    PictureSource.isOneBack = true;
  }
}

/** How the renderer gives such a picture to the card. To be added to PixiJS' extensions. */
export const pictureUploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: "picture" },
  id: "picture",
  upload(source: PictureSource, there: GlTexture, gl: WebGL2RenderingContext, version: number) {
    if (version === 1 && !source.isPowerOfTwo) {
      source.autoGenerateMipmaps = false; // such cards can't
      source.mipLevelCount = 1;
    }
    if (source.resource) {
      glUploadImageResource.upload(source as TextureSource, there, gl, version);
      source.letGo();
    } else if (there.width !== source.pixelWidth) {
      // Until then nothing is seen there. Without dots it would be black.
      const { target, internalFormat, format, type } = there;
      [there.width, there.height] = [source.pixelWidth, source.pixelHeight];
      gl.texImage2D(target, 0, internalFormat, there.width, there.height, 0, format, type, null);
      source.comeBack();
    }
  },
};
