/** Shows found items in a list: each with its picture on the colour of its quality, its name and its count. */
import { ItemDataAdd, type ItemDataRecord } from "../../core/toolbox/amounts";
import { tables } from "../../rules/data";
import type { List } from "../../toolkit/widgets";
import type { FoundItemCom } from "../../ui/bindings/InGameUI";
import { iconOf } from "./prizes";

/** A small number in Chinese, as it stands before a measure word. */
export const counted = (count: number) => "零一两三四五六七八九十"[count] ?? "许多";

/** Breaks names of more than three characters into two lines. */
export function nameInLines(name: string) {
  const half = Math.floor(name.length / 2);
  return name.length > 3 ? `${name.slice(0, half)}\n${name.slice(half)}` : name;
}

const ITEMS_PER_ROW = 4;

/** Items of one kind are added up. A row that isn't full is centred in `width`, in px. */
export function showFound(list: List<FoundItemCom>, found: readonly ItemDataRecord[], width = 720) {
  const kinds = found.reduce<ItemDataRecord[]>((kinds, thing) => ItemDataAdd(kinds, { ...thing }), []);
  list.itemRenderer = (i, item) => {
    const { id, count } = kinds[i];
    const row = tables().item.GetByKey(id);
    item.m_Quality.index = row?.Quality ?? 0;
    item.m_icon.url = iconOf(id);
    item.m_name.text = row?.Name ?? "";
    item.m_num.text = `x${count}`;
  };
  list.count = kinds.length;
  const last = list.itemAt(Math.min(ITEMS_PER_ROW, kinds.length) - 1);
  if (last) list.x = (width - last.x - last.width) / 2;
}
