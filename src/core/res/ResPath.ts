/** Paths of the game's files, made from the short names that code and tables use. */
import { PlatformType } from "../config/PlatformType";

const pictureIn =
  (folder: string) =>
  (name: string, extension = ".png") =>
    `${folder}/${name}${extension}`;

/** Sounds are WAV files in our own app, and MP3 files on all other hosts. */
const soundIn = (folder: string, group: string) => (name: string) =>
  PlatformType.globals.nativeRuntime
    ? `${folder}_Wav/${group}/${name}.wav`
    : `${folder}/${group}/${name}.mp3`;

/** Names of the tables that the game loads; their files have the same names. */
const tableNames = [
  "AchieveData",
  "ActiveTaskData",
  "AdvEventData",
  "Ani2DData",
  "BuffData",
  "ConditionsData",
  "DailyChallengeData",
  "EndEventData",
  "EntrustData",
  "EventData",
  "FormulaData",
  "FunctionData",
  "GameRuleData",
  "GlobalBuffData",
  "HeroData",
  "InfoStrData",
  "ItemData",
  "LotteryData",
  "MapData",
  "MapScenesData",
  "OutsideTalentData",
  "PlatformSettingData",
  "PlayerNames_CN",
  "PlayerNames_EN",
  "PveEnemyData",
  "ResearchData",
  "SignInData",
  "SkillData",
  "SkinData",
  "SpEventData",
  "StartEventData",
  "TaskData",
] as const;
type TableName = (typeof tableNames)[number];

const tablePath = (name: string) => `3DRes/GameData/${name}.json`;
const tablePaths = Object.fromEntries(tableNames.map((name) => [name, tablePath(name)])) as Record<
  TableName,
  string
>;

const playerNameTables: readonly TableName[] = ["PlayerNames_CN", "PlayerNames_EN"];
/** The event tables, which are the longest ones. The home screen doesn't need them. */
const eventTables: readonly TableName[] = ["EventData", "SpEventData", "AdvEventData", "EndEventData"];

export const ResPath = {
  /** Picture of an item, a currency or a hero ("Icon_" and the id). */
  GetIcon: pictureIn("CDN/Icon"),
  /** Address of a picture in the UI package, for picture loaders of the UI. */
  GetToolkit_Icon: (name: string) => `ui://InGameUI/${name}`,
  /** Picture of a facility by its level ("SafeBox_2"), or of a person in the camp. */
  GetCamp: pictureIn("CDN/Camp"),
  GetSkin: pictureIn("CDN/Skin"),
  GetSkinIcon: pictureIn("CDN/Skin/Icon"),
  /** Frame of a hero's animation: "Alex_01" and so on. */
  GetHeroAniIcon: pictureIn("CDN/HeroAni"),
  /** A guest's written name ("Name_Alex"), or the covered chair of a guest who hasn't come yet ("Covered_Alex"). */
  GetGuest: pictureIn("CDN/Guests"),
  GetEndBg: pictureIn("CDN/End"),
  GetEndText: pictureIn("CDN/End/Text"),
  GetNoticePic: pictureIn("CDN/Notice"),
  GetMiniGamePic: (game: string, name: string, extension?: string) =>
    pictureIn(`CDN/MiniGame/${game}`)(name, extension),
  /** In contrast to the other functions, the extension is given without a dot. */
  GetCommon: (name: string, extension = "png") => `CDN/Common/${name}.${extension}`,
  GetScenePath: (name: string) => `3DRes/EcsPrefabRes/Conventional/${name}.json`,
  GetSound: soundIn("CDN/Sound", "InGame"),
  /** Sound of the user interface. These files belong to the first download. */
  GetUISound: soundIn("3DRes/Sound", "UI"),
  GetBGM: (name: string) => `CDN/BGM/${name}.mp3`,
  /** Portrait of a computer-controlled player. */
  GetAiIcon: (number: number) => `CDN/AiIcon/${number}.jpg`,

  /** Save of a new player. */
  UserData: "3DRes/UserData.json",
  gameDataZip: "3DRes/GameData.zip",
  localizationJsonData: tablePath("LocalizationData"),
  ...tablePaths,
  /** Tables that are loaded at the start, in every language. */
  GameData: [
    "LocalizationData",
    ...tableNames.filter((name) => !playerNameTables.includes(name) && !eventTables.includes(name)),
  ].map(tablePath),
  /** Tables that are loaded before a run begins. */
  Events: eventTables.map(tablePath),
};
