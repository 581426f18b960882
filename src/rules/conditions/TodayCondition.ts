/** What the player has done on this day of the calendar: `Today(Video>=5)`. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { Time_SetTimeTransition } from "../../core/toolbox/time";
import { player } from "../data";
import { unequalFirst } from "../language/compare";
import { Call } from "../words";
import { comparing } from "./comparing";

/** Under which the save keeps the counts of today: "2027/2/1". */
export function todayKey() {
  const { nian, yue, day } = Time_SetTimeTransition(TimeMgr.SystemTime);
  return `${nian}/${yue}/${day}`;
}

const GetToday = (key: string) => player().GetData().today[todayKey()]?.[key] || 0;
export const TodayCondition = { ...comparing(Call.Today, unequalFirst, GetToday), GetToday };
