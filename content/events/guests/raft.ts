/** What they say as soon as they sit on the raft, on the way to the island. */
import type { HeroId } from "../ruleTexts";

const lines: Record<HeroId, string> = {
  Alex: "四面海景，就剩这一个位子。",
  Ashley: "我昨天晕过船了。",
  Chuck: "才四位？锅带大了。",
  Jizai: "请问，船是本人吗？",
  Paname: "请看后面，岸没了。",
  Wang: "免费？再便宜点。",
  Brenwick: "嘘。",
  Linke: "坐船能跳过吗？",
  Rebecca: "免费的背面，谁看过？",
  Chuichui: "限载四位。羊另算。",
  Dandan: "到了叫我，没到别叫。",
  Bobo: "理论上，木头会浮。",
  Limei: "船六十分。坐姿再看看。",
};

export const raftLines: Record<string, string[]> = Object.fromEntries(
  Object.entries(lines).map(([id, line]) => [`Raft_${id}`, [line]]),
);
