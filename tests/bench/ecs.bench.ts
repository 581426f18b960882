/** Measures an ECS world with as many entities as a day has, and with far more. */
import { bench, describe } from "vitest";
import type { ComponentClass } from "../../src/ecs/ComponentBase";
import { FollowComponent, MoveComponent, TransformComponent } from "../../src/ecs/components";
import { EcsWorld } from "../../src/ecs/EcsWorld";
import { EntityMatcher } from "../../src/ecs/EntityMatcher";
import { SystemBase } from "../../src/ecs/SystemBase";
import { SystemManager } from "../../src/ecs/SystemManager";

const kinds: ComponentClass[] = [TransformComponent, MoveComponent, FollowComponent];
const moving = new EntityMatcher([TransformComponent.id, MoveComponent.id]);

/** The one system that does something: it moves all entities. */
class Mover extends SystemBase {
  override Update() {
    for (const entity of moving.GetEntitys(this.world))
      entity.GetComponent(TransformComponent).pos.x += entity.GetComponent(MoveComponent).vec3.x;
  }
}
function fill(count: number) {
  const world = new EcsWorld();
  const systems = new SystemManager(world);
  systems.AddSystem(new Mover());
  for (let i = 1; i < 26; i++) systems.AddSystem(new SystemBase());
  for (let i = 0; i < 26; i++) world.GetEntitys([i]); // each system has a group of its own
  for (let i = 0; i < count; i++) {
    const entity = world.CreatEntity();
    for (const Kind of kinds) entity.AddComponent(Kind);
  }
  return { world, systems };
}

describe.each([200, 10_000])("%i entities", (count) => {
  const { world, systems } = fill(count);

  bench("a frame", () => systems.UpdateSystems());

  bench("a frame in which one in a hundred is replaced", () => {
    for (const entity of world.GetAllEntity().slice(0, count / 100)) {
      entity.Destory();
      const next = world.CreatEntity();
      for (const Kind of kinds) next.AddComponent(Kind);
    }
    systems.UpdateSystems();
  });

  bench("made and destroyed", () => fill(count).world.DestoryAllEntitys());
});
