/** How prefabs and layouts are written; the compiler knows every component, its fields and their kinds. */
import type * as components from "../../src/ecs/components";
import type { Stored } from "../../src/ecs/components/schema";
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import type { EventDealComponent } from "../../src/rules/state/EventDealComponent";
import type { MainDataComponent } from "../../src/rules/state/MainDataComponent";
import type { UnitComponent } from "../../src/rules/state/UnitComponent";
import type { prefabs } from "./prefabs";

type Classes = typeof components & {
  EventDealComponent: typeof EventDealComponent;
  MainDataComponent: typeof MainDataComponent;
  UnitComponent: typeof UnitComponent;
};

/** Components in the order in which an entity gets them; what is left out of them keeps its first value. */
export type Prefab = { [Name in keyof Classes]?: Stored<Classes[Name]["fields"]> };

// ---------- places ----------

/** Pixels of the design by unit of space, as the camera shows them on a phone of any height. */
const UNIT = (720 * 1.77) / 26;
/** The `baseScale` that shows a drawing in its own size. */
export const OWN_SIZE = 1280 / UNIT;
/** Where the camera stands. */
export const EYE = 0.5;
/** Where 0, 0, 0 is seen on the design. */
export const ORIGIN: [x: number, y: number] = [360, 640 + EYE * UNIT];
/** What is one unit further away is drawn so much higher. */
const RISE = 0.8;

/** The camera looks along z from behind: x grows to the left. */
const across = (x: number) => (360 - x) / UNIT;
const up = (y: number) => EYE + (640 - y) / UNIT;

interface Placed {
  prefab: keyof typeof prefabs;
  /** On the design of 720 x 1280. */
  at: readonly [x: number, y: number];
  /** What stands lower than this y is drawn over it; its own feet, unless said. */
  depth?: number;
  mirrored?: boolean;
  /** In place of the prefab's own components; in the prefab's order. */
  with?: Prefab;
}

/** A node that marks a place for a prefab. */
export function place({ prefab, at: [x, y], depth = y, mirrored, with: changes }: Placed): NodeFile {
  const z = up(depth) / RISE;
  const mark = changes ? JSON.stringify({ name: prefab, list: entriesOf(changes) }) : prefab;
  return {
    name: mark,
    layer: changes ? 1 : 0,
    position: [across(x), up(y) - z * RISE, z],
    scale: [mirrored ? -1 : 1, 1, 1],
  };
}

export const entriesOf = (prefab: Prefab) =>
  Object.entries(prefab).map(([name, component]) => ({ name, component }));

/** A skeleton on the ground: `3DRes/Spine/Goat/Goat.json`. */
export const skeleton = (spName: string, defaultClip = "") => ({
  spName,
  spPath: `3DRes/Spine/${spName}/${spName}.json`,
  defaultClip,
  baseScale: OWN_SIZE,
  addYByPosZ: true,
});

/** Width and height in pixels, as the size of a rectangle in space. */
export const sizeOf = (width: number, height: number): NodeFile["scale"] => [width / UNIT, height / UNIT, 1];
