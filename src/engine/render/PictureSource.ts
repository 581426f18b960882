/**
 * A picture that is held once, by the graphics card, and only while somebody wants it there. Its dots are unpacked when the
 * card is to have them, and let go as soon as it has. A card that has lost it, as after a phone's long sleep, gets it anew.
 */
import { ExtensionType, type GlTexture, glUploadImageResource, TextureSource } from "pixi.js";

/** What browsers unpack, and what mini-game hosts do. */
export type DecodedPicture = ImageBitmap | HTMLImageElement;

/** Dots that go to the card at once. All dots of a large picture would halt a phone for half a second. */
const PIXELS_PER_UPLOAD = 150_000;
/**
 * ms for each million dots of a picture. Firefox and Safari convert all of it for each piece, so there a single row takes about
 * as long as all of them, and pieces would only cost more. Where a row takes less than this, pieces are cheap.
 */
const SLOW_ROW_MS_PER_MEGAPIXEL = 1.5;
/** Dots of a picture whose row tells: those browsers' clocks count whole ms, and smaller ones are converted before one is over. */
const MIN_MEASURED_PIXELS = 1_000_000;
/** Rows that are timed before it is settled: a phone that is busy with something else may hold up one of them. */
const MEASURED_ROWS = 3;

export class PictureSource extends TextureSource<DecodedPicture> {
  override uploadMethodId = "picture";
  /** So many the card has. */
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

  /** The card has all of it. */
  releaseDecoded() {
    if (isBitmap(this.resource)) this.resource.close();
    Reflect.deleteProperty(this, "resource");
  }

  /** Frees its place on the card, until it is wanted again. */
  override unload() {
    super.unload();
    this.uploadedRows = 0;
  }

  /** The card makes the copies from what it has. */
  addMipmaps() {
    this.mipLevelCount = Math.floor(Math.log2(Math.max(this.pixelWidth, this.pixelHeight))) + 1;
    this.update();
  }
}

const isBitmap = (dots: DecodedPicture): dots is ImageBitmap => "close" in dots;

/**
 * How the renderer gives such pictures to the card, to be added to PixiJS' extensions. `miss` hears that one has lost its
 * place there, and `now` is in ms.
 */
export function pictureUploader(onMissing: () => void, now = () => performance.now()) {
  let measuredRows = 0;
  let fastestRow = Number.POSITIVE_INFINITY;
  const areRowsSlow = (pixels: number, uploadRow: () => void) => {
    if (measuredRows === MEASURED_ROWS) return fastestRow > SLOW_ROW_MS_PER_MEGAPIXEL;
    if (pixels < MIN_MEASURED_PIXELS) return false;
    const start = now();
    uploadRow();
    const cost = ((now() - start) / pixels) * 1e6;
    measuredRows++;
    fastestRow = Math.min(fastestRow, cost);
    return cost > SLOW_ROW_MS_PER_MEGAPIXEL;
  };
  const uploadNextPart = (
    source: PictureSource,
    decoded: DecodedPicture,
    glTexture: GlTexture,
    gl: WebGL2RenderingContext,
  ) => {
    const { pixelWidth, pixelHeight } = source;
    const pixels = pixelWidth * pixelHeight;
    const uploadRow = () => uploadRows(source, decoded, 1, glTexture, gl);
    const isWhole =
      pixels <= PIXELS_PER_UPLOAD || (source.uploadedRows === 0 && areRowsSlow(pixels, uploadRow));
    uploadRows(
      source,
      decoded,
      isWhole ? pixelHeight : Math.ceil(PIXELS_PER_UPLOAD / pixelWidth),
      glTexture,
      gl,
    );
  };
  return {
    extension: { type: ExtensionType.TextureUploaderWebGL, name: "picture" },
    id: "picture",
    upload(source: PictureSource, glTexture: GlTexture, gl: WebGL2RenderingContext, version: number) {
      if (version === 1 && !source.isPowerOfTwo) {
        source.autoGenerateMipmaps = false; // such cards can't
        source.mipLevelCount = 1;
      }
      const { resource, pixelWidth, pixelHeight } = source;
      const isNew = glTexture.width !== pixelWidth || glTexture.height !== pixelHeight;
      if (isNew) source.uploadedRows = 0;
      if (resource && (version === 1 || !isBitmap(resource))) {
        glUploadImageResource.upload(source as TextureSource, glTexture, gl, version);
        source.uploadedRows = pixelHeight;
      } else {
        if (isNew) allocateTexture(source, glTexture, gl);
        if (resource) uploadNextPart(source, resource, glTexture, gl);
      }
      if (source.isUploaded && resource) source.releaseDecoded();
      else if (!source.isUploaded && !resource) onMissing();
    },
  };
}

function allocateTexture(
  { pixelWidth, pixelHeight }: PictureSource,
  glTexture: GlTexture,
  gl: WebGL2RenderingContext,
) {
  const { target, internalFormat, format, type } = glTexture;
  [glTexture.width, glTexture.height] = [pixelWidth, pixelHeight];
  gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null);
}

/** The next ones, as many as are left at most. */
function uploadRows(
  source: PictureSource,
  decoded: DecodedPicture,
  count: number,
  glTexture: GlTexture,
  gl: WebGL2RenderingContext,
) {
  const { pixelWidth, pixelHeight, uploadedRows } = source;
  const rowCount = Math.min(pixelHeight - uploadedRows, count);
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, uploadedRows);
  gl.texSubImage2D(
    glTexture.target,
    0,
    0,
    uploadedRows,
    pixelWidth,
    rowCount,
    glTexture.format,
    glTexture.type,
    decoded,
  );
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  source.uploadedRows += rowCount;
}
