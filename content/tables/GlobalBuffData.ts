/** What the research lab finds out, level by level, for all runs to come. */
import type { GlobalBuffEntry, GlobalBuffRow } from "../../src/data/tables/rows";

interface Buff {
  kind: string;
  Entry: GlobalBuffEntry;
  Name: string;
  Info: string;
  /** Percent at the last level. */
  most: number;
  levels: Level[];
}
/** Minutes of research, and how much of the whole is reached then, in percent. */
type Level = [minutes: number, reached: number];

/** The first evening brings half of it. */
// biome-ignore format: one line for each kind
const long: Level[] = [
  [15, 20], [45, 35], [90, 50], [150, 60], [360, 70], [540, 75], [720, 80], [1200, 85], [1800, 90], [2700, 100],
];
// biome-ignore format: the same
const short: Level[] = [[30, 40], [120, 60], [480, 76], [960, 90], [1800, 100]];

const buffs: Buff[] = [
  { kind: "Hunger", Entry: "FoodCost", Name: "省粮", Info: "肚子饿得慢[F1]%", most: 20, levels: long },
  { kind: "Thirsty", Entry: "WaterCost", Name: "省水", Info: "嘴巴干得慢[F1]%", most: 20, levels: long },
  { kind: "Depress", Entry: "MoodCost", Name: "想得开", Info: "心情差得慢[F1]%", most: 30, levels: long },
  { kind: "AdvSpd", Entry: "ExploreSpeed", Name: "认路", Info: "外出走得快[F1]%", most: 30, levels: long },
  { kind: "EReco", Entry: "EnergyRecovery", Name: "睡得香", Info: "体力恢复快[F1]%", most: 30, levels: long },
  { kind: "WWResist", Entry: "WeatherResistance", Name: "扛冻", Info: "受寒少[F1]%", most: 40, levels: long },
  { kind: "Luck", Entry: "Luck", Name: "手气", Info: "运气好[F1]%", most: 20, levels: long },
  {
    kind: "SickResist",
    Entry: "SickResistance",
    Name: "底子好",
    Info: "生病轻[F1]%",
    most: 40,
    levels: long,
  },
  { kind: "Cure", Entry: "SelfCure", Name: "自己好", Info: "小病自己好[F1]%", most: 50, levels: short },
];

export const GlobalBuffData = buffs.flatMap(({ kind, Entry, Name, Info, most, levels }, i) =>
  levels.map(([Time, reached], level): GlobalBuffRow => {
    const ID = `${kind}_${level + 1}`;
    return { ID, Enable: true, Type: i + 1, Time, Name, Info, Entry, F1: Math.round((most * reached) / 100) };
  }),
);
