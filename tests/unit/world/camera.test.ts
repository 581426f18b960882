import { afterEach, expect, test, vi } from "vitest";
import { TimeMgr } from "../../../src/core/time/TimeMgr";
import { CameraComponent, ShakeCameraComponent, TransformComponent } from "../../../src/ecs/components";
import { PrefabResHelper } from "../../../src/ecs/prefabs/PrefabResHelper";
import { engine } from "../../../src/engine/Engine";
import { Vector3 } from "../../../src/engine/space/Vector";
import { CameraSystem } from "../../../src/world/systems/CameraSystem";
import { ColorHexUtil } from "../../../src/world/systems/ColorHexUtil";
import { componentOf, openScene } from "./island";

afterEach(() => {
  TimeMgr.TimeScale = 1;
  vi.restoreAllMocks();
});

async function look() {
  const scene = await openScene(new CameraSystem());
  const entity = PrefabResHelper.CreatPrefabEntity("CameraRoot");
  const camera = componentOf(entity, CameraComponent);
  const { pos } = componentOf(entity, TransformComponent);
  const pass = (updates: number, ms = 16) => {
    for (let i = 0; i < updates; i++) engine.tick(ms);
    return [pos.x, pos.y].map((at) => Number(at.toFixed(3)));
  };
  return { ...scene, camera, pos, pass };
}

test("the camera goes after its target, a little behind, and never off the map", async () => {
  const { make, camera, pos, pass } = await look();
  const target = new Vector3(-10, 0, 0);
  const entity = make([TransformComponent, { pos: target }]);
  pos.set(-8, 0.5, 0);
  expect(pass(1)).toEqual([-8, 0.5]); // it has no target yet
  camera.followTargetId = entity.id;
  expect(pass(1)).toEqual([-8.304, 0.74]); // 0.16 of the way, at any speed of time
  expect(pass(200)).toEqual([-9.9, 2]);
  target.set(-29, 3, 9);
  expect(pass(200)).toEqual([-24, 4]);
  target.x = -1;
  expect(pass(200)).toEqual([-6, 4]);
});

test("a free camera glides to its point, and stands still with time", async () => {
  const { camera, pos, pass } = await look();
  camera.state = CameraComponent.state_Free;
  camera.freePos.x = -20;
  pos.set(-10, 1, 0);
  expect(pass(1, 100)).toEqual([-11.65, 1]); // a long frame counts as 0.033 s
  TimeMgr.TimeScale = 0;
  expect(pass(5)).toEqual([-11.65, 1]);
});

test("a shake is strongest at its beginning and ends where it began, however often it is asked for", async () => {
  const { make, camera, pass } = await look();
  vi.spyOn(Math, "random").mockReturnValue(1);
  const eye = camera.camera?.localPosition as Vector3;
  const home = eye.clone();
  camera.SetShake(0.1);
  make([ShakeCameraComponent], [ShakeCameraComponent]);
  pass(1, 50);
  expect(eye.x - home.x).toBeCloseTo(0.1);
  make([ShakeCameraComponent]);
  pass(1, 20);
  expect(eye.x - home.x).toBeCloseTo(0.16);
  pass(1, 90);
  expect(eye).toEqual(home);
});

test("a backdrop that the server lacks for a moment is shown when it is there", async () => {
  const { camera, pass } = await look();
  vi.spyOn(engine.device, "readFile").mockRejectedValueOnce(new Error("404"));
  camera.bgPath = "CDN/Map/Beach_Rain.webp";
  pass(1);
  await vi.waitUntil(() => {
    pass(1, 1000);
    return engine.loader.texture(camera.bgPath);
  });
});

test("behind a scene that a question's panel has lifted, the ground goes on to the lower edge", async () => {
  const { game, pass } = await look();
  pass(2);
  const { gameRoot } = game;
  const backdrop = gameRoot.children.find(({ label }) => label === "Backdrop");
  gameRoot.y = -320;
  expect(backdrop?.getBounds().bottom).toBeGreaterThan(engine.stage.stageHeight);
});

test.each([
  ["#a1f", [0xaa, 0x11, 0xff]],
  ["#0000FF", [0, 0, 255]],
  ["fff", [255, 255, 255]],
  ["#0000", [255, 255, 255]],
  ["#ggg", [255, 255, 255]],
])("the colour %s", (text, parts) => {
  const { x, y, z } = ColorHexUtil.hexToVec3(text);
  expect([x, y, z].map((part) => part * 255)).toEqual(parts);
});
