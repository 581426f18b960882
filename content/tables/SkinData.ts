/** Hats: their texts, their weights in the lottery, and their placement on the owner's head. */
import type { SkinRow } from "../../src/data/tables/rows";
import { HAT } from "../art/hats";
import { people } from "../art/people";

type Placement = [shown: 0 | 1, x: number, y: number, degrees: number, scale: number];
const size = Math.round(1000 / HAT.fine) / 1000;
const straight: Placement = [1, 0, 0, 0, size];
/** Mad people wear their hat upside down, unless it would cover their eyes. */
const upsideDown: Placement = [1, 0, 0, 180, size];
const askew: Placement = [1, 0, 0, -14, size];
/** The `Args` of a hat: its placement when well, ill, and mad. The hat is scaled with its owner's head. */
const placements = (hero: string, mad: Placement) => {
  const { head = 1 } = people[hero].build ?? {};
  const scaled = ([shown, x, y, degrees, scale]: Placement) => [
    shown,
    x,
    y,
    degrees,
    Math.round(scale * head * 1000) / 1000,
  ];
  return JSON.stringify([straight, straight, mad].map(scaled));
};

/** Lottery weight by quality. */
const weights = [0, 0, 40, 25, 12, 5];
const hat = (
  ID: string,
  Name: string,
  Quality: number,
  Info: string,
  { mad = upsideDown, ...more }: Partial<SkinRow> & { mad?: Placement } = {},
): SkinRow => ({
  ID,
  Name,
  Hero: ID.split("_")[0],
  Part: "Hat",
  Quality,
  Weight: weights[Quality],
  Info,
  Res: ID,
  Args: placements(ID.split("_")[0], mad),
  ...more,
});
const askewWhenMad = { mad: askew };

export const SkinData: SkinRow[] = [
  // This hat is only given by a task.
  hat("Chuichui_SpringFestival", "开门红", 4, "红色的安全帽，限载一个好兆头。", { Weight: 0 }),
  hat("Chuichui_TopFloor", "顶层", 3, "显示十八楼。岛上最高的楼，一楼半。"),
  hat("Chuichui_Receipt", "维修单", 2, "一张维修单折的，写着已修，下雨照漏。", askewWhenMad),
  hat("Dandan_OffDuty", "下班", 2, "戴上就算下班，店里还不知道。", askewWhenMad),
  hat("Dandan_RiceBall", "临期饭团", 4, "半价，请在今天之内戴完。", askewWhenMad),
  hat("Dandan_Awning", "不打烊", 3, "雨棚一直开着，下面的人可以睡着。", askewWhenMad),
  hat("Bobo_Duck", "助教", 2, "它下过水，甘教练请它讲两句。", askewWhenMad),
  hat("Bobo_Shark", "鲨鱼帽", 4, "在岸上戴很安全，水里没有试过。", askewWhenMad),
  hat("Bobo_Lifebuoy", "重点保护", 3, "先救头，理论都在里面。"),
  hat("Limei_Graduate", "再次毕业", 4, "周五退休，周六毕业。"),
  hat("Limei_Homework", "课外作业", 3, "顶着走了一圈，书没有掉，苹果加分。", askewWhenMad),
  hat("Limei_FullMarks", "满分草帽", 2, "遮阳满分，草扣两分。"),
  hat("Alex_PhaseTwo", "二期工程", 4, "二期在建，一期是下面这位。", askewWhenMad),
  hat("Alex_Tenant", "已出租", 3, "押一付三，付的都是鱼。", askewWhenMad),
  hat("Alex_Roof", "现房", 2, "屋顶先交付，墙还在路上。", askewWhenMad),
  hat("Ashley_Vane", "风向标", 3, "它指的是明天的风。", askewWhenMad),
  hat("Ashley_Cloud", "多云", 4, "局部多云，局部就是这里。", askewWhenMad),
  hat("Ashley_Woolly", "明天降温", 2, "今天三十度，帽子是明天的。", askewWhenMad),
  hat("Chuck_Steamer", "第四百个", 4, "前面三百九十九个，分完了。"),
  hat("Chuck_Egg", "加个蛋", 2, "头一回只煎了一个，舍不得吃。", askewWhenMad),
  hat("Chuck_Pot", "小汤锅", 3, "四十人份的，戴着有点挤。"),
  hat("Jizai_Mailbox", "一号门牌", 3, "他走到哪，一号就搬到哪。", askewWhenMad),
  hat("Jizai_Carton", "包装完好", 2, "里面是本人，请轻放。", askewWhenMad),
  hat("Jizai_Airmail", "空运", 4, "升级成空运，先到了螺旋桨。", askewWhenMad),
  hat("Paname_Rabbit", "帽子戏法", 4, "帽子变没了，兔子还在原位。", askewWhenMad),
  hat("Paname_Cloth", "先别揭", 2, "布下面有顶帽子，揭开就没了。"),
  hat("Paname_Teapot", "变回来了", 3, "变没的是礼帽，回来的是茶壶。"),
  hat("Wang_Basket", "菜篮子", 4, "买了一根葱，别的都是送的。", askewWhenMad),
  hat("Wang_Conch", "听海", 3, "贴上去听，海还在还价。", askewWhenMad),
  hat("Wang_PriceTag", "吊牌没剪", 2, "先戴几天，不合适再退。", askewWhenMad),
  hat("Brenwick_Book", "没有折角", 2, "看到这一页，先扣在头上。"),
  hat("Brenwick_Bell", "静音铃", 3, "响的那一截，借出去了。"),
  hat("Brenwick_Cat", "刚睡着", 4, "这不是帽子，请小声一点。", askewWhenMad),
  hat("Linke_Loading", "加载中", 3, "帽子还没到，先戴这个圈。", askewWhenMad),
  hat("Linke_Keycaps", "键帽", 2, "键帽也是帽，他戴了四顶。", askewWhenMad),
  hat("Linke_Quest", "支线任务", 4, "戴上以后，总有螃蟹来交贝壳。", askewWhenMad),
  hat("Rebecca_Cone", "请绕行", 2, "已经提醒过了，再撞不赔。", askewWhenMad),
  hat("Rebecca_Stamp", "别低头", 3, "低头就算盖章，她从不低头。", askewWhenMad),
  hat("Rebecca_Witness", "目击者", 4, "花盆全责，花都看见了。", askewWhenMad),
];
