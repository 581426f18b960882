import { Rectangle } from "pixi.js";
import { beforeEach, expect, test } from "vitest";
import { Touch } from "../../../src/engine/input/Touch";
import { Node, type TouchEventType } from "../../../src/engine/node/Node";

let stage: Node;
let heard: string[];
let now: number;
let touch: Touch;

/** A square node with its upper left corner at x, 0, whose touch events are noted in `heard`. */
function square(name: string, x: number, parent = stage, size = 100) {
  const node = parent.addChild(new Node(name));
  node.x = x;
  node.hitRect = new Rectangle(0, 0, size, size);
  for (const type of ["press", "release", "over", "out", "click", "doubleclick", "move"] as TouchEventType[])
    node.on(type, () => heard.push(`${name} ${type}`));
  return node;
}

beforeEach(() => {
  stage = new Node("stage");
  heard = [];
  now = 10_000;
  touch = new Touch(
    stage,
    () => now,
    (run) => run(),
  );
});

test("touch events go up the tree, and a release elsewhere clicks only the nodes that were hit both times", () => {
  const frame = square("frame", 0, stage, 300);
  square("left", 0, frame);
  square("right", 150, frame);
  touch.press(1, 10, 10);
  touch.release(1, 160, 10);
  expect(heard.filter((line) => line.includes("click"))).toEqual(["frame click"]);
  heard.length = 0;
  now += 1000;
  touch.press(1, 10, 10);
  touch.release(1, 10, 10);
  expect(heard).toEqual([
    ..."left over,frame over,left press,frame press,left release,frame release".split(","),
    ..."left click,frame click,left out,frame out".split(","),
  ]);
});

test("two clicks within 300 ms are a double click, also on different nodes", () => {
  square("a", 0);
  square("b", 150);
  for (const [x, wait] of [
    [10, 0],
    [160, 299],
    [10, 300],
  ]) {
    now += wait;
    touch.press(1, x, 10);
    touch.release(1, x, 10);
  }
  expect(heard.filter((line) => line.includes("click"))).toEqual([
    "a click",
    "b click",
    "b doubleclick",
    "a click",
  ]);
});

test("a node with holdsTouch gets all moves of its touch; several touches are independent", () => {
  const a = square("a", 0);
  square("b", 150);
  a.holdsTouch = true;
  touch.press(1, 10, 10);
  touch.press(2, 160, 10);
  heard.length = 0;
  touch.move(1, 160, 10);
  touch.move(2, 170, 10);
  expect(heard).toEqual(["a move", "b move"]);
  touch.cancel(1);
  expect(heard.slice(2)).toEqual(["a out"]);
});

test("touches hit the topmost visible node, never one that is hidden, clipped or inactive", () => {
  const far = square("far", 0);
  const near = square("near", 0);
  const hit = () => {
    heard.length = 0;
    touch.press(1, 10, 10);
    touch.cancel(1);
    return heard.find((line) => line.endsWith("press"));
  };
  expect(hit()).toBe("near press");
  far.depth = 0.5;
  expect(hit()).toBe("far press");
  far.clipRect = new Rectangle(50, 0, 50, 100);
  expect(hit()).toBe("near press");
  near.active = false;
  expect(hit()).toBeUndefined();
  near.active = true;
  near.scale.set(0);
  expect(hit()).toBeUndefined();
});

test("the second tap of a double tap only hits nodes that the first one has hit, unless every tap counts", () => {
  const screen = square("screen", 0, stage, 300);
  const tap = (x: number, wait: number) => {
    now += wait;
    heard.length = 0;
    touch.press(1, x, 10);
    touch.release(1, x, 10);
    return heard.filter((line) => / (press|click)$/.test(line)).join();
  };
  const all = "answer press,screen press,answer click,screen click";
  const [button, field] = [square("button", 0, screen), square("field", 200, screen)];
  field.countsEveryTap = true;
  button.once("click", () => square("answer", 0, screen));
  tap(10, 1000);
  expect(tap(20, 200)).toBe("screen press,screen click"); // the answer has just appeared, so it isn't hit
  expect(tap(10, 200)).toBe("screen press,screen click"); // nor by a third fast tap
  expect(tap(90, 200)).toBe(all); // too far away for a double tap
  expect(tap(90, 300)).toBe(all); // late enough for a tap of its own
  tap(210, 1000);
  square("mouse", 0, field);
  expect(tap(220, 100)).toContain("mouse click");

  const price = square("price", 100, screen);
  price.debouncesClicks = true;
  tap(110, 1000);
  expect(tap(110, 200)).toBe("price press,screen press"); // no second click
  expect(tap(110, 300)).toContain("price click");
  price.countsEveryTap = true;
  tap(110, 1000);
  expect(tap(110, 200)).toContain("price click");
});
