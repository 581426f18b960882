/** Results of invented players, so that the ranking is never empty. They appear in the ranking of every version. */
import type { Result } from "./Ranking";

/** Days, name and avatar. The score is computed from the days, with two to four survivors. */
const entries: [aliveDays: number, name: string, icon: string][] = [
  [231, "早餐没有餐", "Brenwick"],
  [187, "还在加载", "Linke"],
  [164, "天天来", "Wang"],
  [142, "收件人本人", "Jizai"],
  [139, "会游的甘蔗", "Bobo"],
  [120, "盐少许", "Chuck"],
  [118, "小雨转明天", "Ashley"],
  [97, "采光特别好", "Alex"],
  [88, "自然老化", "Rebecca"],
  [76, "限载两人", "Chuichui"],
  [64, "变没了", "Paname"],
  [52, "五星好评", "Limei"],
  [41, "第三号木屋", "Chuichui"],
  [33, "值班的月亮", "Dandan"],
  [28, "有房卡的猪", "Bobo"],
  [21, "入口在这", "Limei"],
  [17, "半瓶水", "Dandan"],
  [12, "请勿投喂", "Wang"],
  [9, "先到先得", "Jizai"],
  [4, "下一位", "Alex"],
];

export const fakeResults: readonly Result[] = entries.map(([aliveDays, name, icon], i) => ({
  openId: "",
  version: "",
  name,
  icon,
  aliveDays,
  aliveScore: aliveDays * 100 * (2 + (i % 3)),
}));
