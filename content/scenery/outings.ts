/** Where people go out to; so far nothing moves there. */
import { forest as trees } from "../art/forest";
import { jungle as plants } from "../art/jungle";
import type { Place } from "./place";

export const jungle: Place<"Day"> = { name: "Jungle", hours: ["Day"], backdrop: () => plants, groups: [] };
export const forest: Place<"Day"> = { name: "Forest", hours: ["Day"], backdrop: () => trees, groups: [] };
