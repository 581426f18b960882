/** What people and things are called in texts, by the id of a survivor, of an item or of the whole group. */
import { OverallTarget } from "../../core/vocabulary/events";
import { tables } from "../data";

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
