/** Items with their counts, as used in rewards and costs. */
import { GameLog } from "../log/GameLog";

export interface ItemDataRecord {
  id: string;
  count: number;
}

export const ItemDataNew = (id = "", count = 1): ItemDataRecord => ({ id, count });

/** Adds an item to the list. If the list has that id already, the counts are added up. */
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

/** Parses texts such as "Apple+2" (two apples) or "Apple" (one). */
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
