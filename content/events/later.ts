/**
 * What a player isn't told at first, so that there is something new after many runs: by the number of runs that he has
 * finished before it may come.
 */
export const later: Record<number, string[]> = {
  1: ["Daily_WaveSound", "Daily_Exam", "Qiyu_Ticket"],
  2: ["Daily_Photo", "Daily_Lift", "Qiyu_SameDream", "Daily_Slippers", "Daily_Audit", "Qiyu_Mirror"],
  3: [
    "Daily_SuggestionBox",
    "Daily_NightShop",
    "Daily_FiftyNine",
    "Qiyu_RPSMatch2",
    "Qiyu_ItemCollectionFish_1",
  ],
  4: [
    "Daily_Retreat",
    "Qiyu_LostTalents",
    "Daily_HighTide",
    "Daily_SandLesson",
    "Daily_Spill",
    "Qiyu_RPSMatch1",
    "Daily_Birthday",
    "Daily_Cloakroom",
    "Daily_Piano",
    "Daily_TreeLift",
  ],
  5: ["Daily_Basket", "Qiyu_Checkup", "Daily_Railing"],
  6: ["Daily_EarlyReading", "Daily_AnkleDeep", "Daily_Tap"],
  8: ["Daily_RegularGuest", "Daily_EchoStaff", "Daily_PillowMenu", "Daily_Towels"],
  9: [
    "Daily_MovedSign",
    "Daily_SeaDrink",
    "Daily_OpeningRehearsal",
    "Daily_FoundUs",
    "Qiyu_Coupon",
    "Daily_CrabCheckIn",
    "Daily_Bins",
  ],
};
