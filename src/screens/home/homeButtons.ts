/** Table of the home's buttons: the screen that each opens, and the guides that a tap on it continues. */
import type { GiftType } from "../../core/vocabulary/offers";
import type { GuideStep } from "../../data/save/GuideStep";
import { countedRuns } from "../../rules/career";
import { Guides } from "../../rules/Guides";
import type { ScreenName } from "../../start/screens";
import type { CoverUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { callScreen, openScreen } from "../../ui/helper/openScreen";
import { openRedPackets } from "./redPackets";

export interface HomeButton {
  /** The screen that the button opens; not set when the host opens a page of its own. */
  screen?: ScreenName;
  /** The home is hidden when the screen opens. */
  hidesHome?: true;
  /** Continues guides; called before the screen opens. */
  guide?: () => void;
  /** Guide step that is done when the player taps the button while the finger points at it. */
  fingerStep?: GuideStep;
  /** Opens the screen, if showing it isn't enough. */
  open?: () => void;
}

export const ShowGiftUI = (gift: GiftType) => openScreen("VideoGiftUI", "Init", gift);

/** Requires an entry for each button on the signpost, on the dock and in the corner. */
type AllButtons = {
  [Name in keyof CoverUIComponent as CoverUIComponent[Name] extends { m_icon: object; m_redPoint: object }
    ? Name
    : never]: HomeButton;
};

const buttons = {
  m_taskBtn: {
    screen: "TaskUI",
    guide() {
      if (!Guides.Guidance_ReivceTaskReward1) Guides.ReivceTaskReward1Step = 1;
      if (!Guides.Guidance_ReivceTaskReward2 && countedRuns() === 2) Guides.ReivceTaskReward2Step = 1;
    },
  },
  m_achievementBtn: {
    screen: "AchievementUI",
    hidesHome: true,
    fingerStep: "oneChengJiu",
    guide() {
      if (Guides.getIsEnterAchievements()) Guides.EnterAchievementsStep = 1;
    },
  },
  m_signInBtn: { screen: "SignInUI" },
  m_btn_dailyChallengeGo: { screen: "DailyChallengeEntryUI" },
  m_btn_rankGO: { screen: "RankEntryUI" },
  m_SpaceBtn: { screen: "SpaceModeEntryUI" },

  m_CabinBtn: {
    screen: "BaseCampUI",
    hidesHome: true,
    guide() {
      if (Guides.isDue("EnterCabin")) Guides.EnterCabinStep = 1;
      if (!Guides.Guidance_UseWorkbench) Guides.UseWorkbenchStep = 1;
    },
    open() {
      callScreen("BaseCampUI", "Show");
      callScreen("BaseCampUI", "playAni");
    },
  },
  m_btn_talent: {
    screen: "TalentUI",
    hidesHome: true,
    guide() {
      if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 1;
    },
  },
  m_skinBtn: { screen: "SkinUI" },
  m_lotteryCardBtn: {
    screen: "LotteryUI",
    hidesHome: true,
    fingerStep: "oneLottery",
    guide() {
      if (Guides.getIsLotterySuccess()) Guides.LotterySuccessStep = 1;
    },
  },
  m_heroBtn: { screen: "MemberListUI" },
  m_pokedexBtn: { screen: "PokedexUI" },
  m_InstituteBtn: {
    screen: "GlobalBuffResearchUI",
    hidesHome: true,
    guide() {
      if (!Guides.Guidance_UnlockGlobalBuff) Guides.UnlockGlobalBuffStep = 1;
    },
  },
  m_SafeBoxBtn: { screen: "SafeBoxWareUI", hidesHome: true },
  m_spoilsWareBtn: {
    screen: "SpoilsWareUI",
    hidesHome: true,
    guide() {
      if (Guides.getIsUpgradeSpoilsWare()) Guides.UpgradeSpoilsWareStep = 1;
    },
  },
  m_blackMarketBtn: { screen: "BlackMarketUI", hidesHome: true },
  m_btn_rank: { screen: "RankUI" },
  m_btn_iphone: { screen: "HuoYueUI" },

  m_settingBtn: { screen: "SettingView" },
  m_noticeBtn: { screen: "NoticeUI", open: () => GameHelper.OpenVersionNotice(true) },
  m_CDKBtn: { screen: "CDKUI" },
  m_redPacketBtn: { open: openRedPackets },
  m_currencyGiftBtn: { screen: "VideoGiftUI", open: () => ShowGiftUI("CurrencyGift") },
  m_skinGiftBtn: { screen: "VideoGiftUI", open: () => ShowGiftUI("SkinGift") },
} satisfies AllButtons & { m_settingBtn: HomeButton };
export type HomeButtonName = keyof typeof buttons;
export const homeButtons: Record<HomeButtonName, HomeButton> = buttons;
