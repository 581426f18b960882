/** Game time that passes by itself, as for players: the browser draws frames when it can, with the pictures that are ready. */
import type { Device } from "../../../src/engine/device/Device";
import { engine } from "../../../src/engine/Engine";
import { visiblePictures } from "../../../src/engine/render/changes";
import { FRAME_MS } from "../../../tools/play/screens/Tapper";
import { seededRandom } from "../../../tools/play/seededRandom";

/**
 * Without a graphics card Firefox and WebKit draw by Mesa, which compiles a shader for each combination of textures in one
 * draw call. With sixteen textures that takes nearly all the time, and leaves two frames a second; with two it is soon done.
 */
const MAX_TEXTURES_PER_CALL = 2;
function limitTexturesPerCall({ prototype } = WebGL2RenderingContext) {
  const { getParameter } = prototype;
  prototype.getParameter = function (name) {
    const value = getParameter.call(this, name);
    return name === this.MAX_TEXTURE_IMAGE_UNITS ? Math.min(MAX_TEXTURES_PER_CALL, value) : value;
  };
}

/** Time that a slow phone takes to decode a picture. */
const [MIN_DECODE_MS, MAX_DECODE_MS] = [30, 400];

export class RealTime {
  /** Time for which a visible picture has been missing by now. */
  missingMs = 0;

  /** `ageBefore`: ms since the player opened the game for the first time. With a `decodingSeed` pictures are decoded slowly. */
  constructor(
    readonly device: Device,
    private readonly ageBefore: number,
    decodingSeed: number | null,
  ) {
    limitTexturesPerCall();
    if (decodingSeed === null) return;
    const { decodePicture } = this.device;
    const nextRandom = seededRandom(decodingSeed);
    this.device.decodePicture = async (url, bytes) => {
      await new Promise((goOn) =>
        setTimeout(goOn, MIN_DECODE_MS + nextRandom() * (MAX_DECODE_MS - MIN_DECODE_MS)),
      );
      return decodePicture(url, bytes);
    };
  }

  /** Counted in frames, since mini-games give more time on devices that draw few frames. */
  get age() {
    return this.ageBefore + (engine?.clock.frame ?? 0) * FRAME_MS;
  }

  until = (opened: Promise<unknown>) => opened;

  /** Waits by the game's clock, so that a game that hangs for a while gets more time. */
  async pass(frames: number) {
    const { clock, stage } = engine;
    const end = clock.real + frames * FRAME_MS;
    for (let last = Date.now(); clock.real < end; last = Date.now()) {
      await new Promise(requestAnimationFrame);
      const isWhole = [...visiblePictures(stage)].every((picture) => picture.isUploaded);
      this.missingMs = isWhole ? 0 : this.missingMs + Date.now() - last;
    }
  }

  /** Does nothing: the browser draws by itself. */
  async draw() {}
}
