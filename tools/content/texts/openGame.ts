/** Starts the whole game without a display and begins a run, so that the screens can be opened and filled. */
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine } from "../../../src/engine/Engine";
import { tables } from "../../../src/rules/data";
import { SaveRecordFactory } from "../../../src/rules/events/SaveRecordFactory";
import { setRun } from "../../../src/rules/run/now";
import { Run } from "../../../src/rules/run/Run";
import { UnitComponent } from "../../../src/rules/state/UnitComponent";
import type { ScreenName, Screens } from "../../../src/start/screens";
import { start } from "../../../src/start/start";
import { Component } from "../../../src/toolkit/widgets";
import type { Screen } from "../../../src/ui/view/Screen";

/** Length of a frame, and frames after which the home must be shown. */
const [FRAME_MS, MAX_START_FRAMES] = [33, 2000];

/** Starts the game and waits for the home. Files that are requested later never arrive: the texts don't need them. */
export async function openGame() {
  const device = new HeadlessDevice();
  await start(device, {}, async () => {});
  for (let i = 0; i < MAX_START_FRAMES; i++) {
    engine.tick(FRAME_MS);
    await device.settle();
    const { UIModule } = ModuleCenter;
    if (!UIModule?.GetUI("CoverUI").isShown || UIModule.GetUI("LoadingUI").isShown) continue;
    // These tables load in the background while players look at the home.
    if (!tables().unreadEventFiles.every((table) => engine.loader.bytes(table))) continue;
    device.readFile = () => new Promise(() => {});
    return;
  }
  throw new Error("The game doesn't reach its home");
}

let open: Screen<Component> | null = null;
/** Opens a screen, and closes the last one, which could cover it. */
export function openScreen<N extends ScreenName>(name: N): Screens[N] {
  const ui = ModuleCenter.UIModule.GetUI(name);
  if (open !== ui) open?.Hide();
  if (name !== "CoverUI") ModuleCenter.UIModule.HideUI("CoverUI"); // some screens open the home when they are closed
  if (!ui.isShown) ui.Show();
  open = ui as Screen<Component>;
  return ui;
}

export function advanceTime(ms: number) {
  for (let left = ms; left > 0; left -= FRAME_MS) engine.tick(FRAME_MS);
}

/** Moves all transitions to their end. */
export function finishTransitions(component: Component) {
  for (const transition of component.transitions) transition.stop(true);
  for (const child of component.children) if (child instanceof Component) finishTransitions(child);
}

export type TestRun = ReturnType<typeof beginRun>;

/** Begins a run with the survivors who have the longest names: if those fit, all others do. */
export function beginRun() {
  const longest = tables()
    .hero.GetDatas()
    .toSorted((a, b) => b.Name.length - a.Name.length);
  const people = longest.slice(0, 4).map(({ ID }) => ID);
  const run = new Run();
  setRun(run);
  const units = people.map((id) => Object.assign(new UnitComponent(), { id }));
  const ware = SaveRecordFactory.CreatBagData();
  const outing = { goOutMan: people[0], goOutArea: "Seafront", goOutMapID: "Map1_1" };
  Object.assign(run.main, { day: 28, manList: units, ware, ...outing });
  ModuleCenter.UIModule.HideAllUI();
  return { run, main: run.main, deal: run.deal, people, units };
}
