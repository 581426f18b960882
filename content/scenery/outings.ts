/** Where people go out to; so far nothing moves there. */
import { charts as drawn } from "../art/charts";
import { forest as trees } from "../art/forest";
import { hotelAhead } from "../art/fullHouse/ahead";
import { jungle as plants } from "../art/jungle";
import { winterAhead } from "../art/offSeason/ahead";
import { lateAhead } from "../art/postponed/ahead";
import { officeAhead } from "../art/refund/ahead";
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
export const charts = Object.values(drawn).map(({ name, ground }) => still(name, ground));
/** Behind the raft that goes to an island. */
export const seas = [
  still("CrossingOffSeason", winterAhead),
  still("CrossingPostponed", lateAhead),
  still("CrossingFullHouse", hotelAhead),
  still("CrossingRefund", officeAhead),
];
