/** The whole game without a display, in the middle of a run: the screens can be opened and filled there. */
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

/** ms of a frame, and frames in which the home is there at the latest. */
const [FRAME, PATIENCE] = [33, 2000];

/** Until the home is there. Pictures that are asked for later never come: nobody looks at them. */
export async function openGame() {
  const device = new HeadlessDevice();
  await start(device, {}, async () => {});
  for (let i = 0; i < PATIENCE; i++) {
    engine.tick(FRAME);
    await new Promise(setImmediate);
    const { UIModule } = ModuleCenter;
    if (!UIModule?.GetUI("CoverUI").isShown || UIModule.GetUI("LoadingUI").isShown) continue;
    if (!tables().unreadEvents.every((table) => engine.loader.bytes(table))) continue; // they come while players look at the home
    device.readFile = () => new Promise(() => {});
    return;
  }
  throw new Error("The game doesn't reach its home");
}

let open: Screen<Component> | null = null;
/** Opens it, and closes the last one, which could lie over it. */
export function screen<N extends ScreenName>(name: N): Screens[N] {
  const ui = ModuleCenter.UIModule.GetUI(name);
  if (open !== ui) open?.Hide();
  if (name !== "CoverUI") ModuleCenter.UIModule.HideUI("CoverUI"); // some lead home when they are closed
  if (!ui.isShown) ui.Show();
  open = ui as Screen<Component>;
  return ui;
}

export function advance(ms: number) {
  for (let left = ms; left > 0; left -= FRAME) engine.tick(FRAME);
}

/** Everything that moves arrives. */
export function settle(component: Component) {
  for (const transition of component.transitions) transition.stop(true);
  for (const child of component.children) if (child instanceof Component) settle(child);
}

export type Island = ReturnType<typeof beginRun>;

/** Those with the longest names come along: whoever else is told of has room, too. */
export function beginRun() {
  const longest = tables()
    .hero.GetDatas()
    .toSorted((a, b) => b.Name.length - a.Name.length);
  const people = longest.slice(0, 4).map(({ ID }) => ID);
  const run = new Run();
  setRun(run);
  const units = people.map((id) => Object.assign(new UnitComponent(), { id }));
  const ware = SaveRecordFactory.CreatBagData();
  const way = { goOutMan: people[0], goOutArea: "Seafront", goOutMapID: "Map1_1" };
  Object.assign(run.main, { day: 28, manList: units, ware, ...way });
  ModuleCenter.UIModule.HideAllUI();
  return { run, main: run.main, deal: run.deal, people, units };
}
