/** The table of upgrades for the facilities of the camp. */
import { TableHandler } from "./TableHandler";

export class ResearchDataHandler extends TableHandler<"ResearchData"> {
  constructor() {
    super("ResearchData");
  }

  /** Finds an upgrade. Doesn't log a warning, since callers also use it to check whether there is a next level. */
  override Get(id: string | number, quiet = true) {
    return quiet ? (this.datas.find(({ ID }) => ID === id) ?? null) : super.Get(id);
  }
}
