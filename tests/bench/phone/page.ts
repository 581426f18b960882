/** The script of the browser tests, which also measures drawing and frame times. */
import { type Container, Graphics, NineSliceSprite, Sprite, Text, TilingSprite } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { game } from "../../browser/player/page";
import { SteppedTime } from "../../browser/player/SteppedTime";

/** Ten minutes of the game pass in two or three here; textures are released by the page's clock, which has to go as fast. */
const now = performance.now.bind(performance);
performance.now = () => game.time?.age ?? 0;

let isDrawn = false;
for (const name of ["drawElements", "drawArrays"] as const) {
  const draw = WebGL2RenderingContext.prototype[name] as (...what: unknown[]) => void;
  Object.assign(WebGL2RenderingContext.prototype, {
    [name](...what: unknown[]) {
      isDrawn = true;
      draw.apply(this, what);
    },
  });
}

const kinds = [Sprite, NineSliceSprite, TilingSprite, Graphics, Text];
/** Sum of the areas of all drawn nodes, in areas of the stage. */
function paintedLayers(node: Container): number {
  if (node.globalDisplayStatus < 7 || node.alpha === 0) return 0;
  const { left, top, right, bottom } = node.getBounds();
  const { stageWidth, stageHeight } = engine.stage;
  const width = Math.min(right, stageWidth) - Math.max(left, 0);
  const height = Math.min(bottom, stageHeight) - Math.max(top, 0);
  if (width <= 0 || height <= 0) return 0;
  const own = kinds.some((Kind) => node instanceof Kind) ? (width * height) / (stageWidth * stageHeight) : 0;
  return node.children.reduce((sum, child) => sum + paintedLayers(child), own);
}

export const cost = {
  /** ms of the longest frame so far. */
  longest: 0,

  watchFrames() {
    const tick = engine.tick.bind(engine);
    engine.tick = (ms) => {
      const before = now();
      tick(ms);
      cost.longest = Math.max(cost.longest, now() - before);
    };
  },

  /** Measures a screen that isn't touched: layers drawn over each other on average, and drawn frames per second. */
  async measureIdleScreen(seconds: number) {
    const { time } = game;
    let frames = 0;
    for (let i = 0; i < seconds * 60; i++) {
      isDrawn = false;
      if (time instanceof SteppedTime) {
        time.time += 1000 / 60;
        time.frame(time.time);
      }
      if (isDrawn) frames++;
      await new Promise(requestAnimationFrame);
    }
    return { layers: paintedLayers(engine.stage), frames: frames / seconds };
  },
};
Object.assign(globalThis, { cost });
