/** Where people go out to; so far nothing moves there. */
import { chart as leaflet } from "../art/chart";
import { forest as trees } from "../art/forest";
import { jungle as plants } from "../art/jungle";
import { winterAhead } from "../art/offSeason/ahead";
import { winterChart } from "../art/offSeason/chart";
import type { Place } from "./place";

export const jungle: Place<"Day"> = { name: "Jungle", hours: ["Day"], backdrop: () => plants, groups: [] };
export const forest: Place<"Day"> = { name: "Forest", hours: ["Day"], backdrop: () => trees, groups: [] };

/** All of them, seen from above; and those of 淡季岛. */
export const chart: Place<"Day"> = { name: "Chart", hours: ["Day"], backdrop: () => leaflet, groups: [] };
export const winterLeaflet: Place<"Day"> = {
  name: "ChartOffSeason",
  hours: ["Day"],
  backdrop: () => winterChart,
  groups: [],
};
/** Behind the raft that goes there. */
export const winterSea: Place<"Day"> = {
  name: "CrossingOffSeason",
  hours: ["Day"],
  backdrop: () => winterAhead,
  groups: [],
};
