/** The way of a new player to his first choice, while all pictures that he needn't see yet never come. */
import { readFileSync, statSync } from "node:fs";
import { afterEach, expect, test, vi } from "vitest";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine } from "../../../src/engine/Engine";
import { unzip } from "../../../src/engine/load/unzip";
import type { PackageFile } from "../../../src/toolkit/format";
import { chanceFrom } from "../../../tools/play/chance";
import { isOpen, walk } from "../../../tools/play/walk";

/** kB of pictures, letters and screens that may travel before the home. A screen that nobody sees there adds next to nothing. */
const BEFORE_HOME = 1100;
const folder = "build/content";
const SCREENS = "3DRes/res/InGameUI";
afterEach(() => vi.restoreAllMocks());

/** The pages of screens that nobody needs on the way. */
function laterPages() {
  const { "package.json": file } = unzip(readFileSync(`${folder}/${SCREENS}.zip`));
  const { pages, soon }: PackageFile = JSON.parse(new TextDecoder().decode(file));
  const later = pages.slice(soon).map((page) => `3DRes/res/${page}`);
  expect(later.length).toBeGreaterThan(0);
  return later;
}

test("the home waits for nothing but what is seen there, and neither does the first choice", async () => {
  vi.spyOn(Math, "random").mockImplementation(chanceFrom(1));
  const device = new HeadlessDevice();
  const read = device.readFile.bind(device);
  const never = laterPages();
  const beforeHome = new Set<string>();
  let isHome = false;
  device.readFile = (url) => {
    isHome ||= isOpen("CoverUI") === true;
    if (!isHome && !url.endsWith(".json")) beforeHome.add(url);
    return never.includes(url) ? new Promise<never>(() => {}) : read(url);
  };
  // When a screen never opens, tools/content/ui/first.ts doesn't know who shows the picture that is missing.
  await walk(device, ["CoverUI", "EventChooseUI"]);
  const sizes = [...beforeHome].map((file) => [statSync(`${folder}/${file}`).size / 1000, file] as const);
  const sum = sizes.reduce((all, [size]) => all + size, 0);
  const largest = sizes.sort(([a], [b]) => b - a).slice(0, 12);
  expect(
    sum,
    `the home is late, ${sum} kB: ${largest.map(([size, file]) => `${file} ${size.toFixed(0)}`).join(", ")}`,
  ).toBeLessThan(BEFORE_HOME);
});

test("who is faster than the pictures sees the loading screen until they have come", async () => {
  const device = new HeadlessDevice();
  const read = device.readFile.bind(device);
  const later = laterPages();
  let arrive = () => {};
  const come = new Promise<void>((go) => {
    arrive = go;
  });
  device.readFile = async (url) => {
    if (later.includes(url)) await come;
    return read(url);
  };
  await walk(device, ["CoverUI"]);
  const { UIModule } = ModuleCenter;
  UIModule.HideUI("CoverUI");
  UIModule.ShowUI("BaseCampUI");
  for (let frame = 0; frame < 30; frame++) engine.tick(50);
  expect(UIModule.GetUI("LoadingUI").isShown).toBe(true);
  arrive();
  const isLoading = () => {
    engine.tick(50);
    return UIModule.GetUI("LoadingUI").isShown;
  };
  await expect.poll(isLoading).toBe(false);
});
