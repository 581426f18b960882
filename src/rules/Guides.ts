/**
 * What a new player is led through, once each. Screens start a guide and lead it on by writing its step; whoever points the
 * way acts on it and sets it back to -1. While a guide is still to come, what it teaches costs nothing.
 */

import type { GuideStep } from "../data/save/GuideStep";
import { player } from "./data";
import { nowRun } from "./run/now";

/** The mark that the save keeps of each. */
const marks = {
  YiJianZhuangYi: "oneYiJianZhuangYi",
  KuoRong: "oneKuoRong",
  YiJianZhuangYiSpoils: "oneYiJianZhuangYiSpoils",
  TanXianSeafront: "oneTanXianSeafront",
  TanXianForest: "oneTanXianForest",
  ChooseSeafrontMap: "ChooseSeafrontMap",
  ChooseForestMap: "ChooseForestMap",
  EnterCabin: "EnterCabin",
  ReivceTaskReward1: "ReivceTaskReward1",
  ReivceTaskReward2: "ReivceTaskReward2",
  UseWorkbench: "UseWorkbench",
  UpgradeSpoilsWare: "UpgradeSpoilsWare",
  EnterBlackMarke: "EnterBlackMarke",
  UnlockGlobalBuff: "UnlockGlobalBuff",
  EnterAchievements: "EnterAchievements",
  LotterySuccess: "LotterySuccess",
  UpgradeTalent: "UpgradeTalent",
  SpaceModeSynthesisGuide: "SpaceModeSynthesisGuide",
  SpaceModeDecomposeGuide: "SpaceModeDecomposeGuide",
  SpaceModeRepairGuide: "SpaceModeRepairGuide",
} satisfies Record<string, GuideStep>;
type Guide = keyof typeof marks;

/** True once it is over, and as long as nobody has looked. */
type Flags = Record<`Guidance_${Guide}`, boolean>;
/** -1 waits. */
type Steps = Record<`${Exclude<Guide, "UpgradeTalent">}Step` | "UnlockTalentStep", number>;

const all = Object.keys(marks) as Guide[];
const flags = Object.fromEntries(all.map((guide) => [`Guidance_${guide}`, true])) as Flags;
const steps = Object.fromEntries(
  all.map((guide) => [guide === "UpgradeTalent" ? "UnlockTalentStep" : `${guide}Step`, -1]),
) as Steps;

const isOver = (guide: Guide) => player().GetSaveKey(marks[guide]);
/** Looks into the save, and sets the flag by it. */
const isDue = (guide: Guide) => {
  Guides[`Guidance_${guide}`] = isOver(guide);
  return !isOver(guide);
};
const finishedRuns = () => player().GetData().passGameTimes;

export const Guides = {
  ...flags,
  ...steps,

  /** Sets the flag, and tells whether the guide is still to come. */
  isDue,

  // Whether each may begin now.
  getIsUseWorkbench: () => isDue("UseWorkbench") && isOver("ReivceTaskReward2") && finishedRuns() === 2,
  getIsUpgradeSpoilsWare: () =>
    isDue("UpgradeSpoilsWare") && isOver("ReivceTaskReward2") && finishedRuns() === 3,
  getIsEnterBlackMarke: () => isDue("EnterBlackMarke") && finishedRuns() === 3 && isOver("UpgradeSpoilsWare"),
  getIsUnlockGlobalBuff: () => isDue("UnlockGlobalBuff") && isOver("EnterBlackMarke"),
  getIsEnterAchievements: () =>
    isDue("EnterAchievements") &&
    finishedRuns() === 2 &&
    isOver("UpgradeTalent") &&
    isOver("ReivceTaskReward2"),
  getIsLotterySuccess: () =>
    isDue("LotterySuccess") && isOver("EnterAchievements") && isOver("ReivceTaskReward2"),
  getIsUpgradeTalent: () => isDue("UpgradeTalent") && isOver("ReivceTaskReward1"),
  getSpaceModeSynthesisGuide: () => isDue("SpaceModeSynthesisGuide") && nowRun()?.isInSpace,
  getSpaceModeDecomposeGuide: () =>
    isDue("SpaceModeDecomposeGuide") && nowRun()?.isInSpace && !isDue("SpaceModeSynthesisGuide"),
  getSpaceModeRepairGuide: () => isDue("SpaceModeRepairGuide") && nowRun()?.isInSpace,

  // Games explain themselves once; these tell that they have.
  isFindItemGuide: () => player().GetSaveKey("oneFindItem"),
  isFindFaultGuide: () => player().GetSaveKey("oneFindFault"),
};
