/** Things that the player learns to find, for coins, in six stages. */
import type { OutsideTalentRow } from "../../src/data/tables/rows";
import { ItemData, type ItemId } from "./ItemData";

type Talent = [item: ItemId, coins: number];

/** The last one of each is its big one. */
// biome-ignore format: one stage, one line
const stages: Talent[][] = [
  [["Soda", 800], ["Noodles", 1200], ["Candle", 1600], ["Shovel", 2000], ["Pan", 2500]],
  [["Tea", 2600], ["Honey", 3200], ["Football", 3800], ["Lighter", 4400], ["Yugan", 5000]],
  [["Jerky", 5200], ["Helmet", 6000], ["EnergyDrink", 6800], ["Flashlight", 7600], ["Backpack", 8000]],
  [["Balm", 8500], ["Melon", 9500], ["Compass", 10500], ["Umbrella", 11500], ["Blanket", 12500], ["EMK", 13000]],
  [["Pills", 13500], ["LifeVest", 14500], ["Cake", 15500], ["Bathrobe", 16500], ["Gun", 17500], ["Dinosaur", 18000]],
  [["PoolWater", 19000], ["Camera", 20500], ["IceMarlin", 22000], ["Briefcase", 23500], ["SignalGun", 25000],
    ["KeyBoard", 26500], ["Aladdin", 30000]],
];

function row(ID: string, NeedLevel: number, [item, NeedCoin]: Talent): OutsideTalentRow {
  const { Name, Info } = ItemData.find((one) => one.ID === item) ?? { Name: item, Info: "" };
  const Entry = `Item_${item}` as const;
  return { ID, Entry, NeedLevel, NeedCoin, NeedCapsule: 0, Info: `出门能找到${Name}了。${Info}` };
}

const small = stages.flatMap((talents, i) => talents.slice(0, -1).map((talent) => [i + 1, talent] as const));
const big = stages.flatMap((talents, i) => talents.slice(-1).map((talent) => [i + 1, talent] as const));

export const OutsideTalentData = [
  ...small.map(([stage, talent], i) => row(`Talent${i + 1}`, stage, talent)),
  ...big.map(([stage, talent], i) => row(`BigTalent${i + 1}`, stage, talent)),
];
