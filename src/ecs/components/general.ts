/** General components without methods, useful in any world. Components with methods have a file each. */
import type { Node3D } from "../../engine/space/Node3D";
import { component, flag, number, vector3 } from "./schema";

/** Destroys its entity after a time. */
export class AutoDestoryComponent extends component("AutoDestoryComponent", 0, {
  /** Remaining seconds of game time. */
  keepTime: number(3),
  igronTimeScale: flag(),
}) {}

/** Moves its entity with another one. */
export class FollowComponent extends component("FollowComponent", 1, {
  followTargetId: number(),
  offset: vector3(),
  followPos: flag(true),
  followScale: flag(true),
  followrotation: flag(true),
  /** Moves `offset` towards `targetOffset`, by `OffsetMoveSpeed` units per second on each axis. */
  moveTotargetOffset: flag(),
  targetOffset: vector3(),
  OffsetMoveSpeed: number(),
  usePosLerp: flag(),
  posLerpSpeed: number(2),
}) {}

/** Marks an entity whose 3D node is a layout: its child nodes mark where prefabs are created. */
export class GroupComponent extends component("GroupComponent", 2, {}) {
  /** Layout node that this entity was created for, if it is a group within another group. */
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

/** Position, scale and rotation (in degrees) of an entity. */
export class TransformComponent extends component("TransformComponent", 7, {
  isInCameraArea: flag(true),
  pos: vector3(),
  scale: vector3(1, 1, 1),
  rotation: vector3(),
}) {}
