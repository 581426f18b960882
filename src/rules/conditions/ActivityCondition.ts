/** `Activity(SpringFestival=1)`: whether a festival is on. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { DayTime } from "../../core/toolbox/time";
import { tables } from "../data";
import { unequalFirst } from "../language/compare";
import { ActivityName, Call } from "../words";
import { valueCondition } from "./valueCondition";

/** Midnight at the start of a date such as "2027/2/1". */
function startOf(day = "") {
  const [year, month, date] = day.split("/").map(Number);
  return new Date(year, month - 1, date).getTime();
}

/** 1 from the first day of the festival to the end of its last one, else 0. */
function GetActivity(key: string) {
  const row = key === ActivityName.SpringFestival ? tables().platform.PlatformData : null;
  if (!row?.Activity_SpringFestival) return 0;
  const [first, last] = row.Activity_SpringFestivalDate.split("~").map(startOf);
  const now = TimeMgr.SystemTime;
  return Number(first <= now && now <= last + DayTime);
}
export const ActivityCondition = { ...valueCondition(Call.Activity, unequalFirst, GetActivity), GetActivity };
