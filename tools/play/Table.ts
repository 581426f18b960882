/** Where the player sits: opens for each event what its screen would open, and takes his answer. */
import { ItemDataParse } from "../../src/core/toolbox/amounts";
import { ChooseType } from "../../src/core/vocabulary/events";
import { GameUIEvents } from "../../src/core/vocabulary/GameUIEvents";
import { BuffOffers } from "../../src/rules/choices/BuffOffers";
import { EventChoice } from "../../src/rules/choices/EventChoice";
import { Harvest } from "../../src/rules/choices/Harvest";
import { ItemPick } from "../../src/rules/choices/ItemPick";
import { MapChoice } from "../../src/rules/choices/MapChoice";
import { Packing } from "../../src/rules/choices/Packing";
import { tables } from "../../src/rules/data";
import { isRunOver } from "../../src/rules/day/nodes/basic";
import { packProgress, takePack } from "../../src/rules/day/supplyPacks";
import { EventQueue } from "../../src/rules/events/EventQueue";
import { RunHelper } from "../../src/rules/RunHelper";
import type { MainDataComponent } from "../../src/rules/state/MainDataComponent";
import type { EventRecord } from "../../src/rules/state/records";
import { Call, RunKey } from "../../src/rules/words";
import type { Player } from "./Player";

export class Table {
  /** What the player has read and answered, in order. */
  readonly told: string[] = [];
  private event: EventRecord | null = null;

  constructor(private readonly player: Player) {
    GameUIEvents.IngameEventsDeal.Register(this, (event: EventRecord) => {
      this.event = event;
    });
  }
  leave() {
    GameUIEvents.IngameEventsDeal.RemoveTargetCallBack(this);
  }

  /** After each step of the game. True when the run is over. */
  look() {
    const main = RunHelper.GetMainCom();
    if (!main) return false;
    // The book that opens the day lies there.
    if (RunHelper.needDealEvent) RunHelper.isOpenDeal = true;
    if (isRunOver()) {
      this.told.push(...main.endStrs);
      return true;
    }
    const { event } = this;
    if (event && RunHelper.isOpenDeal) {
      this.event = null;
      this.answer(event, main);
    }
    return false;
  }

  private answer(event: EventRecord, main: MainDataComponent) {
    const type = tables().event.GetEventCard(event.id)?.eventData.ChooseType ?? "";
    if (type === ChooseType.Single) this.choose(event);
    else if (type === ChooseType.ChooseCharBuff || type === ChooseType.ChooseCharDebuff) {
      const offers = new BuffOffers(event);
      if (offers.choices.length > 0) offers.choose(0);
    } else if (type === ChooseType.Ware) {
      const harvest = new Harvest(main.ware, main.newItem);
      this.player.putAway(harvest);
      harvest.leave();
    } else if (type === ChooseType.UseItem) {
      const pick = new ItemPick(event);
      pick.use(pick.items.length > 0 ? this.player.use(pick) : "");
    } else if (type === ChooseType.OutSide) this.sendOut(main);
    else if (type === ChooseType.Diary) this.readDiary(main);
    // Nobody here can play games: they are won or lost by chance.
    else if (type.includes("游戏")) {
      const hasWon = Math.random() < 0.5;
      if (hasWon && type === ChooseType.GameRun) pickUp(main);
      finish(`${event.id}_${hasWon ? "Win" : "Lost"}`);
    } else finish();
  }

  private choose(event: EventRecord) {
    const choice = new EventChoice(event);
    const number = this.player.choose(choice);
    this.told.push(`${choice.text} → ${choice.choices[number]?.title}`);
    if (!choice.choose(number)) throw new Error(`A closed choice was taken in ${event.id}`);
  }

  private sendOut(main: MainDataComponent) {
    if (RunHelper.GetNowIsSpaceMode()) MapChoice.chooseLanding();
    else {
      const map = new MapChoice(main.chapterID);
      map.choose(this.player.goTo(map.rows.filter((row) => map.isOpen(row))));
    }
    const packing = new Packing(main.ware);
    this.player.pack(packing);
    packing.go();
  }

  private readDiary(main: MainDataComponent) {
    RunHelper.keepDiaryOrder = true;
    this.told.push(...main.strsSave);
    main.strsSave = [];
    while (isPackFull(main)) takePack(main);
    finish();
  }
}

/** Whoever runs misses some of what lies on the way. */
function pickUp({ sceneCollection }: MainDataComponent) {
  const found = ItemDataParse(sceneCollection).map(
    ({ id, count }) => `${Call.ManBag}(${id}+${Math.floor(Math.random() * (count + 1))});`,
  );
  RunHelper.Fun_Sp(`${RunKey.SceneCollections_Reward}=${found.join("")}`);
}

function isPackFull(main: MainDataComponent) {
  const { score, need } = packProgress(main);
  return need >= 0 && score >= need;
}
const finish = (answer = "") => EventQueue.FinishDeal(RunHelper.GetEventDealCom()?.nowIndex ?? 0, answer);
