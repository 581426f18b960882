/** How much water or food a survivor takes from an item, which depends on his traits. */
import type { ItemRow } from "../../data/tables/rows";
import { tables } from "../data";
import { Buff, ItemTag, ManKey } from "../words";
import type { UnitComponent } from "./UnitComponent";

/** For a plain eater every food counts the same, except fruits. */
function foodFor({ sp }: UnitComponent, { Food, Tags }: ItemRow) {
  const isPlain =
    Number(sp[ManKey.Buff_ + Buff.PlainEater]) > 0 &&
    !Tags.includes(ItemTag.Drink) &&
    !Tags.includes(ItemTag.Fruits);
  return isPlain ? (tables().buff.GetByKey(Buff.PlainEater)?.F1 ?? Food) : Food;
}

/** More if the survivor's maximum is above that of his hero, less if it is below, but always at least 1. */
const amountTaken = (gain: number, max: number, usual = max) =>
  gain > 0 ? Math.max(1, gain + max - usual) : gain;

export function portionFor(unit: UnitComponent, item: ItemRow, need: "Water" | "Food") {
  const hero = tables().hero.GetByKey(unit.id);
  return need === "Water"
    ? amountTaken(item.Water, unit.MaxWaterLevel, hero?.WaterLevel)
    : amountTaken(foodFor(unit, item), unit.MaxFullLevel, hero?.FullLevel);
}
