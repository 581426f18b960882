/** So many of one thing: rewards and costs. */
import { GameLog } from "../log/GameLog";

export interface ItemDataRecord {
  id: string;
  count: number;
}

export const ItemDataNew = (id = "", count = 1): ItemDataRecord => ({ id, count });

/** Each id stands in the list once, so its counts add up. */
export function ItemDataAdd(list: ItemDataRecord[], record: ItemDataRecord) {
  GameLog.WeakLog("添加物品", list, record);
  const same = list.find(({ id }) => id === record.id);
  if (same) same.count += record.count;
  else {
    list.push(record);
    GameLog.WeakLog("新的物品", record);
  }
  return list;
}

/** "Apple+2" is two apples, "Apple" one. */
export function ItemDataParse(texts: readonly string[]) {
  const list: ItemDataRecord[] = [];
  for (const text of texts) {
    const [id, count = "1"] = text.split("+");
    ItemDataAdd(list, ItemDataNew(id, Number(count)));
  }
  return list;
}

/** Splits a key at its first n "_": "Skin_Hat_Red" with n = 1 is "Skin" and "Hat_Red". */
export function ItemKeyGet(key: string, n = 9999) {
  const pieces = key.split("_");
  const rest = pieces.slice(n);
  return rest.length ? [...pieces.slice(0, n), rest.join("_")] : pieces;
}
