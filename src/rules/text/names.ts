/** What people and things are called in texts, by the id of a survivor, of an item or of the whole group. */
import { OverallTarget } from "../../core/vocabulary/events";
import { tables } from "../data";

/** How what is handed in is counted; all else comes in 个. */
const counters: Partial<Record<string, string>> = {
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
/** "三根": of so many things with that id. */
export const counted = (count: number | string, id: string) => `${count}${counters[id] ?? "个"}`;

export const itemName = (id: string) => tables().item.GetByKey(id)?.Name ?? id;

/** Unknown ids are shown as they are. */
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
