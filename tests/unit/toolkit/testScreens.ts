/** Helpers for tests of the toolkit: they build small screens, tap on them and let time pass. */
import { strToU8, zipSync } from "fflate";
import { Texture } from "pixi.js";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine, startEngine } from "../../../src/engine/Engine";
import type {
  ChildFile,
  ComponentFile,
  PackageFile,
  PictureFile,
  TransitionFile,
} from "../../../src/toolkit/format";
import { Packages } from "../../../src/toolkit/Packages";
import { root, startRoot } from "../../../src/toolkit/Root";

export type Screen = Partial<Omit<ComponentFile, "children" | "transitions">> & {
  children?: Record<string, Omit<ChildFile, "name">>;
  transitions?: Record<string, Omit<TransitionFile, "name">>;
};

const named = <T>(from: Record<string, T> = {}) =>
  Object.entries(from).map(([name, one]) => ({ name, ...one }));

export const zipped = (file: Partial<PackageFile>) =>
  zipSync({ "package.json": strToU8(JSON.stringify({ pictures: {}, components: {}, pages: [], ...file })) });

/** Address of a component in the test's package. */
export const at = (name: string) => `ui://testtest${name}`;

/** Starts a new engine, with a package "Test" that has these components and a picture "dot" of 40 x 20. */
export function start(components: Record<string, Screen>) {
  const device = new HeadlessDevice();
  startEngine(device);
  startRoot();
  const files = Object.entries(components).map(([name, { children, transitions, ...rest }]) => [
    name,
    {
      ...{ name, kind: "component", size: [720, 1280], controllers: [] },
      ...{ children: named(children), transitions: named(transitions) },
      ...rest,
    },
  ]);
  const dot: PictureFile = { name: "dot", size: [40, 20], page: 0, frame: [0, 0, 60, 30], scale: 1.5 };
  const file: PackageFile = {
    ...{ id: "testtest", name: "Test", pages: ["page.png"] },
    ...{ pictures: { dot }, components: Object.fromEntries(files) },
  };
  Packages.add(zipped(file), { "page.png": Texture.WHITE });
  return device;
}

export const open = (name: string) => root.addChild(Packages.create("Test", name));

/** Lets `ms` pass, in frames of 20 ms. */
export function pass(ms: number) {
  for (let left = ms; left > 0; left -= 20) engine.tick(20);
}

export function tap(x: number, y: number) {
  engine.touch.press(1, x, y);
  pass(40);
  engine.touch.release(1, x, y);
}
