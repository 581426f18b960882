/**
 * How a story is staged, by its id. What it is about can be seen while it is told: `subjects` has the picture's name in
 * `content/scenery/subjects/`. A story without a line is told all the same.
 */
import type { SubjectName } from "../../scenery/subjects";
import { aboard } from "./aboard";
import { fullHouse } from "./fullHouse";
import { homestead } from "./homestead";
import { offSeason } from "./offSeason";
import { outings } from "./outings";
import { postponed } from "./postponed";
import { refund } from "./refund";
import { shore } from "./shore";

export const subjects: Record<string, SubjectName> = {
  ...shore,
  ...homestead,
  ...offSeason,
  ...postponed,
  ...fullHouse,
  ...refund,
  ...aboard,
  ...outings,
};
