/** How the facilities of the camp get better, level by level. */
import type { Amount, ResearchRow } from "../../src/data/tables/rows";

interface Facility {
  name: string;
  /** What a level gives, from the first on. */
  gives: string;
  levels: (string | number)[];
  /** Leads from the first of the levels to the next; the others follow. */
  from: number;
  /** Coins, minutes, and what else each step takes. */
  steps: [coins: number, minutes: number, ...more: Amount[]][];
  Enable?: boolean;
}

const facilities: Record<string, Facility> = {
  // The first step asks for nothing but coins: a guide leads through it.
  SpoilsWare: {
    name: "战利品箱",
    gives: "战利品箱格子数",
    levels: [12, 16, 20, 24, 28],
    from: 1,
    steps: [
      [6000, 15],
      [12000, 60, "Wood*4", "Rope*2"],
      [24000, 240, "Wood*6", "Dingzi*4"],
      [36000, 960, "Door*2", "Dingzi*6", "Gear*2"],
    ],
  },
  SafeBox: {
    name: "安全箱",
    gives: "安全箱格子数",
    levels: [4, 5, 6, 7, 8],
    from: 1,
    steps: [
      [5000, 15, "Dingzi*2"],
      [10000, 60, "Dingzi*4", "Toumingjiao*2"],
      [20000, 240, "Wire*3", "Battery*2"],
      [32000, 960, "Gear*3", "Wire*4"],
    ],
  },
  BlackMarket: {
    name: "旧货摊",
    gives: "最好的货，品质",
    levels: [1, 2, 2, 3, 3, 4],
    from: 1,
    steps: [
      [4000, 15, "Shell*4"],
      [8000, 60, "Shell*8"],
      [15000, 240, "Shell*10", "Banner*1"],
      [24000, 480, "Shell*12", "GoldOre*1"],
      [36000, 960, "Shell*16", "GoldOre*2"],
    ],
  },
  Workbench: {
    name: "工作台",
    gives: "工作台等级",
    levels: [1, 2, 3, 4],
    from: 1,
    steps: [
      [8000, 60, "ScrewDriver*1"],
      [16000, 240, "BoltDriver*1"],
      [30000, 960, "Gear*4"],
    ],
    Enable: false,
  },
};

export const ResearchData: ResearchRow[] = Object.entries(facilities).flatMap(
  ([type, { name, gives, levels, from, steps, Enable = true }]) =>
    steps.map(([coins, Time, ...more], i) => {
      const level = from + i;
      const now = `Research(${type}=${level})`;
      return {
        ID: `${type}_${level}`,
        Enable,
        Name: `升级${name}_${level}`,
        Info: `${gives}${levels[i]}->${levels[i + 1]}`,
        ShowConditions: now,
        Conditions: now,
        Cost: [...more, `Coin*${coins}`],
        Time,
        Fun: `Research(${type}=${level + 1})`,
      };
    }),
);
