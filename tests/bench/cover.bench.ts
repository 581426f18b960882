/** Measures a frame of the home scene, with as many entities as it may have, and with far more. */
import { bench, describe } from "vitest";
import { RenderSprite2DComponent, TransformComponent } from "../../src/ecs/components";
import type { EcsGame } from "../../src/ecs/EcsGame";
import { CoverScene } from "../../src/world/scenes/CoverScene";
import { frames, startGame } from "../unit/world/island";

async function fill(count: number) {
  const manager = await startGame();
  manager.StartGame(CoverScene);
  await frames(30);
  const { world } = manager.nowGame as EcsGame;
  while (world.GetAllEntity().length < count) {
    const shell = world.CreatEntity();
    shell.AddComponent(TransformComponent)?.pos.set(Math.random() * 14 - 7, 0, Math.random() * 9);
    shell.AddComponentAdv(
      RenderSprite2DComponent,
      Object.assign(new RenderSprite2DComponent(), { spName: "Shell" }),
    );
  }
  return { manager, world };
}

describe.each([200, 10_000])("%i entities", async (count) => {
  const { manager, world } = await fill(count);
  const places = world
    .GetEntitys([TransformComponent.id])
    .map((one) => one.GetComponent(TransformComponent).pos);

  bench("a frame", () => {
    for (const place of places) place.x = -place.x; // all of them move
    manager.FixedUpdate();
    manager.Update();
    manager.LateUpdate();
  });
});
