/**
 * Guides for new players, each of which is shown once. Screens start and advance a guide by writing its step;
 * `GuidanceUI` shows where to tap, and resets the step to -1. Whatever a guide teaches is free while it is active.
 * `TanXianForest`, `ChooseForestMap` and `EnterCabin` show nothing; their steps are only reported.
 */
import type { GuideStep } from "../data/save/GuideStep";
import { countedRuns } from "./career";
import { player } from "./data";
import { nowRun } from "./run/now";

/** Key in the player's save that marks each guide as finished. */
const saveKeys = {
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
export type Guide = keyof typeof saveKeys;

/** True once the guide is finished, and before anything has checked it. */
type Flags = Record<`Guidance_${Guide}`, boolean>;
/** Current step of each guide; -1 while it is inactive. */
type Steps = Record<`${Exclude<Guide, "UpgradeTalent">}Step` | "UnlockTalentStep", number>;
export const stepNameOf = (guide: Guide): keyof Steps =>
  guide === "UpgradeTalent" ? "UnlockTalentStep" : `${guide}Step`;

const allGuides = Object.keys(saveKeys) as Guide[];
const flags = Object.fromEntries(allGuides.map((guide) => [`Guidance_${guide}`, true])) as Flags;
const steps = Object.fromEntries(allGuides.map((guide) => [stepNameOf(guide), -1])) as Steps;

/**
 * These guides only start after one of the first runs. If a player misses one, it is marked as finished, since later
 * guides require it.
 */
const earlyGuides: Guide[] = [
  "ReivceTaskReward1",
  "ReivceTaskReward2",
  "UseWorkbench",
  "EnterAchievements",
  "UpgradeSpoilsWare",
  "EnterBlackMarke",
];
const EARLY_GUIDE_RUNS = 3;

/** Guides with a reward that is lost if the game is closed on the same day. They are then shown again. */
const rewardingGuides: Guide[] = ["KuoRong", "SpaceModeSynthesisGuide", "SpaceModeRepairGuide"];

const isOver = (guide: Guide) => player().GetSaveKey(saveKeys[guide]);
/** Updates the flag from the save, and returns whether the guide hasn't been finished yet. */
const isDue = (guide: Guide) => {
  Guides[`Guidance_${guide}`] = isOver(guide);
  return !isOver(guide);
};

/** 方老师, who teaches new players. */
export const TEACHER = "Limei";

const isAboard = () => nowRun()?.isInSpace ?? false;

export const Guides = {
  ...flags,
  ...steps,

  /** The guide whose next tap is being shown. */
  nowLeading: null as Guide | null,
  /** Whether a guide is active, also between two of its steps. */
  isLeading: (guide: Guide) => Guides.nowLeading === guide || Guides[stepNameOf(guide)] > 0,

  /** After a run in which the teacher has died, somebody else gives the lesson about what the others bring home. */
  isTeacherMissing: () => Boolean(nowRun()?.unit(TEACHER)?.isDead),

  isDue,
  /** Marks a guide as finished for good. */
  finish(guide: Guide) {
    Guides[`Guidance_${guide}`] = true;
    Guides[stepNameOf(guide)] = -1;
    if (isOver(guide)) return;
    player().AddSaveKey(saveKeys[guide], "true");
    if (rewardingGuides.includes(guide)) player().GetData().unsavedDay.lessons.push(saveKeys[guide]);
  },
  /** The first runs are over, and with them their guides. */
  areEarlyOver: () => countedRuns() > EARLY_GUIDE_RUNS,
  /** Finishes the early guides that the player has missed. Called before the home screen checks its guides. */
  finishMissed() {
    if (Guides.areEarlyOver()) for (const guide of earlyGuides) if (!isOver(guide)) Guides.finish(guide);
  },

  // Whether a guide may start now.
  getIsUseWorkbench: () => isDue("UseWorkbench") && isOver("ReivceTaskReward2") && countedRuns() === 2,
  getIsUpgradeSpoilsWare: () =>
    isDue("UpgradeSpoilsWare") && isOver("ReivceTaskReward2") && countedRuns() === 3,
  getIsEnterBlackMarke: () => isDue("EnterBlackMarke") && countedRuns() === 3 && isOver("UpgradeSpoilsWare"),
  getIsUnlockGlobalBuff: () => isDue("UnlockGlobalBuff") && isOver("EnterBlackMarke"),
  getIsEnterAchievements: () =>
    isDue("EnterAchievements") &&
    countedRuns() === 2 &&
    isOver("UpgradeTalent") &&
    isOver("ReivceTaskReward2"),
  getIsLotterySuccess: () =>
    isDue("LotterySuccess") && isOver("EnterAchievements") && isOver("ReivceTaskReward2"),
  getIsUpgradeTalent: () => isDue("UpgradeTalent") && isOver("ReivceTaskReward1"),
  getSpaceModeSynthesisGuide: () => isDue("SpaceModeSynthesisGuide") && isAboard(),
  getSpaceModeDecomposeGuide: () =>
    isDue("SpaceModeDecomposeGuide") && isAboard() && !isDue("SpaceModeSynthesisGuide"),
  getSpaceModeRepairGuide: () => isDue("SpaceModeRepairGuide") && isAboard(),

  // Whether the mini-game has shown its introduction.
  isFindItemGuide: () => player().GetSaveKey("oneFindItem"),
  isFindFaultGuide: () => player().GetSaveKey("oneFindFault"),
};
