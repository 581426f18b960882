/** A skeleton, drawn where the entity is seen: people, animals, scenery that moves. */
import type { Joint } from "../../engine/skeleton/Joint";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { Vector3 } from "../../engine/space/Vector";
import { drawn } from "./drawn";
import { component, flag, text } from "./schema";

export class RenderSpine2DComponent extends component("RenderSpine2DComponent", 5, {
  /** Of the skeleton, of its folder, and of the pool that the node is from. */
  spName: text(),
  spPath: text(),
  /** Empty plays the first one. */
  defaultClip: text(),
  loop: flag(true),
  isEasyMode: flag(),
  ...drawn,
}) {
  sp: Skeleton | null = null;
  /** What the three operations below move, on top of what the clip does. */
  root: Joint | null = null;

  /** A clip that the skeleton lacks changes nothing. */
  Play(clip: string | number, loop: boolean) {
    this.sp?.play(clip, loop);
  }

  /** The whole skeleton in easy mode, else a person's body, whose feet stay. */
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

  /** For another entity: without node and places. */
  Copy() {
    const own = { isSpLoad: false, lerpPos: [], localPos: new Vector3(), sp: null, root: null };
    return Object.assign(new RenderSpine2DComponent(), this, own);
  }
}
