import { afterEach, expect, test, vi } from "vitest";
import { GameLog } from "../../../src/core/log/GameLog";
import type { ComponentBase } from "../../../src/ecs/ComponentBase";
import { component, number } from "../../../src/ecs/components/schema";
import { EcsCallbackList } from "../../../src/ecs/EcsCallbackList";
import { EcsWorld } from "../../../src/ecs/EcsWorld";
import type { Entity } from "../../../src/ecs/Entity";
import { EntityMatcher } from "../../../src/ecs/EntityMatcher";
import { SystemBase } from "../../../src/ecs/SystemBase";
import { SystemManager } from "../../../src/ecs/SystemManager";

class Boat extends component("Boat", 3, { seats: number(4) }) {}
class Leak extends component("Leak", 7, {}) {}
const leaking = [Boat.id, Leak.id];

const many = (world: EcsWorld, count: number) => Array.from({ length: count }, () => world.CreatEntity());
const ids = (entitys: Entity[]) => entitys.map(({ id }) => id);
const sink = (entity: Entity) => {
  entity.AddComponent(Boat);
  entity.AddComponent(Leak);
};

test("groups list members as they join, and sorted by id once one has left", () => {
  const world = new EcsWorld();
  const all = many(world, 6);
  for (const i of [0, 1, 2]) sink(all[i]);
  const members = () => ids(world.GetEntitys(leaking));
  expect(members()).toEqual([0, 1, 2]);
  sink(all[5]);
  expect(members()).toEqual([0, 1, 2, 5]);
  all[1].RemoveComponent(Leak);
  sink(all[4]); // without a query in between
  expect(members()).toEqual([0, 2, 5, 4]);
  sink(all[1]);
  expect(members()).toEqual([0, 2, 5, 4, 1]);
  expect(ids(world.GetEntitys([Leak.id, Boat.id]))).toEqual([0, 1, 2, 4, 5]);
  all[0].SetActive(false);
  expect(members()).toEqual([2, 5, 4, 1]);
  expect(ids(world.GetEntitysByMatcher(new EntityMatcher(leaking), true))).toEqual([0, 2, 5, 4, 1]);
  expect(world.GetSingleCompoentEntity(Boat)?.id).toBe(1);
});

test("an entity has one component of each class, and keeps the first", () => {
  const world = new EcsWorld();
  const listener = vi.fn();
  world.onAddComponent.AddCallBack(listener, listener);
  const entity = world.CreatEntity();
  const boat = entity.AddComponent(Boat);
  expect([entity.AddComponent(Boat), entity.AddComponentAdv(Boat, new Boat())]).toEqual([null, null]);
  expect(entity.GetComponent(Boat)).toBe(boat);
  expect(listener).toHaveBeenCalledExactlyOnceWith(entity, boat);
});

test("when a component's removal is reported, it can still be read, but the entity has left its groups", () => {
  const world = new EcsWorld();
  const [entity] = many(world, 1);
  sink(entity);
  const calls: unknown[] = [];
  const onRemove = (owner: Entity, component: ComponentBase) => {
    owner.RemoveComponent(Boat); // even if it is the one being removed
    calls.push([component.componentId, owner.GetComponent(Boat)?.seats, world.GetEntitys(leaking).length]);
  };
  world.onRemoveComponent.AddCallBack(calls, onRemove);
  entity.RemoveComponent(Boat);
  expect(calls).toEqual([[Boat.id, 4, 0]]);
  expect([entity.GetComponent(Boat), entity.HasComponent(Boat.id)]).toEqual([null, false]);
});

test("a destroyed entity is removed once, and accepts no more components", () => {
  const world = new EcsWorld();
  const [entity] = many(world, 2);
  sink(entity);
  const calls: unknown[] = [];
  world.onRemoveComponent.AddCallBack(calls, (_: Entity, { componentId }: ComponentBase) => {
    calls.push(componentId);
    if (componentId === Boat.id) entity.RemoveComponent(Leak);
  });
  world.onDestroyEntity.AddCallBack(calls, ({ id }: Entity) => calls.push(world.GetEntity(id) === entity));
  entity.Destory();
  entity.Destory();
  expect(calls).toEqual([Boat.id, Leak.id, true]);
  expect([entity.AddComponent(Leak), world.GetEntity(0), ids(world.GetAllEntity())]).toEqual([
    null,
    null,
    [1],
  ]);
  expect(entity.GetComponent(Boat)?.seats).toBe(4);
  world.DestoryAllEntitys();
  expect([world.CreatEntity().id, world.GetEntitys([Boat.id])]).toEqual([0, []]);
});

test("`Call` reaches the callbacks that were registered when it began", () => {
  const list = new EcsCallbackList();
  const calls: string[] = [];
  const later = () => calls.push("later");
  const twice = () => calls.push("twice");
  const first = () => {
    calls.push("first");
    list.AddCallBack(calls, later);
    list.RemoveCallBack(calls, twice);
  };
  for (const fun of [first, twice, twice, null]) list.AddCallBack(calls, fun);
  list.Call();
  expect(calls.splice(0)).toEqual(["first", "twice", "twice"]);
  list.Call();
  expect(calls).toEqual(["first", "later"]);
});

afterEach(() => vi.restoreAllMocks());

test("systems are updated and notified in order, and one that fails doesn't stop the others", () => {
  const logError = vi.spyOn(GameLog, "Erro").mockReturnValue();
  const calls: string[] = [];
  const system = (name: string) => {
    const record = (method: string) => () => void calls.push(`${name} ${method}`);
    const hooks = {
      Init: record("init"),
      Update: record("update"),
      OnAddComponent: record("add"),
      Destroy: record("end"),
    };
    return Object.assign(new SystemBase(), { systemName: name, ...hooks });
  };
  const world = new EcsWorld();
  const manager = new SystemManager(world);
  const [a, b, c] = ["A", "B", "C"].map(system);
  for (const one of [a, b]) manager.AddSystem(one);
  manager.InitSystems();
  b.Update = () => {
    world.CreatEntity().AddComponent(Boat);
    if (!manager.GetSystemByName("C")) manager.AddSystem(c);
    throw new Error("B is tired");
  };
  manager.UpdateSystems();
  expect(calls.splice(0)).toEqual(["A init", "B init", "A update", "A add", "B add", "C update"]);
  manager.UpdateSystems();
  calls.length = 0;
  expect(logError).toHaveBeenCalledOnce();
  expect([manager.GetSystemByName("B"), manager.GetSystemByName("D")]).toEqual([b, null]);
  manager.AddSystem(system("B"));
  manager.RemoveSystem("B");
  manager.DestroyAllSystem();
  manager.UpdateSystems();
  expect(calls).toEqual(["B end", "B end", "A end", "C end"]);
});
