/**
 * Walks from the start to the "home", the first "choice" or the first "day" without a display, as a new player, and prints
 * the files that it takes, in their order. It is given the folder of the release, and the goal.
 */
import "../../src/engine/device/headless"; // before anything that needs a display
import { HeadlessDevice } from "../../src/engine/device/HeadlessDevice";
import { Packages } from "../../src/toolkit/Packages";
import { chanceFrom } from "./chance";
import { TimedDevice } from "./screens/TimedDevice";
import { isOpen, walk } from "./walk";

/** The first thing there is to look for what the sea has brought. */
const isAshore = () => isOpen("MiniGameFindItemUI");
const goals: Record<string, Parameters<typeof walk>[1]> = {
  home: ["CoverUI"],
  choice: ["CoverUI", "EventChooseUI"],
  day: ["CoverUI", isAshore],
};
const [folder, goal] = process.argv.slice(2);
const files = new Set<string>();
const device = new TimedDevice(new HeadlessDevice(folder));
const read = device.readFile.bind(device);
device.readFile = (url) => {
  if (goal !== "home" || !isOpen("CoverUI")) files.add(url); // the home fetches ahead as soon as it is there
  return read(url);
};
Packages.fetchLater = () => {}; // only what is seen comes
Math.random = chanceFrom(1); // the same files each time
console.log = () => {}; // only the answer is to be heard
console.warn = () => {};
await walk(device, goals[goal]);
process.stdout.write(JSON.stringify([...files]), () => process.exit());
