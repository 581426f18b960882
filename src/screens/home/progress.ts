/** Unlocks the home's buttons with the player's progress, and decides on red dots and the guiding finger. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { GiftType } from "../../core/vocabulary/offers";
import type { GuideStep } from "../../data/save/GuideStep";
import { engine } from "../../engine/Engine";
import { countedRuns, finishedRuns } from "../../rules/career";
import { TaskCondition } from "../../rules/conditions/counters";
import { player } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import type { CoverUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { layOutButtons } from "./buttonLayout";
import type { HomeButtonName } from "./homeButtons";
import { hasEndless, hasGiftCodes, hasRanking } from "./hostFeatures";
import {
  IsActivityOpen,
  RedDot_Activity,
  RedDot_DailyChallenge,
  RedDot_Skin,
  RedDot_Talent,
} from "./redDots";
import { hasRedPackets } from "./redPackets";
import { isGiftLeft } from "./videoGifts";

type View = CoverUIComponent;

const isDone = (...steps: GuideStep[]) => steps.every((step) => player().GetSaveKey(step));
const markDone = (step: GuideStep) => player().AddSaveKey(step, "true");
/** A guide is done, or the player has finished enough runs without it. */
const isDoneOrAfter = (guide: GuideStep, runs: number) => isDone(guide) || finishedRuns() >= runs;

/** Finished runs after which a button appears, even if its guide wasn't done. */
const runsToUnlock = { m_heroBtn: 1, m_pokedexBtn: 1, m_skinBtn: 1, m_lotteryCardBtn: 2 };
const SIGN_IN_RUNS = 3;

// ---------- when the home opens ----------

/** Called when the home opens: shows the unlocked buttons, and starts guides. */
export function initHome(view: View) {
  if (finishedRuns() > 0) engine.storage.requestPersistence?.(); // from the first run on there is progress to lose
  if (!hasGiftCodes()) view.m_CDKBtn.visible = false;

  view.m_c1.page = "Task";
  Guides.finishMissed();
  skipClaimed();
  if (Guides.isDue("ReivceTaskReward1")) Guides.ReivceTaskReward1Step = 0;
  unlockLab(view);
  if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 0;
  if (Guides.isDue("ReivceTaskReward2")) Guides.ReivceTaskReward2Step = 0;
  if (Guides.isDue("UseWorkbench")) Guides.UseWorkbenchStep = 0;
  if (Guides.getIsEnterBlackMarke()) Guides.EnterBlackMarkeStep = 0;

  for (const [button, runs] of Object.entries(runsToUnlock) as [keyof typeof runsToUnlock, number][])
    view[button].visible = finishedRuns() >= runs;
  view.m_signInBtn.visible =
    finishedRuns() >= SIGN_IN_RUNS || isDone("SignSuccess") || isDone("UnlockGlobalBuff", "EnterBlackMarke");
}

/** Skips the guides to task rewards that the player has claimed already. */
function skipClaimed() {
  for (const [guide, task] of [
    ["ReivceTaskReward1", "Stay1"],
    ["ReivceTaskReward2", "Stay2"],
  ] as const)
    if (Guides.isDue(guide) && TaskCondition.GetTask(task) !== 0) markDone(guide);
}

function unlockLab(view: View) {
  const isNew = Guides.getIsUnlockGlobalBuff();
  view.m_InstituteBtn.visible = isNew || isDone("UnlockGlobalBuff");
  if (!isNew) return;
  view.m_InstituteAni.play();
  Guides.UnlockGlobalBuffStep = 0;
}

// ---------- the camp, step by step ----------

const stages = [
  {
    key: "UnlockTalent",
    page: "Talent",
    animation: "m_TalentAni",
    isReached: () => isDone("ReivceTaskReward1"),
  },
  {
    key: "UnlockSafeBoxNew",
    page: "SafeBox",
    animation: "m_SafeBoxAni",
    isReached: () => isDone("ReivceTaskReward1", "UpgradeTalent"),
  },
  {
    key: "UnlockSpoilsWareNew",
    page: "SpoilsWare",
    animation: "m_SpoilsWareAni",
    isReached: () => isDone("ReivceTaskReward2", "UpgradeTalent"),
  },
  {
    key: "UnlockBlackMarket",
    page: "BlackMarket",
    animation: "m_BlackMarketAni",
    isReached: () => countedRuns() >= 3,
  },
] as const;

/** Shows the buttons of the last stage that was reached. */
export function SetUnlockStage(view: View) {
  skipClaimed();
  if (Guides.getIsEnterAchievements()) Guides.EnterAchievementsStep = 0;
  if (Guides.getIsLotterySuccess()) Guides.LotterySuccessStep = 0;
  if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 0;
  if (Guides.getIsUpgradeSpoilsWare()) Guides.UpgradeSpoilsWareStep = 0;
  for (const { key, page, animation, isReached } of stages) {
    if (isDone(key)) view.m_c1.page = page;
    else if (isReached()) {
      markDone(key);
      view.m_c1.page = page;
      view[animation].play();
    }
  }
  layOutButtons(view);
}

// ---------- the finger ----------

/** Shows the guiding finger at one button at most. */
export function SetOneGuiance(view: View) {
  const runs = finishedRuns();
  const hasSeenMarket = isDone("EnterBlackMarke");
  const showsAchievements = hasSeenMarket && !isDone("oneChengJiu") && RunHelper.CanGetAchieveReward();
  const showsLottery = hasSeenMarket && !isDone("oneLottery") && RunHelper.CanDiamondLottery();
  const showsStart =
    runs === 0 ||
    (runs === 1 && isDone("UpgradeTalent")) ||
    (runs === 2 && isDone("LotterySuccess")) ||
    (runs === 3 && hasSeenMarket);
  view.m_achievementBtn.m_finger.visible = showsAchievements;
  view.m_lotteryCardBtn.m_finger.visible = showsLottery && !showsAchievements;
  const canGo = view.m_c_type.index === 0;
  view.m_btn_go.m_finger.visible = showsStart && canGo && !showsAchievements && !showsLottery;
}

// ---------- once a second ----------

/** Shows a button for good; returns true, and lets a finger point at it, the first time. */
function unlockButton(view: View, button: Exclude<HomeButtonName, "m_settingBtn">, step: GuideStep) {
  view[button].visible = true;
  if (isDone(step)) return false;
  markDone(step);
  view[button].m_finger.visible = true;
  return true;
}

export function refreshButtons(view: View) {
  UpdateRedPointShow(view);
  UpdateFeatureRedPoints(view);
  view.m_btn_iphone.visible = IsActivityOpen();
  view.m_redPacketBtn.visible = hasRedPackets();

  const runs = finishedRuns();
  const setting = ModuleCenter.PlatformModule.PlatformSettingData();
  if (runs > 4) {
    const isOn = hasEndless() && setting?.EndlessMode === true;
    if (isOn) view.m_btn_rankGO.visible = true;
    if (isOn && hasRanking() && unlockButton(view, "m_btn_rank", "UnlockRankAndRankBtn"))
      view.m_RankAni.play();
  }
  if (runs > 3 && setting?.DailyChallengeMode)
    unlockButton(view, "m_btn_dailyChallengeGo", "DailyChallengeMode");
  if (runs > 6 && setting?.SpaceMode) unlockButton(view, "m_SpaceBtn", "UnlockSpaceMode");

  if (isDoneOrAfter("LotterySuccess", 3)) view.m_currencyGiftBtn.visible = isGiftLeft(GiftType.CurrencyGift);
  if (isDoneOrAfter("UnlockGlobalBuff", 4)) view.m_skinGiftBtn.visible = isGiftLeft(GiftType.SkinGift);
  layOutButtons(view);
}

export function UpdateRedPointShow(view: View) {
  view.m_lotteryCardBtn.m_redPoint.visible = RunHelper.CanDiamondLottery();
  view.m_achievementBtn.m_redPoint.visible = RunHelper.CanGetAchieveReward();
  view.m_CabinBtn.m_redPoint.visible = GameHelper.redFormulasPoint() || GameHelper.ResearchRedDot();
  view.m_taskBtn.m_redPoint.visible = GameHelper.DailyTaskRedDot() || GameHelper.MainTaskRedDot();
  view.m_signInBtn.m_redPoint.visible = GameHelper.SignInRedDot();
}

function UpdateFeatureRedPoints(view: View) {
  view.m_btn_talent.m_redPoint.visible = RedDot_Talent();
  view.m_btn_iphone.m_redPoint.visible = RedDot_Activity();
  view.m_skinBtn.m_redPoint.visible = RedDot_Skin();
  view.m_btn_dailyChallengeGo.m_redPoint.visible = RedDot_DailyChallenge();
}
