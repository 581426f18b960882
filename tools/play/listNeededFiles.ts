/**
 * Prints the files that a new player needs to get to the "home", the first "choice" or the first "day", in the order in
 * which the game reads them. Arguments: the folder of the release, and that goal. The game is played without a display.
 */
import "../../src/engine/device/headless"; // before anything that needs a display
import { HeadlessDevice } from "../../src/engine/device/HeadlessDevice";
import { Packages } from "../../src/toolkit/Packages";
import { isScreenOpen, playUntilOpen } from "./playUntilOpen";
import { VirtualTimeDevice } from "./screens/VirtualTimeDevice";
import { seededRandom } from "./seededRandom";

/** The first day begins with the searching mini-game. */
const isFirstDay = () => isScreenOpen("MiniGameFindItemUI");
const goals: Record<string, Parameters<typeof playUntilOpen>[1]> = {
  home: ["CoverUI"],
  choice: ["CoverUI", "EventChooseUI"],
  day: ["CoverUI", isFirstDay],
};
const [folder, goal] = process.argv.slice(2);
const neededFiles = new Set<string>();
const device = new VirtualTimeDevice(new HeadlessDevice(folder));
const read = device.readFile.bind(device);
device.readFile = (url) => {
  if (goal !== "home" || !isScreenOpen("CoverUI")) neededFiles.add(url); // an open home screen prefetches files for later
  return read(url);
};
Packages.loadMissingPages = () => {}; // pages of the atlas are loaded only when they are seen
Math.random = seededRandom(1); // the same taps, and so the same files, each time
console.log = () => {}; // only the list is printed
console.warn = () => {};
await playUntilOpen(device, goals[goal]);
process.stdout.write(JSON.stringify([...neededFiles]), () => process.exit());
