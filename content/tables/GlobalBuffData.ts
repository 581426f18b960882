/** Research projects of the lab, level by level; their bonuses last for all later runs. */
import type { GlobalBuffEntry, GlobalBuffRow } from "../../src/data/tables/rows";

interface Buff {
  kind: string;
  Entry: GlobalBuffEntry;
  Name: string;
  Info: string;
  /** Bonus at the last level, in percent. */
  maxBonus: number;
  levels: Level[];
}
/** Duration of a level, and the share of the final bonus that it reaches, in percent. */
type Level = [minutes: number, reached: number];

/** The first three levels take one evening and bring half of the bonus. */
// biome-ignore format: one line for each kind
const tenLevels: Level[] = [
  [15, 20], [45, 35], [90, 50], [150, 60], [360, 70], [540, 75], [720, 80], [1200, 85], [1800, 90], [2700, 100],
];
// biome-ignore format: the same
const fiveLevels: Level[] = [[30, 40], [120, 60], [480, 76], [960, 90], [1800, 100]];

const buffs: Buff[] = [
  {
    kind: "Hunger",
    Entry: "FoodCost",
    Name: "省粮",
    Info: "肚子饿得慢[F1]%",
    maxBonus: 25,
    levels: tenLevels,
  },
  {
    kind: "Thirsty",
    Entry: "WaterCost",
    Name: "省水",
    Info: "嘴巴干得慢[F1]%",
    maxBonus: 20,
    levels: tenLevels,
  },
  {
    kind: "Depress",
    Entry: "MoodCost",
    Name: "想得开",
    Info: "心情差得慢[F1]%",
    maxBonus: 30,
    levels: tenLevels,
  },
  {
    kind: "AdvSpd",
    Entry: "ExploreSpeed",
    Name: "认路",
    Info: "外出走得快[F1]%",
    maxBonus: 30,
    levels: tenLevels,
  },
  {
    kind: "EReco",
    Entry: "EnergyRecovery",
    Name: "睡得香",
    Info: "体力恢复快[F1]%",
    maxBonus: 30,
    levels: tenLevels,
  },
  {
    kind: "WWResist",
    Entry: "WeatherResistance",
    Name: "扛冻",
    Info: "受寒少[F1]%",
    maxBonus: 40,
    levels: tenLevels,
  },
  { kind: "Luck", Entry: "Luck", Name: "手气", Info: "白捡吃喝多[F1]%", maxBonus: 20, levels: tenLevels },
  {
    kind: "SickResist",
    Entry: "SickResistance",
    Name: "底子好",
    Info: "生病轻[F1]%",
    maxBonus: 40,
    levels: tenLevels,
  },
  {
    kind: "Cure",
    Entry: "SelfCure",
    Name: "自己好",
    Info: "小病自己好[F1]%",
    maxBonus: 50,
    levels: fiveLevels,
  },
];

export const GlobalBuffData = buffs.flatMap(({ kind, Entry, Name, Info, maxBonus, levels }, i) =>
  levels.map(([Time, reached], level): GlobalBuffRow => {
    const ID = `${kind}_${level + 1}`;
    return {
      ID,
      Enable: true,
      Type: i + 1,
      Time,
      Name,
      Info,
      Entry,
      F1: Math.round((maxBonus * reached) / 100),
    };
  }),
);
