/** Where people go out to; so far nothing moves there. */
import { chart as leaflet } from "../art/chart";
import { forest as trees } from "../art/forest";
import { hotelAhead } from "../art/fullHouse/ahead";
import { hotelChart } from "../art/fullHouse/chart";
import { jungle as plants } from "../art/jungle";
import { winterAhead } from "../art/offSeason/ahead";
import { winterChart } from "../art/offSeason/chart";
import { lateAhead } from "../art/postponed/ahead";
import { lateChart } from "../art/postponed/chart";
import { officeAhead } from "../art/refund/ahead";
import { officeChart } from "../art/refund/chart";
import type { Parts } from "../art/shapes";
import type { Place } from "./place";

const still = (name: string, picture: Parts): Place<"Day"> => ({
  name,
  hours: ["Day"],
  backdrop: () => picture,
  groups: [],
});
export const jungle = still("Jungle", plants);
export const forest = still("Forest", trees);
/** All of them, seen from above. */
export const charts = [
  still("Chart", leaflet),
  still("ChartOffSeason", winterChart.picture),
  still("ChartPostponed", lateChart.picture),
  still("ChartFullHouse", hotelChart.picture),
  still("ChartRefund", officeChart.picture),
];
/** Behind the raft that goes to an island. */
export const seas = [
  still("CrossingOffSeason", winterAhead),
  still("CrossingPostponed", lateAhead),
  still("CrossingFullHouse", hotelAhead),
  still("CrossingRefund", officeAhead),
];
