/** Lets go of pictures that nobody shows any more: an ending, or a game's own. Who needs one again gets it again. */
import {
  type Container,
  NineSliceSprite,
  Sprite,
  TexturePool,
  type TextureSource,
  TilingSprite,
} from "pixi.js";
import type { Engine } from "../Engine";
import { FrameAnimation } from "../node/FrameAnimation";

/** ms. What isn't shown for one to two of these is forgotten; it may have come only just now. */
const PAUSE = 30_000;

export class TextureCollector {
  /** Pictures that nobody showed the last time. */
  private idle = new Set<TextureSource>();

  /** Pictures of the groups `loose` may go, too. */
  constructor(
    private readonly engine: Engine,
    private readonly loose: readonly string[],
  ) {
    engine.clock.repeat(PAUSE, this, this.tidy);
  }

  private tidy() {
    const shown = new Set<TextureSource>();
    collect(this.engine.stage, shown);
    const idle = new Set<TextureSource>();
    this.engine.loader.forgetPictures((picture) => {
      if (!shown.has(picture)) idle.add(picture);
      return !idle.has(picture) || !this.idle.has(picture);
    }, this.loose);
    this.idle = idle;
    TexturePool.clear(); // PixiJS would keep for good what texts and filters were drawn on
  }
}

function collect(node: Container, pictures: Set<TextureSource>) {
  if (node instanceof Sprite || node instanceof NineSliceSprite || node instanceof TilingSprite)
    pictures.add(node.texture.source);
  if (node instanceof FrameAnimation) for (const { source } of node.textures()) pictures.add(source);
  for (const child of node.children) collect(child, pictures);
}
