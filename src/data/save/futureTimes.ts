/**
 * Corrects a save that was written while the device's clock was ahead. Until the clock reached those times, no energy
 * would recover and no work would be finished. All future times in the save are moved back by the same amount, so work
 * in progress takes as long as it had left.
 */
import type { UserData } from "./UserData";

/** Tolerated difference between clocks, in ms. */
const CLOCK_TOLERANCE_MS = 3600_000;
/**
 * Earlier times are from a wrong clock: some devices start in 1970 after their battery was empty, and correct their
 * clock soon.
 */
const EARLIEST_PLAUSIBLE_TIME = Date.UTC(2021, 0);

/** Corrects the save if it is from the future, and returns whether it was. `now` is the current time in ms. */
export function correctFutureTimes(save: Pick<UserData, "saveStampMsTime" | "clockSetBack">, now: number) {
  const ahead = save.saveStampMsTime - now;
  if (ahead <= CLOCK_TOLERANCE_MS || now < EARLIEST_PLAUSIBLE_TIME) return false;
  shiftFutureTimes(save as unknown as Record<string, unknown>, now, ahead);
  save.clockSetBack = ahead;
  return true;
}

/** Moves back all numbers above `now`: only times are that large. */
function shiftFutureTimes(values: Record<string, unknown>, now: number, ahead: number) {
  for (const [name, value] of Object.entries(values))
    if (typeof value === "number" && value > now) values[name] = value - ahead;
    else if (value && typeof value === "object")
      shiftFutureTimes(value as Record<string, unknown>, now, ahead);
}
