/** The story is told to its end: what comes home from the island, and what is remembered of the run. */
import { late } from "../../core/late";
import { GameCore } from "../../ecs/GameCore";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { player, tables } from "../data";
import { RunHelper } from "../RunHelper";
import type { MainDataComponent } from "../state/MainDataComponent";
import { RunKey, StatKey } from "../words";

/** Nobody passes the island where people stay for good. */
export const isPassed = ({ chapterID }: MainDataComponent) =>
  Number(RunHelper.GetSpValue(RunKey.GameOver)) > 1 && chapterID !== RunHelper.EndLessChapterID;

/** Once for each run. Gives the ids of the things that the player may keep. */
export function settleRun(main: MainDataComponent) {
  const things = RunHelper.GetSafeBoxData(true).items.map(({ id }) => id);
  const hasPassed = isPassed(main);
  if (hasPassed) {
    if (!RunHelper.GetNowIsSpaceMode() && !RunHelper.GetNowIsDailyChallenge()) {
      things.push(...drawThings(main));
      player().MapData_Pass(main.chapterID);
    }
    RunHelper.StatGlobal(`${StatKey.Pass_}${main.chapterID}+1`);
  }
  late.PublisherTracker.TrackBattleMap(
    Number(StatGlobalCondition.GetStatGlobal(StatKey.GameOver)),
    main.chapterID,
    hasPassed ? 2 : 1,
    main.day,
    main.endEventID,
    [0, 1, 2, 3].map((i) => main.teamIds[i] ?? ""),
  );
  return things;
}

/** A share of what lies in the store. */
function drawThings({ ware: { items } }: MainDataComponent) {
  const { gameRule } = tables();
  const share = Math.round(items.length * gameRule.GetSurvivalResultReward_Ratio());
  const least = Math.min(items.length, gameRule.GetSurvivalResultReward_Min());
  const count = Math.max(least, Math.min(share, gameRule.GetSurvivalResultReward_Max()));
  return Array.from(
    { length: count },
    () => items.splice(Math.floor(GameCore.Random() * items.length), 1)[0].id,
  );
}
