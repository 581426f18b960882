/** Achievements. */
import type { TriggerTime } from "./rows";
import { TableHandler } from "./TableHandler";

export class AchieveDataHandler extends TableHandler<"AchieveData"> {
  constructor() {
    super("AchieveData");
  }

  GetDataList() {
    return this.datas.filter(({ Enable }) => Enable);
  }
  /** Those that may have been gained at this moment. */
  GetAchieveByTriggerTime(moment: TriggerTime) {
    return this.GetDataList().filter(({ TriggerTime }) => TriggerTime === moment);
  }
}
