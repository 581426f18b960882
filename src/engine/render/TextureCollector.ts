/** Regularly removes pictures from the loader's cache that are no longer on the stage, such as those of a mini-game. */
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

/** A picture is removed when it wasn't on the stage at two checks in a row, so after one to two of these intervals. */
const COLLECT_INTERVAL_MS = 30_000;

export class TextureCollector {
  /** Pictures that weren't on the stage at the last check. */
  private unshownBefore = new Set<TextureSource>();

  /** `releasableGroups`: loader groups whose pictures may be removed, besides those of the default group. */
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
    TexturePool.clear(); // PixiJS never frees the textures that it has used for texts and filters
  }
}

function addShownPictures(node: Container, pictures: Set<TextureSource>) {
  if (node instanceof Sprite || node instanceof NineSliceSprite || node instanceof TilingSprite)
    pictures.add(node.texture.source);
  if (node instanceof FrameAnimation) for (const { source } of node.loadedTextures()) pictures.add(source);
  for (const child of node.children) addShownPictures(child, pictures);
}
