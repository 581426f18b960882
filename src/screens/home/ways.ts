/** Where the buttons of the home lead, and which guides a tap on them leads on. */
import type { GiftType } from "../../core/vocabulary/offers";
import type { GuideStep } from "../../data/save/GuideStep";
import { countedRuns } from "../../rules/career";
import { Guides } from "../../rules/Guides";
import type { ScreenName } from "../../start/screens";
import type { CoverUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { open, tell } from "../../ui/helper/open";
import { openRedPackets } from "./redPackets";

export interface Way {
  /** None when the host opens a page of its own. */
  screen?: ScreenName;
  /** The home makes room for it. */
  leaves?: true;
  /** Before the screen opens. */
  guide?: () => void;
  /** Kept when somebody has followed the finger. */
  followed?: GuideStep;
  /** In place of only showing it. */
  open?: () => void;
}

export const ShowGiftUI = (gift: GiftType) => open("VideoGiftUI", "Init", gift);

/** Planks, things on the dock and in the corner: each of them leads somewhere. */
type Signposted = {
  [Name in keyof CoverUIComponent as CoverUIComponent[Name] extends { m_icon: object; m_redPoint: object }
    ? Name
    : never]: Way;
};

const all = {
  m_taskBtn: {
    screen: "TaskUI",
    guide() {
      if (!Guides.Guidance_ReivceTaskReward1) Guides.ReivceTaskReward1Step = 1;
      if (!Guides.Guidance_ReivceTaskReward2 && countedRuns() === 2) Guides.ReivceTaskReward2Step = 1;
    },
  },
  m_achievementBtn: {
    screen: "AchievementUI",
    leaves: true,
    followed: "oneChengJiu",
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
    leaves: true,
    guide() {
      if (Guides.isDue("EnterCabin")) Guides.EnterCabinStep = 1;
      if (!Guides.Guidance_UseWorkbench) Guides.UseWorkbenchStep = 1;
    },
    open() {
      tell("BaseCampUI", "Show");
      tell("BaseCampUI", "playAni");
    },
  },
  m_btn_talent: {
    screen: "TalentUI",
    leaves: true,
    guide() {
      if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 1;
    },
  },
  m_skinBtn: { screen: "SkinUI" },
  m_lotteryCardBtn: {
    screen: "LotteryUI",
    leaves: true,
    followed: "oneLottery",
    guide() {
      if (Guides.getIsLotterySuccess()) Guides.LotterySuccessStep = 1;
    },
  },
  m_heroBtn: { screen: "MemberListUI" },
  m_pokedexBtn: { screen: "PokedexUI" },
  m_InstituteBtn: {
    screen: "GlobalBuffResearchUI",
    leaves: true,
    guide() {
      if (!Guides.Guidance_UnlockGlobalBuff) Guides.UnlockGlobalBuffStep = 1;
    },
  },
  m_SafeBoxBtn: { screen: "SafeBoxWareUI", leaves: true },
  m_spoilsWareBtn: {
    screen: "SpoilsWareUI",
    leaves: true,
    guide() {
      if (Guides.getIsUpgradeSpoilsWare()) Guides.UpgradeSpoilsWareStep = 1;
    },
  },
  m_blackMarketBtn: { screen: "BlackMarketUI", leaves: true },
  m_btn_rank: { screen: "RankUI" },
  m_btn_iphone: { screen: "HuoYueUI" },

  m_settingBtn: { screen: "SettingView" },
  m_noticeBtn: { screen: "NoticeUI", open: () => GameHelper.OpenVersionNotice(true) },
  m_CDKBtn: { screen: "CDKUI" },
  m_redPacketBtn: { open: openRedPackets },
  m_currencyGiftBtn: { screen: "VideoGiftUI", open: () => ShowGiftUI("CurrencyGift") },
  m_skinGiftBtn: { screen: "VideoGiftUI", open: () => ShowGiftUI("SkinGift") },
} satisfies Signposted & { m_settingBtn: Way };
export type WayName = keyof typeof all;
export const ways: Record<WayName, Way> = all;
