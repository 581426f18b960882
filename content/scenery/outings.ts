/** Where people go out to; so far nothing moves there. */
import { chart as leaflet } from "../art/chart";
import { forest as trees } from "../art/forest";
import { jungle as plants } from "../art/jungle";
import type { Place } from "./place";

export const jungle: Place<"Day"> = { name: "Jungle", hours: ["Day"], backdrop: () => plants, groups: [] };
export const forest: Place<"Day"> = { name: "Forest", hours: ["Day"], backdrop: () => trees, groups: [] };

/** All of them, seen from above. */
export const chart: Place<"Day"> = { name: "Chart", hours: ["Day"], backdrop: () => leaflet, groups: [] };
