/** Names and pronouns for survivors, items and the whole group, by id. */
import { OverallTarget } from "../../core/vocabulary/events";
import { tables } from "../data";

/** Measure words of items that can be handed over; all others use 个. */
const measureWords: Partial<Record<string, string>> = {
  Wood: "根",
  Rope: "根",
  Wire: "根",
  Dingzi: "颗",
  Toumingjiao: "卷",
  Battery: "节",
  GoldOre: "块",
  Door: "扇",
  Banner: "条",
};
/** Number with the item's measure word, such as "三根". */
export const withMeasureWord = (count: number | string, id: string) => `${count}${measureWords[id] ?? "个"}`;

export const itemName = (id: string) => tables().item.GetByKey(id)?.Name ?? id;

/** Unknown ids are returned unchanged. */
export function nameOf(id: string) {
  if (id === OverallTarget.Main) return "总体";
  const { hero } = tables();
  return hero.HasKey(id) ? (hero.GetByKey(id)?.Name ?? id) : itemName(id);
}

export function pronounOf(id: string) {
  const { item, hero } = tables();
  if (id === OverallTarget.Main || item.HasKey(id)) return "它";
  if (!hero.HasKey(id)) return id;
  return hero.GetByKey(id)?.Sex === 1 ? "他" : "她";
}
