import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { BuffComponent } from "../../../src/ecs/components";
import type { Entity } from "../../../src/ecs/Entity";
import { BuffCenter } from "../../../src/world/buffs/BuffCenter";
import type { BuffData } from "../../../src/world/buffs/BuffData";
import { BuffHelper } from "../../../src/world/buffs/BuffHelper";
import { BuffSystem } from "../../../src/world/systems/BuffSystem";
import { componentOf, openScene, step } from "./island";

/** Calls of the buff's class, with the `uuid` of the buff. */
let log: string[];
let entity: Entity;
beforeEach(async () => {
  const { make } = await openScene(new BuffSystem());
  log = [];
  const logCall = (method: string) => (_world: unknown, _entity: unknown, buff: BuffData) =>
    void log.push(`${method} ${buff.uuid}`);
  BuffCenter.BuffClass.set("Bee", {
    buffName: "Bee",
    BuffInit: (_world, _entity, buff, renewal) => log.push(`init ${buff.uuid} ${renewal?.uuid ?? ""}`.trim()),
    BuffUpdate: logCall("update"),
    BuffDispose: logCall("end"),
  });
  entity = make();
});
afterEach(() => vi.restoreAllMocks());

const steps = (count: number) => {
  log = [];
  for (let i = 0; i < count; i++) step();
  return log;
};

test("a buff works every step until its time is up, that step included", () => {
  BuffHelper.AddBuff(entity, "Bee", false, 0);
  expect(log).toEqual(["init 0"]);
  expect(steps(2)).toEqual(["update 0", "end 0"]);
  const component = BuffHelper.AddBuff(entity, "Bee", false, 1);
  if (component) component.speedScale = 2;
  expect(steps(15)).not.toContain("end 1");
  expect(steps(1)).toEqual(["update 1", "end 1"]);
});

test("one that lasts forever ends when it is cleared, and stands still while it is banned", () => {
  const component = BuffHelper.AddBuff(entity, "Bee", false, -1);
  expect(steps(100)).toHaveLength(100);
  if (component) component.ban = true;
  BuffHelper.ClearBuffByName(entity, "Bee");
  expect(steps(3)).toEqual([]);
  if (component) component.ban = false;
  expect(steps(3)).toEqual(["update 0", "end 0"]);
});

test("refreshed, the latest buff of that name is renewed; without one a new one comes", () => {
  for (const refresh of [true, false, true]) BuffHelper.AddBuff(entity, "Bee", refresh, 5);
  expect(log).toEqual(["init 0", "init 1", "init 1 2"]);
  expect(componentOf(entity, BuffComponent).buffList).toHaveLength(2);
  expect(BuffHelper.GetBuff(entity, "Bee")?.uuid).toBe(0);
});

test("each buff ends once when its owner goes, also when the buff itself is the reason", () => {
  BuffHelper.AddBuff(entity, "Bee", false, 0);
  BuffHelper.AddBuff(entity, "Bee", false, 5);
  const bee = BuffCenter.BuffClass.get("Bee");
  if (bee) bee.BuffUpdate = () => entity.Destory();
  expect(steps(2)).toEqual(["end 1", "end 0"]);
});

test("a buff without a class only logs a warning", () => {
  const warned = vi.spyOn(console, "warn");
  BuffHelper.AddBuff(entity, "Wasp", false, 0);
  expect(warned.mock.lastCall?.join()).toContain("Wasp");
  steps(1);
  expect(BuffHelper.GetBuff(entity, "Wasp")).toBeNull();
});
