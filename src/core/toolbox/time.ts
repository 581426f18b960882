/** Days, hours and minutes. All times are in ms. */
import { engine } from "../../engine/Engine";
import { ModuleCenter } from "../modules/ModuleCenter";

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
export const DayTime = 24 * HOUR;
export const WeekTime = 7 * DayTime;

/** The device's clock; for all that a player could gain by, take `TimeMgr.SystemTime`. */
export const GetNewTime = () => engine.device.now();
/** Whole ones, by the same clock. When that was set back meanwhile there are none: nobody's time is taken from him. */
export const secondsSince = (ms: number) => Math.max(0, Math.floor((GetNewTime() - ms) / 1000));

/** By the device's own calendar; the months are 1 to 12. */
export function Time_SetTimeTransition(ms: number) {
  const date = new Date(ms);
  return {
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
    second: date.getSeconds(),
    nian: date.getFullYear(),
    yue: date.getMonth() + 1,
  };
}

export const Time_ToMs = (hours: number, minutes: number, seconds: number) =>
  hours * HOUR + minutes * MINUTE + seconds * SECOND;

export const Time_GetDays = (ms: number) => Math.floor(ms / DayTime);

export const Time_DayHourText = (ms: number) =>
  `${Time_GetDays(ms)}天 ${Math.floor((ms % DayTime) / HOUR)}时`;

const word = (code: string) => ModuleCenter.DataModule.GetTextTable().TextOf(code);
const seconds = (ms: number) => `${Math.floor(ms / SECOND) % 60}${word("Second")}`;
const minutes = (ms: number) => `${Math.floor(ms / MINUTE) % 60}${word("Minute")}`;
const hours = (ms: number) => `${Math.floor(ms / HOUR) % 24}${word("Hour")}`;

export const Time_MinSecText = (ms: number) => `${minutes(ms)} ${seconds(ms)}`;
export const Time_HourMinSecText = (ms: number) => ` ${hours(ms)} ${minutes(ms)} ${seconds(ms)}`;

/** Until the next period begins, counted from midnight in China; at its beginning a whole one is left. */
export const Time_ToNextPeriod = (ms: number, period: number) =>
  period - (((ms + 8 * HOUR) % DayTime) % period);
