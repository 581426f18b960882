/** Sets up a run with items in its store, and all screens, without a display. */
import { AudioModule } from "../../../../src/core/audio/AudioModule";
import { MyGameConfig } from "../../../../src/core/config/MyGameConfig";
import { lateImports } from "../../../../src/core/lateImports";
import { ModuleCenter } from "../../../../src/core/modules/ModuleCenter";
import { ResModule } from "../../../../src/core/res/ResModule";
import { ComponentRegistry } from "../../../../src/ecs/ComponentRegistry";
import { FunctionComponent } from "../../../../src/ecs/components/game";
import { EcsWorld } from "../../../../src/ecs/EcsWorld";
import { GameCore } from "../../../../src/ecs/GameCore";
import { engine } from "../../../../src/engine/Engine";
import { tables } from "../../../../src/rules/data";
import { openCells, SaveRecordFactory } from "../../../../src/rules/events/SaveRecordFactory";
import { GridBag } from "../../../../src/rules/grid/GridBag";
import { ConditionMgr } from "../../../../src/rules/language/ConditionMgr";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { registerRules } from "../../../../src/rules/registerRules";
import { setRun } from "../../../../src/rules/run/now";
import { Run } from "../../../../src/rules/run/Run";
import { EventDealComponent } from "../../../../src/rules/state/EventDealComponent";
import { MainDataComponent } from "../../../../src/rules/state/MainDataComponent";
import { UnitComponent } from "../../../../src/rules/state/UnitComponent";
import { screens } from "../../../../src/start/screens";
import { Packages } from "../../../../src/toolkit/Packages";
import type { Widget } from "../../../../src/toolkit/widgets";
import { BaseUIBinder } from "../../../../src/ui/bindings/BaseUI";
import { InGameUIBinder } from "../../../../src/ui/bindings/InGameUI";
import { GameHelper } from "../../../../src/ui/GameHelper";
import { UIModule } from "../../../../src/ui/UIModule";
import { startGame } from "../../data/game";
import { press } from "../../press";

/** A grid with a number of open cells, and these items on them. */
export function gridOf(size: [number, number], open: number, ids: string[] = []) {
  const bag = new GridBag();
  bag.LoadJson({ size, cellMap: openCells(size, open), items: [] });
  for (const id of ids) {
    const row = tables().item.GetByKey(id);
    if (!row || !bag.AutoAddItem(id, row.Width, row.Height)) throw new Error(`There is no room for ${id}`);
  }
  return bag.ToJson();
}

export async function openTestGame() {
  const { user } = startGame();
  ModuleCenter.ResModule = Object.assign(new ResModule(), ModuleCenter.ResModule); // screens show people, which are skeletons
  Object.assign(lateImports, { ConditionMgr, RunHelper, GameHelper });
  registerRules();
  await Packages.load("res/BaseUI.zip");
  await Packages.load("3DRes/res/InGameUI.zip");
  BaseUIBinder.bindAll();
  InGameUIBinder.bindAll();
  new AudioModule().Init();
  const ui = new UIModule(screens);
  ui.Init();
  user.Init();
  Object.assign(user.GetData().research, { SafeBox: 3, SpoilsWare: 3 });
  MyGameConfig.IsFreeVideo = true;

  ComponentRegistry.InitComponentIds([
    FunctionComponent,
    EventDealComponent,
    MainDataComponent,
    UnitComponent,
  ]);
  const world = new EcsWorld();
  const nowGame = { world, systemMgr: { GetSystemByName: () => null } };
  GameCore.Instance = { EcsGameManager: () => ({ nowGame }) } as never;
  const run = new Run();
  setRun(run);
  const { main, deal } = run;
  const unit = Object.assign(new UnitComponent(), { id: "Bobo", OutsideDay: 3, OutsideEvent: 3 });
  world.CreatEntity().AddComponentAdv(UnitComponent, unit);
  Object.assign(main, {
    manList: [unit],
    day: 5,
    goOutMan: "Bobo",
    goOutMapID: "Map1_1",
    goOutArea: "Seafront",
  });

  /** Starts an event. */
  const ask = (id: string) => {
    const event = SaveRecordFactory.CreatInGameEventData(id, "Bobo");
    Object.assign(deal, {
      events: [event],
      dealtEvents: [event],
      nowIndex: 0,
      state: 1,
      newBag: null,
      chooseItems: [],
    });
  };
  ask("AddNewItem");
  return { ui, main, deal, unit, user, ask };
}
export type TestGame = Awaited<ReturnType<typeof openTestGame>>;

export const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 33) engine.tick(33);
};
export function tap(widget: Widget | null | undefined) {
  press(widget);
  pass(300);
}
