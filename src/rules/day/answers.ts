/** Interprets the player's answer to an event: which row of the event is applied, and what else the answer changes. */
import { ChooseType } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import type { Run } from "../run/Run";
import type { EventDealComponent } from "../state/EventDealComponent";
import type { EventRecord } from "../state/records";

/** Selects the row of the event that is applied. */
type PickRow = (deal: EventDealComponent) => EventRow | null | undefined;
/** A change that the answer makes before its row is applied. */
type SideEffect = (run: Run, event: EventRecord) => void;

/** The answer is the id of the group's first row. */
const pickFromGroup: PickRow = (deal) => deal.ChoosesCardGetOne(deal.choose);
/** The answer of a mini-game is the name of a group: the event's id with "_Win" or "_Lost". */
const pickGameResult: PickRow = (deal) => deal.ChoosesCardGetOne(`${deal.choose}_1`);
const pickAny: PickRow = (deal) => deal.AutoChoose();
const pickAnyIfAnswered: PickRow = (deal) => (deal.choose ? deal.AutoChoose() : null);

const rowPickers: Partial<Record<string, PickRow>> = {
  [ChooseType.Single]: pickFromGroup,
  [ChooseType.ChooseCharBuff]: pickFromGroup,
  [ChooseType.ChooseCharDebuff]: pickFromGroup,
  [ChooseType.GameRPS]: pickGameResult,
  [ChooseType.GameBottle]: pickGameResult,
  [ChooseType.GameKey]: pickGameResult,
  [ChooseType.GameRun]: pickGameResult,
  [ChooseType.GamePve]: pickGameResult,
  [ChooseType.GameItemCollection]: pickAny,
  [ChooseType.GameFindItem]: pickAny,
  [ChooseType.GameFindFault]: pickAny,
  [ChooseType.UseItem]: pickAnyIfAnswered,
  [ChooseType.SpacePrinter]: pickAnyIfAnswered,
  [ChooseType.SpaceRepair]: pickAnyIfAnswered,
};

const sideEffects: Partial<Record<string, SideEffect>> = {
  [ChooseType.Diary]: ({ main }) => {
    main.strsSave = [];
  },
  [ChooseType.End]: ({ main }) => {
    main.endStrs = [];
  },
  [ChooseType.UseItem]: ({ deal, main }) => {
    if (deal.choose) main.chooseUseItem = deal.choose;
  },
  [ChooseType.Ware]: (run) => {
    if (!applyBag(run)) return;
    run.main.newItem = [];
    run.watcher.onSceneChange();
  },
  [ChooseType.OutSide]: (run) => {
    const carried = applyBag(run);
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

/** Stores the rearranged store. Returns the ids of the items that the player took out, or null if nothing was rearranged. */
function applyBag({ deal, main }: Run) {
  if (!deal.newBag) return null;
  main.ware = deal.newBag;
  const taken = deal.chooseItems;
  deal.newBag = null;
  deal.chooseItems = [];
  return taken;
}

export function resolveAnswer(type: string, run: Run, event: EventRecord) {
  sideEffects[type]?.(run, event);
  return rowPickers[type]?.(run.deal) ?? null;
}
