import { afterEach, expect, test, vi } from "vitest";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { CameraComponent, RenderSpine2DComponent, TransformComponent } from "../../../src/ecs/components";
import { PrefabResHelper } from "../../../src/ecs/prefabs/PrefabResHelper";
import { FollowSystem } from "../../../src/ecs/systems/FollowSystem";
import { engine } from "../../../src/engine/Engine";
import { Skeleton } from "../../../src/engine/skeleton/Skeleton";
import { Crossing, RAFT } from "../../../src/world/scenes/Crossing";
import { Daylight } from "../../../src/world/scenes/Daylight";
import { CameraSystem } from "../../../src/world/systems/CameraSystem";
import { beginRun, frames, openScene, the } from "./island";

afterEach(() => vi.restoreAllMocks());

test("the evening fades over the day, whole and at once, and nothing of the day is left behind", async () => {
  const { game, make } = await openScene(new CameraSystem());
  const camera = the(PrefabResHelper.CreatPrefabEntity("CameraRoot"), CameraComponent);
  make([TransformComponent], [RenderSpine2DComponent, { spName: "BeachFront", defaultClip: "Day" }]);
  const { main } = beginRun();
  const daylight = new Daylight(game);
  const live = async (count: number) => {
    for (let i = 0; i < count; i++) {
      daylight.Update();
      await frames(1, 50);
    }
    return game.elementRoot2D.children
      .filter((node): node is Skeleton => node instanceof Skeleton && node.visible)
      .map(({ clipName, alpha }) => `${clipName} ${Math.ceil(alpha * 2) / 2}`);
  };
  expect(await live(5)).toEqual(["Day 1"]);

  main.sp.Hour = "Dusk";
  const texture = vi.spyOn(ModuleCenter.ResModule, "GetTex2d").mockReturnValue(null);
  expect(await live(3)).toEqual(["Day 1"]); // its backdrop hasn't come
  texture.mockRestore();
  expect((await live(8)).toSorted()).toEqual(["Day 1", "Dusk 0.5"]);
  expect(await live(30)).toEqual(["Dusk 1"]);
  expect(camera.bgPath).toBe("CDN/Map/Beach_Dusk.jpg");
});

test("whoever is invited sits on the raft, and leaves it when it lands", async () => {
  const { world, make } = await openScene(new FollowSystem());
  const raft = make([TransformComponent], [RenderSpine2DComponent, { spName: RAFT, defaultClip: "Day" }]);
  beginRun({ teamIds: ["Limei"] });
  const crossing = new Crossing(world);
  for (let i = 0; i < 8; i++) {
    crossing.Update();
    await frames(1);
  }
  const guests = () =>
    world
      .GetEntitys([RenderSpine2DComponent.id])
      .map((one) => one.GetComponent(RenderSpine2DComponent))
      .filter(({ spName }) => spName !== RAFT)
      .map(({ spName, sp }) => `${spName} on ${sp?.parent?.label}`);
  expect(guests()).toEqual(["Role1_Limei on seat1"]);
  raft.Destory();
  for (let i = 0; i < 3; i++) engine.tick(40);
  expect(guests()).toEqual([]);
});
