/** Items that the player learns to find, for coins, in six stages. */
import type { OutsideTalentRow } from "../../src/data/tables/rows";
import { ItemData, type ItemId } from "./ItemData";

type Talent = [item: ItemId, coins: number];

/** The last item of each stage is its big talent. */
// biome-ignore format: one stage, one line
const stages: Talent[][] = [
  [["Soda", 800], ["Noodles", 1200], ["Candle", 1600], ["Shovel", 2000], ["Pan", 2500]],
  [["Tea", 2500], ["Honey", 2800], ["Football", 3200], ["Lighter", 3600], ["Yugan", 5000]],
  [["Jerky", 5000], ["Helmet", 5300], ["EnergyDrink", 5600], ["Flashlight", 6000], ["Backpack", 8000]],
  [["Balm", 8000], ["Melon", 8300], ["Compass", 8600], ["Umbrella", 9000], ["Blanket", 9500], ["EMK", 13000]],
  [["Pills", 13000], ["LifeVest", 13300], ["Cake", 13700], ["Bathrobe", 14200], ["Gun", 14800], ["Dinosaur", 18000]],
  [["PoolWater", 19000], ["Camera", 20000], ["IceMarlin", 21000], ["Briefcase", 22000], ["SignalGun", 23000],
    ["KeyBoard", 26500], ["Aladdin", 30000]],
];

function row(ID: string, NeedLevel: number, [item, NeedCoin]: Talent): OutsideTalentRow {
  const { Info } = ItemData.find((one) => one.ID === item) ?? { Info: "" };
  const Entry = `Item_${item}` as const;
  return {
    ID,
    Entry,
    NeedLevel,
    NeedCoin,
    NeedCapsule: 0,
    Info: `刚学会的先带回来，以后常有。${Info}`,
  };
}

const small = stages.flatMap((talents, i) => talents.slice(0, -1).map((talent) => [i + 1, talent] as const));
const big = stages.flatMap((talents, i) => talents.slice(-1).map((talent) => [i + 1, talent] as const));

export const OutsideTalentData = [
  ...small.map(([stage, talent], i) => row(`Talent${i + 1}`, stage, talent)),
  ...big.map(([stage, talent], i) => row(`BigTalent${i + 1}`, stage, talent)),
];
