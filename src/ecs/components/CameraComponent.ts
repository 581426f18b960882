/** The camera of a scene: its target, position and shake. */
import type { Camera } from "../../engine/space/Camera";
import { component, flag, number, text, vector3 } from "./schema";

export class CameraComponent extends component("CameraComponent", 12, {
  state: text("InGame"),
  /** Id of the entity that the camera follows; -1 for none. */
  followTargetId: number(-1),
  zDis: number(10),
  feildOfView: number(60),
  useShake: flag(),
  shakeTime: number(0.5),
  shakeValue: number(0.1),
  freePos: vector3(),
  bgPath: text(),
}) {
  /** `state`: the camera moves to `freePos`. */
  static readonly state_Free = "Free";
  /** `state`: the camera follows its target, with an orthographic projection. */
  static readonly state_InGame = "InGame";

  camera: Camera | null = null;
  /** Tint of the background picture at `bgPath`. */
  bgLight = 0xffffff;

  SetShake(time = 0.5, value = 0.1) {
    this.shakeTime = time;
    this.shakeValue = value;
    this.useShake = true;
  }
}
