/** Lines that guests say when they sit down on the raft, on the way to the island. */
import type { HeroId } from "../ruleTexts";

const lines: Record<HeroId, string[]> = {
  Alex: ["四面海景，就剩这一个位子。", "采光好，主要是没有墙。", "这个位子，昨天有人看中。"],
  Ashley: ["我昨天晕过船了。", "伞先打着，明天用。", "岸上是晴天，说的是明天。"],
  Chuck: ["才四位？锅带大了。", "海水煮面，省盐。", "饿的举手。行，都开饭。"],
  Jizai: ["请问，船是本人吗？", "这片海没有门牌。", "麻烦让一让，后面有件。"],
  Paname: ["请看后面，岸没了。", "帽子里有船票，单程。", "鼓掌的，先扶好。"],
  Wang: ["免费？再便宜点。", "浪算搭的，多来两个。", "羊也坐，羊给钱没有？"],
  Brenwick: ["嘘。", "嘘。海也是。", "船桨，请轻一点。"],
  Linke: ["坐船能跳过吗？", "这段有存档吗？", "风景能调两倍速吗？"],
  Rebecca: ["免费的背面，谁看过？", "浪打湿的，浪赔。", "掉下去算谁的？先写。"],
  Chuichui: ["限载四位。羊另算。", "晃不要紧，响才要紧。", "这根栏杆，是画的。"],
  Dandan: ["到了叫我，没到别叫。", "这船，有没有保质期？", "海也上夜班，看得出来。"],
  Bobo: ["理论上，木头会浮。", "放心，我有泳圈。", "理论上，我们在游泳。"],
  Limei: ["船六十分。坐姿再看看。", "点个名。羊，到。", "浪八十分，有层次。"],
};

export const raftLines: Record<string, string[]> = Object.fromEntries(
  Object.entries(lines).map(([id, said]) => [`Raft_${id}`, said]),
);
