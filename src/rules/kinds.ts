/** What texts mean by a kind of thing, such as "Tag_Food": whatever has that tag, but never what makes ill. */
import type { ItemRow } from "../data/tables/rows";
import { tables } from "./data";
import { Poisons } from "./words";

export const isHarmful = ({ E1, E2, E3 }: ItemRow) => [E1, E2, E3].includes(Poisons);

export function idsOfKind(tag: string, knownOnly = false) {
  const { item } = tables();
  return item.GetIDListByTags([tag], knownOnly).filter((id) => {
    const row = item.GetByKey(id);
    return row !== null && !isHarmful(row);
  });
}
