/** Traces of the missing guest in the challenge 少了一位: for each survivor, a find that only he could have left. */
import { find, outcome } from "../author";
import type { HeroId } from "../ruleTexts";

const left: Partial<Record<HeroId, [happens: string, diaryText: string]>> = {
  Chuichui: ["[Char1]走到一座独木桥，桥头刻着“限载一人”", "字很新。旁边钉了一截扶手，木屑还是香的。"],
  Dandan: ["[Char1]捡到一个野果，上面贴着黄标签", "写着：明天过期，来找我的人请今天吃。[He]吃了。"],
  Bobo: ["[Char1]走到溪边，岸上画着四条泳道", "脚印走到水边，停住，绕了两公里，从桥上过去了。"],
  Limei: ["[Char1]看见树上刻着六十分，下一棵七十", "[He]跟着高分走，路果然好走。最后一棵写着：有进步。"],
  Alex: [
    "[Char1]走进一个山洞，洞口写着“精装，冬暖夏凉”",
    "灰还是热的。石头上留了一行：看房请往前，还有更好的。",
  ],
  Ashley: ["[Char1]捡到一张条，写着“今天你会来，往左”", "日期是昨天。[He]往左走，雨全下在了右边。"],
  Chuck: ["[Char1]闻见汤味，走过去，是一口四百人的锅", "锅底朝天，刷过了。旁边扣着一碗，给来找的人留的。"],
  Jizai: ["[Char1]看见每棵树上都贴着“来过，没有人在家”", "最后一张墨还没有干，写着：请问，我是本人吗。"],
  Paname: ["[Char1]跟着脚印走到空地中间，脚印没有了", "[He]等了等，鼓了掌。树后面有人鞠躬，枝子响了一下。"],
  Wang: ["[Char1]看见沙地上写着一排价钱，从十划到一", "潮水在“一”后面按了手印，看上去还在心疼。"],
  Brenwick: [
    "[Char1]走进一段特别静的林子，鸟都端正地坐着",
    "它们不出声，一起看了看左边。有人刚从那里嘘过去。",
  ],
  Linke: ["[Char1]看见石头上刻着“存过档了”", "旁边摆着半瓶水，底下一行小字：这段难，多试几次。"],
  Rebecca: ["[Char1]看见一棵倒下的树，身上贴着定损单", "写着：自己倒的，不赔。时间是今天上午，字很稳。"],
};

/** Texts for finding the same trace again. */
const newer = [
  "[again][Char1]找到了[${Sp(SearchRescue_Man)}]的新记号，还没有干",
  "[again]箭头指着前面，底下写着：早饭还热吗。",
];

export const traces = Object.entries(left).flatMap(([who, [happens, diaryText]]) =>
  ["Seafront", "Jungle", "Forest"].map((place) =>
    find(
      `OutSide_C2_${who}_${place}`,
      {
        if: `Sp(SearchRescue_Man=${who})&&Sp(SearchRescue_Finish1=0)&&Sp(SearchRescue_Area=${place})&&Man(OutsideDest=${place})` as string,
        weight: 120,
        again: 2,
      },
      happens + newer[0],
      outcome(diaryText + newer[1], "ManSp(C2_Trace=1);Man(Mood+1)", { tone: "good" }),
    ),
  ),
);
