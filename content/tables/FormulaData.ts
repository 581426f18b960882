/** What can be made at the workbench. */
import type { FormulaRow } from "../../src/data/tables/rows";
import { ItemData, type ItemId } from "./ItemData";

type Formula = [
  tag: FormulaRow["Tags"][number],
  item: ItemId,
  minutes: number,
  ...cost: `${ItemId}*${number}`[],
];

// biome-ignore format: one formula, one line
const formulas: Formula[] = [
  // New players are led through the first one after two runs: the reward of a task covers it, and no other is there yet.
  ["Weapon", "Axe", 10, "Wood*2", "Dingzi*1"],
  ["Weapon", "Pan", 60, "Door*1", "Gear*1"],
  ["Weapon", "Gun", 240, "Bottle*3", "Gear*2", "Wire*2"],
  ["Weapon", "Boom", 480, "Bottle*2", "Battery*1", "Banner*1"],
  ["Material", "Rope", 15, "Seaweed*2"],
  ["Material", "Battery", 90, "Wire*2", "Gear*1", "Pineapple*1"],
  ["Medicine", "Bandage", 20, "Bathrobe*1"],
  ["Medicine", "Ginger", 30, "Herb*2", "Water2*1"],
  ["Medicine", "EMK", 360, "Bandage*2", "Pills*1", "Briefcase*1"],
  ["Item", "Yugan", 45, "Wood*1", "Rope*1", "Dingzi*2"],
  ["Item", "Flashlight", 60, "Battery*1", "Bottle*1", "Wire*1"],
  ["Item", "LifeVest", 120, "Bottle*6", "Rope*2"],
  ["Item", "Backpack", 240, "Blanket*1", "Rope*3"],
  ["Item", "SignalGun", 480, "Boom*1", "Gear*2", "Toumingjiao*3"],
];

export const FormulaData = formulas.map(([tag, item, Time, ...Cost], i): FormulaRow => {
  const Name = ItemData.find(({ ID }) => ID === item)?.Name ?? item;
  return {
    ID: `Formula_${item}`,
    Enable: true,
    Tags: [tag],
    Name,
    Info: `制作${Name}`,
    ShowConditions: `Research(Workbench>=1)${i ? "&&StatGlobal(GameOver>2)" : ""}`,
    Conditions: "",
    Fun: "",
    Cost,
    Time,
    Reward: `${item}*1`,
  };
});
