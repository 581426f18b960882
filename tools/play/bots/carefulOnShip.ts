/** How the careful bot plays on the ship: the value of hints there, what to print, and which room to repair first. */
import { tables } from "../../../src/rules/data";
import type { GridBag } from "../../../src/rules/grid/GridBag";
import { ConditionMgr } from "../../../src/rules/language/ConditionMgr";
import { theRun } from "../../../src/rules/run/now";
import { ShipPart, ShipParts } from "../../../src/rules/space/ShipParts";
import type { Workshop } from "../../../src/rules/space/Workshop";

const runValue = (key: string) => Number(ConditionMgr.GetDynamicValue(`\${Sp(${key})}`));

/** With fewer parts than this, parts are worth more than usual. */
const LOW_PARTS = 600;
const needsParts = () => theRun().main.space_ResourcePoint < LOW_PARTS;

/** Values of words in hints. */
const hintValues: [words: RegExp, value: number | (() => number)][] = [
  [/早到三天/, 6],
  [/早到两天/, 4.5],
  [/早到一天/, 2.5],
  [/近半天/, 1.5],
  [/晚到一天/, -3],
  [/修好一间|警报会停/, 5],
  [/坏一间|撞坏|刮坏/, -4],
  [/(?:一百|两百|三百|四百|有)零件|[一二两三四]百零件/, () => (needsParts() ? 2 : 0.5)],
  [/六百零件|零件最多/, () => (needsParts() ? 4 : 1)],
  [/花.*零件/, () => (needsParts() ? -3 : -1)],
  [/请勿|门在外面/, -9],
  [/一位朋友/, 1],
  [/往后/, 2],
  // Flying on is only good when somebody has been outside and is back.
  [/接着回家/, () => (runValue("Landed") > 1 ? 20 : 1)],
  [/^回家|它讲了四年|十位，一位不少/, 20],
];

export const hintValueOnShip = (hint: string) =>
  hintValues
    .filter(([words]) => words.test(hint))
    .reduce((sum, [, value]) => sum + (typeof value === "number" ? value : value()), 0);

/** Food or water of all items in the store. */
const totalOf = (column: "Water" | "Food", store: GridBag) =>
  store.GetItemIDList().reduce((sum, id) => sum + Math.max(0, tables().item.GetByKey(id)?.[column] ?? 0), 0);

/** Food or water, whichever is shorter; null while there is enough, counting what is being printed, or without the parts. */
export function nextToPrint(shop: Workshop, store: GridBag) {
  const rows = tables().item;
  const inProduction = shop.making.map(({ id }) => rows.GetByKey(id));
  const supplyOf = (column: "Water" | "Food") =>
    inProduction.reduce((sum, row) => sum + (row?.[column] ?? 0), totalOf(column, store));
  const [water, food] = [supplyOf("Water"), supplyOf("Food")];
  if (Math.min(water, food) >= theRun().alive.length * 12) return null;
  const good = rows.GetByKey(water <= food ? "Water" : "SpaceMeal");
  return good && shop.points >= shop.costOf(good) ? good : null;
}

/** Prints supplies that are short, unlocks another slot when there are plenty of parts, and recycles useless items. */
export function workCarefully(shop: Workshop, store: GridBag) {
  for (const [slot, { modeInd }] of shop.making.entries())
    if (modeInd === 2 && shop.points > shop.getUnlockSlotNeedMoney(slot) + LOW_PARTS)
      shop.unlock("making", slot);
  for (const [slot, { modeInd }] of shop.making.entries()) {
    const good = modeInd === 0 && nextToPrint(shop, store);
    if (good) shop.FillMakeSlot(good, slot);
  }

  for (const { pos, isUnlock, hasItem } of shop.recycling) {
    if (!isUnlock || hasItem) continue;
    const uselessIndex = store.GetAllItemIndexList().find((at) => {
      const row = tables().item.GetByKey(store.GetItemInfo(at)?.id ?? "");
      return row && row.Food + row.Water + row.Treat === 0 && !keptItems.includes(row.ID);
    });
    const item = uselessIndex === undefined ? null : store.TakeItem(uselessIndex);
    if (item) shop.CommitRecycleSlot(item, pos);
  }
}
/** Items without food, water or medicine that the run needs later. */
const keptItems = ["ShipTicket", "Headset", "Toumingjiao", "GoldOre", "Leaflet"];

/** The engine in the tail comes first. */
export function repairCarefully() {
  for (const part of [ShipPart.Tail, ShipPart.Head, ShipPart.Body])
    if (ShipParts.damaged.includes(part)) ShipParts.repair(part);
}
