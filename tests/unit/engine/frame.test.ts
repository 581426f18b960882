import { expect, test, vi } from "vitest";
import { Clock } from "../../../src/engine/Clock";
import { Node } from "../../../src/engine/node/Node";
import { Script } from "../../../src/engine/node/Script";
import { fitStage, Stage } from "../../../src/engine/Stage";

function createRecordedClock() {
  const clock = new Clock();
  const heard: string[] = [];
  clock.onError = (error) => heard.push((error as Error).message);
  const record = (word: string) => () => heard.push(`${word}@${clock.now}`);
  return { clock, heard, record };
}

test("timers are called in order when they are due, repeating ones once after a long pause", () => {
  const { clock, heard, record } = createRecordedClock();
  const owner = {};
  clock.once(100, owner, record("once"));
  clock.repeat(50, owner, record("beat"));
  clock.afterFrames(2, owner, record("second frame"));
  clock.everyFrameLate(owner, record("late"));
  clock.tick(60, () => heard.push("scripts"));
  clock.tick(60);
  expect(heard).toEqual([
    "beat@60",
    "scripts",
    "late@60",
    "once@120",
    "beat@120",
    "second frame@120",
    "late@120",
  ]);
  heard.length = 0;
  clock.tick(5000);
  clock.tick(50);
  clock.tick(80);
  clock.tick(1); // a missed call isn't made up for
  expect(heard.filter((line) => line.startsWith("beat"))).toEqual(["beat@5120", "beat@5170", "beat@5250"]);
  clock.cancel(owner);
  expect(clock.timerCount).toBe(0);
});

test("the scale speeds timers up, and adding the same timer again restarts it", () => {
  const { clock, heard } = createRecordedClock();
  const ring = () => heard.push("ring");
  clock.scale = 10;
  clock.once(1000, heard, ring);
  clock.tick(90);
  clock.once(1000, heard, ring);
  clock.tick(90);
  expect(heard).toEqual([]);
  clock.tick(10);
  expect(heard).toEqual(["ring"]);
  expect(clock.real).toBe(190);
});

test("a callback that throws stops neither the others nor the next frame; a cancelled one isn't called", () => {
  const { clock, heard, record } = createRecordedClock();
  const victim = {};
  clock.everyFrame(heard, () => {
    clock.cancel(victim);
    throw new Error("oops");
  });
  clock.everyFrame(victim, record("victim"));
  clock.everyFrame(clock, record("other"));
  clock.tick(10);
  clock.tick(10);
  expect(heard).toEqual(["oops", "other@10", "oops", "other@20"]);
});

test("scripts awake inside addChild, pause while their node is inactive, and end with it", () => {
  const heard: string[] = [];
  class RecordedScript extends Script {
    override onAwake = () => void heard.push("awake");
    override onStart = () => void heard.push("start");
    override onUpdate = (ms: number) => void heard.push(`update ${ms}`);
    override onLateUpdate = () => void heard.push("late");
    override onDestroy = () => void heard.push("destroy");
  }
  const stage = new Stage((run) => run());
  const parent = new Node();
  parent.active = false;
  parent.addChild(new Node()).addScript(RecordedScript);
  stage.addChild(parent);
  stage.frame(16);
  expect(heard).toEqual([]);
  parent.active = true;
  expect(heard).toEqual(["awake"]);
  stage.frame(16);
  stage.frame(17);
  parent.active = false;
  stage.frame(18);
  expect(heard).toEqual(["awake", "start", "update 16", "late", "update 17", "late"]);
  parent.removeFromParent();
  parent.destroy();
  expect(heard.at(-1)).toBe("destroy");
  stage.frame(19);
  expect(heard).toHaveLength(7);
});

test("a script that throws in every frame is reported once, and the others go on", () => {
  const { clock, heard, record } = createRecordedClock();
  const stage = new Stage((run) => clock.guard(run));
  const update = [
    () => {
      throw new Error("seasick");
    },
    record("other"),
  ];
  for (const [i, onUpdate] of update.entries())
    Object.assign(stage.addChild(new Node(`Screen${i}`)).addScript(Script), { onUpdate });
  for (let frame = 0; frame < 3; frame++) clock.tick(10, () => stage.frame(10));
  expect(heard).toEqual(["Screen0: seasick", "other@10", "other@20", "other@30"]);
});

test("the stage stays 720 wide, grows on tall phones and stands in the middle of wide windows", () => {
  const design = { width: 720, height: 1280 };
  const fitted = (width: number, height: number, mode = "fixedwidth" as const) =>
    fitStage(design, { width, height }, mode);
  expect(fitted(390, 844)).toMatchObject({ width: 720, height: 1558, left: 0 });
  expect(fitted(1280, 720)).toMatchObject({ width: 720, height: 1280, left: 437.5, top: 0, scale: 0.5625 });
  // Hardly wider than the design: no strips beside it, and as little cut off above as below.
  expect(fitted(320, 568)).toMatchObject({ height: 1280, left: 0, top: expect.closeTo(-0.44) });
  expect(fitted(360, 616)).toMatchObject({ height: 1280, left: 0, top: -12 });
  expect(fitStage(design, { width: 390, height: 844 }, "showall")).toMatchObject({ height: 1280, left: 0 });
  const stage = new Stage(vi.fn());
  const heard = vi.fn();
  stage.onResize(heard);
  stage.resize(1280, 720);
  expect(heard).toHaveBeenCalledOnce();
  expect(stage.fromClient(437.5, 720)).toEqual({ x: 0, y: 1280 });
  stage.resize(360, 800, 62); // the camera's cutout covers 62 px, of which 22 px fall on the stage's empty margin
  expect(stage.fitted).toMatchObject({ width: 720, height: 1520, top: 40 });
  stage.resize(360, 800, 62, 34); // the system's home bar also covers 34 px at the lower edge
  expect(stage.fitted).toMatchObject({ width: 720, height: 1492, top: 40 });
});
