/**
 * The daily challenge. It is drawn from the date, so that all players have the same one, within the difficulty that they
 * have reached.
 */
import { StringHash } from "../core/crypto/StringHash";
import { SeededRandom } from "../core/random/SeededRandom";
import { newMap } from "../data/save/savedJson";
import { StatGlobalCondition } from "./conditions/StatGlobalCondition";
import { TodayCondition } from "./conditions/TodayCondition";
import { player, tables } from "./data";
import { StatKey } from "./words";

export const isChallengePassedToday = () => TodayCondition.GetToday("DailyChallenge") === 1;

/** Marks a challenge as won on its own day, even if the run ended on a later one. */
export function passChallenge(day: string) {
  const { today } = player().GetData();
  today[day] ??= newMap();
  today[day].DailyChallenge = 1;
}

/** Maximum difficulty in stars, by the number of challenges won before today. */
const maxStars = (passed: number) => (passed > 2 ? 5 : passed > 0 ? 4 : 3);

/** Draws the challenge for a date. Another `DailyChallengeSeed` changes it for all players of a host. */
export function todaysChallenge(date: string) {
  const seed = StringHash.Get(date);
  const factor = tables().platform.PlatformData?.DailyChallengeSeed || 1;
  const random = new SeededRandom();
  random.SetSeed(seed * factor);
  const passed = Number(StatGlobalCondition.GetStatGlobal(StatKey.Pass_DailyChallenge));
  const before = passed - Number(isChallengePassedToday());
  return { row: tables().dailyChallenge.PickByLevel(maxStars(before), random.Random()), seed };
}
