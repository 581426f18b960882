/**
 * 淡季岛: all is folded up till spring, and the kitchen is busy with tomorrow. Its stories are told there alone.
 *
 * What a run keeps under these names: `Order` what is cooked for tomorrow (1 soup, 2 a meal, 3 dessert), `Burnt` whether a
 * fire burnt last night, `Heat`, `Member` and `Tomorrow` how far each thread is, `SealLate` what the seal thinks of us, in
 * days. `StatGlobal(LeftDinner)`: the last guests have ordered a dinner for the next ones.
 */
import { only } from "../islands";
import * as day from "./day";
import { endingTexts, endings as ends } from "./endings";
import { forest } from "./forest";
import { frost } from "./frost";
import { heat, heatTexts } from "./heat";
import { hours } from "./hours";
import { house } from "./house";
import { jungle } from "./jungle";
import { kitchen } from "./kitchen";
import { member, memberTexts } from "./member";
import { mishaps } from "./mishaps";
import { neighbours } from "./neighbours";
import { passersBy } from "./passersBy";
import { seafront } from "./seafront";
import { texts } from "./texts";
import { tomorrow, tomorrowTexts } from "./tomorrow";

const here = "Map2";

/** Its rows of the day, each to be put where the day of all islands leaves room for it. */
export const offSeason = {
  stock: only(here, [day.stock]),
  weather: only(here, day.weather),
  states: only(here, day.states),
  dinner: only(here, day.dinner),
  order: only(here, day.order),
  night: only(here, day.night),
};

export const offSeasonStories = only(here, [
  ...kitchen,
  ...neighbours,
  ...passersBy,
  ...house,
  ...hours,
  ...frost,
  ...heat,
  ...member,
  ...tomorrow,
  ...seafront,
  ...jungle,
  ...forest,
  ...mishaps,
]);

export const offSeasonEndings = ends;

export const offSeasonTexts = {
  ...texts,
  ...heatTexts,
  ...memberTexts,
  ...tomorrowTexts,
  ...endingTexts,
};
