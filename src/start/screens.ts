/** All screens, in the order in which they are created; the first one is at the bottom. A screen's key is its name. */
import { ActivitySubUI } from "../screens/activity/ActivitySubUI";
import { HuoYueUI } from "../screens/activity/HuoYueUI";
import { BaseCampUI } from "../screens/camp/BaseCampUI";
import { EntrustUI } from "../screens/camp/EntrustUI";
import { FormulaMakeUI } from "../screens/camp/FormulaMakeUI";
import { OperationGuideUI } from "../screens/camp/OperationGuideUI";
import { ResearchLevelUpUI } from "../screens/camp/ResearchLevelUpUI";
import { ResearchSubUI } from "../screens/camp/ResearchSubUI";
import { ResearchUI } from "../screens/camp/ResearchUI";
import { WorkbenchUI } from "../screens/camp/WorkbenchUI";
import { BgUI } from "../screens/day/BgUI";
import { CharStateLayerUI } from "../screens/day/CharStateLayerUI";
import { DayStatusHud } from "../screens/day/DayStatusHud";
import { DiaryUI } from "../screens/day/DiaryUI";
import { EndUI } from "../screens/day/EndUI";
import { EventChooseUI } from "../screens/day/EventChooseUI";
import { GameResultUI } from "../screens/day/GameResultUI";
import { GameStartUI } from "../screens/day/GameStartUI";
import { InGameEventsUI } from "../screens/day/InGameEventsUI";
import { OpenDailyChallengePackUI } from "../screens/day/OpenDailyChallengePackUI";
import { OpenSupplyPackUI } from "../screens/day/OpenSupplyPackUI";
import { HeroInfoUI } from "../screens/guests/HeroInfoUI";
import { LotteryUI } from "../screens/guests/LotteryUI";
import { MemberListUI } from "../screens/guests/MemberListUI";
import { SkinUI } from "../screens/guests/SkinUI";
import { GuidanceUI } from "../screens/guidance/GuidanceUI";
import { AwardCardUI } from "../screens/home/AwardCardUI";
import { ContinueGameUI } from "../screens/home/ContinueGameUI";
import { CoverUI } from "../screens/home/CoverUI";
import { CurrencyGetUI } from "../screens/home/CurrencyGetUI";
import { DailyChallengeEntryUI } from "../screens/home/DailyChallengeEntryUI";
import { EnergyUI } from "../screens/home/EnergyUI";
import { GmEntryUI } from "../screens/home/GmEntryUI";
import { SafeBoxUI } from "../screens/home/SafeBoxUI";
import { SettingView } from "../screens/home/SettingView";
import { TopBarUI } from "../screens/home/TopBarUI";
import { AdWareSpaceUI } from "../screens/inventory/AdWareSpaceUI";
import { ConfirmDialog } from "../screens/inventory/ConfirmDialog";
import { EventItemPickUI } from "../screens/inventory/EventItemPickUI";
import { GoOutPrepareUI } from "../screens/inventory/GoOutPrepareUI";
import { HarvestAreaUI } from "../screens/inventory/HarvestAreaUI";
import { InGameSpoilsTransferUI } from "../screens/inventory/InGameSpoilsTransferUI";
import { ItemTipUI } from "../screens/inventory/ItemTipUI";
import { MapUI } from "../screens/inventory/MapUI";
import { WareUI } from "../screens/inventory/WareUI";
import { MiniGame_BottleUI } from "../screens/minigames/bottles/MiniGame_BottleUI";
import { MiniGame_ItemCollection_UI } from "../screens/minigames/catch/MiniGame_ItemCollection_UI";
import { MiniGame_WindowUI } from "../screens/minigames/chest/MiniGame_WindowUI";
import { MiniGameUnlockChestUI } from "../screens/minigames/chest/MiniGameUnlockChestUI";
import { MiniGame_Pve } from "../screens/minigames/fight/MiniGame_Pve";
import { GetRewardUI } from "../screens/minigames/GetRewardUI";
import { MiniGameFindFaultUI } from "../screens/minigames/MiniGameFindFaultUI";
import { MiniGameFindItemUI } from "../screens/minigames/MiniGameFindItemUI";
import { MiniGameRpsUI } from "../screens/minigames/MiniGameRpsUI";
import { MiniGameRunUI } from "../screens/minigames/MiniGameRunUI";
import { MiniGame_MouseUI } from "../screens/minigames/mice/MiniGame_MouseUI";
import { CDKUI } from "../screens/news/CDKUI";
import { EmptyPopupUI } from "../screens/news/EmptyPopupUI";
import { FeedbackUI } from "../screens/news/FeedbackUI";
import { NoticeUI } from "../screens/news/NoticeUI";
import { RateUI } from "../screens/news/RateUI";
import { SceneNewUI } from "../screens/news/SceneNewUI";
import { VideoGiftUI } from "../screens/news/VideoGiftUI";
import { YsJCXXUI } from "../screens/news/YsJCXXUI";
import { AchievementInfoView } from "../screens/progression/AchievementInfoView";
import { AchievementUI } from "../screens/progression/AchievementUI";
import { GlobalBuffResearchUI } from "../screens/progression/GlobalBuffResearchUI";
import { InstituteHeroPickUI } from "../screens/progression/InstituteHeroPickUI";
import { InstituteUI } from "../screens/progression/InstituteUI";
import { OutsideTalentUI } from "../screens/progression/OutsideTalentUI";
import { PokedexUI } from "../screens/progression/PokedexUI";
import { SignInUI } from "../screens/progression/SignInUI";
import { TalentUI } from "../screens/progression/TalentUI";
import { TaskUI } from "../screens/progression/TaskUI";
import { RankEntryUI } from "../screens/ranking/RankEntryUI";
import { RankUI } from "../screens/ranking/RankUI";
import { RankUploadUI } from "../screens/ranking/RankUploadUI";
import { SpaceModeEntryUI } from "../screens/space/SpaceModeEntryUI";
import { SpaceSynthesisSelectUI } from "../screens/space/SpaceSynthesisSelectUI";
import { SpaceshipDetailsUI } from "../screens/space/SpaceshipDetailsUI";
import { SpaceWorkshopUI } from "../screens/space/SpaceWorkshopUI";
import { BlackMarketSubUI } from "../screens/stores/BlackMarketSubUI";
import { BlackMarketUI } from "../screens/stores/BlackMarketUI";
import { SafeBoxWareUI } from "../screens/stores/SafeBoxWareUI";
import { SpoilsWareUI } from "../screens/stores/SpoilsWareUI";
import { WareTransferUI } from "../screens/stores/WareTransferUI";
import { DebugStateUI } from "../screens/testers/DebugStateUI";
import { GmPanelUI } from "../screens/testers/GmPanelUI";
import { DialogUI } from "../ui/common/DialogUI";
import { LoadingUI } from "../ui/common/LoadingUI";
import { StartUI } from "../ui/common/StartUI";
import { TipUI } from "../ui/common/TipUI";
import type { ScreenList } from "../ui/UIModule";

/** Screens of the main layer. */
const mainWindow = {
  BgUI,
  DayStatusHud,
  CharStateLayerUI,
  EventChooseUI,
  MapUI,
  GameStartUI,
  HarvestAreaUI,
  EventItemPickUI,
  GoOutPrepareUI,
  WareUI,
  EndUI,
  DiaryUI,
  InGameEventsUI,
  MiniGameRpsUI,
  MiniGame_ItemCollection_UI,
  EmptyPopupUI,
  DebugStateUI,
  CoverUI,
  SpaceWorkshopUI,
  SpaceSynthesisSelectUI,
  SpaceshipDetailsUI,
  ContinueGameUI,
  InstituteUI,
  InstituteHeroPickUI,
  CDKUI,
  MiniGameFindItemUI,
  GlobalBuffResearchUI,
  TalentUI,
  BaseCampUI,
  SkinUI,
  EntrustUI,
  SafeBoxWareUI,
  SafeBoxUI,
  BlackMarketUI,
  BlackMarketSubUI,
  SpoilsWareUI,
  WorkbenchUI,
  FormulaMakeUI,
  ResearchUI,
  ResearchSubUI,
  TaskUI,
  WareTransferUI,
  InGameSpoilsTransferUI,
  ConfirmDialog,
  AchievementUI,
  AchievementInfoView,
  LotteryUI,
  MemberListUI,
  HeroInfoUI,
  PokedexUI,
  GetRewardUI,
  ItemTipUI,
  GameResultUI,
  OpenSupplyPackUI,
  OpenDailyChallengePackUI,
  ResearchLevelUpUI,
  SettingView,
  YsJCXXUI,
  MiniGame_BottleUI,
  MiniGameUnlockChestUI,
  MiniGameRunUI,
  MiniGame_Pve,
  MiniGame_MouseUI,
  MiniGameFindFaultUI,
  MiniGame_WindowUI,
  RankEntryUI,
  DailyChallengeEntryUI,
  SpaceModeEntryUI,
  FeedbackUI,
  OutsideTalentUI,
  GuidanceUI,
  AdWareSpaceUI,
  RankUI,
  RankUploadUI,
  OperationGuideUI,
  EnergyUI,
  CurrencyGetUI,
  SceneNewUI,
  HuoYueUI,
  ActivitySubUI,
  NoticeUI,
  SignInUI,
  RateUI,
  VideoGiftUI,
  AwardCardUI,
  GmEntryUI,
  GmPanelUI,
};
/** Screens of the top layer, in front of all others. */
const top = {
  TopBarUI,
  LoadingUI,
  StartUI,
  DialogUI,
  TipUI,
};

type AllScreens = typeof mainWindow & typeof top;
export type ScreenName = keyof AllScreens;
/** Screen instances by name, as returned by `GetUI`. */
export type Screens = { [N in ScreenName]: InstanceType<AllScreens[N]> };

export const screens: ScreenList = { mainWindow: Object.values(mainWindow), top: Object.values(top) };
