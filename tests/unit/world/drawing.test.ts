import { afterEach, expect, test, vi } from "vitest";
import { TimeMgr } from "../../../src/core/time/TimeMgr";
import {
  RenderSpine2DComponent,
  RenderSprite2DComponent,
  TransformComponent,
} from "../../../src/ecs/components";
import { PrefabResHelper } from "../../../src/ecs/prefabs/PrefabResHelper";
import { engine } from "../../../src/engine/Engine";
import { Vector3 } from "../../../src/engine/space/Vector";
import { CameraSystem } from "../../../src/world/systems/CameraSystem";
import { componentOf, files, frames, openScene, step } from "./island";

afterEach(() => vi.restoreAllMocks());

const PX_PER_WORLD_UNIT = (720 * 1.77) / 26;

async function look() {
  const scene = await openScene(new CameraSystem());
  PrefabResHelper.CreatPrefabEntity("CameraRoot");
  const picture = (given: Partial<RenderSprite2DComponent>, pos = new Vector3()) => {
    const entity = scene.make(
      [TransformComponent, { pos }],
      [RenderSprite2DComponent, { spName: "Shell", ...given }],
    );
    return { entity, pos, render: componentOf(entity, RenderSprite2DComponent) };
  };
  return { ...scene, picture };
}

test("nearer pictures cover those further away, and stand lower", async () => {
  const { picture } = await look();
  const [far, near] = [4, 3].map((z) => picture({ addYByPosZ: true, baseScale: 26 }, new Vector3(0, 0, z)));
  engine.tick(16);
  const [a, b] = [far, near].map(({ render }) => render.sp);
  expect([a?.depth, b?.depth]).toEqual([-4, -3]);
  expect((b?.y ?? 0) - (a?.y ?? 0)).toBeCloseTo(0.8 * PX_PER_WORLD_UNIT);
});

test("a gliding picture appears after three steps and is then drawn between them", async () => {
  const { picture, manager } = await look();
  const { pos, render } = picture({ useLerp: true });
  const shown = () => [render.sp?.visible, Math.round((360 - (render.sp?.x ?? 0)) / PX_PER_WORLD_UNIT)];
  for (const x of [1, 2, 3]) {
    pos.x = x;
    step();
    expect(shown()[0]).toBe(false);
  }
  manager.fixedAccumulator = 0;
  step();
  pos.x = 9;
  step(); // it has reached the last place it knew, of the third step
  expect(shown()).toEqual([true, 3]);
});

test("a picture is exchanged once, hides with its entity, and goes back to its pool", async () => {
  const { picture, game } = await look();
  const { entity, render } = picture({ reloadByPath: "CDN/Other.png" });
  const { sp } = render;
  await frames(3);
  expect([sp?.texture.label, render.reloadByPath]).toEqual(["CDN/Other.png", ""]);
  entity.SetActive(false);
  engine.tick(16);
  expect(sp?.visible).toBe(false);
  entity.SetActive(true);
  engine.tick(16);
  expect(sp?.visible).toBe(true);
  entity.Destory();
  expect([render.sp, game.gameElementCreator.GetPool("Shell")?.size()]).toEqual([null, 1]);
});

test("two entities that share a skeleton both appear when it is loaded; a missing skeleton gives one warning", async () => {
  const { make } = await look();
  const createPerson = (spName: string) =>
    make([TransformComponent], [RenderSpine2DComponent, { spName, defaultClip: "Idle_Sit" }]);
  const pair = [createPerson("Role1_Twin"), createPerson("Role1_Twin")];
  files["3DRes/Spine/Nobody/Nobody.json"] = "";
  const warned = vi.spyOn(console, "warn").mockReturnValue();
  const nobody = createPerson("Nobody");
  await frames(12);
  expect(pair.map((one) => componentOf(one, RenderSpine2DComponent).sp?.clipName)).toEqual([
    "Idle_Sit",
    "Idle_Sit",
  ]);
  expect(componentOf(nobody, RenderSpine2DComponent).sp).toBeNull();
  expect(warned.mock.calls.flat().filter((line) => String(line).includes("Nobody没有来"))).toHaveLength(1);
});

test("the goat stamps a paper now and then", async () => {
  const { make } = await look();
  const goat = make([TransformComponent], [RenderSpine2DComponent, { spName: "Goat", defaultClip: "Idle" }]);
  vi.spyOn(Math, "random").mockReturnValue(0);
  await frames(8);
  TimeMgr.SetSystemTime(engine.device.now()); // from now on the clock follows the ticks
  const clips = Array.from({ length: 40 }, () => {
    engine.tick(1000);
    return componentOf(goat, RenderSpine2DComponent).sp?.clipName;
  });
  const stamps = clips.flatMap((clip, second) =>
    clip === "Stamp" && clips[second - 1] !== clip ? second : [],
  );
  const [, second, third] = stamps;
  expect([stamps.length, third - second]).toEqual([3, 17]); // 2.4 s, and three rounds of 4.6 s
});
