/**
 * 淡季岛: all is folded up till spring, and the kitchen is busy with tomorrow. Its stories are told there alone.
 *
 * What a run keeps under these names: `Order` what is cooked for tomorrow (1 soup, 2 a meal, 3 dessert), `Dinner` what is
 * served tonight, `Burnt` whether a fire burnt last night, `Heat`, `Member` and `Tomorrow` how far each thread is, `ThawDay`
 * and `MemberDay` when their ships come: stories win or lose days for them even before the day is named.
 * `StatGlobal(LeftDinner)`: the last guests have ordered a dinner for the next ones.
 */
import type { Island } from "../island";
import * as day from "./day";
import { endings, endingTexts } from "./endings";
import { forest } from "./forest";
import { frost } from "./frost";
import { heat, heatTexts } from "./heat";
import { hours } from "./hours";
import { house } from "./house";
import { instead } from "./instead";
import { jungle } from "./jungle";
import { kitchen } from "./kitchen";
import { member, memberTexts } from "./member";
import { mishaps } from "./mishaps";
import { neighbours } from "./neighbours";
import { passersBy } from "./passersBy";
import { seafront } from "./seafront";
import { texts } from "./texts";
import { tomorrow, tomorrowTexts } from "./tomorrow";

export const offSeason: Island = {
  id: "Map2",
  after: {
    StartEvent_Stock: [day.stock, ...day.arrival],
    Daily_Sky: day.weather,
    Status_Mad_Rebecca: day.states,
    Daily_Dusk: day.dinner,
    OutSide_Pack: day.order,
    Daily_Night: day.night,
  },
  without: ["Daily_StormAhead", "Daily_Sky", "Daily_Night", "End_NoOneSurvived", "End_GrandOpening"],
  instead,
  stories: [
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
  ],
  endings,
  texts: { ...texts, ...heatTexts, ...memberTexts, ...tomorrowTexts, ...endingTexts },
};
