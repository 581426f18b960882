/** What was counted in all runs of the player: `StatGlobal(GameOver>0)`. */
import { player, tables } from "../data";
import { orderFirst } from "../language/compare";
import { Call, StatKey } from "../words";
import { comparing } from "./comparing";
import { readStatistic, statisticIn, sumOverTag } from "./statistics";

export class StatGlobalCondition {
  static readonly Name = Call.StatGlobal;

  static readonly Matching = comparing(Call.StatGlobal, orderFirst, (text) =>
    StatGlobalCondition.GetStatGlobal(text),
  ).Matching;

  static GetStatGlobal(text: string) {
    const { name, events } = statisticIn(text);
    const read = (each: string) => StatGlobalCondition.GetStatGlobalByID(events, each);

    const sum = sumOverTag(name, read);
    if (sum !== null) return sum;

    const [, item] = name.split(StatKey.Unlock_Item_);
    if (item && tables().item.GetByKey(item)?.Unlock === -1) return 1;

    if (name === StatKey.HasNewSkin) return Number(newSkins().length > 0);
    if (name === StatKey.NewSkins) return newSkins();
    return read(name);
  }

  /** Only what these events have counted; without any, all. */
  static GetStatGlobalByID(events: readonly string[], key: string) {
    return readStatistic(player().GetData().globalStat, key, events);
  }

  static IsNumber(value: unknown): value is number {
    return typeof value === "number" && !Number.isNaN(value);
  }
  static IsString(value: unknown): value is string {
    return typeof value === "string";
  }
}

/** Unlocked, and not looked at yet. */
function newSkins() {
  const count = (key: string) => Number(StatGlobalCondition.GetStatGlobalByID([], key));
  return tables()
    .skin.GetDatas()
    .map(({ ID }) => ID)
    .filter((id) => count(StatKey.Unlock_Skin_ + id) > 0 && count(StatKey.View_Skin_ + id) === 0);
}
