/** Finds on planets whose result depends on what somebody carries: a tool for digging, a weapon, or armour. */
import { find, outcome } from "./author";

export const gear = [
  find(
    "OutSide_M7_Cross",
    { if: "Man(DIG>0)", weight: 30, again: 3 },
    "[Char1]看见地上画着一个叉",
    outcome("拿手刨了一下午，刨出两百零件，还有画叉的那支粉笔。", "Sp(Space_ResourcePoint+200)", {
      if: "Man(DIG<2)",
      tone: "good",
    }),
    outcome("一铲子下去，是三百零件，再一铲子，是另一个叉。", "Sp(Space_ResourcePoint+300)", {
      if: "Man(DIG=2)",
      tone: "good",
    }),
    outcome(
      "开了一下钻机，上来六百零件，隔壁星球也上来一个人，问轻一点行不行。",
      "Sp(Space_ResourcePoint+600)",
      { if: "Man(DIG>2)", tone: "good" },
    ),
  ),
  find(
    "OutSide_M7_InTheWay",
    { weight: 12 },
    "[Char1]的路上坐着一块大石头",
    outcome("[He]往那里一站，石头自己挪了半步，底下压着三百零件。", "Sp(Space_ResourcePoint+300)", {
      if: "Man(Attack>0)",
      tone: "good",
    }),
    outcome("[He]请它让让，它没有听见，绕过去，用了半天力气。", "Man(Energy-2)", { if: "Man(Attack<1)" }),
  ),
  find(
    "OutSide_M7_SmallStones",
    { weight: 8 },
    "[Char1]遇上一阵石头雨，下得不大",
    outcome("打在[He]身上，都弹开了，落了一地零件，两百个。", "Sp(Space_ResourcePoint+200)", {
      if: "ManBag(Tag_Armor>0)||Target(ID=Bobo)",
      tone: "good",
    }),
    outcome("[He]躲进自己的影子里，影子不够大，头上起了两个包。", "Man(isSick+1)", {
      if: "ManBag(Tag_Armor=0)&&Target(ID!=Bobo)",
      tone: "bad",
    }),
  ),
];
