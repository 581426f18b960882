/** How the home grows with the player: what has appeared, what waits, and where the one finger points. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { GiftType } from "../../core/vocabulary/offers";
import type { GuideStep } from "../../data/save/GuideStep";
import { engine } from "../../engine/Engine";
import { countedRuns, finishedRuns } from "../../rules/career";
import { TaskCondition } from "../../rules/conditions/counters";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { player } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import { StatKey } from "../../rules/words";
import type { ScreenName } from "../../start/screens";
import { Packages } from "../../toolkit/Packages";
import type { CoverUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { noticeIds } from "../../ui/helper/notices";
import { hasEndless, hasGiftCodes, hasRanking } from "./hosts";
import { RedDot_Activity, RedDot_DailyChallenge, RedDot_Skin, RedDot_Talent } from "./newThings";
import { standTogether } from "./places";
import { hasRedPackets } from "./redPackets";
import { isGiftLeft } from "./videoGifts";
import { ShowGiftUI, type WayName, ways } from "./ways";

type View = CoverUIComponent;

const isDone = (...steps: GuideStep[]) => steps.every((step) => player().GetSaveKey(step));
const done = (step: GuideStep) => player().AddSaveKey(step, "true");
/** The guide that leads there is done, or so many runs have gone by without it. */
const isAfter = (guide: GuideStep, runs: number) => isDone(guide) || finishedRuns() >= runs;

const show = (view: View, way: WayName, isThere = true) => {
  view[way].visible = isThere;
};
/**
 * Opens by itself, as soon as nothing lies over the home and its pictures are there; `others` are those that its code puts
 * into it. They come one after the other.
 */
const popUp = (
  screen: ScreenName,
  open = () => ModuleCenter.UIModule.ShowUI(screen),
  others: readonly string[] = [],
) => {
  const fetch = (onDone: () => void) => Packages.fetchFor(`ui://InGameUI/${screen}`, others, onDone);
  ModuleCenter.UIModule.AddSortFun("CoverUI", popUp, open, fetch);
};

/** What opens after so many runs, also for whoever has left a guide undone. */
const turns = { m_heroBtn: 1, m_pokedexBtn: 1, m_skinBtn: 1, m_lotteryCardBtn: 2 };
const SIGN_IN = 3;

const IsActivityOpen = () => GameHelper.GetActivityPeriod() !== "";

// ---------- when the home opens ----------

/** What is there from the start, what opens by itself, and the guides that begin here. */
export function welcome(view: View) {
  if (finishedRuns() > 0) engine.storage.requestPersistence?.(); // now there is something to lose
  if (hasNewIsland()) popUp("SceneNewUI", announceIsland);
  for (const way of Object.keys(ways) as WayName[]) if (view[way].visible) show(view, way);
  if (!hasGiftCodes()) view.m_CDKBtn.visible = false;

  const isAnnounced =
    IsActivityOpen() && finishedRuns() > 0 && Number(StatGlobalCondition.GetStatGlobal("ShowHuoYue")) === 0;
  if (isAnnounced) {
    popUp("HuoYueUI");
    RunHelper.StatGlobal("ShowHuoYue=1");
  }

  view.m_c1.page = "Task";
  Guides.finishMissed();
  skipClaimed();
  if (Guides.isDue("ReivceTaskReward1")) Guides.ReivceTaskReward1Step = 0;
  greetLab(view);
  if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 0;
  if (Guides.isDue("ReivceTaskReward2")) Guides.ReivceTaskReward2Step = 0;
  if (Guides.isDue("UseWorkbench")) Guides.UseWorkbenchStep = 0;
  if (Guides.getIsEnterBlackMarke()) Guides.EnterBlackMarkeStep = 0;

  for (const [way, runs] of Object.entries(turns) as [keyof typeof turns, number][])
    show(view, way, finishedRuns() >= runs);
  const isReached = finishedRuns() >= SIGN_IN || isDone("UnlockGlobalBuff", "EnterBlackMarke");
  const isFirstSignIn = !isDone("SignSuccess") && isReached;
  show(view, "m_signInBtn", isDone("SignSuccess") || isFirstSignIn);
  if (isFirstSignIn) {
    popUp("SignInUI");
    done("SignSuccess");
  }
  if (isDone("UpgradeTalent"))
    for (const kind of ["Version", "Role"] as const)
      if (!GameHelper.NoticeWasRead(noticeIds[kind]()))
        popUp("NoticeUI", () => GameHelper[`Open${kind}Notice`](), [ResPath.GetNoticePic(kind)]);
}

/** Who has claimed the reward already isn't shown how to. */
function skipClaimed() {
  for (const [guide, task] of [
    ["ReivceTaskReward1", "Stay1"],
    ["ReivceTaskReward2", "Stay2"],
  ] as const)
    if (Guides.isDue(guide) && TaskCondition.GetTask(task) !== 0) done(guide);
}

function greetLab(view: View) {
  const isNew = Guides.getIsUnlockGlobalBuff();
  show(view, "m_InstituteBtn", isNew || isDone("UnlockGlobalBuff"));
  if (!isNew) return;
  view.m_InstituteAni.play();
  Guides.UnlockGlobalBuffStep = 0;
}

// ---------- the camp, step by step ----------

const stages = [
  {
    key: "UnlockTalent",
    page: "Talent",
    greeting: "m_TalentAni",
    isReached: () => isDone("ReivceTaskReward1"),
  },
  {
    key: "UnlockSafeBoxNew",
    page: "SafeBox",
    greeting: "m_SafeBoxAni",
    isReached: () => isDone("ReivceTaskReward1", "UpgradeTalent"),
  },
  {
    key: "UnlockSpoilsWareNew",
    page: "SpoilsWare",
    greeting: "m_SpoilsWareAni",
    isReached: () => isDone("ReivceTaskReward2", "UpgradeTalent"),
  },
  {
    key: "UnlockBlackMarket",
    page: "BlackMarket",
    greeting: "m_BlackMarketAni",
    isReached: () => countedRuns() >= 3,
  },
] as const;

/** The last stage that was reached counts. */
export function SetUnlockStage(view: View) {
  skipClaimed();
  if (Guides.getIsEnterAchievements()) Guides.EnterAchievementsStep = 0;
  if (Guides.getIsLotterySuccess()) Guides.LotterySuccessStep = 0;
  if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 0;
  if (Guides.getIsUpgradeSpoilsWare()) Guides.UpgradeSpoilsWareStep = 0;
  for (const { key, page, greeting, isReached } of stages) {
    if (isDone(key)) view.m_c1.page = page;
    else if (isReached()) {
      done(key);
      view.m_c1.page = page;
      view[greeting].play();
    }
  }
  standTogether(view);
}

// ---------- a new island ----------

const hasNewIsland = () => Number(StatGlobalCondition.GetStatGlobal(StatKey.NewMapScene)) !== 0;
/** Whoever closes the game before its turn has come is told the next time. */
function announceIsland() {
  if (!hasNewIsland()) return;
  RunHelper.StatGlobal(`${StatKey.NewMapScene}=0`);
  ModuleCenter.UIModule.ShowUI("SceneNewUI");
}

// ---------- the finger ----------

/** Points at one thing at most. */
export function SetOneGuiance(view: View) {
  const runs = finishedRuns();
  const isLater = isDone("EnterBlackMarke");
  const achieves = isLater && !isDone("oneChengJiu") && RunHelper.CanGetAchieveReward();
  const draws = isLater && !isDone("oneLottery") && RunHelper.CanDiamondLottery();
  const goes =
    runs === 0 ||
    (runs === 1 && isDone("UpgradeTalent")) ||
    (runs === 2 && isDone("LotterySuccess")) ||
    (runs === 3 && isLater);
  view.m_achievementBtn.m_finger.visible = achieves;
  view.m_lotteryCardBtn.m_finger.visible = draws && !achieves;
  const canGo = view.m_c_type.index === 0;
  view.m_btn_go.m_finger.visible = goes && canGo && !achieves && !draws;
}

// ---------- once a second ----------

/** Appears for good after so many runs; the first time a finger points at it. */
function appear(view: View, way: Exclude<WayName, "m_settingBtn">, step: GuideStep, isOn = true) {
  if (isOn) show(view, way);
  if (isDone(step)) return false;
  done(step);
  view[way].m_finger.visible = true;
  return true;
}

export function refresh(view: View) {
  UpdateRedPointShow(view);
  UpdateFeatureRedPoints(view);
  show(view, "m_btn_iphone", IsActivityOpen());
  show(view, "m_redPacketBtn", hasRedPackets());

  const runs = finishedRuns();
  const setting = ModuleCenter.PlatformModule.PlatformSettingData();
  if (runs > 4) {
    const isOn = hasEndless() && setting?.EndlessMode === true;
    if (isOn) show(view, "m_btn_rankGO");
    if (isOn && hasRanking() && appear(view, "m_btn_rank", "UnlockRankAndRankBtn")) view.m_RankAni.play();
  }
  if (runs > 3 && setting?.DailyChallengeMode) appear(view, "m_btn_dailyChallengeGo", "DailyChallengeMode");
  if (runs > 6 && setting?.SpaceMode) appear(view, "m_SpaceBtn", "UnlockSpaceMode");

  const { CurrencyGift, SkinGift } = GiftType;
  const knowsCurrencyGift = isDone(CurrencyGift);
  if (isAfter("LotterySuccess", 3)) offer(view, "m_currencyGiftBtn", CurrencyGift);
  if (isAfter("UnlockGlobalBuff", 4)) offer(view, "m_skinGiftBtn", SkinGift, knowsCurrencyGift);
  standTogether(view);
}

/** Each gift opens by itself once, and never two at the same time. */
function offer(view: View, way: "m_currencyGiftBtn" | "m_skinGiftBtn", gift: GiftType, mayOpen = true) {
  show(view, way, isGiftLeft(gift));
  if (!mayOpen || isDone(gift)) return;
  popUp("VideoGiftUI", () => ShowGiftUI(gift));
  done(gift);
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
