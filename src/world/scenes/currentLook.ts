/** How the island of the run looks now, by the hour and the weather, which the day's events set. */
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { RunKey } from "../../rules/words";
import { firstIslandInWinter, islandOf } from "./islands";
import { firstIslandLooks, type Hour } from "./looks";

export const islandNow = () =>
  RunHelper.GetSpValue(RunKey.Theme) === "Snow" ? firstIslandInWinter : islandOf(RunHelper.chapterID);
/** Whether the beach is that of the first island: mini-games and screens have pictures of it. */
export const isFirstIslandBeach = () => islandNow().looks === firstIslandLooks;

/** The hour of the run. By day an event that is tagged with a later hour is shown in the light of that hour. */
export function hourNow(): Hour {
  const hour = (RunHelper.GetSpValue(RunKey.Hour) || "Day") as Hour;
  if (hour !== "Day" || !RunHelper.isOpenDeal) return hour;
  const tags = tables().event.GetEventCard(RunHelper.GetNowEvent()?.id ?? "")?.eventData.Tags ?? [];
  return (["Dusk", "Night"] as const).find((later) => tags.includes(later)) ?? hour;
}
export const weatherNow = () => islandNow().weather[String(RunHelper.GetSpValue(RunKey.Weather) || "")] ?? {};

/** Looks of the island in the present weather, by hour. */
export const looksHere = () => weatherNow().looks ?? islandNow().looks;
/**
 * Backdrops of all hours, in the present weather and on a clear day: the weather may change over night, and then the
 * picture has to be there at once.
 */
export const backdropsHere = () => [
  ...new Set(
    [looksHere(), islandNow().looks].flatMap((looks) => Object.values(looks)).map(({ backdrop }) => backdrop),
  ),
];
export const lookNow = () => looksHere()[hourNow()];

/** Picture of the area to which an outing leads; the beach for an area without one. */
export const outingBackdrop = (area: string) => islandNow().outings[area] ?? lookNow().backdrop;
