/** The table of items. */
import { TableHandler } from "./TableHandler";

/** Tag that matches every item. */
const ANY_TAG = "Any";

export class ItemDataHandler extends TableHandler<"ItemData"> {
  constructor() {
    super("ItemData");
  }

  /** Finds an item. Doesn't log a warning, since callers also use it to check whether a word is an item's id. */
  override GetByKey(id: string | number) {
    return this.dictionary.get(String(id)) ?? null;
  }

  /** Ids of the items that have all of these tags. */
  GetIDListByTags(tags: string[], enabledOnly = false) {
    return this.datas
      .filter(({ Enable }) => Enable || !enabledOnly)
      .filter(({ Tags }) => tags.includes(ANY_TAG) || tags.every((tag) => Tags.includes(tag)))
      .map(({ ID }) => ID);
  }
}
