/** The challenge of the day: drawn from its date, so that everybody has the same one, or another as hard as he can take. */
import { StringHash } from "../core/crypto/StringHash";
import { SeededRandom } from "../core/random/SeededRandom";
import { newMap } from "../data/save/savedJson";
import { StatGlobalCondition } from "./conditions/StatGlobalCondition";
import { TodayCondition } from "./conditions/TodayCondition";
import { player, tables } from "./data";
import { StatKey } from "./words";

export const isChallengePassedToday = () => TodayCondition.GetToday("DailyChallenge") === 1;

/** Its own day counts, however late it was won. */
export function passChallenge(day: string) {
  const { today } = player().GetData();
  today[day] ??= newMap();
  today[day].DailyChallenge = 1;
}

/** Stars at most, by challenges that were passed before today. */
const hardest = (passed: number) => (passed > 2 ? 5 : passed > 0 ? 4 : 3);

/** `factor` changes the challenges of all players at once. */
export function todaysChallenge(date: string, factor = 1) {
  const seed = StringHash.Get(date);
  const draw = new SeededRandom();
  draw.SetSeed(seed * factor);
  const passed = Number(StatGlobalCondition.GetStatGlobal(StatKey.Pass_DailyChallenge));
  const before = passed - Number(isChallengePassedToday());
  return { row: tables().dailyChallenge.PickByLevel(hardest(before), draw.Random()), seed };
}
