/** PixiJS extensions that upload texts and pictures to the graphics card. */
import { ExtensionType, type GlTexture, glUploadImageResource, type TextureSource } from "pixi.js";
import { type DecodedPicture, isBitmap, type PictureSource } from "./PictureSource";

/** Pixels that are uploaded at once. A whole large picture would halt a phone for half a second. */
const PIXELS_PER_UPLOAD = 150_000;
/**
 * Firefox and Safari convert the whole picture for each part that is uploaded. There a single row takes about as long as all
 * rows, so uploading in parts would only cost more. If a row takes longer than this, in ms per million pixels of the picture,
 * pictures are uploaded whole.
 */
const SLOW_ROW_MS_PER_MEGAPIXEL = 1.5;
/** Minimum pixels of a picture for that measurement: these browsers' clocks only count whole ms, too coarse for smaller ones. */
const MIN_MEASURED_PIXELS = 1_000_000;
/** Rows that are measured, of which the fastest counts: a busy phone may delay one of them. */
const MEASURED_ROWS = 3;

/**
 * PixiJS extension that uploads texts by the short calls of WebGL 1, also where there is WebGL 2: mini-game hosts may not know the
 * longer ones of that.
 */
export const shortUploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: "image" },
  id: "image",
  upload: (source: TextureSource, glTexture: GlTexture, gl: WebGL2RenderingContext) =>
    glUploadImageResource.upload(source, glTexture, gl, 1),
};

/**
 * PixiJS extension that uploads each `PictureSource`. `onMissing` is called when a picture that is to be drawn has neither been
 * uploaded nor decoded; `now` returns the time in ms.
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
        source.autoGenerateMipmaps = false; // WebGL 1 has them only for sizes that are powers of two
        source.mipLevelCount = 1;
      }
      const { resource, pixelWidth, pixelHeight } = source;
      const isNew = glTexture.width !== pixelWidth || glTexture.height !== pixelHeight;
      if (isNew) source.uploadedRows = 0;
      if (resource && (version === 1 || !isBitmap(resource))) {
        shortUploader.upload(source as TextureSource, glTexture, gl);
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

/** Uploads the next `count` rows, or as many as are left. */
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
