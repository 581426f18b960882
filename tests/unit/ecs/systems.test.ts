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
import { createManager, frames, Island } from "./scene";

let manager: EcsGameManager;
let game: EcsGame;
beforeEach(async () => {
  manager = createManager({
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

/** Creates an entity with a position and a 3D node. */
function createVisibleEntity(
  settings: Partial<Render3DComponent> = {},
  pos = new Vector3(),
  spName = "CameraRoot",
) {
  const entity = game.world.CreatEntity();
  const transform = entity.AddComponent(TransformComponent) as TransformComponent;
  transform.pos.copy(pos);
  const render = Object.assign(new Render3DComponent(), { spName, ...settings });
  entity.AddComponentAdv(Render3DComponent, render);
  return { entity, transform, render, node: render.sp as Node3D };
}

test("a node follows its entity, and is raised by its depth", () => {
  const { entity, transform, render, node } = createVisibleEntity({ addYByPosZ: true }, new Vector3(1, 2, 5));
  expect([node.active, node.localPosition]).toEqual([true, new Vector3(1, 6, 5)]);
  transform.pos.x = 4;
  transform.scale.y = 3;
  render.render = false;
  game.Update();
  expect([node.active, node.localPosition.x, node.localScale.y]).toEqual([false, 4, 3]);
  entity.RemoveComponent(Render3DComponent);
  expect([render.sp, createVisibleEntity().node]).toEqual([null, node]);
});

test("an interpolated node is between the positions of the last three steps", () => {
  const { transform, node } = createVisibleEntity({ useLerp: true });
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

test("sorted nodes are drawn from far to near", async () => {
  const settings = { sortRender: true, loadMat: true, spPath: "Raft.lh" };
  const rafts = [1, 5, 3].map((z) => createVisibleEntity(settings, new Vector3(0, 0, z), "Raft"));
  expect(rafts[0].node).toBeNull();
  const destroyed = createVisibleEntity(settings, new Vector3(), "Raft");
  destroyed.entity.Destory();
  await frames(3);
  expect(rafts.map(({ render }) => render.bodyMat?.renderQueue)).toEqual([3002, 3000, 3001]);
  expect([rafts[0].render.sp?.active, destroyed.render.sp]).toEqual([true, null]);
});

test("a follower keeps its offset, which can move gradually, and is destroyed with its target", () => {
  const target = createVisibleEntity({}, new Vector3(0, 10, 0));
  const { entity, transform } = createVisibleEntity();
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

test("an AutoDestoryComponent destroys its entity after its game time", () => {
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

test("an animator plays the requested clip, then the next one, and repeats it when the node is shown again", () => {
  const played: string[] = [];
  class Puppet extends Node3D {
    speed = 1;
    duration = 2;
    normalizedTime = 3.4; // still the time of the previous clip
    play = (clip: string) => void played.push(clip);
    crossFade = (clip: string, transition: number) => void played.push(`${clip} ${transition}`);
  }
  const puppet = new Puppet();
  vi.spyOn(game.gameElementCreator, "Creat3DRender").mockReturnValue(puppet);
  const { entity, render } = createVisibleEntity();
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
