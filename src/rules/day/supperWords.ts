/** What the evening's questions and the diary say about the supper. */
import { Text_Count } from "../../core/toolbox/text";
import { tables } from "../data";
import type { Run } from "../run/Run";
import { itemName, nameOf } from "../text/names";
import { ItemTag } from "../words";
import { lastChance, type Need, needs, type Serving, supper, suppliesOf } from "./servings";

const words: Record<Need, { wish: string; kind: string }> = {
  Water: { wish: "想喝水", kind: "喝的" },
  Food: { wish: "想吃饭", kind: "吃的" },
  Treat: { wish: "要吃药", kind: "药" },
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
/** Such as "大家喝了瓶装水，吃了西瓜，尤师傅用了绷带". Fruit is eaten, also against thirst. */
export const mealList = (run: Run, served: readonly Serving[]) =>
  tell(run, served, (need, ones) => {
    const things = [...new Set(ones.map(({ id }) => id ?? ""))];
    const isDrink = (id: string) => tables().item.GetByKey(id)?.Tags.includes(ItemTag.Drink) === true;
    const list = (verb: string, ids: string[]) =>
      ids.length > 0 ? [verb + ids.map((id) => itemName(id)).join("、")] : [];
    if (need === "Treat") return list("用了", things).join();
    return [
      ...list("喝了", things.filter(isDrink)),
      ...list(
        "吃了",
        things.filter((id) => !isDrink(id)),
      ),
    ].join("，");
  });

/** How many things the supper takes, and of which kind there are too few, or else how many are left. */
export function supperPrice(run: Run) {
  const served = supper(run);
  const given = served.filter(({ id }) => id).length;
  const missing = needs.flatMap((need) => {
    const count = served.filter((one) => one.need === need && !one.id).length;
    return count > 0 ? [`${words[need].kind}缺${Text_Count(count)}份`] : [];
  });
  const left = suppliesOf(run).length - given;
  const rest = missing.length > 0 ? missing : [left > 0 ? `剩${Text_Count(left)}样` : "不剩了"];
  return [`今晚用${Text_Count(given)}样`, ...rest].join("，");
}

/** Warns of those who die tonight without a medicine; "" for nobody. */
export function lastChanceWarning(run: Run) {
  const { dying, isShort } = lastChance(run);
  const names = dying.map(({ id }) => nameOf(id)).join("、");
  return names && `${names}等不到明天${isShort ? "，药不够分" : ""}。`;
}
