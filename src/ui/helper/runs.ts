/** Starts runs from the home screen, or continues a saved one. */
import { playSound } from "../../core/audio/playSound";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { player, tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { StatKey } from "../../rules/words";
import type { ScreenName } from "../../start/screens";
import type { Button } from "../../toolkit/widgets";
import { SceneFlow } from "../../world/scenes/SceneFlow";
import { commonScreens } from "./commonScreens";

/** Shows what a run costs on the button that begins it. */
export function showRunCost(button: Button) {
  button.title = `X${tables().gameRule.GetEnergyCost()}`;
}

/**
 * Leaves the home screen for a run. If the player lacks energy, shows how to get some and returns false. `begin` starts
 * a new run; `beginAnew` starts one in place of a saved run.
 */
export function leaveHome(begin: () => void, beginAnew = begin) {
  if (player().energy < tables().gameRule.GetEnergyCost()) {
    ModuleCenter.UIModule.ShowUI("EnergyUI");
    playSound("Wrong");
    return false;
  }
  ModuleCenter.AudioModule.StopMusic();
  ModuleCenter.UIModule.HideUI("CoverUI");
  const saved = player().GetGameSaved();
  if (saved) commonScreens.OpenContinueGame(saved, beginAnew);
  else begin();
  return true;
}

/** How a mode of the game starts its runs. */
interface RunOptions {
  /** Screen from which the run starts, and which is closed then. */
  screen: ScreenName;
  chapter: string;
  /** Effect on today's counters. */
  today: string;
  /** Whether the player may take items along. */
  hasSafeBox: boolean;
  seed?: number;
  /** Whether the home screen keeps showing this chapter after the run. */
  isRemembered: boolean;
}

function startRun({ screen, chapter, today, hasSafeBox, seed, isRemembered }: RunOptions) {
  RunHelper.chapterID = chapter;
  const begin = (runSeed?: number) => {
    if (isRemembered) player().GetData().mapData.nowMap = chapter;
    SceneFlow.StartMainGame(hasSafeBox, runSeed, () => {
      SceneFlow.track(chapter, 0);
      RunHelper.StatGlobal(`${StatKey.StartChapter_}${chapter}+1`);
      RunHelper.Fun_Today(today);
    });
  };
  const isGone = leaveHome(
    () => begin(seed),
    () => begin(),
  );
  if (isGone) ModuleCenter.UIModule.HideUI(screen);
}

export const runs = {
  StartEndlessRun() {
    startRun({
      screen: "RankEntryUI",
      chapter: RunHelper.EndLessChapterID,
      today: "EndlessStart+1",
      hasSafeBox: true,
      isRemembered: true,
    });
  },
  StartSpaceRun() {
    startRun({
      screen: "SpaceModeEntryUI",
      chapter: RunHelper.SpaceChapterID,
      today: "GameStart+1",
      hasSafeBox: false,
      isRemembered: false,
    });
  },
  StartDailyChallengeRun(id: string, seed: number) {
    const challenge = tables().dailyChallenge.GetByKey(id);
    if (!challenge) return;
    RunHelper.dailyChallengeID = id;
    startRun({
      screen: "DailyChallengeEntryUI",
      chapter: challenge.MapScene,
      today: "GameStart+1",
      hasSafeBox: true,
      seed,
      isRemembered: true,
    });
  },
};
