/** Texts of the laboratory's screen. */
import type { GlobalBuffRow } from "../../data/tables/rows";
import { levelOf } from "../../rules/camp/Laboratory";
import { MINUTE_MS } from "../../rules/camp/timeWindows";

export const OFFLINE_COST_NOTE = "关掉游戏也照付";

/** Puts the value into an info such as "肚子饿得慢[F1]%". */
export const getBuffInfoText = ({ Info, F1 }: GlobalBuffRow) => Info.replace("[F1]", String(F1));
export const buffTitle = ({ ID, Name }: GlobalBuffRow) => `${Name}Lv.${levelOf(ID)}`;
export const minutesText = (ms: number) => `${Math.max(0, Math.ceil(ms / MINUTE_MS))}分钟`;

export const labMessages = {
  /** Why research can't start, by what is missing. */
  start: { coins: "金币不足，没有人愿意先跑后结", people: "大家都在忙，没有人有空跑", subject: "都研究完了" },
  fast: "已经够快了，等慢下来再加",
  closed: "金币不足，部分研究已停止",
  allFound: "全都研究明白了",
  nothing: "无",
};
/** Picture and text for each kind of bonus that a video ad gives. */
export const videoOffers = [
  { icon: "Lab_Speed", text: "2小时5倍速" },
  { icon: "Lab_Free", text: "2小时不花钱" },
  { icon: "Lab_Both", text: "又快又不花钱" },
];
