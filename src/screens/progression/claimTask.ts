/** Pays a task's reward, once. Coins are added at once, a skin is shown on a card, and items go into the player's store. */
import { AwardType } from "../../core/vocabulary/awards";
import type { TaskRow } from "../../data/tables/rows";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { player } from "../../rules/data";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { nowWorld } from "../../rules/state/nowWorld";
import { isClaimed, isComplete, setClaimed } from "../../rules/tasks";
import { GameHelper } from "../../ui/GameHelper";

const runEffects = (effects: string) => FunctionMgr.BatchDoFuns(nowWorld(), effects, "");
const isCoin = (reward: string) => reward.includes(AwardType.Coin);

/** Does nothing if the task can't be claimed, as during a run. `onPaid` gets the number of paid coins. */
export function claimTask(task: TaskRow, source: string, onPaid: (coins: number) => void) {
  if (RunHelper.isOnInGame || !isComplete(task) || isClaimed(task)) return;
  const { PreFun, Fun, Reward } = task;
  const [first = ""] = Reward;

  /** Marks the task as claimed and pays it in one step, so that both are in the same save. */
  const finish = (coins: number) => {
    if (isClaimed(task)) return;
    setClaimed(task);
    player().AddCoin(coins);
    runEffects(Fun);
    PublisherTracker.TrackTaskDone(task.ID, task.Name);
    onPaid(coins);
  };
  const coins = Number(Reward.find(isCoin)?.split("*")[1] ?? 0);

  if (isCoin(first)) {
    runEffects(PreFun);
    finish(coins);
  } else if (first.includes(AwardType.Skin)) {
    runEffects(PreFun);
    const [, hero, skin] = first.split("_");
    const award = GameHelper.PackageAwardData(`${hero}_${skin}`, AwardType.Skin, 1);
    finish(0);
    GameHelper.GetAwardShow([award], true, source);
  } else {
    const things = Reward.filter((reward) => !isCoin(reward));
    openWithoutPaidItems(PreFun, () => GameHelper.OpenSpoilsTransfer(things, () => finish(coins)));
  }
}

/**
 * Opens the transfer screen with a store from which `effects` have taken the items that the task costs. The save keeps them
 * until the player confirms there.
 */
function openWithoutPaidItems(effects: string, open: () => void) {
  const { spoils } = player().GetData();
  const spoilsBefore = spoils.map((item) => ({ ...item }));
  runEffects(effects);
  open();
  player().SetSpoils(spoilsBefore);
}
