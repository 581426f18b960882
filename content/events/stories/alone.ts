/** Finds on outings on 下周岛 that only one of the guests can make. */
import { find, outcome } from "../author";
import type { HeroId } from "../ruleTexts";

/** Options for a find of one guest, with a higher weight than other finds. */
const onlyFor = <Hero extends HeroId, Place extends "Seafront" | "Jungle" | "Forest">(
  hero: Hero,
  place: Place,
) => ({
  if: `Man(${hero},OutsideDest=${place})&&Target(ID=${hero})` as const,
  weight: 30,
  again: 15,
});

export const alone = [
  find(
    "OutSide_Chuichui",
    onlyFor("Chuichui", "Jungle"),
    "[Char1]在吊桥前停下，踩了两脚，刻了一块牌子“限载一人，水果另算”",
    outcome("[He]先过来，水果走第二趟。", "ManBag(Tag_Fruits+2)", { tone: "good" }),
  ),
  find(
    "OutSide_Dandan",
    onlyFor("Dandan", "Forest"),
    "[Char1]在样板间翻出一排过期罐头，按日期给它们排了队",
    outcome("最老的那个先下班，跟[He]回来了。", "ManBag(Can+1)", { tone: "good" }),
  ),
  find(
    "OutSide_Bobo",
    onlyFor("Bobo", "Seafront"),
    "[Char1]站在栈桥上，教一条大鱼换气",
    outcome("理论上它学会了。它上来请教，就没有回去。", "ManBag(Fish2+1)", { tone: "good" }),
  ),
  find(
    "OutSide_Limei",
    onlyFor("Limei", "Jungle"),
    "[Char1]给植物园的说明牌改错别字，改到第九块，一个字也没有错",
    outcome("牌子写着：可食用。[He]打了满分，摘了奖品。", "ManBag(Apple+2)", { tone: "good" }),
  ),
  find(
    "OutSide_Alex",
    onlyFor("Alex", "Forest"),
    "[Char1]带自己看了一遍样板间，采光、通风、动线，介绍得很动心",
    outcome("临走把厨房也谈了下来，连罐头。", "ManBag(Can+1)", { tone: "good" }),
  ),
  find(
    "OutSide_Ashley",
    onlyFor("Ashley", "Seafront"),
    "[Char1]说今天暴雨，在沙滩上摆好瓶子，晒了一天",
    outcome("第二天雨来了，瓶子都在等它。", "ManBag(Water+1)", { tone: "good" }),
  ),
  find(
    "OutSide_Chuck",
    onlyFor("Chuck", "Seafront"),
    "[Char1]拿海水煮汤，说盐已经放好了",
    outcome("海鸟尝了一口，放下两个蛋，意思是换个菜。", "ManBag(Egg+2)", { tone: "good" }),
  ),
  find(
    "OutSide_Jizai",
    onlyFor("Jizai", "Seafront"),
    "[Char1]请一只螃蟹签收漂流瓶，螃蟹按了钳印，不要瓶子里的水",
    outcome("水按规定退回，退给了[He]。", "ManBag(Water+1)", { tone: "good" }),
  ),
  find(
    "OutSide_Paname",
    onlyFor("Paname", "Jungle"),
    "[Char1]把一个椰子变没了，坐在原地等它回来",
    outcome("天黑以前回来了两个，都说自己是原来那个。", "ManBag(Coconut+2)", { tone: "good" }),
  ),
  find(
    "OutSide_Wang",
    onlyFor("Wang", "Seafront"),
    "[Char1]跟潮水讲价，说三条鱼，不能再少",
    outcome("潮水退了一步。", "ManBag(Fish+3);ManBag(Shell+1)", { tone: "good" }),
  ),
  find(
    "OutSide_Brenwick",
    onlyFor("Brenwick", "Jungle"),
    "[Char1]对着满树知了“嘘”了一声",
    outcome("整片丛林都安静了，果子是轻轻放下来的。", "ManBag(Tag_Fruits+2)", { tone: "good" }),
  ),
  find(
    "OutSide_Linke",
    onlyFor("Linke", "Forest"),
    "[Char1]把样板间的密码锁从头试起，试了一夜",
    outcome("密码是四个零。[He]说，这关设计得不好，奖品还行。", "ManBag(EnergyDrink+1);ManBag(Can+1)", {
      tone: "good",
    }),
  ),
  find(
    "OutSide_Rebecca",
    onlyFor("Rebecca", "Forest"),
    "[Char1]被样板间的招牌碰了一下，当场定了责",
    outcome("招牌全责，赔了柜子里的水，没有上诉。", "ManBag(Water+1)", { tone: "good" }),
  ),
];
