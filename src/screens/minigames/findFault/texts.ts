/** Texts of the game in which two pictures are compared. */
import { counted } from "../foundItems";

/** Titles of the two copies of each picture. Either copy can have the better look of a part, so neither may be called the true one. */
export const copyTitles = [
  ["实拍图", "也是实拍"],
  ["现场", "也是现场"],
  ["实拍图", "也是实拍"],
  ["这一桌", "那一桌"],
] as const;

export const introText = "两边都说自己对，\n请核对。";
/** After a find; `left`: differences that are still to be found. */
export const progressText = (left: number) =>
  left > 0 ? `还差${counted(left)}处，\n先别交卷。` : "全对。\n两张图都是零分。";
export const missTexts = ["这里没有错，\n错的是手。", "两边一样，\n一样地好看。", "扣十秒，\n红笔记下了。"];
/** All texts that the speech bubble can show. */
export const bubbleTexts = [...missTexts, introText, ...[0, 1, 2, 3, 4].map(progressText)];

/** Texts for the result, by the number of differences that weren't found. */
export const resultTexts = [
  "全找到了。\n两张图互相看了看，没有说话。",
  "只漏了一处。\n周到说，留一处给下一批体验官。",
  "漏了两处。\n周到说，以实景为准，实景还没有意见。",
  "交卷了，两张图还是很好看。\n周到发了安慰奖，收据另寄。",
];
