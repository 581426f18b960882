/**
 * How a story is staged, by its id. What it is about can be seen while it is told: `subjects` has the picture's name in
 * `content/scenery/subjects/`. `hours` has those that don't happen by day. A story without a line is told all the same.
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

export const hours: Record<string, "Dusk" | "Night"> = {
  Daily_HeadCount: "Dusk",
  Qiyu_BottleShow: "Dusk",
  Qiyu_ItemCollectionFish_1: "Dusk",
  Qiyu_PirateShow: "Dusk",
  Qiyu_Pirate2: "Dusk",
  Qiyu_Pirate5: "Dusk",
  Daily_WaveSound: "Night",
  Daily_Spill: "Night",
  Daily_Lamp: "Night",
  Daily_NightShop: "Night",
  Daily_HighTide: "Night",
  Daily_OneBlanket: "Night",
  Qiyu_Guest3: "Night",
  Daily_M2_FireAcross: "Night",
  Daily_M2_FireGone: "Night",
  Daily_M2_Corridor: "Night",
  Daily_M2_LongNight: "Night",
  Qiyu_M4_Sign2: "Dusk",
  Qiyu_M4_Quiet2: "Night",
  Qiyu_M4_Quiet3: "Night",
  Daily_M3_Tide: "Night",
  Daily_M3_Heat: "Night",
  Daily_M3_Home: "Night",
  Daily_M5_Snore: "Night",
  Daily_M5_Night: "Night",
  Daily_M5_Rocker: "Night",
  Daily_M5_Granny: "Dusk",
  Qiyu_M5_Loyal2: "Dusk",
  Daily_SoupQueue: "Dusk",
  Qiyu_Staff2: "Dusk",
  Daily_Tenants: "Night",
  Daily_HatOnly: "Night",
  Daily_BestBefore: "Night",
  Daily_M6_Star: "Night",
};
