/** Which clips the entity's 3D node is to play, now and next. */
import type { Node3D } from "../../engine/space/Node3D";
import { component, flag, number, text } from "./schema";

/** A 3D node that can play clips. */
export interface AnimatedNode extends Node3D {
  speed: number;
  /** Seconds of the clip that plays, and how often it has played: 0.5 is its middle, 2.5 that of the third time. */
  readonly duration: number;
  readonly normalizedTime: number;
  play(clip: string): void;
  /** `transition` is a share of the clip that plays. */
  crossFade(clip: string, transition: number): void;
}

export class AnimatorComponent extends component("AnimatorComponent", 8, {
  /** Whether the node was shown in the last frame. */
  oldRender: flag(),
  nowClipName: text(),
  /** The clip that was asked for has begun, so the next one may follow at its end. */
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
  /** Seconds for which requests are refused. */
  banKeepTime: number(),
}) {
  animator: AnimatedNode | null = null;

  /** `cross` is in seconds; the next clip begins when the first has played `nextPlayTime` times. */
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
