/** Values that apply to all survivors today: those of the chapter, improved by the buffs from the laboratory. */
import { SpStatKey } from "../../../core/vocabulary/SpStatKey";
import type { GlobalBuffEntry } from "../../../data/tables/rows";
import { player, tables } from "../../data";
import type { MainDataComponent } from "../../state/MainDataComponent";

/** The value of `Sp` that each kind of buff changes. `less` and `more` change it by a percentage; `plus` adds to it. */
const buffEffects: Record<GlobalBuffEntry, [key: SpStatKey, how: "less" | "more" | "plus"]> = {
  FoodCost: [SpStatKey.HungerRatio, "less"],
  WaterCost: [SpStatKey.ThirstyRatio, "less"],
  MoodCost: [SpStatKey.DepressedRatio, "less"],
  ExploreSpeed: [SpStatKey.ExploreSpeedRatio, "more"],
  EnergyRecovery: [SpStatKey.EnergyRecoveryRatio, "more"],
  WeatherResistance: [SpStatKey.WeatherResistance, "plus"],
  SickResistance: [SpStatKey.SickResistance, "plus"],
  Luck: [SpStatKey.Luck, "plus"],
  SelfCure: [SpStatKey.SelfCure, "plus"],
};
const operations = {
  less: (value: number, share: number) => value * (1 - share),
  more: (value: number, share: number) => value * (1 + share),
  plus: (value: number, share: number) => value + share,
};

export function setDayValues({ sp, chapterID }: MainDataComponent) {
  const chapter = tables().mapScenes.GetByChapter(chapterID);
  const { HungerRatio = 1, ThirstyRatio = 1, DepressedRatio = 1 } = chapter ?? {};
  const today: Record<SpStatKey, number> = {
    [SpStatKey.HungerRatio]: HungerRatio,
    [SpStatKey.ThirstyRatio]: ThirstyRatio,
    [SpStatKey.DepressedRatio]: DepressedRatio,
    [SpStatKey.ExploreSpeedRatio]: 1,
    [SpStatKey.EnergyRecoveryRatio]: 1,
    [SpStatKey.WeatherResistance]: 0,
    [SpStatKey.SickResistance]: 0,
    [SpStatKey.Luck]: 0,
    [SpStatKey.SelfCure]: 0,
  };
  for (const [entry, percent] of highestBuffs()) {
    const [key, how] = buffEffects[entry];
    today[key] = operations[how](today[key], percent / 100);
  }
  Object.assign(sp, today);
}

/** The highest level of each kind of buff; lower levels don't count. */
function highestBuffs() {
  const best = new Map<GlobalBuffEntry, number>();
  for (const id of player().GetData().unlockBuffList) {
    const buff = tables().globalBuff.GetByKey(id);
    if (buff) best.set(buff.Entry, Math.max(best.get(buff.Entry) ?? buff.F1, buff.F1));
  }
  return best;
}
