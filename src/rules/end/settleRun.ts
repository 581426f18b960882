/** Determines what a finished run brings home, and counts it in the player's statistics. */
import { countForGood } from "../career";
import { player, tables } from "../data";
import { Chapter } from "../run/chapters";
import { takeLuggage } from "../run/luggage";
import { nextRandom, theRun } from "../run/now";
import type { MainDataComponent } from "../state/MainDataComponent";
import { RunKey, StatKey } from "../words";

/** Whether the run was won. The endless island can't be won. */
export const isPassed = ({ chapterID }: MainDataComponent) =>
  Number(theRun().value(RunKey.GameOver)) > 1 && chapterID !== Chapter.endless;

/** Must be called once per run. Returns the ids of the items that the player may keep. */
export function settleRun(main: MainDataComponent) {
  const things = main.safeBox.map(({ id }) => id);
  const run = theRun();
  takeLuggage(); // the run may end on its first day, before its first save
  const hasPassed = isPassed(main);
  if (hasPassed) {
    if (!run.isInSpace && !run.isChallenge) {
      things.push(...drawThings(main));
      player().MapData_Pass(main.chapterID);
    }
    countForGood(`${StatKey.Pass_}${main.chapterID}+1`);
  }
  run.watcher.onResultCounted(main, hasPassed);
  return things;
}

/** Takes a random share of the items in the store. */
function drawThings({ ware: { items } }: MainDataComponent) {
  const { gameRule } = tables();
  const share = Math.round(items.length * gameRule.GetSurvivalResultReward_Ratio());
  const min = Math.min(items.length, gameRule.GetSurvivalResultReward_Min());
  const count = Math.max(min, Math.min(share, gameRule.GetSurvivalResultReward_Max()));
  return Array.from({ length: count }, () => items.splice(Math.floor(nextRandom() * items.length), 1)[0].id);
}
