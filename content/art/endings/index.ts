/** List of all endings: picture and title, by the name that their event uses. */
import { down } from "../shapes";
import { lettering } from "../text";
import { atHome, tenOfThem } from "./aboard";
import { measured, seated } from "./challenge";
import { drift } from "./drift";
import { rightCode, wrongCode } from "./ferry";
import { asleep, fullHouse, nextDoor, vacancy } from "./fullHouse";
import { stillHere } from "./guest";
import { onTheMap } from "./map";
import { behindGlass, forSale, lampLeftOn, onDuty } from "./museum";
import { members, thaw, tomorrow } from "./offSeason";
import { grandOpening } from "./opening";
import { announced, midsummer, nextPlease } from "./openings";
import { lastLeaf, postponed, telegram, yesterday } from "./postponed";
import { crossed, loyal, refunded } from "./refunded";
import { rescue } from "./rescue";
import type { Scene } from "./scene";
import { openSea } from "./show";
import { newStaff } from "./staff";
import { amongStars, overPapers, overRooms, overSeabed, overSnow } from "./stars";
import { away, holiday } from "./stay";

interface Ending extends Scene {
  /** Lettering of the title, with its middle at 0, 0. */
  title: string;
}

const SIZE = 92;
const gold = (words: string) => lettering(words, 0, 0, SIZE);
/** Lettering for sad endings. */
const ice = (words: string) =>
  lettering(words, 0, 0, SIZE, {
    fill: down("#ffffff", "#bfe3fb", "#6fb2e6"),
    deep: "#2c5f99",
    own: "#8fc6ee",
  });

export const endings: Record<string, Ending> = {
  End_Helicoper: { ...rescue, title: gold("投诉有效") },
  End_RightCode: { ...rightCode, title: gold("退房成功") },
  End_WrongCode: { ...wrongCode, title: ice("续住成功") },
  End_NoOneSurvived: { ...amongStars, title: ice("留了句话") },
  End_M2_NoOneSurvived: { ...overSnow, title: ice("留了句话") },
  End_M3_NoOneSurvived: { ...overSeabed, title: ice("留了句话") },
  End_M4_NoOneSurvived: { ...overRooms, title: ice("留了句话") },
  End_M5_NoOneSurvived: { ...overPapers, title: ice("留了句话") },
  End_Drift: { ...drift, title: ice("绕回来了") },
  End_Staff: { ...newStaff, title: ice("全员转正") },
  End_PirateShow: { ...openSea, title: gold("熟人出海") },
  End_StillHere: { ...stillHere, title: gold("随行人员") },
  End_OnTheMap: { ...onTheMap, title: gold("上了地图") },
  End_Thaw: { ...thaw, title: gold("久等了") },
  End_Members: { ...members, title: gold("家属") },
  End_Tomorrow: { ...tomorrow, title: ice("等明天") },
  End_Summer: { ...midsummer, title: ice("淡季结束") },
  End_Telegram: { ...telegram, title: gold("哪一年") },
  End_LastLeaf: { ...lastLeaf, title: gold("背面是家") },
  End_Yesterday: { ...yesterday, title: gold("早到一天") },
  End_Postponed: { ...postponed, title: ice("另行通知") },
  End_Announced: { ...announced, title: ice("改到后天") },
  End_Neighbours: { ...nextDoor, title: gold("隔壁") },
  End_Vacancy: { ...vacancy, title: gold("有房") },
  End_DoNotDisturb: { ...asleep, title: ice("刚刚睡着") },
  End_FullHouse: { ...fullHouse, title: ice("满房") },
  End_Refunded: { ...refunded, title: gold("走错了") },
  End_Crossed: { ...crossed, title: gold("打了个叉") },
  End_Loyal: { ...loyal, title: ice("金线") },
  End_NextPlease: { ...nextPlease, title: ice("请取号") },
  End_Space_Home: { ...atHome, title: gold("寄给自己") },
  End_Space_Group: { ...tenOfThem, title: gold("十位到齐") },
  End_Space_NoOneSurvived: { ...lampLeftOn, title: ice("留一盏灯") },
  End_Space_Guides: { ...onDuty, title: ice("请看左边") },
  End_Space_Exhibit: { ...behindGlass, title: ice("正在回家") },
  End_Space_Souvenir: { ...forSale, title: ice("标了价") },
  End_C1_Measured: { ...measured, title: gold("差一步") },
  End_C2_Seated: { ...seated, title: gold("一位不少") },
  End_M6_Away: { ...away, title: ice("暂时不在") },
  End_M6_Holiday: { ...holiday, title: ice("全岛放假") },
  End_GrandOpening: { ...grandOpening, title: gold("全员到岗") },
};
