/** The story is told to its end: what comes home from the island, and what is remembered of the run. */

import { countForGood } from "../career";
import { player, tables } from "../data";
import { Chapter } from "../run/chapters";
import { chance, theRun } from "../run/now";
import { unpack } from "../run/packed";
import type { MainDataComponent } from "../state/MainDataComponent";
import { RunKey, StatKey } from "../words";

/** Nobody passes the island where people stay for good. */
export const isPassed = ({ chapterID }: MainDataComponent) =>
  Number(theRun().value(RunKey.GameOver)) > 1 && chapterID !== Chapter.endless;

/** Once for each run. Gives the ids of the things that the player may keep. */
export function settleRun(main: MainDataComponent) {
  const things = main.safeBox.map(({ id }) => id);
  const run = theRun();
  unpack(); // it may end on its first day
  const hasPassed = isPassed(main);
  if (hasPassed) {
    if (!run.isInSpace && !run.isChallenge) {
      things.push(...drawThings(main));
      player().MapData_Pass(main.chapterID);
    }
    countForGood(`${StatKey.Pass_}${main.chapterID}+1`);
  }
  run.watcher.isCounted(main, hasPassed);
  return things;
}

/** A share of what lies in the store. */
function drawThings({ ware: { items } }: MainDataComponent) {
  const { gameRule } = tables();
  const share = Math.round(items.length * gameRule.GetSurvivalResultReward_Ratio());
  const least = Math.min(items.length, gameRule.GetSurvivalResultReward_Min());
  const count = Math.max(least, Math.min(share, gameRule.GetSurvivalResultReward_Max()));
  return Array.from({ length: count }, () => items.splice(Math.floor(chance() * items.length), 1)[0].id);
}
