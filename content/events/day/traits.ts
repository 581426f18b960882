/** The first morning with a new trait: the diary tells how it shows, beside how somebody feels. */
import type { Buff } from "../../../src/rules/words";
import { dailyForEach } from "./rule";

const firstSigns: Partial<Record<keyof typeof Buff, string>> = {
  Homesick: "[Char1]出门倒水，先跟椅子说了几点回来。",
  Curious: "[Char1]把路边的石头都翻了个面，又翻回去，说打扰了。",
  BigStomach: "[Char1]把碗换成了锅，说拿着顺手。",
  Camel: "[Char1]喝水没有停，杯子先累了。",
  LightEater: "[Char1]的早饭剩了一半，跟它说中午见。",
  WaterConservation: "[Char1]喝了半口水，另外半口留着看。",
  SlowDigestion: "[Char1]的早饭吃到了中午，省下一顿。",
  SlowSipper: "[Char1]抿了一口水，抿了一上午。",
  ColdImpervious: "[Char1]把外套借给了柱子，说它站了一夜。",
  SickImpervious: "一个喷嚏走到[Char1]面前，绕开了。",
  Energetic: "[Char1]起得太早，替太阳把天亮准备好了。",
  Sturdy: "[Char1]早上敲了敲自己，声音很实。",
  Optimist: "[Char1]说今天有好事，连几点都说了。",
  Heartless: "[Char1]踩到自己的鞋带，笑了一路。",

  Wanderlust: "[Char1]去倒水，绕了半座岛才回来，水还没有倒。",
  Absent: "[Char1]听完一句话，点点头，问刚才是谁在说。",
  BirdStomach: "[Char1]吃了三口，说饱了，又看了看第四口。",
  DryThroat: "[Char1]的杯子只有一口深，喝完还要说谢谢。",
  FrequentUrination: "[Char1]说了一早上话，水壶听得最累。",
  Listless: "[Char1]坐下系鞋带，系到了中午。",
  Frail: "[Char1]被自己的喷嚏吓了一跳，躺下歇了歇。",
  Pessimist: "[Char1]看见一道彩虹，说缺一种颜色。",
  PlainEater: "[Char1]尝了鱼，又尝了罐头，说都是吃的。",
  Amnesia: "[Char1]找了一早上帽子，帽子在头上，也帮着找。",
};

const signId = (trait: string) => `Trait_${trait}`;

// 1 is a new one. More changes nothing, but then it has been told.
export const newTraits = Object.keys(firstSigns).map((trait) =>
  dailyForEach(signId(trait), {
    if: `Man(isDead=0,isOutside=0)&&ManSp(Buff_${trait}=1)` as string,
    does: `Man(HotInfo=${signId(trait)});ManSp(Buff_${trait}+1)` as string,
    everywhere: true,
  }),
);

export const traitTexts: Record<string, string[]> = Object.fromEntries(
  Object.entries(firstSigns).map(([trait, sign]) => [signId(trait), [sign]]),
);
