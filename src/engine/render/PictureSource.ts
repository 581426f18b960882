/**
 * A picture that is held once, by the graphics card, and only while somebody wants it there. Its dots are unpacked when the
 * card is to have them, and let go as soon as it has. A card that has lost it, as after a phone's long sleep, gets it anew.
 */
import { ExtensionType, type GlTexture, glUploadImageResource, TextureSource } from "pixi.js";

/** What browsers unpack, and what mini-game hosts do. */
export type Dots = ImageBitmap | HTMLImageElement;

/** Dots that go to the card at once. All dots of a large picture would halt a phone for half a second. */
const STRIP = 150_000;
/**
 * ms for each million dots of a picture. Firefox and Safari convert all of it for each piece, so there a single row takes about
 * as long as all of them, and pieces would only cost more. Where a row takes less than this, pieces are cheap.
 */
const DEAR = 1.5;
/** Dots of a picture whose row tells: those browsers' clocks count whole ms, and smaller ones are converted before one is over. */
const TELLING = 1_000_000;
/** Rows that are timed before it is settled: a phone that is busy with something else may hold up one of them. */
const TIMED = 3;

export class PictureSource extends TextureSource<Dots> {
  override uploadMethodId = "picture";
  /** So many the card has. */
  rows = 0;

  constructor(
    size: { width: number; height: number },
    label: string,
    private readonly read: () => Promise<Dots>,
  ) {
    super({ ...size, label });
  }

  get isHeld() {
    return this.rows === this.pixelHeight;
  }

  async unpack() {
    if (this.isHeld || this.resource) return;
    const dots = await this.read();
    this.alphaMode = isBitmap(dots) ? "premultiplied-alpha" : "premultiply-alpha-on-upload";
    this.resource = dots;
  }

  /** The card has all of it. */
  letGo() {
    if (isBitmap(this.resource)) this.resource.close();
    Reflect.deleteProperty(this, "resource");
  }

  /** Frees its place on the card, until it is wanted again. */
  override unload() {
    super.unload();
    this.rows = 0;
  }

  /** The card makes the copies from what it has. */
  addMipmaps() {
    this.mipLevelCount = Math.floor(Math.log2(Math.max(this.pixelWidth, this.pixelHeight))) + 1;
    this.update();
  }
}

const isBitmap = (dots: Dots): dots is ImageBitmap => "close" in dots;

/**
 * How the renderer gives such pictures to the card, to be added to PixiJS' extensions. `miss` hears that one has lost its
 * place there, and `now` is in ms.
 */
export function pictureUploader(miss: () => void, now = () => performance.now()) {
  let timed = 0;
  let least = Number.POSITIVE_INFINITY;
  const isDear = (dots: number, giveRow: () => void) => {
    if (timed === TIMED) return least > DEAR;
    if (dots < TELLING) return false;
    const begun = now();
    giveRow();
    const cost = ((now() - begun) / dots) * 1e6;
    timed++;
    least = Math.min(least, cost);
    return cost > DEAR;
  };
  const giveNext = (source: PictureSource, dots: Dots, there: GlTexture, gl: WebGL2RenderingContext) => {
    const { pixelWidth, pixelHeight } = source;
    const all = pixelWidth * pixelHeight;
    const giveRow = () => giveRows(source, dots, 1, there, gl);
    const isWhole = all <= STRIP || (source.rows === 0 && isDear(all, giveRow));
    giveRows(source, dots, isWhole ? pixelHeight : Math.ceil(STRIP / pixelWidth), there, gl);
  };
  return {
    extension: { type: ExtensionType.TextureUploaderWebGL, name: "picture" },
    id: "picture",
    upload(source: PictureSource, there: GlTexture, gl: WebGL2RenderingContext, version: number) {
      if (version === 1 && !source.isPowerOfTwo) {
        source.autoGenerateMipmaps = false; // such cards can't
        source.mipLevelCount = 1;
      }
      const { resource, pixelWidth, pixelHeight } = source;
      const isNew = there.width !== pixelWidth || there.height !== pixelHeight;
      if (isNew) source.rows = 0;
      if (resource && (version === 1 || !isBitmap(resource))) {
        glUploadImageResource.upload(source as TextureSource, there, gl, version);
        source.rows = pixelHeight;
      } else {
        if (isNew) makeRoom(source, there, gl);
        if (resource) giveNext(source, resource, there, gl);
      }
      if (source.isHeld && resource) source.letGo();
      else if (!source.isHeld && !resource) miss();
    },
  };
}

function makeRoom({ pixelWidth, pixelHeight }: PictureSource, there: GlTexture, gl: WebGL2RenderingContext) {
  const { target, internalFormat, format, type } = there;
  [there.width, there.height] = [pixelWidth, pixelHeight];
  gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null);
}

/** The next ones, as many as are left at most. */
function giveRows(
  source: PictureSource,
  dots: Dots,
  count: number,
  there: GlTexture,
  gl: WebGL2RenderingContext,
) {
  const { pixelWidth, pixelHeight, rows } = source;
  const more = Math.min(pixelHeight - rows, count);
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, rows);
  gl.texSubImage2D(there.target, 0, 0, rows, pixelWidth, more, there.format, there.type, dots);
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  source.rows += more;
}
