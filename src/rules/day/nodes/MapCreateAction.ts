/** The camp, or the ship, is there, with an empty store. */
import { SaveRecordFactory } from "../../events/SaveRecordFactory";
import { theRun } from "../../run/now";
import { RuleActionNode } from "../RuleNode";

export class MapCreateAction extends RuleActionNode {
  static readonly NodeName = "CreateMap";

  override Enter() {
    const run = theRun();
    run.watcher.arrives();
    if (!run.isContinued) run.main.ware = SaveRecordFactory.CreatBagData();
  }
}
