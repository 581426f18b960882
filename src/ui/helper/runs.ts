/** The ways out of the home: whoever has the strength begins a run, or goes on with the one that isn't over. */
import { play } from "../../core/audio/play";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { player, tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { StatKey } from "../../rules/words";
import type { ScreenName } from "../../start/screens";
import { SceneFlow } from "../../world/scenes/SceneFlow";
import { openScreens } from "./openScreens";

/**
 * False when the player is too tired, and is shown where strength comes from. `begin` starts a new run, `beginAnew` one in
 * place of a run that wasn't over.
 */
export function leaveHome(begin: () => void, beginAnew = begin) {
  if (player().energy < tables().gameRule.GetEnergyCost()) {
    ModuleCenter.UIModule.ShowUI("EnergyUI");
    play("Wrong");
    return false;
  }
  ModuleCenter.AudioModule.StopMusic();
  ModuleCenter.UIModule.HideUI("CoverUI");
  const saved = player().GetGameSaved();
  if (saved) openScreens.OpenContinueGame(saved, beginAnew);
  else begin();
  return true;
}

interface Entry {
  screen: ScreenName;
  chapter: string;
  /** What is counted today. */
  today: string;
  /** The player may take things along. */
  hasSafeBox: boolean;
  seed?: number;
  /** It becomes the one that the home remembers. */
  isRemembered: boolean;
}

function startFrom({ screen, chapter, today, hasSafeBox, seed, isRemembered }: Entry) {
  RunHelper.chapterID = chapter;
  const begin = (by?: number) => {
    if (isRemembered) player().GetData().mapData.nowMap = chapter;
    SceneFlow.StartMainGame(hasSafeBox, by, () => {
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
    startFrom({
      screen: "RankEntryUI",
      chapter: RunHelper.EndLessChapterID,
      today: "EndlessStart+1",
      hasSafeBox: true,
      isRemembered: true,
    });
  },
  StartSpaceRun() {
    startFrom({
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
    startFrom({
      screen: "DailyChallengeEntryUI",
      chapter: challenge.MapScene,
      today: "GameStart+1",
      hasSafeBox: true,
      seed,
      isRemembered: true,
    });
  },
};
