/** Shakes a node of the scene, less and less, and puts it back. */
import { TimeMgr } from "../../core/time/TimeMgr";
import type { Node3D } from "../../engine/space/Node3D";
import { Vector3 } from "../../engine/space/Vector";

export class CameraShake {
  /** Seconds. */
  duration = 0.2;
  /** Seconds between two jolts. */
  shakeDur = 0.01;
  strength = 0.1;
  readonly nodeInitialPos = new Vector3();
  isShaking = false;
  private elapsed = 0;
  private sinceJolt = 0;

  constructor(private readonly node: Node3D) {}

  StartShake(strength = 0.1, duration = 0.5) {
    this.duration = duration;
    this.strength = strength;
    this.Shake();
  }

  /** One that runs already begins anew, round the same place. */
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
    const { nodeInitialPos: home, node, strength } = this;
    if (this.sinceJolt > this.shakeDur) {
      const left = 1 - this.elapsed / this.duration;
      const jolt = () => this.getRandomStrength(-strength, strength) * left;
      node.localPosition.set(home.x + jolt(), home.y + jolt(), home.z + jolt());
      this.sinceJolt = 0;
    }
    if (this.elapsed < this.duration) return;
    this.isShaking = false;
    node.localPosition.copy(home);
  }
}
