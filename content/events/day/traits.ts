/**
 * How the diary shows a person's traits: one line on the first morning, another one as soon as the trait has had an
 * effect.
 */
import type { BuffId } from "../../tables/BuffData";
import { outcome } from "../author";
import { dailyForEach } from "./rule";

/** `first` and `later` are the two lines; `when` is the condition for the later one. */
type Signs = [first: string, later?: string, when?: string];

const wasOut = "ManSp(Back=1)";
const signs: Record<BuffId, Signs> = {
  Homesick: ["[Char1]出门倒水，先跟椅子说了几点回来。", "[Char1]这趟早回了一天，说是鞋认得路。", wasOut],
  Curious: [
    "[Char1]把路边的石头都翻了个面，又翻回去，说打扰了。",
    "[Char1]这趟多遇到两件事，讲完一件，另一件在门口等。",
    wasOut,
  ],
  BigStomach: [
    "[Char1]把碗换成了锅，说拿着顺手。",
    "[Char1]今天还不饿，上一顿多装了三口。",
    "Man(FullLevel>=8)",
  ],
  Camel: [
    "[Char1]喝水没有停，杯子先累了。",
    "[Char1]今天路过水壶，只点了点头。上次多装了四口。",
    "Man(WaterLevel>=8)",
  ],
  LightEater: ["[Char1]的早饭剩了一半，跟它说中午见。", "[Char1]过了两天，只饿了一天的份。"],
  WaterConservation: ["[Char1]喝了半口水，另外半口留着看。", "[Char1]过了两天，只渴了一天的份。"],
  SlowDigestion: ["[Char1]的早饭吃到了中午，省下一顿。", "前天那顿饭，[Char1]今天还在嚼。"],
  SlowSipper: ["[Char1]抿了一口水，抿了一上午。", "前天那口水，[Char1]今天才咽下去。"],
  ColdImpervious: [
    "[Char1]把外套借给了柱子，说它站了一夜。",
    "[Char1]一点也不冷，就是饿，说身上的炉子也要添柴。",
  ],
  SickImpervious: ["一个喷嚏走到[Char1]面前，绕开了。", "病来找过[Char1]，没有找到门。[Char1]又饿了。"],
  Energetic: ["[Char1]起得太早，替太阳把天亮准备好了。", "[Char1]睡了半夜就够了，另外半夜还给了床。"],
  Sturdy: [
    "[Char1]早上敲了敲自己，声音很实。",
    "[Char1]的病走得很急，鞋都没有穿好。",
    "Man(isSick>0,FullLevel>4,WaterLevel>4)",
  ],
  Optimist: ["[Char1]说今天有好事，连几点都说了。", "[Char1]昨天高兴剩下的，今天接着用。"],
  Heartless: ["[Char1]踩到自己的鞋带，笑了一路。", "[Char1]昨天想了想烦心事，没有想起来。"],

  Wanderlust: [
    "[Char1]去倒水，绕了半座岛才回来，水还没有倒。",
    "[Char1]这趟晚回了一天，说那一天不算出门，算散步。",
    wasOut,
  ],
  Absent: [
    "[Char1]听完一句话，点点头，问刚才是谁在说。",
    "[Char1]这趟错过了两件事。是哪两件，也错过了。",
    wasOut,
  ],
  BirdStomach: [
    "[Char1]吃了三口，说饱了，又看了看第四口。",
    "[Char1]又饿了。上一顿有两口，站在门外没有进来。",
    "Man(FullLevel<6)",
  ],
  DryThroat: [
    "[Char1]的杯子只有一口深，喝完还要说谢谢。",
    "[Char1]又渴了。不怪水，怪杯子太浅。",
    "Man(WaterLevel<6)",
  ],
  FrequentUrination: [
    "[Char1]说了一早上话，水壶听得最累。",
    "[Char1]话说到一半，渴了，喝完又从头说起。",
    "Man(WaterLevel<7)",
  ],
  Listless: ["[Char1]坐下系鞋带，系到了中午。", "[Char1]睡了一夜，醒来更累，说是梦里路太远。"],
  Frail: [
    "[Char1]被自己的喷嚏吓了一跳，躺下歇了歇。",
    "[Char1]的喷嚏好了一半，另一半说不急。",
    "Man(isSick>0)",
  ],
  Pessimist: ["[Char1]看见一道彩虹，说缺一种颜色。", "[Char1]高兴到一半，停下来，怕用完。"],
  PlainEater: ["[Char1]尝了鱼，又尝了罐头，说都是吃的。", "罐头、面包、大鱼，到了[Char1]那里，都只是三口。"],
  Amnesia: [
    "[Char1]找了一早上帽子，帽子在头上，也帮着找。",
    "[Char1]这趟什么也没有带。东西在家等了一路。",
    wasOut,
  ],

  // Traits that belong to one survivor.
  Linke: ["[Char1]把手指一根一根叫醒，说玩什么都多带一份回来。"],
  Brenwick: ["[Char1]说了声嘘，海小声了一点，螃蟹都走回了洞里。"],
  Space_Alex: ["[Char1]空着手跟一块石头谈了谈，石头让了一步。"],
  Space_Bobo: ["[Char1]撞上了舱门，舱门说对不起。"],
  Space_Chuichui: ["[Char1]用手指拧紧了一颗螺丝，工具箱有点失落。"],
  Space_Paname: ["[Char1]变没了一次警报，说真响起来，先不算它。"],
  Space_Wang: ["[Char1]跟打印机讲价，每样东西讲下来一成。"],
  Space_Chuck: ["[Char1]说旧东西别拆太干净，又从里面拆出一成。"],
  Space_Jizai: ["[Char1]给飞船指了条近路，飞五天，到六天的地方。"],
  Space_Rebecca: ["[Char1]看了看修理单，划掉几行小字，便宜了。"],
  Space_Ashley: ["[Char1]请飞船靠边飞，说陨石喜欢走中间。"],
};
const traits = Object.entries(signs);
const withLater = traits.flatMap(([trait, [, later, when]]) => (later ? [{ trait, later, when }] : []));

const signId = (trait: string) => `Trait_${trait}`;
const laterId = (trait: string) => `TraitLater_${trait}`;

const canBeTold = "Man(isDead=0,isOutside=0)&&Sp(Mourning=0)";
// `Buff_…` is 1 for a new trait. Higher values have no further effect; they note which lines have been told.
export const newTraits = [
  ...withLater.map(({ trait, when }) =>
    dailyForEach(laterId(trait), {
      if: `${canBeTold}&&ManSp(Buff_${trait}=2)${when ? `&&${when}` : ""}` as string,
      does: `AddDailyStr(${laterId(trait)});ManSp(Buff_${trait}+1)` as string,
      everywhere: true,
    }),
  ),
  ...traits.map(([trait]) =>
    dailyForEach(signId(trait), {
      if: `${canBeTold}&&ManSp(Buff_${trait}=1)` as string,
      does: `AddDailyStr(${signId(trait)});ManSp(Buff_${trait}+1);ManSp(Back=0)` as string,
      everywhere: true,
    }),
  ),
  // Frail people begin with a cold, and catch one every week.
  dailyForEach("Status_Frail", {
    if: "Man(isDead=0,isSick<=0)&&ManSp(Buff_Frail>0)&&ManSp(NextCold<=${Sp(Day)})",
    does: "Man(isSick+2);ManSp(NextCold=${Sp(Day)});ManSp(NextCold+7)",
    everywhere: true,
  }),
];

const diaryNote = { DiaryLevel: 1 };
/** Gifts of the night, which the diary tells in the morning. */
export const giftsOfTraits = [
  dailyForEach(
    "Daily_Strong",
    {
      if: "ManSp(Buff_Energetic>0)||ManSp(Buff_Sturdy>0)&&Man(isDead=0,isOutside=0,isSick<2)&&CD(Strong=0)",
      does: "CD(Strong=2)",
      row: diaryNote,
    },
    outcome(
      "[Char1]天没亮就扛回一根木头，木头还没有睡醒。[or][Char1]的力气没有地方放，先放在一根木头上，一起搬了回来。[or][Char1]跟一根木头比谁先到家，并列第一。",
      "Bag(Wood+1)",
      { tone: "good" },
    ),
  ),
  dailyForEach(
    "Daily_GoodNews",
    {
      if: "Man(isDead=0,isOutside=0)&&ManSp(Buff_Optimist>0)&&CD(GoodNews=0)",
      does: "CD(GoodNews=3)",
      row: diaryNote,
    },
    outcome(
      "[Char1]说会有好事。半夜来了一条小鱼，说路上耽误了。[or][Char1]给好事留了门，早上门口躺着一条小鱼。[or][Char1]的好事又准时到了，还是一条小鱼，还是很高兴。",
      "Bag(Fish+1)",
      { tone: "good" },
    ),
  ),
];

export const traitTexts: Record<string, string[]> = Object.fromEntries([
  ...traits.map(([trait, [first]]) => [signId(trait), [first]]),
  ...withLater.map(({ trait, later }) => [laterId(trait), [later]]),
]);
