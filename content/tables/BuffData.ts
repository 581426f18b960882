/**
 * Traits of people: name, description and strength (`F1`, `F2`). Their effects are in
 * src/rules/state/buffAttributes.ts.
 */
import type { BuffRow } from "../../src/data/tables/rows";
import type { Buff } from "../../src/rules/words";

/** The trait `Linke` has no rule; the mini-games read it themselves. */
export type BuffId = keyof typeof Buff | "Linke";
type Row<Id> = [id: Id, name: string, info: string, F1?: number, F2?: number];

const rows = <Id extends BuffId>(kind: Pick<BuffRow, "Type" | "Weight">, list: Row<Id>[]) =>
  list.map(([ID, Name, Info, F1 = 0, F2 = 0]) => ({ ID, Enable: true, ...kind, Name, Info, F1, F2 }));

/**
 * Traits that the player can choose, type 1 good and type 2 bad. Each is worth about one day of survival, two at most;
 * `npm run play -- --traits` measures it.
 */
const good = rows({ Type: 1, Weight: 10 }, [
  ["Homesick", "恋家", "出门总早一天回", 3],
  ["Curious", "好奇", "出门多遇到两件事", 4],
  ["BigStomach", "大胃", "一顿多装三口", 3],
  ["Camel", "骆驼", "一次多装四口水", 4],
  ["LightEater", "小食量", "饿得慢一半", 50],
  ["WaterConservation", "省水", "渴得慢一半", 50],
  ["SlowDigestion", "细嚼慢咽", "饿得慢七成，力气睡不回来", 70, 100],
  ["SlowSipper", "小口抿", "渴得慢七成，力气睡不回来", 70, 100],
  ["ColdImpervious", "不怕冷", "从不受寒，饿得快三成", 30],
  ["SickImpervious", "不生病", "从不生病，饿得快三成", 30],
  ["Energetic", "精力旺", "力气回得快一倍，早起扛木头", 100],
  ["Sturdy", "结实", "病好得快一倍，顺手扛木头", 4],
  ["Optimist", "乐观", "高兴多存两成，好事会上门", 20],
  ["Heartless", "没心没肺", "心情总是满的"],
]);
const bad = rows({ Type: 2, Weight: 10 }, [
  ["Wanderlust", "贪玩", "出门总晚一天回", 2],
  ["Absent", "走神", "出门会错过两件事", 4],
  ["BirdStomach", "小鸟胃", "一顿少装两口", 2],
  ["DryThroat", "小杯子", "一次少装三口水", 3],
  ["FrequentUrination", "话多", "说得多，渴得快一半", 50],
  ["Listless", "没精神", "越睡越没力气", 200],
  ["Frail", "娇气", "说病就病，好得慢一半", 2],
  ["Pessimist", "悲观", "高兴只存得下一半", 50],
  ["PlainEater", "好打发", "除了水果，什么都只顶三口", 3],
  ["Amnesia", "健忘", "出门总忘了带东西"],
]);

/** Traits that belong to single heroes, and are never offered. */
const own = rows({ Type: 1, Weight: 0 }, [
  ["Linke", "高玩", "小游戏里拿得多，有键盘更多"],
  ["Brenwick", "嘘", "空手也能打，动物不惹她"],
  ["Space_Alex", "强势", "空手也能打"],
  ["Space_Bobo", "厚实", "很难受伤"],
  ["Space_Chuichui", "手巧", "不用工具也能挖"],
  ["Space_Paname", "障眼法", "飞船多撑一次警报"],
  ["Space_Wang", "砍价", "造东西便宜一成"],
  ["Space_Chuck", "不浪费", "拆旧东西，多拆出零件"],
  ["Space_Jizai", "抄近路", "飞船飞得快"],
  ["Space_Rebecca", "定损", "修飞船便宜"],
  ["Space_Ashley", "预报", "飞船少挨撞"],
]);

export const BuffData: BuffRow[] = [...good, ...bad, ...own];
export type OfferedTrait = (typeof good | typeof bad)[number]["ID"];
