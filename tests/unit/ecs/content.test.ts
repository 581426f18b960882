import { afterEach, expect, test, vi } from "vitest";
import { ComponentRegistry } from "../../../src/ecs/ComponentRegistry";
import * as components from "../../../src/ecs/components";
import type { EcsGame } from "../../../src/ecs/EcsGame";
import { PrefabResHelper } from "../../../src/ecs/prefabs/PrefabResHelper";
import { GrounpPrefabSystem } from "../../../src/ecs/systems/GrounpPrefabSystem";
import { nodePosition } from "../../../src/ecs/systems/nodePositions";
import type { Camera } from "../../../src/engine/space/Camera";
import type { Node3D } from "../../../src/engine/space/Node3D";
import { Vector3 } from "../../../src/engine/space/Vector";
import { EventDealComponent } from "../../../src/rules/state/EventDealComponent";
import { MainDataComponent } from "../../../src/rules/state/MainDataComponent";
import { UnitComponent } from "../../../src/rules/state/UnitComponent";
import { sceneFiles } from "../../../tools/content/scenes";
import { createManager, frames, Island } from "./scene";

const { PointComponent, Render3DComponent, RenderSpine2DComponent, TransformComponent } = components;
class Cover extends Island {
  override scene = "3DRes/EcsPrefabRes/Conventional/CoverScene1.json";
}
afterEach(() => vi.restoreAllMocks());

test("the entities of the home scene appear at the right positions on the screen", async () => {
  const logError = vi.spyOn(console, "error");
  const files = Object.entries(sceneFiles()).map(([path, text]) => [path, JSON.parse(text)]);
  const manager = createManager(Object.fromEntries(files));
  const rules = [EventDealComponent, MainDataComponent, UnitComponent];
  ComponentRegistry.InitComponentIds([...Object.values(components), ...rules]);
  manager.StartGame(Cover);
  await frames(8);
  const { scene3D, world } = manager.nowGame as EcsGame;
  GrounpPrefabSystem.CreatPrefab(scene3D?.child("Prefabs") as Node3D);
  PrefabResHelper.CreatPrefabEntity("Map_Map1_Map");

  const camera = world.GetSingleComponent(Render3DComponent)?.sp?.child("Camera/Camera") as Camera;
  camera.orthographic = true;
  camera.verticalSize = (26 * (1280 / 720)) / 1.77;
  const positions = world.GetEntitys([TransformComponent.id]).flatMap((entity) => {
    const named = entity.GetComponent(PointComponent) ?? entity.GetComponent(RenderSpine2DComponent);
    const at = nodePosition(entity.GetComponent(TransformComponent), true, new Vector3());
    const { x, y } = camera.project(at, at);
    return named ? `${named.spName} ${Math.round(x)} ${Math.round(y)}` : [];
  });
  expect(positions).toEqual(
    expect.arrayContaining(["Role1_Limei 448 930", "Beach 360 640", "BeachFire 345 796"]),
  );
  expect(logError).not.toHaveBeenCalled();
});
