/**
 * Which picture stands on the stage while a story is told: by event id, the name of a drawing in
 * `content/scenery/subjects/`. Stories without a picture have no line here.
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
