/** Finds the targets on the screens of a run that a bot's answers lead to. */
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { ItemPick } from "../../../src/rules/choices/ItemPick";
import { MapChoice } from "../../../src/rules/choices/MapChoice";
import { tables } from "../../../src/rules/data";
import { GridBag } from "../../../src/rules/grid/GridBag";
import { RunHelper } from "../../../src/rules/RunHelper";
import { theRun } from "../../../src/rules/run/now";
import { Workshop } from "../../../src/rules/space/Workshop";
import type { ScreenName } from "../../../src/start/screens";
import type { Bot } from "../Bot";
import { nextToPrint } from "../bots/carefulOnShip";
import type { Target } from "./stageView";

/** Buttons that lead on from all other screens of a run, the preferred ones first. */
const onwardButtons = [
  "CancelEditBtn",
  "ConfirmBtn",
  "SaveBtn",
  "NextPageBtn",
  "BookBtn",
  "HideBtn",
  "CloseBtn",
];

type Targets = readonly Target[];

export class ScreenBot {
  /** Targets by screen, the preferred ones first. The first screen of the list that is shown counts. */
  private readonly screens: [ScreenName, (open: Targets) => (Target | null | undefined)[]][] = [
    ["ConfirmDialog", (open) => [named(open, "ConfirmBtn")]],
    ["SpaceSynthesisSelectUI", (open) => this.buy(open)],
    [
      "SpaceWorkshopUI",
      (open) => [nextGoodToPrint() && named(open, "ComItemBtn 做"), named(open, "CloseBtn")],
    ],
    // The engine, which should be repaired first, is the last in the screen's list.
    ["SpaceshipDetailsUI", (open) => [...allNamed(open, "btn 修理").reverse(), named(open, "ConfirmBtn")]],
    ["MapUI", (open) => this.goOut(open)],
    ["GoOutPrepareUI", (open) => [named(open, "SaveBtn")]],
    ["MiniGame_Pve", (open) => [named(open, "btn_close"), strongestAttack(open)]],
    ["HarvestAreaUI", (open) => [named(open, "QuickTransferBtn"), named(open, "SaveBtn")]],
    ["EventItemPickUI", (open) => this.use(open)],
    ["EventChooseUI", (open) => this.choose(open)],
  ];

  constructor(private readonly bot: Bot) {}

  /** The targets to tap, the preferred ones first; none outside of a run. */
  findTargets(open: Targets): Target[] {
    if (!RunHelper.isOnInGame) return [];
    const known = this.screens.find(([name]) => isSeen(name));
    const targets = known ? known[1](open) : onwardButtons.map((name) => named(open, name));
    return targets.flatMap((target) => target ?? []);
  }

  private choose(open: Targets) {
    const choice = ModuleCenter.UIModule.GetUI("EventChooseUI").question?.choice;
    return choice ? [named(open, `Btn${this.bot.choose(choice) + 1}`)] : [];
  }
  private goOut(open: Targets) {
    const run = theRun();
    const map = new MapChoice(run, run.main.chapterID);
    const { AreaID } = this.bot.goTo(map.rows.filter((row) => map.isOpen(row)));
    return [named(open, "ChooseBtn"), named(open, AreaID)];
  }
  private use(open: Targets) {
    const event = RunHelper.GetNowEvent();
    if (!event) return [];
    const pick = new ItemPick(theRun(), event);
    const id = pick.items.length > 0 ? this.bot.use(pick) : "";
    const at = pick.items.findIndex(({ row }) => row.ID === id);
    return [at < 0 ? named(open, "CloseBtn") : allNamed(open, "BagItem")[at]];
  }
  private buy(open: Targets) {
    const good = nextGoodToPrint();
    const offeredGoods = tables()
      .item.GetDatas()
      .filter(({ MakeMat, Tags }) => MakeMat > 0 && Tags.includes("Supply"));
    const buyButton = good && allNamed(open, "SureBtn")[offeredGoods.indexOf(good)];
    return [buyButton, named(open, "CloseOuterBtn")];
  }
}

const allNamed = (open: Targets, start: string) => open.filter(({ name }) => name.startsWith(start));
const named = (open: Targets, start: string) => allNamed(open, start)[0] as Target | undefined;

/** Button of the strongest attack that is ready. */
const strongestAttack = (open: Targets) =>
  named(open, ModuleCenter.UIModule.GetUI("MiniGame_Pve").fight?.canThump ? "btn_thump" : "btn_atk");

function isSeen(name: ScreenName) {
  const screen: { isShown: boolean; view?: { visible: boolean } | null } = ModuleCenter.UIModule.GetUI(name);
  return screen.isShown && screen.view?.visible !== false;
}

function nextGoodToPrint() {
  const store = new GridBag();
  const ware = RunHelper.GetMainCom()?.ware;
  if (ware) store.LoadJson(ware);
  return nextToPrint(new Workshop(), store);
}
