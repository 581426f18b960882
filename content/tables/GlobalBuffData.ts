/** What the research lab finds out, level by level, for all runs to come. */
import type { GlobalBuffEntry, GlobalBuffRow } from "../../src/data/tables/rows";

interface Buff {
  kind: string;
  Entry: GlobalBuffEntry;
  Name: string;
  Info: string;
  /** Percent that each level adds. */
  step: number;
  /** Minutes of research, of each level. */
  times: number[];
}

const long = [15, 45, 90, 150, 360, 540, 720, 1200, 1800, 2700];
const short = [30, 120, 480, 960, 1800];

const buffs: Buff[] = [
  { kind: "Hunger", Entry: "FoodCost", Name: "省粮", Info: "肚子饿得慢[F1]%", step: 2, times: long },
  { kind: "Thirsty", Entry: "WaterCost", Name: "省水", Info: "嘴巴干得慢[F1]%", step: 2, times: long },
  { kind: "Depress", Entry: "MoodCost", Name: "想得开", Info: "心情差得慢[F1]%", step: 3, times: long },
  { kind: "AdvSpd", Entry: "ExploreSpeed", Name: "认路", Info: "外出走得快[F1]%", step: 3, times: long },
  { kind: "EReco", Entry: "EnergyRecovery", Name: "睡得香", Info: "体力恢复快[F1]%", step: 3, times: long },
  { kind: "WWResist", Entry: "WeatherResistance", Name: "扛冻", Info: "受寒少[F1]%", step: 4, times: long },
  { kind: "Luck", Entry: "Luck", Name: "手气", Info: "运气好[F1]%", step: 2, times: long },
  { kind: "SickResist", Entry: "SickResistance", Name: "底子好", Info: "生病轻[F1]%", step: 4, times: long },
  { kind: "Cure", Entry: "SelfCure", Name: "自己好", Info: "小病自己好[F1]%", step: 10, times: short },
];

export const GlobalBuffData = buffs.flatMap(({ kind, Entry, Name, Info, step, times }, i) =>
  times.map((Time, level): GlobalBuffRow => {
    const ID = `${kind}_${level + 1}`;
    return { ID, Enable: true, Type: i + 1, Time, Name, Info, Entry, F1: step * (level + 1) };
  }),
);
