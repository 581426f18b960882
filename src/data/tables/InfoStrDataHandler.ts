/** Texts of the story. Most have variants, and each time one of them is told. */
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
  /** A text that nobody wrote yet shows its id. */
  GetRandomInfo(id: string): InfoStrRow {
    return RandomPick.RandomGet(this.GetRowsById(id)) ?? { ID: id, Info: id };
  }
}
