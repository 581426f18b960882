/** An outing in the diary: what somebody decided there is told as it went, and all that he has found is one entry. */
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { chance } from "../run/now";
import { AdventureTag, EventId, StatKey } from "../words";
import { lineOf, type Told } from "./told";

/** Of those who come home, so many are greeted; of the others one reads what they have seen. */
const GREETED = 1 / 3;

/** Who was hurt by what he found wants to tell it. */
const HURTS = /isSick\+/;
const isFind = ({ row, answer }: Told) => row.Tags.includes(AdventureTag.Find) && !HURTS.test(answer.Fun);
const isReturn = ({ event }: Told) => event.id === EventId.OutSideDeal;
/** Over all runs of the player. */
const timesTold = ({ event }: Told) =>
  Number(StatGlobalCondition.GetStatGlobalByID([event.id], StatKey.Told));

export interface Entry {
  /** The weightiest come first. */
  level: number;
  line: () => string;
}

/** In the order in which it happened. */
export function entriesOf(told: readonly Told[]): Entry[] {
  const entry = (one: Told, events = [one.event]): Entry => ({
    level: one.row.DiaryLevel,
    line: () => lineOf(one, events),
  });
  const headlines = new Map<string, Told | undefined>();
  /** Of all his finds one is told, that which the player knows least; or only that he is back. */
  const headlineOf = (target: string) => {
    const own = told.filter(({ event }) => event.target === target);
    const [back] = own.filter(isReturn);
    const finds = own.filter(isFind);
    const isGreeted = back && (own.length === 1 || chance() < GREETED);
    return isGreeted ? back : finds.sort((a, b) => timesTold(a) - timesTold(b))[0];
  };
  return told.flatMap((one) => {
    if (!isFind(one) && !isReturn(one)) return entry(one);
    const { target } = one.event;
    if (!headlines.has(target)) headlines.set(target, headlineOf(target));
    if (headlines.get(target) !== one) return [];
    const finds = told.filter((other) => other.event.target === target && isFind(other));
    return entry(one, finds.length > 0 ? finds.map(({ event }) => event) : undefined);
  });
}
