/** The table of story texts. Most texts have several variants, one of which is chosen at random each time. */
import { RandomPick } from "../../core/random/RandomPick";
import type { InfoStrRow } from "./rows";
import { TableHandler } from "./TableHandler";

export class InfoStrDataHandler extends TableHandler<"InfoStrData"> {
  constructor() {
    super("InfoStrData");
  }

  GetRowsById(id: string) {
    return this.datas.filter((row) => row.ID === id);
  }
  /** A random variant of a text. A text that is missing in the table is replaced by its id. */
  GetRandomInfo(id: string): InfoStrRow {
    return RandomPick.RandomGet(this.GetRowsById(id)) ?? { ID: id, Info: id };
  }
}
