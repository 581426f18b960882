/** `Today(Video>=5)`: checks what the player has done on this calendar day. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { Time_SetTimeTransition } from "../../core/toolbox/time";
import { player } from "../data";
import { unequalFirst } from "../language/compare";
import { Call } from "../words";
import { valueCondition } from "./valueCondition";

/** Today's date, such as "2027/2/1": the key of today's counts in the save. */
export function todayKey() {
  const { nian, yue, day } = Time_SetTimeTransition(TimeMgr.SystemTime);
  return `${nian}/${yue}/${day}`;
}

const GetToday = (key: string) => player().GetData().today[todayKey()]?.[key] || 0;
export const TodayCondition = { ...valueCondition(Call.Today, unequalFirst, GetToday), GetToday };
