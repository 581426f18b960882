/** Effects of the research lab that need an event of their own: self-cure and luck. */
import { outcome } from "../author";
import { daily, dailyForEach } from "./rule";

export const research = [
  dailyForEach("Status_SelfCure", {
    if: "Man(isDead=0,isSick>0,isSick<2)&&Sp(Global_SelfCure>0)",
    does: "Man(isSick-${Sp(Global_SelfCure)})",
    everywhere: true,
  }),
];

/** Runs at night, like everything that the diary tells in the morning. */
export const luck = [
  // 20 % more luck means a gift every fifth morning.
  daily(
    "Daily_Luck",
    { if: "Sp(Global_Luck>0)", does: "Sp(Fortune+${Sp(Global_Luck)})", row: { DiaryLevel: 1 } },
    outcome(
      "门口多了一份吃的，没有署名，手气签的字。[or]早上踢到一样吃的。脚说是运气，脚趾保留意见。[or]海浪送错了地址，留下一份吃的，当作道歉。",
      "Bag(Tag_Food+1);Sp(Fortune=0)",
      { if: "Sp(Fortune>=1)", tone: "good" },
    ),
  ),
];
