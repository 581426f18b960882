/** Creates the island, or the ship, and an empty store for a new run. */
import { SaveRecordFactory } from "../../events/SaveRecordFactory";
import { theRun } from "../../run/now";
import { RuleActionNode } from "../RuleNode";

export class MapCreateAction extends RuleActionNode {
  static readonly NodeName = "CreateMap";

  override Enter() {
    const run = theRun();
    run.watcher.onIslandCreated();
    if (!run.isContinued) run.main.ware = SaveRecordFactory.CreatBagData();
  }
}
