/** Hats. */
import type { SkinRow } from "../../src/data/tables/rows";
import { HAT } from "../art/hats";

type Way = [shown: 0 | 1, x: number, y: number, degrees: number, scale: number];
const size = Math.round(1000 / HAT.fine) / 1000;
const straight: Way = [1, 0, 0, 0, size];
/** The mad wear a hat upside down, unless they couldn't see then. */
const upsideDown: Way = [1, 0, 0, 180, size];
const askew: Way = [1, 0, 0, -14, size];
/** Every day, ill, and mad. */
const worn = (mad: Way) => JSON.stringify([straight, straight, mad]);

/** How often one is drawn, by its quality. */
const weights = [0, 0, 40, 25, 12, 5];
const hat = (
  ID: string,
  Name: string,
  Quality: number,
  Info: string,
  more: Partial<SkinRow> = {},
): SkinRow => ({
  ID,
  Name,
  Hero: ID.split("_")[0],
  Part: "Hat",
  Quality,
  Weight: weights[Quality],
  Info,
  Res: ID,
  Args: worn(upsideDown),
  ...more,
});
const crooked = { Args: worn(askew) };

export const SkinData: SkinRow[] = [
  // Only a task gives this one.
  hat("Chuichui_SpringFestival", "开门红", 4, "红色的安全帽，限载一个好兆头。", { Weight: 0 }),
  hat("Chuichui_TopFloor", "顶层", 3, "显示十八楼。岛上最高的楼，一楼半。"),
  hat("Chuichui_Receipt", "维修单", 2, "一张维修单折的，写着已修，下雨照漏。", crooked),
  hat("Dandan_OffDuty", "下班", 2, "戴上就算下班，店里还不知道。", crooked),
  hat("Dandan_RiceBall", "临期饭团", 4, "半价，请在今天之内戴完。", crooked),
  hat("Dandan_Awning", "不打烊", 3, "雨棚一直开着，下面的人可以睡着。", crooked),
  hat("Bobo_Duck", "助教", 2, "它下过水，甘教练请它讲两句。", crooked),
  hat("Bobo_Shark", "鲨鱼帽", 4, "在岸上戴很安全，水里没有试过。", crooked),
  hat("Bobo_Lifebuoy", "重点保护", 3, "先救头，理论都在里面。"),
  hat("Limei_Graduate", "再次毕业", 4, "周五退休，周六毕业。"),
  hat("Limei_Homework", "课外作业", 3, "顶着走了一圈，书没有掉，苹果加分。", crooked),
  hat("Limei_FullMarks", "满分草帽", 2, "遮阳满分，草扣两分。"),
];
