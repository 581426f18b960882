/** Texts of the game in which two pictures are compared. */
import { counted } from "../foundItems";

/** Titles of the two copies of each picture. The first one always claims that all is well. */
export const copyTitles = [
  ["宣传图", "实拍图"],
  ["海报", "现场"],
  ["宣传图", "实拍图"],
  ["昨天", "今天"],
] as const;

/** `first` is the title of the first copy. */
export const introText = (first: string) => `${first}说得很好，\n请核对。`;
/** After a find; `left`: differences that are still to be found. */
export const progressText = (first: string, left: number) =>
  left > 0 ? `还差${counted(left)}处，\n先别交卷。` : `全对。\n${first}零分。`;
export const missTexts = ["这里没有错，\n错的是手。", "两边一样，\n一样地好看。", "扣十秒，\n红笔记下了。"];
/** All texts that the speech bubble can show. */
export const bubbleTexts = [
  ...missTexts,
  ...copyTitles.flatMap(([first]) => [
    introText(first),
    ...[0, 1, 2, 3, 4].map((left) => progressText(first, left)),
  ]),
];

/** Texts for the result, by the number of differences that weren't found. */
export const resultTexts = (first: string) => [
  "全找到了。\n两张图互相看了看，没有说话。",
  "只漏了一处。\n周到说，留一处给下一批体验官。",
  "漏了两处。\n周到说，以实景为准，实景还没有意见。",
  `交卷了，${first}还是很好看。\n周到发了安慰奖，收据另寄。`,
];
export const allResultTexts = copyTitles.flatMap(([first]) => resultTexts(first));
