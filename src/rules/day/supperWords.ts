/** What the evening's questions and the diary say about the supper. */
import { Text_Count } from "../../core/toolbox/text";
import type { Run } from "../run/Run";
import { itemName, nameOf } from "../text/names";
import { lastChance, type Need, needs, type Serving, supper, suppliesOf } from "./servings";

const words: Record<Need, { wish: string; meal: string }> = {
  Water: { wish: "想喝水", meal: "喝了" },
  Food: { wish: "想吃饭", meal: "吃了" },
  Treat: { wish: "要吃药", meal: "用了" },
};

/** Names of these people; more than two who are all that are there are "大家". */
export function namesOf({ atHome }: Run, served: readonly Serving[]) {
  const ids = new Set(served.map(({ unit }) => unit.id));
  return ids.size > 2 && ids.size === atHome.length ? "大家" : [...ids].map(nameOf).join("、");
}

/** Tells of each need; those with the same names stand together. */
function tell(run: Run, served: readonly Serving[], wordsFor: (need: Need, ones: Serving[]) => string) {
  const told = new Map<string, string[]>();
  for (const need of needs) {
    const ones = served.filter((one) => one.need === need);
    const names = namesOf(run, ones);
    if (names) told.set(names, [...(told.get(names) ?? []), wordsFor(need, ones)]);
  }
  return [...told].map(([names, all]) => names + all.join("，")).join("，");
}
/** Such as "小宵、方老师想喝水，尤师傅要吃药". */
export const wishList = (run: Run) => tell(run, supper(run), (need) => words[need].wish);
/** Such as "大家喝了瓶装水、椰子，尤师傅用了绷带". */
export const mealList = (run: Run, served: readonly Serving[]) =>
  tell(run, served, (need, ones) => {
    const things = new Set(ones.map(({ id }) => itemName(id ?? "")));
    return words[need].meal + [...things].join("、");
  });

/** How many things the supper takes, how many drinks, meals and medicines are left, and who gets nothing at all. */
export function supperPrice(run: Run) {
  const served = supper(run);
  const given = served.filter(({ id }) => id);
  const isGiven = ({ unit }: Serving) => given.some((one) => one.unit === unit);
  const without = namesOf(
    run,
    served.filter((one) => !isGiven(one)),
  );
  const left = suppliesOf(run).length - given.length;
  return [
    `今晚用${Text_Count(given.length)}样`,
    left > 0 ? `剩${Text_Count(left)}样` : "不剩了",
    ...(without ? [`${without}要等`] : []),
  ].join("，");
}

/** Warns of those who die tonight without a medicine; "" for nobody. */
export function lastChanceWarning(run: Run) {
  const { dying, isShort } = lastChance(run);
  const names = dying.map(({ id }) => nameOf(id)).join("、");
  return names && `${names}等不到明天${isShort ? "，药不够分" : ""}。`;
}
