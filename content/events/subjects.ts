/**
 * How a story is staged, by its id. What it is about stands on the beach while it is told: `subjects` has the picture's name
 * in `content/scenery/subjects/`. `hours` has those that don't happen by day. A story without a line is told all the same.
 */
import type { SubjectName } from "../scenery/subjects";

export const subjects: Record<string, SubjectName> = {
  // Who comes by
  Daily_CrabCheckIn: "QueueingCrab",
  Daily_CrabCheckOut: "QueueingCrab",
  Daily_Seabird: "Seabird",
  Daily_Audit: "Audit",
  Daily_AuditReport: "Audit",
  Qiyu_PirateShow: "Pirates",
  Qiyu_RPSMatch1: "Pirates",
  Qiyu_RPSMatch2: "Pirates",
  Qiyu_Code3: "Pirates",
  Qiyu_Pirate2: "Pirates",
  Qiyu_Pirate3: "StageShip",
  Qiyu_Pirate4: "StageShip",
  Qiyu_Pirate5: "StageShip",

  // 羊主管, on duty
  Daily_GoatOnBarrel: "GoatOnBarrel",
  Qiyu_Code2: "GoatOnBarrel",
  Qiyu_Goat1: "GoatAtDesk",
  Qiyu_Goat2: "GoatAtDesk",

  // 周到 has something to say
  Daily_Treasure: "Butler",
  Daily_FireDrill: "Butler",
  Daily_Bins: "Butler",
  Daily_Retreat: "Butler",
  Daily_HeadCount: "Butler",
  Qiyu_Coupon: "Butler",
  Qiyu_Ticket: "Butler",
  Qiyu_Feedback: "Butler",
  Qiyu_Bill: "Butler",
  Qiyu_Code1: "Butler",
  Qiyu_Staff3: "Butler",

  // What stands about
  Daily_Breakfast: "Breakfast",
  Daily_Pool: "Pool",
  Daily_PoolFish: "Pool",
  Daily_Towels: "Pool",
  Daily_Tap: "ThirdTap",
  Daily_OldCan: "PoliteCan",
  Daily_NoLabel: "PoliteCan",
  Daily_Lamp: "WishLamp",
  Daily_Piano: "Piano",
  Daily_SuggestionBox: "SuggestionBox",
  Daily_LastNote: "Cupboard",
  Qiyu_Code4: "Cupboard",
  Daily_Parcel: "Parcel",
  Daily_ParcelOpen: "Parcel",
  Qiyu_StaffMeal: "MealCart",
  Qiyu_Bottle: "Bottle",
  Scene_Letter: "Bottle",

  // Ways home
  Qiyu_Radio1: "Radio",
  Qiyu_Radio2: "Radio",
  Qiyu_Radio3: "Radio",
  Qiyu_RadioQueue: "Radio",
  Qiyu_RadioCheck: "Radio",
  Qiyu_Radio4: "Plane",
  Qiyu_Apology: "Parachute",
  Qiyu_Guest2: "WashedBowl",
  Qiyu_Guest3: "Whistler",
  Qiyu_Guest4: "Guest",
  Qiyu_TourBoat: "TourBoat",
  Qiyu_Survey1: "Theodolite",
  Qiyu_SurveyShip: "SurveyShip",
  Qiyu_SurveyHarbour: "SurveyShip",
  Qiyu_Ferry: "Ferry",
  Qiyu_Raft1: "FloatingDoor",
  Qiyu_Raft2: "FloatingDoor",
  Qiyu_Raft3: "FloatingDoor",
};

export const hours: Record<string, "Dusk" | "Night"> = {
  Daily_HeadCount: "Dusk",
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
};
