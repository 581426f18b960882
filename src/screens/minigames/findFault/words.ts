/** What is said about differences, and about those who look for them. */
import { counted } from "../foundItems";

export const begin = "宣传图说得很好，\n请核对。";
/** Of two tables that are compared. */
export const beginAtTable = "昨天吃得很好，\n请核对。";
export const after = (left: number) =>
  left > 0 ? `还差${counted(left)}处，\n先别交卷。` : "全对。\n宣传图零分。";
export const wrongs = ["这里没有错，\n错的是手。", "两边一样，\n一样地好看。", "扣十秒，\n红笔记下了。"];
/** All that can stand in the bubble. */
export const remarks = [begin, beginAtTable, ...wrongs, ...[0, 1, 2, 3, 4].map(after)];

/** In the end, by how many differences nobody has seen. */
export const told = [
  "全找到了。\n周到把不同的地方改成了相同的字。",
  "只漏了一处。\n周到说，留一处给下一批体验官。",
  "漏了两处。\n周到说，以实景为准，实景还没有意见。",
  "时间到了，宣传图还是很好看。\n周到发了安慰奖，收据另寄。",
];
