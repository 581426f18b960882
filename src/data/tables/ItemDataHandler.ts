/** The things that can be had. */
import { TableHandler } from "./TableHandler";

/** Every item has it. */
const ANY = "Any";

export class ItemDataHandler extends TableHandler<"ItemData"> {
  constructor() {
    super("ItemData");
  }

  /** Silent: callers ask it whether a word is an item at all. */
  override GetByKey(id: string | number) {
    return this.dictionary.get(String(id)) ?? null;
  }

  /** Of the items that have all of these tags. */
  GetIDListByTags(tags: string[], enabledOnly = false) {
    return this.datas
      .filter(({ Enable }) => Enable || !enabledOnly)
      .filter(({ Tags }) => tags.includes(ANY) || tags.every((tag) => Tags.includes(tag)))
      .map(({ ID }) => ID);
  }
}
