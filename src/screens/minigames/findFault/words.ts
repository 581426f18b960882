/** What is said about differences, and about those who look for them. */
import { counted } from "../foundItems";

/** What the two copies of each picture are called. The first one always says that all is well. */
export const copies = [
  ["宣传图", "实拍图"],
  ["海报", "现场"],
  ["宣传图", "实拍图"],
  ["昨天", "今天"],
] as const;

export const begin = (first: string) => `${first}说得很好，\n请核对。`;
export const after = (first: string, left: number) =>
  left > 0 ? `还差${counted(left)}处，\n先别交卷。` : `全对。\n${first}零分。`;
export const wrongs = ["这里没有错，\n错的是手。", "两边一样，\n一样地好看。", "扣十秒，\n红笔记下了。"];
/** All that can stand in the bubble. */
export const remarks = [
  ...wrongs,
  ...copies.flatMap(([first]) => [begin(first), ...[0, 1, 2, 3, 4].map((left) => after(first, left))]),
];

/** In the end, by how many differences nobody has seen. */
export const told = (first: string) => [
  "全找到了。\n两张图互相看了看，没有说话。",
  "只漏了一处。\n周到说，留一处给下一批体验官。",
  "漏了两处。\n周到说，以实景为准，实景还没有意见。",
  `交卷了，${first}还是很好看。\n周到发了安慰奖，收据另寄。`,
];
export const results = copies.flatMap(([first]) => told(first));
