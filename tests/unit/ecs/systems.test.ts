import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { TimeMgr } from "../../../src/core/time/TimeMgr";
import {
  AnimatorComponent,
  AutoDestoryComponent,
  FollowComponent,
  Render3DComponent,
  TransformComponent,
} from "../../../src/ecs/components";
import type { EcsGame } from "../../../src/ecs/EcsGame";
import type { EcsGameManager } from "../../../src/ecs/EcsGameManager";
import { AnimatorSystem } from "../../../src/ecs/systems/AnimatorSystem";
import { AutoDestroySystem } from "../../../src/ecs/systems/AutoDestroySystem";
import { FollowSystem } from "../../../src/ecs/systems/FollowSystem";
import { Node3D } from "../../../src/engine/space/Node3D";
import { Vector3 } from "../../../src/engine/space/Vector";
import { begin, frames, Island } from "./scene";

let manager: EcsGameManager;
let game: EcsGame;
beforeEach(async () => {
  manager = begin({
    "Raft.lh": { name: "Raft", children: [{ name: "Body", children: [{ name: "Sail" }] }] },
  });
  manager.StartGame(Island);
  await frames(8);
  game = manager.nowGame as EcsGame;
  for (const System of [FollowSystem, AutoDestroySystem, AnimatorSystem])
    game.systemMgr.AddSystem(new System());
});
afterEach(() => {
  TimeMgr.TimeScale = 1;
  vi.restoreAllMocks();
});

/** An entity at a place, with a 3D node. */
function shown(settings: Partial<Render3DComponent> = {}, pos = new Vector3(), spName = "CameraRoot") {
  const entity = game.world.CreatEntity();
  const transform = entity.AddComponent(TransformComponent) as TransformComponent;
  transform.pos.copy(pos);
  const render = Object.assign(new Render3DComponent(), { spName, ...settings });
  entity.AddComponentAdv(Render3DComponent, render);
  return { entity, transform, render, node: render.sp as Node3D };
}

test("a node is put where its entity is, raised by its depth, and goes with it", () => {
  const { entity, transform, render, node } = shown({ addYByPosZ: true }, new Vector3(1, 2, 5));
  expect([node.active, node.localPosition]).toEqual([true, new Vector3(1, 6, 5)]);
  transform.pos.x = 4;
  transform.scale.y = 3;
  render.render = false;
  game.Update();
  expect([node.active, node.localPosition.x, node.localScale.y]).toEqual([false, 4, 3]);
  entity.RemoveComponent(Render3DComponent);
  expect([render.sp, shown().node]).toEqual([null, node]);
});

test("a gliding node is between the places of the last three steps", () => {
  const { transform, node } = shown({ useLerp: true });
  const at = (fixedAccumulator: number, isUpHaveFixedUpdate: boolean) => {
    Object.assign(manager, { fixedAccumulator, isUpHaveFixedUpdate });
    game.Update();
    return node.localPosition.x;
  };
  for (const x of [0, 10, 30]) {
    transform.pos.x = x;
    expect(at(0, true)).toBe(0);
  }
  expect(at(0.02, false)).toBeCloseTo(6);
  expect(at(0.02, true)).toBeCloseTo(22);
  expect(at(5, false)).toBe(30);
});

test("what is further away is drawn first", async () => {
  const settings = { sortRender: true, loadMat: true, spPath: "Raft.lh" };
  const rafts = [1, 5, 3].map((z) => shown(settings, new Vector3(0, 0, z), "Raft"));
  expect(rafts[0].node).toBeNull();
  const gone = shown(settings, new Vector3(), "Raft");
  gone.entity.Destory();
  await frames(3);
  expect(rafts.map(({ render }) => render.bodyMat?.renderQueue)).toEqual([3002, 3000, 3001]);
  expect([rafts[0].render.sp?.active, gone.render.sp]).toEqual([true, null]);
});

test("a follower keeps its distance, which may glide, and ends with its target", () => {
  const target = shown({}, new Vector3(0, 10, 0));
  const { entity, transform } = shown();
  const follow = entity.AddComponent(FollowComponent) as FollowComponent;
  follow.followTargetId = target.entity.id;
  follow.offset.y = 1;
  follow.targetOffset.y = 3;
  Object.assign(follow, { moveTotargetOffset: true, OffsetMoveSpeed: 30 });
  target.transform.scale.x = 2;
  const heights = [1, 2, 3, 4].map(() => {
    game.FixedUpdate();
    return transform.pos.y;
  });
  expect(heights.map((y) => Number(y.toFixed(6)))).toEqual([11, 11.999999, 12.999998, 13]);
  expect(transform.scale.x).toBe(2);
  target.entity.Destory();
  game.FixedUpdate();
  expect(entity.IsDestoryed()).toBe(true);
});

test("short-lived entities end after their game time", () => {
  const entity = game.world.CreatEntity();
  Object.assign(entity.AddComponent(AutoDestoryComponent) as AutoDestoryComponent, { keepTime: 0.5 });
  TimeMgr.TimeScale = 0;
  for (let step = 0; step < 30; step++) game.FixedUpdate();
  TimeMgr.TimeScale = 1;
  for (let step = 0; step < 15; step++) game.FixedUpdate();
  expect(entity.IsDestoryed()).toBe(false);
  game.FixedUpdate();
  expect(entity.IsDestoryed()).toBe(true);
});

test("an animator plays what is asked for, then the next clip, and the same again when it is shown anew", () => {
  const played: string[] = [];
  class Puppet extends Node3D {
    speed = 1;
    duration = 2;
    normalizedTime = 3.4; // of the clip before
    play = (clip: string) => void played.push(clip);
    crossFade = (clip: string, transition: number) => void played.push(`${clip} ${transition}`);
  }
  const puppet = new Puppet();
  vi.spyOn(game.gameElementCreator, "Creat3DRender").mockReturnValue(puppet);
  const { entity, render } = shown();
  const animator = entity.AddComponent(AnimatorComponent) as AnimatorComponent;
  animator.RequestPlay("Wave", 0.2, 1.5, "Rest");
  const at = (time: number) => {
    puppet.normalizedTime = time;
    game.Update();
    return played.splice(0);
  };
  expect(at(3.4)).toEqual(["", "Wave 0.1"]);
  expect([puppet.speed, at(0.5), at(1), animator.nowClipName]).toEqual([1.5, [], ["Rest 0.1"], "Rest"]);
  render.render = false;
  expect(at(0.3)).toEqual([]);
  render.render = true;
  expect(at(0.3)).toEqual(["Rest"]);
});
