/** `StatGlobal(GameOver>0)`: checks statistics over all runs of the player. */
import { player, tables } from "../data";
import { orderFirst } from "../language/compare";
import { Call, StatKey } from "../words";
import { parseStatistic, readStatistic, sumOverTag } from "./statistics";
import { valueCondition } from "./valueCondition";

export class StatGlobalCondition {
  static readonly Name = Call.StatGlobal;

  static readonly Matching = valueCondition(Call.StatGlobal, orderFirst, (text) =>
    StatGlobalCondition.GetStatGlobal(text),
  ).Matching;

  static GetStatGlobal(text: string) {
    const { name, events } = parseStatistic(text);
    const read = (each: string) => StatGlobalCondition.GetStatGlobalByID(events, each);

    const sum = sumOverTag(name, read);
    if (sum !== null) return sum;

    const [, item] = name.split(StatKey.Unlock_Item_);
    if (item && tables().item.GetByKey(item)?.Unlock === -1) return 1;

    if (name === StatKey.HasNewSkin) return Number(newSkins().length > 0);
    if (name === StatKey.NewSkins) return newSkins();
    return read(name);
  }

  /** The count from these events only, or from all events if the list is empty. */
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

/** Ids of skins that are unlocked but haven't been viewed yet. */
function newSkins() {
  const count = (key: string) => Number(StatGlobalCondition.GetStatGlobalByID([], key));
  return tables()
    .skin.GetDatas()
    .map(({ ID }) => ID)
    .filter((id) => count(StatKey.Unlock_Skin_ + id) > 0 && count(StatKey.View_Skin_ + id) === 0);
}
