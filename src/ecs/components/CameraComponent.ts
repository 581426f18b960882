/** The eye of the scene, and what it looks at. */
import type { Camera } from "../../engine/space/Camera";
import { component, flag, number, text, vector3 } from "./schema";

export class CameraComponent extends component("CameraComponent", 12, {
  state: text("InGame"),
  /** -1 follows nobody. */
  followTargetId: number(-1),
  zDis: number(10),
  feildOfView: number(60),
  useShake: flag(),
  shakeTime: number(0.5),
  shakeValue: number(0.1),
  freePos: vector3(),
  bgPath: text(),
}) {
  /** Goes to `freePos`. */
  static readonly state_Free = "Free";
  /** Goes with its target, and shows the world without perspective. */
  static readonly state_InGame = "InGame";

  camera: Camera | null = null;
  /** Colours the picture of `bgPath`. */
  bgLight = 0xffffff;

  SetShake(time = 0.5, value = 0.1) {
    this.shakeTime = time;
    this.shakeValue = value;
    this.useShake = true;
  }
}
