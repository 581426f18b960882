/** Upgrades of the camp's facilities, from level 1 on. */
import type { ResearchRow } from "../../src/data/tables/rows";
import type { ItemId } from "./ItemData";

/** An upgrade to the next level: its effect and its costs. */
type Upgrade = [gives: string, coins: number, minutes: number, ...things: `${ItemId}*${number}`[]];

// biome-ignore format: one step, one line
const facilities: Record<string, { name: string; upgrades: Upgrade[]; Enable?: boolean }> = {
  SpoilsWare: {
    name: "战利品箱",
    upgrades: [
      ["战利品箱格子数12->16", 6000, 15], // costs no items, since a guide leads new players through it
      ["战利品箱格子数16->20", 12000, 60, "Wood*2", "Rope*1"],
      ["战利品箱格子数20->24", 24000, 240, "Wood*4", "Battery*1"],
      ["战利品箱格子数24->28", 36000, 960, "Door*1", "Gear*1"],
    ],
  },
  SafeBox: {
    name: "安全箱",
    upgrades: [
      ["安全箱格子数4->5", 2500, 10, "Shell*2"],
      ["安全箱格子数5->6", 6000, 30, "Dingzi*2", "Rope*1"],
      ["安全箱格子数6->7", 11000, 120, "Wire*2", "Battery*1"],
      ["安全箱格子数7->8", 18000, 360, "Gear*1", "Wire*2"],
    ],
  },
  BlackMarket: {
    name: "商店",
    upgrades: [
      ["货物品质1->2", 2000, 10, "Shell*3"],
      ["货物数量8->12", 4500, 30, "Shell*5"],
      ["货物品质2->3", 8000, 60, "Shell*6", "Battery*1"],
      ["货物数量12->16", 13000, 240, "Shell*8", "Banner*1"],
      ["货物品质3->4", 20000, 480, "Shell*10", "Gear*1"],
    ],
  },
  Workbench: {
    name: "工作台",
    upgrades: [
      ["工作台等级1->2", 8000, 60, "ScrewDriver*1"],
      ["工作台等级2->3", 16000, 240, "BoltDriver*1"],
      ["工作台等级3->4", 30000, 960, "Gear*4"],
    ],
    Enable: false,
  },
};

export const ResearchData = Object.entries(facilities).flatMap(([type, { name, upgrades, Enable = true }]) =>
  upgrades.map(([Info, coins, Time, ...things], i): ResearchRow => {
    const level = i + 1;
    const isAtLevel = `Research(${type}=${level})`;
    return {
      ID: `${type}_${level}`,
      Enable,
      Name: `升级${name}_${level}`,
      Info,
      ShowConditions: isAtLevel,
      Conditions: isAtLevel,
      Cost: [...things, `Coin*${coins}`],
      Time,
      Fun: `Research(${type}=${level + 1})`,
    };
  }),
);
