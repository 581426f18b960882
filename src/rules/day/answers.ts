/** What the player's answer to an event means: which row of the event comes true, and what he has moved meanwhile. */
import { ChooseType } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { runEffect } from "../language/effectClasses";
import type { Run } from "../run/Run";
import type { EventDealComponent } from "../state/EventDealComponent";
import type { EventRecord } from "../state/records";
import { Call, EventId } from "../words";

/** The row that is drawn. */
type Draw = (deal: EventDealComponent) => EventRow | null | undefined;
/** What else the answer does, before its row comes true. */
type Settle = (run: Run, event: EventRecord) => void;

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
  [ChooseType.Diary]: ({ main }) => {
    main.strsSave = [];
  },
  [ChooseType.End]: ({ main }) => {
    main.endStrs = [];
  },
  /** Whoever doesn't want a fire isn't asked again tomorrow. */
  [ChooseType.UseItem]: ({ deal: { choose }, main }, { id }) => {
    if (choose) main.chooseUseItem = choose;
    else if (id === EventId.WarmDeal) runEffect(Call.CD, `${EventId.WarmDeal}=1`);
  },
  [ChooseType.Ware]: (run) => {
    if (!takeBag(run)) return;
    run.main.newItem = [];
    run.watcher.changes();
  },
  [ChooseType.OutSide]: (run) => {
    const carried = takeBag(run);
    if (!carried) return;
    const { main } = run;
    const unit = run.unit(main.goOutMan);
    if (unit) {
      unit.bag = carried;
      unit.takeOutItemList = [...carried];
    }
    main.goOutMan = "";
  },
};

/** The store as the player has left it. Gives what he took out; null when he changed nothing. */
function takeBag({ deal, main }: Run) {
  if (!deal.newBag) return null;
  main.ware = deal.newBag;
  const taken = deal.chooseItems;
  deal.newBag = null;
  deal.chooseItems = [];
  return taken;
}

export function takeAnswer(type: string, run: Run, event: EventRecord) {
  settles[type]?.(run, event);
  return draws[type]?.(run.deal) ?? null;
}
