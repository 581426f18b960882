/** What the player owns when a run ends, and what he may own at home again: nothing is paid or given twice. */
import type { AwardItem } from "../../../src/core/vocabulary/awards";
import { player } from "../../../src/rules/data";
import { endRun } from "../../../src/rules/end/endRun";
import { RunHelper } from "../../../src/rules/RunHelper";
import { GameHelper } from "../../../src/ui/GameHelper";
import { awards } from "../../../src/ui/helper/awards";

const idsOf = (items: readonly { id: string; count: number }[] = []) =>
  items.flatMap(({ id, count }) => Array.from({ length: Math.max(1, count) }, () => id));

/** The things that wait for the next run. */
export function thingsAtHome() {
  const { safeBox, spoils } = player().GetData();
  return [...idsOf(safeBox), ...idsOf(spoils)];
}
export function thingsInCamp() {
  const main = RunHelper.GetMainCom();
  return [...idsOf(main?.safeBox), ...idsOf(main?.ware.items)];
}
/** Those that are in `things` and not in `known`, as often as they are too many. */
export function tooMany(things: readonly string[], known: readonly string[]) {
  const left = [...known];
  return things.filter((id) => {
    const at = left.indexOf(id);
    if (at >= 0) left.splice(at, 1);
    return at < 0;
  });
}

/** Writes down what somebody gives from now on. */
function listen(giver: { AddAward(list?: readonly AwardItem[]): void }) {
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
/** Research goes on meanwhile, and costs coins. */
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

export class Ledger {
  private readonly coins = player().coin;
  private readonly packs = player().GetData().supplyPackTimes;
  private readonly runs = player().GetData().passGameTimes;
  private readonly things = [...thingsAtHome(), ...thingsInCamp()];
  /** The last evening may still bring a pack. */
  private readonly main = RunHelper.GetMainCom();
  private readonly fromPacks = listen(GameHelper);
  /** Videos, for which the player may ask on any page. */
  private readonly fromOthers = listen(awards);
  private readonly spending = watchSpending();
  private earned = 0;

  /** The coins that the last page shows; a video makes them more. */
  read(coins: number) {
    this.earned = Math.max(this.earned, coins);
  }

  /** What is wrong with it. */
  close() {
    const { coins, earned, main, fromPacks, fromOthers, spending } = this;
    fromPacks.stop();
    fromOthers.stop();
    spending.stop();
    const { supplyPackTimes, passGameTimes } = player().GetData();
    const packsWon = main ? main.rewardSupplyPack + endRun(main).challengePacks : 0;
    const given = coinsIn(fromPacks.given) + coinsIn(fromOthers.given);
    const opened = supplyPackTimes - this.packs;
    const strange = tooMany(thingsAtHome(), this.things);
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
