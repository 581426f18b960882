/** Texts on a guest's ticket: what the guest says when the player wins him, and what he dislikes. */
import type { HeroId } from "../ruleTexts";

/** The four guests that every player starts with have none, since they are never won. */
const greetings: Partial<Record<HeroId, string>> = {
  Alex: "这张卡朝南，采光很好。",
  Ashley: "我昨天播过，今天有我。",
  Chuck: "来几位？我按四百位做。",
  Jizai: "请问，是本人抽的吗？",
  Paname: "变出来了。我是怎么做到的？",
  Wang: "抽一次多少？贵了。",
  Brenwick: "拆卡小声点。嘘。",
  Linke: "问一下，我算保底吗？",
  Rebecca: "抽中不退，背面有写。",
};

const headaches: Record<HeroId, string> = {
  Chuichui: "没有扶手的楼梯",
  Dandan: "空货架",
  Bobo: "没过膝盖的水",
  Limei: "空白的一页",
  Alex: "“再考虑考虑”",
  Ashley: "“也许”",
  Chuck: "剩菜",
  Jizai: "没有门牌的门",
  Paname: "“去哪了”",
  Wang: "原价",
  Brenwick: "哨子",
  Linke: "排队",
  Rebecca: "“大概”",
};

const rows = (kind: string, lines: Partial<Record<HeroId, string>>) =>
  Object.entries(lines).map(([id, line]) => [`${kind}_${id}`, [line]]);

export const cardTexts: Record<string, string[]> = Object.fromEntries([
  ...rows("Won", greetings),
  ...rows("Headache", headaches),
]);
