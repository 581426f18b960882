/** Texts that events and the diary take up by their id. Each of several with one id is told now and then. */
import type { InfoStrRow } from "../../src/data/tables/rows";

const texts: Record<string, string[]> = {
  // Where a thread stands, in the task book.
  TP_MainThread_RegionalSurvey_1_SOS_1: ["三张图都画满，这座岛就会出现在地图上。"],
  TP_MainThread_SearchRescue_1_SOS_1: ["点名总是多一位。丛林里有人吹哨子。"],

  // How somebody is, told every morning.
  Status_Thirst: ["[Char1]开始夸海好看。"],
  Status_Hunger: ["[Char1]又看了一遍菜单，还是空的。"],
  Status_Ill: ["[Char1]说没事，说了三遍。"],
  Status_Cold: ["[Char1]和火坐得很近。"],
  Status_Low: ["[Char1]今天没有挑毛病，大家有点担心。"],

  // How a daily challenge was lost.
  DailyChallenge_Fail_RegionalSurvey: ["图还差一块。差的那块，写着入口。"],
  DailyChallenge_Fail_SearchRescue: ["早饭还是多出一份。它等着。"],
};

export const InfoStrData = Object.entries(texts).flatMap(([ID, variants]) =>
  variants.map((Info): InfoStrRow => ({ ID, Info })),
);
