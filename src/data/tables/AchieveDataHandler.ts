/** The table of achievements. */
import type { TriggerTime } from "./rows";
import { TableHandler } from "./TableHandler";

export class AchieveDataHandler extends TableHandler<"AchieveData"> {
  constructor() {
    super("AchieveData");
  }

  GetDataList() {
    return this.datas.filter(({ Enable }) => Enable);
  }
  /** Achievements that are checked at this moment of the game. */
  GetAchieveByTriggerTime(moment: TriggerTime) {
    return this.GetDataList().filter(({ TriggerTime }) => TriggerTime === moment);
  }
}
