/** Shakes a node of the scene with falling strength, and puts it back to where it was. */
import { TimeMgr } from "../../core/time/TimeMgr";
import type { Node3D } from "../../engine/space/Node3D";
import { Vector3 } from "../../engine/space/Vector";

export class CameraShake {
  /** Seconds of a whole shake. */
  duration = 0.2;
  /** Seconds between two jolts. */
  shakeDur = 0.01;
  /** Greatest distance of a jolt, in either direction. */
  shakeStrengthX = 0.1;
  shakeStrengthY = 0.1;
  shakeStrengthZ = 0;
  readonly nodeInitialPos = new Vector3();
  isShaking = false;
  private elapsed = 0;
  private sinceJolt = 0;

  constructor(private readonly node: Node3D) {}

  StartShake(strength = 0.1, duration = 0.5) {
    this.duration = duration;
    this.shakeStrengthX = this.shakeStrengthY = this.shakeStrengthZ = strength;
    this.Shake();
  }

  /** A shake that is running starts again, round the same place. */
  Shake() {
    if (!this.isShaking) this.nodeInitialPos.copy(this.node.localPosition);
    this.isShaking = true;
    this.elapsed = 0;
    this.sinceJolt = 0;
  }

  getRandomStrength(min: number, max: number) {
    return min + (max - min) * Math.random();
  }

  Update() {
    if (!this.isShaking) return;
    this.elapsed += TimeMgr.TimeDelta;
    this.sinceJolt += TimeMgr.TimeDelta;
    const { nodeInitialPos: origin, node } = this;
    if (this.sinceJolt > this.shakeDur) {
      const strengthLeft = 1 - this.elapsed / this.duration;
      const jolt = (strength: number) => this.getRandomStrength(-strength, strength) * strengthLeft;
      const { shakeStrengthX: x, shakeStrengthY: y, shakeStrengthZ: z } = this;
      node.localPosition.set(origin.x + jolt(x), origin.y + jolt(y), origin.z + jolt(z));
      this.sinceJolt = 0;
    }
    if (this.elapsed >= this.duration) this.Stop();
  }

  Stop() {
    if (this.isShaking) this.node.localPosition.copy(this.nodeInitialPos);
    this.isShaking = false;
  }
}
