/** Animation clips that the entity's 3D node plays now and next. */
import type { Node3D } from "../../engine/space/Node3D";
import { component, flag, number, text } from "./schema";

/** A 3D node that can play clips. */
export interface AnimatedNode extends Node3D {
  speed: number;
  /**
   * `duration`: length of the current clip in seconds. `normalizedTime`: playbacks so far; 0.5 is the middle of the
   * first one, 2.5 the middle of the third.
   */
  readonly duration: number;
  readonly normalizedTime: number;
  play(clip: string): void;
  /** Fades to a clip. `transition`: fraction of the current clip's length. */
  crossFade(clip: string, transition: number): void;
}

export class AnimatorComponent extends component("AnimatorComponent", 8, {
  /** Whether the node was shown in the last frame. */
  oldRender: flag(),
  nowClipName: text(),
  /** Whether the requested clip has really begun, so that the next one may follow at its end. */
  isCanUseNext: flag(),
  useClipName: text(),
  useSpeed: number(1),
  useCross: number(0.2),
  nextUseClipName: text(),
  nextSpeed: number(1),
  nextCross: number(0.2),
  nextPlayTime: number(1),
  nowSpeed: number(1),
  animatorSpeedScale: number(1),
  /** Remaining seconds in which requests are ignored. */
  banKeepTime: number(),
}) {
  animator: AnimatedNode | null = null;

  /**
   * Requests a clip, and optionally a following one, which begins after `nextPlayTime` playbacks of the first. `cross`:
   * length of the fade in seconds.
   */
  RequestPlay(
    clip = "",
    cross = 0.2,
    speed = 1,
    nextClip = "",
    nextCross = 0.1,
    nextSpeed = 1,
    nextPlayTime = 1,
  ) {
    if (this.banKeepTime > 0) return;
    this.useClipName = clip;
    this.useCross = cross;
    this.useSpeed = speed;
    this.nextUseClipName = nextClip;
    this.nextCross = nextCross;
    this.nextSpeed = nextSpeed;
    this.nextPlayTime = nextPlayTime;
  }
}
