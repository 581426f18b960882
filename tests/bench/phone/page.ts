/** The player's page, which also tells what it costs a phone. */
import { type Container, Graphics, NineSliceSprite, Sprite, Text, TilingSprite } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { HeldTime } from "../../browser/player/HeldTime";
import { game } from "../../browser/player/page";

/** Here ten minutes pass in two or three, but pictures are let go by the page's clock: it has to go as fast. */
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
/** How much of the stage is painted, one thing upon the other. */
function painted(node: Container): number {
  if (node.globalDisplayStatus < 7 || node.alpha === 0) return 0;
  const { left, top, right, bottom } = node.getBounds();
  const { stageWidth, stageHeight } = engine.stage;
  const width = Math.min(right, stageWidth) - Math.max(left, 0);
  const height = Math.min(bottom, stageHeight) - Math.max(top, 0);
  if (width <= 0 || height <= 0) return 0;
  const own = kinds.some((Kind) => node instanceof Kind) ? (width * height) / (stageWidth * stageHeight) : 0;
  return node.children.reduce((sum, child) => sum + painted(child), own);
}

export const cost = {
  /** ms of the longest frame since this was asked last. */
  longest: 0,

  watchFrames() {
    const tick = engine.tick.bind(engine);
    engine.tick = (ms) => {
      const before = now();
      tick(ms);
      cost.longest = Math.max(cost.longest, now() - before);
    };
  },

  /** Layers a dot, and the frames of a second in which something is drawn while nobody touches anything. */
  async rest(seconds: number) {
    const { time } = game;
    let frames = 0;
    for (let i = 0; i < seconds * 60; i++) {
      isDrawn = false;
      if (time instanceof HeldTime) {
        time.time += 1000 / 60;
        time.frame(time.time);
      }
      if (isDrawn) frames++;
      await new Promise(requestAnimationFrame);
    }
    return { layers: painted(engine.stage), frames: frames / seconds };
  },
};
Object.assign(globalThis, { cost });
