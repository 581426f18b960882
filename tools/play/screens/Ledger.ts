/** What the player owns when a run ends, and what he may own at home again: nothing is paid or given twice. */
import type { AwardItem } from "../../../src/core/vocabulary/awards";
import { player } from "../../../src/rules/data";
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
const coinsIn = (given: readonly AwardItem[]) =>
  given.reduce((sum, { type, count }) => sum + (type === "Coin" ? count : 0), 0);

export class Ledger {
  private readonly coins = player().coin;
  private readonly packs = player().GetData().supplyPackTimes;
  private readonly runs = player().GetData().passGameTimes;
  private readonly things = [...thingsAtHome(), ...thingsInCamp()];
  private readonly packsWon = RunHelper.GetMainCom()?.rewardSupplyPack ?? 0;
  private readonly fromPacks = listen(GameHelper);
  /** Videos, for which the player may ask on any page. */
  private readonly fromOthers = listen(awards);
  private earned = 0;

  /** The coins that the last page shows; a video makes them more. */
  read(coins: number) {
    this.earned = Math.max(this.earned, coins);
  }

  /** What is wrong with it. */
  close() {
    const { coins, earned, packsWon, fromPacks, fromOthers } = this;
    fromPacks.stop();
    fromOthers.stop();
    const { supplyPackTimes, passGameTimes } = player().GetData();
    const given = coinsIn(fromPacks.given) + coinsIn(fromOthers.given);
    const opened = supplyPackTimes - this.packs;
    const strange = tooMany(thingsAtHome(), this.things);
    const faults: [boolean, string][] = [
      [
        player().coin !== coins + earned + given,
        `${coins} coins, ${earned} earned and ${given} given make ${player().coin}`,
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
