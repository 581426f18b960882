/** Components that any world needs and that are nothing but data. Those with operations have a file each. */
import type { Node3D } from "../../engine/space/Node3D";
import { component, flag, number, vector3 } from "./schema";

/** Destroys its entity when its time is up. */
export class AutoDestoryComponent extends component("AutoDestoryComponent", 0, {
  /** Seconds of game time. */
  keepTime: number(3),
  igronTimeScale: flag(),
}) {}

/** Keeps its entity where another one is. */
export class FollowComponent extends component("FollowComponent", 1, {
  followTargetId: number(),
  offset: vector3(),
  followPos: flag(true),
  followScale: flag(true),
  followrotation: flag(true),
  /** `offset` glides towards `targetOffset`, `OffsetMoveSpeed` a second on each axis. */
  moveTotargetOffset: flag(),
  targetOffset: vector3(),
  OffsetMoveSpeed: number(),
  usePosLerp: flag(),
  posLerpSpeed: number(2),
}) {}

/** Its entity's 3D node is a layout: the nodes in it mark where which prefabs go. */
export class GroupComponent extends component("GroupComponent", 2, {}) {
  /** The mark that it was made from, when it is a group within a group. */
  parent: Node3D | null = null;
}

export class RigidBodyComponent extends component("RigidBodyComponent", 6, {
  moveVec: vector3(),
  angleVec: vector3(),
  rigidOn: flag(true),
  igroneTimeScale: flag(),
  useBounce: flag(),
  bounce: number(),
  bounceY: number(),
}) {}

/** Where an entity is, how large, and how it is turned, in degrees. */
export class TransformComponent extends component("TransformComponent", 7, {
  isInCameraArea: flag(true),
  pos: vector3(),
  scale: vector3(1, 1, 1),
  rotation: vector3(),
}) {}
