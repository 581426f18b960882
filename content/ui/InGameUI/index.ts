/** Package of the game's screens: the day, the camp, the home screen and the mini-games. */
import { MapScenesData } from "../../tables/MapScenesData";
import { forCode } from "../author";
import type { PictureName } from "../pictures";

export * from "./Achievement";
export * from "./Activity";
export * from "./AwardCard";
export * from "./BagItem";
export * from "./BaseCamp";
export * from "./BlackMarket";
export * from "./BlackMarketSub";
export { ShoreCom } from "./backgrounds";
export * from "./CDK";
export * from "./CharState";
export * from "./ConfirmDialog";
export * from "./ContinueGame";
export * from "./Cover";
export * from "./DailyChallengeEntry";
export * from "./DayStatus";
export * from "./DebugState";
export * from "./Diary";
export * from "./End";
export * from "./Entrust";
export * from "./EventChoose";
export * from "./EventGround";
export * from "./EventItemPick";
export * from "./GameResult";
export * from "./GmEntry";
export * from "./GmPanel";
export * from "./GoOutPrepare";
export * from "./Guidance";
export { miniGame_RewardCom } from "./gameDialogs";
export * from "./HarvestArea";
export * from "./HeroInfo";
export * from "./InGameEvents";
export * from "./InGameSpoilsTransfer";
export * from "./Institute";
export * from "./ItemTip";
export * from "./Laboratory";
export * from "./Lottery";
export * from "./Map";
export * from "./MemberList";
export * from "./MiniGameBottle";
export * from "./MiniGameFindFault";
export * from "./MiniGameFindItem";
export * from "./MiniGameItemCollection";
export * from "./MiniGameMouse";
export * from "./MiniGamePve";
export * from "./MiniGameRps";
export * from "./MiniGameRun";
export * from "./MiniGameUnlockChest";
export * from "./Notice";
export * from "./Offers";
export * from "./OpenPack";
export * from "./OperationGuide";
export * from "./Pokedex";
export * from "./Popups";
export * from "./Rank";
export * from "./RankUpload";
export * from "./Rate";
export * from "./Research";
export * from "./ResearchLevelUp";
export * from "./ResearchSub";
export * from "./SafeBox";
export * from "./SafeBoxWare";
export * from "./SceneNew";
export * from "./Setting";
export * from "./SignIn";
export * from "./Skin";
export * from "./SpaceDayStatus";
export * from "./SpaceModeEntry";
export * from "./SpaceSynthesisSelect";
export * from "./SpaceshipDetails";
export * from "./SpaceWorkshop";
export * from "./Sparks";
export * from "./SpoilsWare";
export * from "./searchTools";
export * from "./Talent";
export * from "./TalentTrack";
export * from "./Task";
export * from "./TopBar";
export * from "./Traits";
export * from "./VideoGift";
export * from "./Ware";
export * from "./WareTransfer";
export * from "./Workbench";

/** Cells of grids. */
export const cells = forCode(
  "canvasWell",
  "canvasClosed",
  "woodWell",
  "woodClosed",
  "steelWell",
  "steelClosed",
);

/** Currencies that fly to their counters, and the postcards of the islands. */
export const flying = forCode("Coin", "tili", "Diamond");
export const islands = forCode(...MapScenesData.map(({ Icon }) => Icon as PictureName));
export const onCards = forCode(
  "Area_Seafront",
  "Area_Jungle",
  "Area_Forest",
  "Buff_Hunger",
  "Buff_Thirsty",
  "Buff_Depress",
  "Buff_AdvSpd",
  "Buff_EReco",
  "Buff_WWResist",
  "Buff_Luck",
  "Buff_SickResist",
  "Buff_Cure",
);

/** Strips behind task names, by level. */
export const taskTitles = forCode("TaskTitle1", "TaskTitle4", "TaskTitle5");

/** Signs on the collection's drawers. */
export const drawers = forCode(
  "Kind_All",
  "Kind_Material",
  "Kind_Drink",
  "Kind_Food",
  "Kind_Medicine",
  "Kind_Item",
  "Kind_Weapon",
);

/** Camp signs: buildings in lists, quality of upgrades, and an arrow between old and new. */
export const campIcons = forCode(
  "Icon_Research",
  "Icon_Workbench",
  "Icon_BlackMarket",
  "Icon_SpoilsWare",
  "Icon_SafeBox",
  "Icon_Entrust",
);
export const levelStrips = forCode(
  "TittleLevel_0",
  "TittleLevel_1",
  "TittleLevel_2",
  "TittleLevel_3",
  "TittleLevel_4",
  "TittleLevel_5",
  "TittleLevel_6",
);
export const campMarks = forCode("becomes", "tools", "turtle");
