/** The first day of a run, turned into a day in its middle: with the people, things and values that it is to have. */
import { SaveRecordFactory } from "../../src/rules/events/SaveRecordFactory";
import { Run } from "../../src/rules/run/Run";
import { unwatched } from "../../src/rules/run/RunWatcher";
import { DealState } from "../../src/rules/state/EventDealComponent";
import type { UnitComponent } from "../../src/rules/state/UnitComponent";
import { chanceFrom } from "./chance";
import { startPlayer } from "./headlessGame";

export interface Situation {
  day?: number;
  people?: string[];
  /** Ids of what lies in the store. */
  things?: string[];
  /** How everybody is. */
  state?: Partial<UnitComponent>;
}

export function pitchCamp(
  seed: number,
  { day = 12, people = [], things = ["Water", "Can"], state }: Situation,
) {
  startPlayer();
  const run = new Run({ chance: chanceFrom(seed), watcher: { ...unwatched } });
  const { main, deal, days } = run;
  run.begin();
  Object.assign(deal, { events: [], dailyEvents: [], nowIndex: 0, state: DealState.start, startDeal: false });
  main.teamIds = [...people];
  days.ChangeStateByName("DayBegin");
  main.day = day;
  main.ware.items = things.map((id) => SaveRecordFactory.CreatInGameItemData(id));
  for (const unit of run.people) Object.assign(unit, state);
  return run;
}
