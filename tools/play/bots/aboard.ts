/** What a careful player knows of the ship: what a hint is worth there, what to print, and that a warm engine comes first. */
import { tables } from "../../../src/rules/data";
import type { GridBag } from "../../../src/rules/grid/GridBag";
import { ConditionMgr } from "../../../src/rules/language/ConditionMgr";
import { theRun } from "../../../src/rules/run/now";
import { ShipPart, ShipParts } from "../../../src/rules/space/ShipParts";
import type { Workshop } from "../../../src/rules/space/Workshop";

const value = (key: string) => Number(ConditionMgr.GetDynamicValue(`\${Sp(${key})}`));

/** As long as there are fewer, an exhibit is taken apart. */
const FEW = 600;
const isPoor = () => theRun().main.space_ResourcePoint < FEW;

const words: [word: RegExp, worth: number | (() => number)][] = [
  [/早到三天/, 6],
  [/早到两天/, 4.5],
  [/早到一天/, 2.5],
  [/近半天/, 1.5],
  [/晚到一天/, -3],
  [/修好一间|警报会停/, 5],
  [/坏一间|撞坏|刮坏/, -4],
  [/(?:一百|两百|三百|四百|有)零件|[一二两三四]百零件/, () => (isPoor() ? 2 : 0.5)],
  [/六百零件|零件最多/, () => (isPoor() ? 4 : 1)],
  [/花.*零件/, () => (isPoor() ? -3 : -1)],
  [/请勿|门在外面/, -9],
  [/一位朋友/, 1],
  [/往后/, 2],
  // Somebody has been out and is back.
  [/接着回家/, () => (value("Landed") > 1 ? 20 : 1)],
  [/^回家|它讲了四年|十位，一位不少/, 20],
];

export const worthAboard = (hint: string) =>
  words
    .filter(([word]) => word.test(hint))
    .reduce((sum, [, worth]) => sum + (typeof worth === "number" ? worth : worth()), 0);

const count = (column: "Water" | "Food", store: GridBag) =>
  store.GetItemIDList().reduce((sum, id) => sum + Math.max(0, tables().item.GetByKey(id)?.[column] ?? 0), 0);

/** What is short, when there are parts for it; what is being printed counts as if it were there. */
export function nextToPrint(shop: Workshop, store: GridBag) {
  const rows = tables().item;
  const coming = shop.making.map(({ id }) => rows.GetByKey(id));
  const has = (column: "Water" | "Food") =>
    coming.reduce((sum, row) => sum + (row?.[column] ?? 0), count(column, store));
  const [water, food] = [has("Water"), has("Food")];
  if (Math.min(water, food) >= theRun().alive.length * 12) return null;
  const good = rows.GetByKey(water <= food ? "Water" : "SpaceMeal");
  return good && shop.points >= shop.costOf(good) ? good : null;
}

/** Prints what is short, opens another slot when there is plenty, and takes apart what nobody eats. */
export function workCarefully(shop: Workshop, store: GridBag) {
  for (const [slot, { modeInd }] of shop.making.entries())
    if (modeInd === 2 && shop.points > shop.getUnlockSlotNeedMoney(slot) + FEW) shop.unlock("making", slot);
  for (const [slot, { modeInd }] of shop.making.entries()) {
    const good = modeInd === 0 && nextToPrint(shop, store);
    if (good) shop.FillMakeSlot(good, slot);
  }

  for (const { pos, isUnlock, hasItem } of shop.recycling) {
    if (!isUnlock || hasItem) continue;
    const idle = store.GetAllItemIndexList().find((at) => {
      const row = tables().item.GetByKey(store.GetItemInfo(at)?.id ?? "");
      return row && row.Food + row.Water + row.Treat === 0 && !keeps.includes(row.ID);
    });
    const item = idle === undefined ? null : store.TakeItem(idle);
    if (item) shop.CommitRecycleSlot(item, pos);
  }
}
const keeps = ["ShipTicket", "Headset", "Toumingjiao", "GoldOre", "Leaflet"];

export function mendCarefully() {
  for (const part of [ShipPart.Tail, ShipPart.Head, ShipPart.Body])
    if (ShipParts.damaged.includes(part)) ShipParts.repair(part);
}
