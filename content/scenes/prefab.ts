/** Types and functions for prefabs and layouts. The compiler checks every component, its fields and their types. */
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

/** Components in the order in which an entity gets them. Fields that are left out keep their default. */
export type Prefab = { [Name in keyof Classes]?: Stored<Classes[Name]["fields"]> };

// ---------- places ----------

/** Px of the design per unit of space; the camera shows the same on phones of any height. */
const PX_PER_UNIT = (720 * 1.77) / 26;
/** The `baseScale` at which a drawing has its original size. */
export const ORIGINAL_SCALE = 1280 / PX_PER_UNIT;
/** Y of the camera. */
export const CAMERA_Y = 0.5;
/** Point of the design where the space's 0, 0, 0 is seen. */
export const ORIGIN: [x: number, y: number] = [360, 640 + CAMERA_Y * PX_PER_UNIT];
/** Units by which things are drawn higher when they are one unit further away. */
const RISE_PER_DEPTH = 0.8;

/** X in space of an x on the design. The camera looks along z from behind, so x grows to the left. */
const spaceX = (x: number) => (360 - x) / PX_PER_UNIT;
const spaceY = (y: number) => CAMERA_Y + (640 - y) / PX_PER_UNIT;

interface Placed {
  prefab: keyof typeof prefabs;
  /** Place on the design of 720 x 1280. */
  at: readonly [x: number, y: number];
  /** Things that stand lower than this y are drawn over it. Default: its own y. */
  depth?: number;
  mirrored?: boolean;
  /** Components that replace the prefab's own ones, in the prefab's order. */
  with?: Prefab;
}

/** A node that marks the place of a prefab's entity. */
export function place({ prefab, at: [x, y], depth = y, mirrored, with: changes }: Placed): NodeFile {
  const z = spaceY(depth) / RISE_PER_DEPTH;
  const mark = changes ? JSON.stringify({ name: prefab, list: entriesOf(changes) }) : prefab;
  return {
    name: mark,
    layer: changes ? 1 : 0,
    position: [spaceX(x), spaceY(y) - z * RISE_PER_DEPTH, z],
    scale: [mirrored ? -1 : 1, 1, 1],
  };
}

export const entriesOf = (prefab: Prefab) =>
  Object.entries(prefab).map(([name, component]) => ({ name, component }));

/** Component data of a skeleton that stands on the ground; its file is `3DRes/Spine/Goat/Goat.json`. */
export const skeleton = (spName: string, defaultClip = "") => ({
  spName,
  spPath: `3DRes/Spine/${spName}/${spName}.json`,
  defaultClip,
  baseScale: ORIGINAL_SCALE,
  addYByPosZ: true,
});

/** Size in px as the scale of a rectangle in space. */
export const sizeOf = (width: number, height: number): NodeFile["scale"] => [
  width / PX_PER_UNIT,
  height / PX_PER_UNIT,
  1,
];
