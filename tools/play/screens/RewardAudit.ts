/** Checks the player's coins, packs and items after a run against the rewards: nothing may be paid or given twice. */
import type { AwardItem } from "../../../src/core/vocabulary/awards";
import { player } from "../../../src/rules/data";
import { endRun } from "../../../src/rules/end/endRun";
import { RunHelper } from "../../../src/rules/RunHelper";
import { GameHelper } from "../../../src/ui/GameHelper";
import { awards } from "../../../src/ui/helper/awards";

const idsOf = (items: readonly { id: string; count: number }[] = []) =>
  items.flatMap(({ id, count }) => Array.from({ length: Math.max(1, count) }, () => id));

/** Ids of the items in the safe box and among the spoils. */
export function itemsAtHome() {
  const { safeBox, spoils } = player().GetData();
  return [...idsOf(safeBox), ...idsOf(spoils)];
}
export function itemsInCamp() {
  const main = RunHelper.GetMainCom();
  return [...idsOf(main?.safeBox), ...idsOf(main?.ware.items)];
}
/** Ids in `items` that aren't in `expected`, or more often than there. */
export function findSurplus(items: readonly string[], expected: readonly string[]) {
  const left = [...expected];
  return items.filter((id) => {
    const at = left.indexOf(id);
    if (at >= 0) left.splice(at, 1);
    return at < 0;
  });
}

/** Records the awards that the object gives until `stop` is called. */
function recordAwards(giver: { AddAward(list?: readonly AwardItem[]): void }) {
  const given: AwardItem[] = [];
  const { AddAward } = giver;
  giver.AddAward = (list = []) => {
    given.push(...list);
    AddAward(list);
  };
  const stop = () => {
    giver.AddAward = AddAward;
  };
  return { given, stop };
}
/** Records the coins that are spent until `stop` is called: research goes on meanwhile, and costs coins. */
function watchSpending() {
  const user = player();
  const { ReduceCoin } = user;
  const watch = {
    spent: 0,
    stop() {
      user.ReduceCoin = ReduceCoin;
    },
  };
  user.ReduceCoin = (count) => {
    const before = user.coin;
    ReduceCoin.call(user, count);
    watch.spent += before - user.coin;
  };
  return watch;
}
const coinsIn = (given: readonly AwardItem[]) =>
  given.reduce((sum, { type, count }) => sum + (type === "Coin" ? count : 0), 0);

export class RewardAudit {
  private readonly coins = player().coin;
  private readonly packs = player().GetData().supplyPackTimes;
  private readonly runs = player().GetData().passGameTimes;
  private readonly things = [...itemsAtHome(), ...itemsInCamp()];
  /** The run's data, read again at the end since the last evening may still bring a pack. */
  private readonly main = RunHelper.GetMainCom();
  private readonly fromPacks = recordAwards(GameHelper);
  /** Awards for videos, which the player can watch on any page. */
  private readonly fromOthers = recordAwards(awards);
  private readonly spending = watchSpending();
  private earned = 0;

  /** Takes note of the coins that the result page shows; a video raises them. */
  noteEarned(coins: number) {
    this.earned = Math.max(this.earned, coins);
  }

  /** Ends the recording, and returns a message for each fault. */
  finish() {
    const { coins, earned, main, fromPacks, fromOthers, spending } = this;
    fromPacks.stop();
    fromOthers.stop();
    spending.stop();
    const { supplyPackTimes, passGameTimes } = player().GetData();
    const packsWon = main ? main.rewardSupplyPack + endRun(main).challengePacks : 0;
    const given = coinsIn(fromPacks.given) + coinsIn(fromOthers.given);
    const opened = supplyPackTimes - this.packs;
    const strange = findSurplus(itemsAtHome(), this.things);
    const faults: [boolean, string][] = [
      [
        player().coin !== coins + earned + given - spending.spent,
        `${coins} coins, ${earned} earned, ${given} given and ${spending.spent} spent make ${player().coin}`,
      ],
      [
        opened > packsWon || opened !== fromPacks.given.length,
        `${packsWon} packs hold ${fromPacks.given.length} prizes, and ${opened} were opened`,
      ],
      [passGameTimes !== this.runs + 1, `A run counts as ${passGameTimes - this.runs}`],
      [strange.length > 0, `These came from nowhere: ${strange.join()}`],
    ];
    return faults.flatMap(([isSo, fault]) => (isSo ? fault : []));
  }
}
