/** Where files lie: turns the short names that code and tables use into paths. */
import { PlatformType } from "../config/PlatformType";

const picture =
  (folder: string) =>
  (name: string, extension = ".png") =>
    `${folder}/${name}${extension}`;

/** Our own app plays WAV files, all other hosts MP3. */
const sound = (folder: string, group: string) => (name: string) =>
  PlatformType.globals.nativeRuntime
    ? `${folder}_Wav/${group}/${name}.wav`
    : `${folder}/${group}/${name}.mp3`;

/** The tables that the game loads, by the names of their files. */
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

const table = (name: string) => `3DRes/GameData/${name}.json`;
const tables = Object.fromEntries(tableNames.map((name) => [name, table(name)])) as Record<TableName, string>;

const names: readonly TableName[] = ["PlayerNames_CN", "PlayerNames_EN"];
/** The longest tables: no home needs them. */
const events: readonly TableName[] = ["EventData", "SpEventData", "AdvEventData", "EndEventData"];

export const ResPath = {
  /** Items, currencies, heroes ("Icon_" and the id). */
  GetIcon: picture("CDN/Icon"),
  /** A picture of the UI package, for its own loaders. */
  GetToolkit_Icon: (name: string) => `ui://InGameUI/${name}`,
  /** A building by its level ("SafeBox_2"), and who is there. */
  GetCamp: picture("CDN/Camp"),
  GetSkin: picture("CDN/Skin"),
  GetSkinIcon: picture("CDN/Skin/Icon"),
  /** "Alex_01" and those that follow it. */
  GetHeroAniIcon: picture("CDN/HeroAni"),
  /** Their names in letters ("Name_Alex"), and the chairs that wait for them ("Covered_Alex"). */
  GetGuest: picture("CDN/Guests"),
  GetEndBg: picture("CDN/End"),
  GetEndText: picture("CDN/End/Text"),
  GetNoticePic: picture("CDN/Notice"),
  GetMiniGamePic: (game: string, name: string, extension?: string) =>
    picture(`CDN/MiniGame/${game}`)(name, extension),
  /** Here the extension has no dot. */
  GetCommon: (name: string, extension = "png") => `CDN/Common/${name}.${extension}`,
  GetScenePath: (name: string) => `3DRes/EcsPrefabRes/Conventional/${name}.json`,
  GetSound: sound("CDN/Sound", "InGame"),
  /** Those that are there before anything was downloaded. */
  GetUISound: sound("3DRes/Sound", "UI"),
  GetBGM: (name: string) => `CDN/BGM/${name}.mp3`,
  /** Of the computer's players. */
  GetAiIcon: (number: number) => `CDN/AiIcon/${number}.jpg`,

  /** A new player's save. */
  UserData: "3DRes/UserData.json",
  gameDataZip: "3DRes/GameData.zip",
  localizationJsonData: table("LocalizationData"),
  ...tables,
  /** All tables that are read at the start, whatever the language is. */
  GameData: [
    "LocalizationData",
    ...tableNames.filter((name) => !names.includes(name) && !events.includes(name)),
  ].map(table),
  /** Those that are there when a run begins. */
  Events: events.map(table),
};
