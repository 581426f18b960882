/** What the player's answer to an event means: which row of the event comes true, and what he has moved meanwhile. */
import { ChooseType } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { RunHelper } from "../RunHelper";
import type { EventDealComponent } from "../state/EventDealComponent";
import type { MainDataComponent } from "../state/MainDataComponent";
import { RefreshSceneItems } from "../state/RefreshSceneItems";
import type { EventRecord } from "../state/records";
import { EventId } from "../words";

/** The row that is drawn. */
type Draw = (deal: EventDealComponent) => EventRow | null | undefined;
/** What else the answer does, before its row comes true. */
type Settle = (deal: EventDealComponent, main: MainDataComponent, event: EventRecord) => void;

/** The player chose a group by the id of its first row. */
const group: Draw = (deal) => deal.ChoosesCardGetOne(deal.choose);
/** A game gives the name of a group: the event's id with "_Win" or "_Lost". */
const result: Draw = (deal) => deal.ChoosesCardGetOne(`${deal.choose}_1`);
const any: Draw = (deal) => deal.AutoChoose();
const anyIfAnswered: Draw = (deal) => (deal.choose ? deal.AutoChoose() : null);

const draws: Partial<Record<string, Draw>> = {
  [ChooseType.Single]: group,
  [ChooseType.ChooseCharBuff]: group,
  [ChooseType.ChooseCharDebuff]: group,
  [ChooseType.GameRPS]: result,
  [ChooseType.GameBottle]: result,
  [ChooseType.GameKey]: result,
  [ChooseType.GameRun]: result,
  [ChooseType.GamePve]: result,
  [ChooseType.GameItemCollection]: any,
  [ChooseType.GameFindItem]: any,
  [ChooseType.GameFindFault]: any,
  [ChooseType.UseItem]: anyIfAnswered,
  [ChooseType.SpacePrinter]: anyIfAnswered,
  [ChooseType.SpaceRepair]: anyIfAnswered,
};

const settles: Partial<Record<string, Settle>> = {
  [ChooseType.Diary]: (_deal, main) => {
    main.strsSave = [];
  },
  [ChooseType.End]: (_deal, main) => {
    main.endStrs = [];
  },
  /** Whoever doesn't want a fire isn't asked again tomorrow. */
  [ChooseType.UseItem]: ({ choose }, main, { id }) => {
    if (choose) main.chooseUseItem = choose;
    else if (id === EventId.WarmDeal) RunHelper.Fun_CD(`${EventId.WarmDeal}=1`);
  },
  [ChooseType.Ware]: (deal, main) => {
    if (!takeBag(deal, main)) return;
    main.newItem = [];
    RefreshSceneItems();
  },
  [ChooseType.OutSide]: (deal, main) => {
    const carried = takeBag(deal, main);
    if (!carried) return;
    const unit = RunHelper.GetUnit(main.goOutMan);
    if (unit) {
      unit.bag = carried;
      unit.takeOutItemList = [...carried];
    }
    main.goOutMan = "";
  },
};

/** The store as the player has left it. Gives what he took out; null when he changed nothing. */
function takeBag(deal: EventDealComponent, main: MainDataComponent) {
  if (!deal.newBag) return null;
  main.ware = deal.newBag;
  const taken = deal.chooseItems;
  deal.newBag = null;
  deal.chooseItems = [];
  return taken;
}

export function takeAnswer(
  type: string,
  deal: EventDealComponent,
  main: MainDataComponent,
  event: EventRecord,
) {
  settles[type]?.(deal, main, event);
  return draws[type]?.(deal) ?? null;
}
