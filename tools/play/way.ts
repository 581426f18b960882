/**
 * Walks from the start to the home without a display, as a new player, and prints the files that it takes, in their order:
 * node way.mjs <folder>. With "day" behind that it goes on to the first day.
 */
import "../../src/engine/device/headless"; // before anything that needs a display
import { HeadlessDevice } from "../../src/engine/device/HeadlessDevice";
import { Packages } from "../../src/toolkit/Packages";
import { chanceFrom } from "./chance";
import { isOpen, walk } from "./walk";

/** The first thing there is to look for what the sea has brought. */
const isAshore = () => isOpen("MiniGameFindItemUI");
const [folder, goal] = process.argv.slice(2);
const isFar = goal === "day";
const files = new Set<string>();
const device = new HeadlessDevice(folder);
const read = device.readFile.bind(device);
device.readFile = (url) => {
  if (isFar || !isOpen("CoverUI")) files.add(url); // the home fetches ahead as soon as it is there
  return read(url);
};
Packages.fetchLater = () => {}; // only what is seen comes
Math.random = chanceFrom(1); // the same files each time
console.log = () => {}; // only the answer is to be heard
console.warn = () => {};
await walk(device, isFar ? ["CoverUI", isAshore] : ["CoverUI"]);
process.stdout.write(JSON.stringify([...files]), () => process.exit());
