/** Shows an entity as an animated 2D skeleton: people, animals, moving scenery. */
import type { Joint } from "../../engine/skeleton/Joint";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { Vector3 } from "../../engine/space/Vector";
import { render2DFields } from "./render2DFields";
import { component, flag, text } from "./schema";

export class RenderSpine2DComponent extends component("RenderSpine2DComponent", 5, {
  /** Name of the skeleton and of the pool that its node is taken from; below it, the skeleton's folder. */
  spName: text(),
  spPath: text(),
  /** Clip that plays first; "" for the skeleton's first clip. */
  defaultClip: text(),
  loop: flag(true),
  isEasyMode: flag(),
  ...render2DFields,
}) {
  sp: Skeleton | null = null;
  /** Joint that `rootX` and `rootAngle` move, in addition to the clip's own movement. */
  root: Joint | null = null;

  /** Plays a clip; nothing changes if the skeleton lacks it. */
  Play(clip: string | number, loop: boolean) {
    this.sp?.play(clip, loop);
  }

  /**
   * Binds the joint for `rootX` and `rootAngle`: in easy mode the whole skeleton, otherwise a person's hip, so that the
   * feet stay in place.
   */
  BindRoot() {
    this.root = this.sp?.joint(this.isEasyMode ? "root" : "hip") ?? null;
  }
  set rootX(x: number) {
    if (this.root) this.root.x = x;
  }
  get rootAngle() {
    return this.root?.angle ?? 0;
  }
  set rootAngle(degrees: number) {
    if (this.root) this.root.angle = degrees;
  }

  /** Copies the settings for another entity, without the node and its positions. */
  Copy() {
    const own = { isSpLoad: false, lerpPos: [], localPos: new Vector3(), sp: null, root: null };
    return Object.assign(new RenderSpine2DComponent(), this, own);
  }
}
