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
const COLLECT_INTERVAL_MS = 30_000;

export class TextureCollector {
  /** Pictures that nobody showed the last time. */
  private unshownBefore = new Set<TextureSource>();

  /** Pictures of the groups `loose` may go, too. */
  constructor(
    private readonly engine: Engine,
    private readonly releasableGroups: readonly string[],
  ) {
    engine.clock.repeat(COLLECT_INTERVAL_MS, this, this.unloadUnshown);
  }

  private unloadUnshown() {
    const shown = new Set<TextureSource>();
    addShownPictures(this.engine.stage, shown);
    const unshown = new Set<TextureSource>();
    this.engine.loader.unloadUnusedPictures((picture) => {
      if (!shown.has(picture)) unshown.add(picture);
      return !unshown.has(picture) || !this.unshownBefore.has(picture);
    }, this.releasableGroups);
    this.unshownBefore = unshown;
    TexturePool.clear(); // PixiJS would keep for good what texts and filters were drawn on
  }
}

function addShownPictures(node: Container, pictures: Set<TextureSource>) {
  if (node instanceof Sprite || node instanceof NineSliceSprite || node instanceof TilingSprite)
    pictures.add(node.texture.source);
  if (node instanceof FrameAnimation) for (const { source } of node.loadedTextures()) pictures.add(source);
  for (const child of node.children) addShownPictures(child, pictures);
}
