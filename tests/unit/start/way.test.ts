/** The way of a new player to his first choice, while all pictures that he needn't see yet never come. */
import { readFileSync, statSync } from "node:fs";
import { convert } from "fontverter";
import { afterEach, expect, test, vi } from "vitest";
import { tables } from "../../../content/tables";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { EventType } from "../../../src/core/vocabulary/events";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine } from "../../../src/engine/Engine";
import { unzip } from "../../../src/engine/load/unzip";
import type { PackageFile } from "../../../src/toolkit/format";
import { lettersOf } from "../../../tools/content/fonts";
import { chanceFrom } from "../../../tools/play/chance";
import { TimedDevice } from "../../../tools/play/screens/TimedDevice";
import { isOpen, walk } from "../../../tools/play/walk";

/** kB of pictures, letters and screens that may travel before the home. A screen that nobody sees there adds next to nothing. */
const BEFORE_HOME = 1100;
const folder = "build/content";
const SCREENS = "3DRes/res/InGameUI";
afterEach(() => vi.restoreAllMocks());

/** The pages of screens that nobody needs on the way: the home has the first ones, and one more leads to the choice. */
function laterPages() {
  const { "package.json": file } = unzip(readFileSync(`${folder}/${SCREENS}.zip`));
  const { pages, first = 0 }: PackageFile = JSON.parse(new TextDecoder().decode(file));
  const later = pages.slice(first + 1).map((page) => `3DRes/res/${page}`);
  expect(later.length).toBeGreaterThan(0);
  return later;
}

test("the home waits for nothing but what is seen there, and neither does the first choice", async () => {
  vi.spyOn(Math, "random").mockImplementation(chanceFrom(1));
  const device = new TimedDevice(new HeadlessDevice());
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

test("whatever the first choice says, its letters have come", async () => {
  const { StartEventData, HeroData } = tables;
  const asked = StartEventData.filter(({ Type }) => Type === EventType.SaveMan).map(({ Info }) => Info);
  const words = [...asked, ...HeroData.map(({ Name, Decs }) => Name + Decs)].join("");
  const known = lettersOf(await convert(readFileSync(`${folder}/res/Text.woff2`), "sfnt"));
  expect([...words].filter((letter) => !known.has(letter))).toEqual([]);
});

test("however slow a machine is with its files, the way to the first choice is the same", async () => {
  async function asked(slowest: number) {
    vi.spyOn(Math, "random").mockImplementation(chanceFrom(1));
    const machine = new HeadlessDevice();
    const files: string[] = [];
    const read = machine.readFile.bind(machine);
    machine.readFile = async (url) => {
      files.push(url);
      await new Promise((goOn) => setTimeout(goOn, (url.length * 37) % slowest));
      return read(url);
    };
    await walk(new TimedDevice(machine), ["CoverUI", "EventChooseUI"]);
    return files;
  }
  expect(await asked(60)).toEqual(await asked(1));
});

test("who is faster than the pictures sees the loading screen until they have come", async () => {
  const device = new TimedDevice(new HeadlessDevice());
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
  const isLoading = async () => {
    await device.settle();
    engine.tick(50);
    return UIModule.GetUI("LoadingUI").isShown;
  };
  for (let frame = 0; frame < 30; frame++) await isLoading();
  expect(await isLoading()).toBe(true);
  arrive();
  await expect.poll(isLoading).toBe(false);
});
