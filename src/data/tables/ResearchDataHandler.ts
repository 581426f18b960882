/** How the facilities of the camp get better. */
import { TableHandler } from "./TableHandler";

export class ResearchDataHandler extends TableHandler<"ResearchData"> {
  constructor() {
    super("ResearchData");
  }

  /** Silent: callers look whether there is a next level. */
  override Get(id: string | number, quiet = true) {
    return quiet ? (this.datas.find(({ ID }) => ID === id) ?? null) : super.Get(id);
  }
}
