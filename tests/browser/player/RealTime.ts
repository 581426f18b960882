/** Time as players have it: frames are drawn when the browser finds the time for them, with the pictures that are there by then. */
import { browserDevice } from "../../../src/engine/device/browser";
import type { Device } from "../../../src/engine/device/Device";
import { engine } from "../../../src/engine/Engine";
import { visiblePictures } from "../../../src/engine/render/changes";
import { chanceFrom } from "../../../tools/play/chance";
import { FRAME } from "../../../tools/play/screens/Finger";

/**
 * Without a graphics card Firefox and WebKit draw by Mesa, which compiles a program anew for each mixture of pictures that one
 * call draws from. With sixteen at once that takes nearly all the time, and leaves two frames a second; with two it is soon done.
 */
const AT_ONCE = 2;
function drawFromFew({ prototype } = WebGL2RenderingContext) {
  const { getParameter } = prototype;
  prototype.getParameter = function (name) {
    const value = getParameter.call(this, name);
    return name === this.MAX_TEXTURE_IMAGE_UNITS ? Math.min(AT_ONCE, value) : value;
  };
}

/** ms that a slow phone takes to unpack a picture. */
const [LEAST, MOST] = [30, 400];

export class RealTime {
  readonly device: Device = browserDevice();
  /** ms for which something that should be seen has been missing by now. */
  holes = 0;

  /** `before` are the ms since the player opened the game first. Pictures are unpacked slowly when there is a seed for it. */
  constructor(
    private readonly before: number,
    slowness: number | null,
  ) {
    drawFromFew();
    if (slowness === null) return;
    const { decodePicture } = this.device;
    const chance = chanceFrom(slowness);
    this.device.decodePicture = async (url, bytes) => {
      await new Promise((goOn) => setTimeout(goOn, LEAST + chance() * (MOST - LEAST)));
      return decodePicture(url, bytes);
    };
  }

  /** By its frames: the games give more time to a device that draws few. */
  get age() {
    return this.before + (engine?.clock.frame ?? 0) * FRAME;
  }

  until = (opened: Promise<unknown>) => opened;

  /** By the game's clock: a game that stands still is waited for. */
  async pass(frames: number) {
    const { clock, stage } = engine;
    const end = clock.real + frames * FRAME;
    for (let last = Date.now(); clock.real < end; last = Date.now()) {
      await new Promise(requestAnimationFrame);
      const isWhole = [...visiblePictures(stage)].every((picture) => picture.isUploaded);
      this.holes = isWhole ? 0 : this.holes + Date.now() - last;
    }
  }

  /** The browser does it. */
  async draw() {}
}
