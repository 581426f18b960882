/** Pays a task's reward, once: coins at once, a skin on its card, things into the store for the next runs. */
import { AwardType } from "../../core/vocabulary/awards";
import type { TaskRow } from "../../data/tables/rows";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { player } from "../../rules/data";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { nowWorld } from "../../rules/state/nowWorld";
import { isClaimed, isComplete, setClaimed } from "../../rules/tasks";
import { GameHelper } from "../../ui/GameHelper";

const run = (effects: string) => FunctionMgr.BatchDoFuns(nowWorld(), effects, "");
const isCoin = (reward: string) => reward.includes(AwardType.Coin);

/** Does nothing while the task can't be claimed, as during a run. `onPaid` hears how many coins there were. */
export function claimTask(task: TaskRow, source: string, onPaid: (coins: number) => void) {
  if (RunHelper.isOnInGame || !isComplete(task) || isClaimed(task)) return;
  const { PreFun, Fun, Reward } = task;
  const [first = ""] = Reward;

  /** Claimed and paid in one step, so that both stand in the same save. */
  const finish = (coins: number) => {
    if (isClaimed(task)) return;
    setClaimed(task);
    player().AddCoin(coins);
    run(Fun);
    PublisherTracker.TrackTaskDone(task.ID, task.Name);
    onPaid(coins);
  };
  const coins = Number(Reward.find(isCoin)?.split("*")[1] ?? 0);

  if (isCoin(first)) {
    run(PreFun);
    finish(coins);
  } else if (first.includes(AwardType.Skin)) {
    run(PreFun);
    const [, hero, skin] = first.split("_");
    const award = GameHelper.PackageAwardData(`${hero}_${skin}`, AwardType.Skin, 1);
    finish(0);
    GameHelper.GetAwardShow([award], true, source);
  } else {
    const things = Reward.filter((reward) => !isCoin(reward));
    handIn(PreFun, () => GameHelper.OpenSpoilsTransfer(things, () => finish(coins)));
  }
}

/** The screen that opens gets a store without what is handed in. Only who confirms there keeps that one. */
function handIn(effects: string, open: () => void) {
  const { spoils } = player().GetData();
  const kept = spoils.map((item) => ({ ...item }));
  run(effects);
  open();
  player().SetSpoils(kept);
}
