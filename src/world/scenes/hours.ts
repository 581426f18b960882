/** How the island looks now: by the hour and the weather, which the day's events set. */
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { RunKey } from "../../rules/words";
import { inWinter, islandOf } from "./islands";
import { type Hour, usual } from "./looks";

export const islandNow = () =>
  RunHelper.GetSpValue(RunKey.Theme) === "Snow" ? inWinter : islandOf(RunHelper.chapterID);
/** Games have pictures of this one. */
export const isUsualBeach = () => islandNow().looks === usual;

/** Stories are told before the sun goes down, and some of them have happened later. */
export function hourNow(): Hour {
  const hour = (RunHelper.GetSpValue(RunKey.Hour) || "Day") as Hour;
  if (hour !== "Day" || !RunHelper.isOpenDeal) return hour;
  const told = tables().event.GetEventCard(RunHelper.GetNowEvent()?.id ?? "")?.eventData.Tags ?? [];
  return (["Dusk", "Night"] as const).find((later) => told.includes(later)) ?? hour;
}
export const weatherNow = () => islandNow().weather[String(RunHelper.GetSpValue(RunKey.Weather) || "")] ?? {};

/** By the hour. */
export const looksHere = () => weatherNow().looks ?? islandNow().looks;
/** Those of a clear day, too: the weather changes over night, and an evening has no time to wait for a picture. */
export const backdropsHere = () => [
  ...new Set(
    [looksHere(), islandNow().looks].flatMap((looks) => Object.values(looks)).map(({ backdrop }) => backdrop),
  ),
];
export const lookNow = () => looksHere()[hourNow()];

/** The picture of where an outing leads; without one it is the beach. */
export const placeOf = (area: string) => islandNow().outings[area] ?? lookNow().backdrop;
