/** The running mini-game: somebody holds the egg of a cassowary, and can run across the meadow or talk to her. */
import { ChooseType } from "../../../src/core/vocabulary/events";
import { answer, canStartGameOutside, countGame, event, lost, next, outcome, outside, won } from "../author";

/** Sets up the meadow and its obstacles, then calls the question. The event itself isn't shown. */
const meadow = event(
  "AdvEventData",
  {
    ...outside,
    ID: "OutSide_MiniGame_Run_1",
    ChooseType: ChooseType.Auto,
    Tags: ["Story"],
    EventWeight: 30,
    Conditions: `Man(OutsideDest=Jungle)||Man(OutsideDest=Forest)&&Sp(ChapterID!=Map2)&&${canStartGameOutside}`,
    Fun: "CD(=15);SceneCollections(Clear)",
  },
  [
    outcome(
      "",
      "SceneCollections(Egg+2);SceneCollections(Apple+1);Sp(MiniGame_Run_Trap=4);PriorAddEvent(OutSide_MiniGame_Run_1_Ask)",
      { weight: 60 },
    ),
    outcome(
      "",
      "SceneCollections(Egg+2);SceneCollections(Coconut+1);SceneCollections(Fish+1);" +
        "Sp(MiniGame_Run_Trap=Random(5,8));PriorAddEvent(OutSide_MiniGame_Run_1_Ask)",
      { weight: 40 },
    ),
  ],
);

const question = next(
  "OutSide_MiniGame_Run_1_Ask",
  {
    ChooseType: ChooseType.Single,
    Info: "[Char1]捡起一颗蛋，身后有人清了清嗓子。是一只食火鸡，脖子上挂着“请勿打扰”。草地那头有一扇门。[or][Char1]捡到一颗蛋，还是温的。一抬头，面前站着食火鸡，胸前挂着“请勿打扰”，脸色已经被打扰了。草地那头有一扇门。[or]草里有一颗蛋，[Char1]刚拿起来，听见有人翻牌子。食火鸡把“请勿打扰”那面转了过来。草地那头有一扇门。[again]草里又有一颗蛋，[Char1]捡了起来。食火鸡没有出声，它看了看草地那头的门，活动了一下脚。",
  },
  answer("抱着蛋跑", "", "Man(Energy-1);PriorAddEvent(OutSide_MiniGame_Run_1_Game)", {
    icon: "Egg",
    hint: "会喘，跑赢了有东西",
  }),
  answer(
    "付一个贝壳",
    "[Char1]付了食火鸡一个贝壳。它用嘴验了真假，按规矩找零：又一颗蛋。",
    "ManBag(Shell-1);ManBag(Egg+2)",
    { if: "ManBag(Shell>0)", closed: "没带贝壳", icon: "Shell", hint: "两颗蛋，有发票" },
  ),
  answer("放回窝里", "[Char1]把蛋放回窝里，盖好。食火鸡点了点头，让出半个树荫。", "Man(Energy+3)", {
    icon: "Sleep",
    hint: "歇一会儿",
  }),
);

const run = next(
  "OutSide_MiniGame_Run_1_Game",
  { ChooseType: ChooseType.GameRun, Fun: countGame },
  won("", "PriorAddEvent(OutSide_MiniGame_Run_1_Reward)"),
  lost("", "PriorAddEvent(OutSide_MiniGame_Run_1_Fail)"),
);

const reward = next(
  "OutSide_MiniGame_Run_1_Reward",
  { ChooseType: ChooseType.Auto, Info: "[Char1]抱着一颗蛋，从食火鸡面前跑进了那扇门" },
  outcome("它停在门外。没有预约，它不进别人的房间。", "EVAL(${Sp(SceneCollections_Reward)});ManBag(Egg+1)", {
    tone: "good",
  }),
);
const fail = next(
  "OutSide_MiniGame_Run_1_Fail",
  { ChooseType: ChooseType.Auto, Info: "[Char1]抱着食火鸡的蛋跑过草地" },
  outcome("绊在“小心地滑”的牌子上。蛋没事，食火鸡道了谢。", "Man(Energy-1)", { tone: "bad" }),
);

export const cassowary = [meadow, question, run, reward, fail];
