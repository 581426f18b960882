/**
 * The rows of all tables, as their files hold them: `3DRes/GameData/ItemData.json` is { ItemDataList: ItemRow[] }. Those
 * who write tables in content/tables/ are held to these types, too.
 */

/** "Sp(Day>2)&&Bag(Water>0)"; empty always holds. */
export type Condition = string;
/** "Bag(Water-1);Sp(Pool=1)". */
export type Effects = string;
/** A text that stands for a value: "${Sp(Day)}", or the value itself. */
type Dynamic = string;
/** So many of one thing: "Wood*3", "Coin*1000". */
export type Amount = `${string}*${number}`;
/** From one whole number to the other: "2-4". */
export type Span = `${number}-${number}`;

type Numbers<Names extends string> = { [Name in Names]: number };
type Texts<Names extends string> = { [Name in Names]: string };
interface Listed extends Texts<"ID" | "Name" | "Info"> {
  Enable: boolean;
}
/** Takes things and time before it is done. */
interface Ordered extends Listed {
  ShowConditions: Condition;
  Conditions: Condition;
  Fun: Effects;
  Cost: Amount[];
  /** Minutes. */
  Time: number;
}

export interface AchieveRow extends Listed {
  Icon: string;
  /** "[Threshold]" in it stands for that column. */
  Conditions: Condition;
  Threshold: number;
  /** When it is looked whether it was gained. */
  TriggerTime: TriggerTime;
  Progress: Dynamic;
  /** "1": listed before it was gained, too. */
  Visible: "1" | "";
  UnlockFun: Effects;
  Reward: `${string}_${number}`;
}
export type TriggerTime = keyof typeof import("../../rules/words").AchieveTrigger;

/** Tasks of the activity, which begin anew each day. */
export interface ActiveTaskRow extends Listed {
  Conditions: Condition;
  ProgressValue: Dynamic;
  ProgressMax: `${number}`;
  /** Marks it as claimed. Read as a condition, it tells whether it was. */
  Fun: Effects;
  Reward: Amount[];
}

/** An animation of single pictures. */
export interface Ani2DRow {
  ID: string;
  /** The folder of its pictures. */
  path: string;
  /** Their names; after the first use their whole paths. */
  frameList: string[];
  /** Seconds that each is shown. */
  frameTime: number;
}

export interface BuffRow extends Listed {
  /** 1 helps, 2 hinders. */
  Type: 1 | 2;
  /** In the draw of those that are offered. */
  Weight: number;
  F1: number;
  F2: number;
}

/** What the rule language can ask. */
interface ConditionsRow {
  /** "Man()". */
  ID: string;
  Name: string;
}

export interface DailyChallengeRow extends Listed {
  /** One of `DailyChallengeKind`, or a kind that nobody can choose yet. */
  Type: string;
  /** How hard it is: 2 to 5. */
  Star: number;
  /** The chapter that it is played in. */
  MapScene: string;
  Reward: Amount[];
  Fun: Effects;
  IconRes: string;
  BgRes: string;
}

/** Finds things for the player while he waits. `Entrust1_2` is one of the things that `Entrust1` may bring. */
export interface EntrustRow extends Ordered {
  Level: number;
  Reward: Amount | "";
  Weights: number;
}

/** An event, or, when it has a `ChoiceID`, one answer to the event above it. */
export interface EventRow {
  /** "." for answers. */
  ID: string;
  /** Answers with the same one stand together, and one of them is drawn by weight. */
  ChoiceID: string;
  Name: string;
  ChooseIcon: string;
  Choose: string;
  ChooseDecs?: string;
  ChooseWeight: number;
  Conditions: Condition;
  EventWeight: number;
  Info: string;
  Fun: Effects;
  DayEndFun: Effects;
  /** One of `ChooseType`, `EventTarget` and `EventType`; answers leave the three empty. */
  ChooseType: string;
  Target: string;
  Type: string;
  /** The people in it are those of the event that brought it. */
  Related: boolean;
  everyDay: boolean;
  Tags: string[];
  /** Higher ones are told first, 0 is never listed. */
  DiaryLevel: number;
  /** Empty for all. */
  Mode: RunMode[];
  /** While it holds, the answer is shown although it can't be given. */
  ChooseMustShow: Condition;
  HideInfo: boolean;
  /** "#4A2F1D". */
  Color: string;
  ShowCharIcon: string[];
}
export type RunMode = keyof typeof import("../../rules/words").RunMode;

export interface FormulaRow extends Ordered {
  Tags: ("Material" | "Weapon" | "Medicine" | "Item")[];
  Reward: Amount;
}

/** What the rule language can do. */
interface FunctionRow
  extends Texts<"ID" | "Name" | "F7" | "F8" | "F9" | "F10">,
    Numbers<"F1" | "F2" | "F3" | "F4" | "F5" | "F6"> {}

/** A number, or several, that the game is tuned with; what they mean stands beside each row. */
export interface GameRuleRow
  extends Numbers<"F1" | "F2" | "F3" | "F4">,
    Record<"F5" | "F6" | "F7" | "F8" | "F9", `${number}` | ""> {
  Setting: string;
}

/** What the research lab finds out, for all runs to come. */
export interface GlobalBuffRow {
  /** "Hunger_3": a kind and a level. */
  ID: string;
  Enable: boolean;
  Type: number;
  /** Minutes. */
  Time: number;
  Name: string;
  /** "[F1]" in it stands for that column. */
  Info: string;
  /** What it changes; of one kind the strongest level counts. */
  Entry: GlobalBuffEntry;
  /** Percent. */
  F1: number;
}
export type GlobalBuffEntry =
  | "FoodCost"
  | "WaterCost"
  | "MoodCost"
  | "ExploreSpeed"
  | "EnergyRecovery"
  | "WeatherResistance"
  | "SickResistance"
  | "Luck"
  | "SelfCure";

/** `Cost` is what a day takes, in camp and (`Adv`) outside. */
export interface HeroRow
  extends Numbers<"FullLevel" | "FullLevelCost" | "AdvFullLevelCost">,
    Numbers<"WaterLevel" | "WaterLevelCost" | "AdvWaterLevelCost" | "Mood" | "MoodCost" | "AdvMoodCost">,
    Numbers<"Energy" | "Hp" | "INT" | "SPI" | "STR"> {
  ID: string;
  Name: string;
  Quality: number;
  /** 1: he. */
  Sex: 0 | 1;
  /** Of an outing: how many days it takes and how many events it has. The highest number never comes. */
  OutSideDay: Span;
  OutSideEvent: Span;
  Info: string;
  Decs: string;
  Space_Info: string;
  Space_Decs: string;
  /** Ids of events that only this one has. */
  Events: string[];
  /** What follows "Role1_" in the name of the skeleton. */
  Res: string;
  /** Place in the cabin, from 1. */
  Seat: number;
}

/** Several rows with one id are variants of one text. */
export interface InfoStrRow {
  ID: string;
  Info: string;
}

/** The numbers from Food to Fuel are what it does to who takes it, and to a fire. */
export interface ItemRow
  extends Numbers<"Food" | "Water" | "Energy" | "Mood" | "Treat" | "Cold" | "Hot" | "Fuel">,
    Texts<"E1" | "E2" | "E3">,
    Record<"E1F1" | "E1F2" | "E2F1" | "E2F2" | "E3F1" | "E3F2", Dynamic> {
  ID: string;
  Name: string;
  /** 1 in use, 0 not. */
  Enable: 0 | 1;
  /** -1 there from the start, 1 can come out of packs, 0 neither. */
  Unlock: -1 | 0 | 1;
  Quality: number;
  /** Attack, digging or defence, by its tags. */
  Dmg: number;
  Price: number;
  DropWeight: number;
  SellWeight: number;
  /** What making one costs in the ship's workshop, and what taking it apart gives; the times in days. */
  MakeMat: number;
  MakeTime: number;
  RecoMat: number;
  RecoTime: number;
  /** The first is its chapter in the book of things. */
  Tags: string[];
  Info: string;
  /** Where it can be had. */
  SourceInfo: string[];
  Res: string;
  /** Its picture in texts; "_Rot" at the end turns it. */
  DiaryRes: string;
  /** Cells. */
  Width: number;
  Height: number;
  SceneScale: number;
  DropConditions: Condition;
  SellConditions: Condition;
}

export interface LocalizationRow {
  code: string;
  ZH_CN: string;
  EN: string;
  UseBMFont: 0 | 1;
}

export interface LotteryRow extends Numbers<"F2" | "F3" | "F4" | "F5" | "F6" | "F7" | "F8"> {
  /** "ChestRare1_1": a group and one of its pools. */
  LotteryID: string;
  /** 0 is never drawn. */
  Weight: number;
  Limit: string;
  /** "Coin", "Diamond", "Skin", "WareSlot", "Hero" or "Hero_Chuck". */
  Bonus: string;
  Amount1: number;
  /** When it isn't 0 the amount is anything from the first up to below this one. */
  Amount2: number;
  /** The number of the draw that always gives it; 0 for none. */
  FixedDrop: number;
  /** The draw that the tip about the next hero counts down to. */
  F1: number;
}

/** An area that people can go to. */
export interface MapRow {
  /** "Map1_2": a chapter and a number. */
  ID: string;
  Enable: boolean;
  AreaID: string;
  Name: string;
  /** What the days of an outing are multiplied with. */
  AdvTimeRatio: `${number}~${number}`;
  AddAdvEvent: number;
  Level: number;
  Decs: string;
  Info: string;
  Route: string[];
  Risk: number;
  Conditions: Condition;
  Fun: Effects;
}

/** A chapter. What stands above `ID` belongs to ways to play that this game doesn't have. */
export interface MapScenesRow
  extends Texts<"UnLockType" | "UseRule" | "MaxTime" | "LogicID" | "BossRoomID" | "RuleType" | "F8" | "F9">,
    Numbers<"UsePower" | "AtkScale" | "AtkScaleAdd" | "FinalAtk" | "HpScale" | "HpScaleAdd" | "FinalHp">,
    Numbers<"CanGetCoin" | "RoomCoin" | "CoinValue" | "F1" | "F2" | "F3" | "F4" | "F5" | "F6" | "F7">,
    Numbers<"startNormalWeight" | "startSpWeight" | "startBossWeight" | "bossReadyScore">,
    Numbers<"noBossNormalSubWeight" | "haveBossNormalSubWeight">,
    Numbers<"singleRoomStartWeight" | "singleRoomSubWeight">,
    Record<"TrailReward" | "ChanceDrop" | "FirstReward", string[]> {
  ID: string;
  Name: string;
  /** 1: can be chosen on the home screen. */
  CoverShow: 0 | 1;
  /** "Map1" for the row "Map0", and so on. */
  ChapterID: string;
  Type: "Chapter" | "Challenge";
  Info: string;
  /** What the coins of a run are multiplied with. */
  CoinRatio: number;
  PassReward: Amount[];
  /** How fast food, water and mood run out here. */
  HungerRatio: number;
  ThirstyRatio: number;
  DepressedRatio: number;
  Res: string;
  Icon: string;
}

/** Bought between runs; unlocks one thing for all runs to come. */
export interface OutsideTalentRow {
  /** "Talent5"; the last one of a stage is "BigTalent2". */
  ID: string;
  Entry: `Item_${string}`;
  /** The stage, from 1. */
  NeedLevel: number;
  NeedCoin: number;
  NeedCapsule: number;
  Info: string;
}

/** What is on or off on a host, and where its ads stand. A missing column is off. */
export interface PlatformSettingRow
  extends Numbers<"LoadImageType" | "ReviveType" | "GetNewCarType" | "TryNewCarType" | "BiggerRoadType"> {
  /** A name of `PlatformType`. */
  ID: string;
  UseShare: boolean;
  UseVideo: boolean;
  UseBanner: boolean;
  HouseAd: boolean;
  SpaceMode?: boolean;
  DailyChallengeMode?: boolean;
  /** Gift codes; on unless it says no. */
  CDKMode?: boolean;
  /** Everybody has the same challenge on one day; who changes it changes them all. */
  DailyChallengeSeed?: number;
  UseInterstitialAd: boolean;
  /** Picture and title: "https://…/a.jpg_今天也没船". */
  ShareList: string[];
  Other: string;
  /** Screen, offset and kind of each: "DiaryUI_0_1|RankUI_0_1". The long ones are for long screens. */
  BannerSetting?: string;
  LongBannerSetting?: string;
  GridSetting?: string;
  LongGridSetting?: string;
  FeedBack: string;
  ScreenRecording: boolean;
  Activity_SpringFestival: boolean;
  /** "2027/2/1~2027/2/15". */
  Activity_SpringFestivalDate: string;
  /** Percent. */
  ADProb_InGame_StartFindItem: number;
  ADProb_InGame_DayStart: number;
  ADProb_InGame_GameOver: number;
  ADProb_InGame_BackCover: number;
  EndlessMode: boolean;
  /** How many can be chosen; 0 leaves it to the screen. */
  BuffMaxCount: number;
  DebuffMaxCount: number;
}

/** Who can be fought. */
export interface PveEnemyRow extends Numbers<"Hp" | "Atk" | "Speed" | "MP" | "Level"> {
  /** Also the id of the event that starts the fight. */
  ID: string;
  Name: string;
  /** What its heavy attack is called. */
  Skill: string;
  SkillInfo: string;
  /** How it goes home when it has had enough. */
  Home: string;
  /** Its pictures. */
  Res: string;
}

/** From one level of a facility to the next: "SafeBox_1" leads to level 2. Screens cut both ends off "升级安全箱_1". */
export interface ResearchRow extends Ordered {}

export interface SignInRow {
  /** "SignIn_1". */
  ID: string;
  Type: "Coin" | "Diamond" | "Hero";
  /** The currency, or who comes. */
  Bonus: string;
  Amount: number;
}

export interface SkillRow
  extends Numbers<"F1" | "F2" | "F3" | "F4" | "F5" | "F6">,
    Texts<"F7" | "F8" | "Res" | "UIRes"> {
  SkillID: string;
  ChineseName: string;
  /** ms. */
  CD: number;
  keepTime: number;
  SkillFun: string;
}

/** A hat. */
export interface SkinRow {
  /** "Chuichui_SpringFestival". */
  ID: string;
  Name: string;
  Hero: string;
  Part: string;
  Quality: number;
  /** 0 is never given by chance. */
  Weight: number;
  Info: string;
  Res: string;
  /** [[shown, x, y, degrees, scale], …] for the three ways to wear it. */
  Args: string;
}

/** "Sub_T1_2" is a part of "T1". */
export interface TaskRow extends Listed {
  Type: "Main" | "Daily" | "DailyChallenge" | "";
  /** 4: shown during a run. */
  Level: number;
  Weight: number;
  ShowConditions: Condition;
  Conditions: Condition;
  ProgressValue: Dynamic;
  ProgressMax: `${number}`;
  PreFun: Effects;
  Fun: Effects;
  Reward: Amount[];
}

/** Every table by the name of its file. */
export interface Tables {
  AchieveData: AchieveRow;
  ActiveTaskData: ActiveTaskRow;
  AdvEventData: EventRow;
  Ani2DData: Ani2DRow;
  BuffData: BuffRow;
  ConditionsData: ConditionsRow;
  DailyChallengeData: DailyChallengeRow;
  EndEventData: EventRow;
  EntrustData: EntrustRow;
  EventData: EventRow;
  FormulaData: FormulaRow;
  FunctionData: FunctionRow;
  GameRuleData: GameRuleRow;
  GlobalBuffData: GlobalBuffRow;
  HeroData: HeroRow;
  InfoStrData: InfoStrRow;
  ItemData: ItemRow;
  LocalizationData: LocalizationRow;
  LotteryData: LotteryRow;
  MapData: MapRow;
  MapScenesData: MapScenesRow;
  OutsideTalentData: OutsideTalentRow;
  PlatformSettingData: PlatformSettingRow;
  PveEnemyData: PveEnemyRow;
  ResearchData: ResearchRow;
  SignInData: SignInRow;
  SkillData: SkillRow;
  SkinData: SkinRow;
  SpEventData: EventRow;
  StartEventData: EventRow;
  TaskData: TaskRow;
}
export type TableName = keyof Tables;
/** What a file holds. */
export type TableFile<Name extends TableName> = Record<`${Name}List`, Tables[Name][]>;
/** Who comes along, and what lies where they land. It also knows all other events. */
export interface ArrivalFile extends TableFile<"StartEventData"> {
  /** MD5 of the rows of all events. */
  Digest?: string;
}
