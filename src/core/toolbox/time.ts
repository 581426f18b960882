/** Helpers for times and durations, all in ms. */
import { engine } from "../../engine/Engine";
import { ModuleCenter } from "../modules/ModuleCenter";

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
export const DayTime = 24 * HOUR;
export const WeekTime = 7 * DayTime;

/** Time of the device's clock. Players can change it, so use `TimeMgr.SystemTime` wherever they could gain by that. */
export const GetNewTime = () => engine.device.now();
/** Whole seconds since a time of the device's clock; 0 when the clock was set back meanwhile. */
export const secondsSince = (ms: number) => Math.max(0, Math.floor((GetNewTime() - ms) / 1000));

/** Splits a time into its calendar fields in the device's time zone. Months count from 1. */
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

const textOf = (code: string) => ModuleCenter.DataModule.GetTextTable().TextOf(code);
const seconds = (ms: number) => `${Math.floor(ms / SECOND) % 60}${textOf("Second")}`;
const minutes = (ms: number) => `${Math.floor(ms / MINUTE) % 60}${textOf("Minute")}`;
const hours = (ms: number) => `${Math.floor(ms / HOUR) % 24}${textOf("Hour")}`;

export const Time_MinSecText = (ms: number) => `${minutes(ms)} ${seconds(ms)}`;
export const Time_HourMinSecText = (ms: number) => ` ${hours(ms)} ${minutes(ms)} ${seconds(ms)}`;

/**
 * Time until the next period begins. Periods are counted from midnight in China; right at a beginning, a whole period
 * is left.
 */
export const Time_ToNextPeriod = (ms: number, period: number) =>
  period - (((ms + 8 * HOUR) % DayTime) % period);
