/** Labels of the event tables: the type of an event, the way in which it is answered, and whom it concerns. */

/** Column `Type` of the event tables. */
export const EventType = {
  Daily: "日常",
  /** A chance encounter. */
  Sp: "奇遇",
  Adventure: "探险",
  /** Happens only when an effect adds the event by its id. */
  None: "无",
  /** Drawn among the events of the day, like `Daily`. */
  Unit: "幸存者",
  End: "结局",
  StartChoose: "开局选择",
  SaveMan: "救人",
} as const;
export type EventType = (typeof EventType)[keyof typeof EventType];

/**
 * Column `ChooseType` of the event tables. All labels of mini-games contain "游戏", and no others do: the event queue
 * recognises mini-games by it.
 */
export const ChooseType = {
  Single: "单选",
  /** Not supported by any screen, so no table may use it. */
  Multi: "多选",
  Auto: "自动",
  Diary: "日记",
  End: "结局",
  SceneInteraction: "场景互动",
  ChooseCharBuff: "选择Buff",
  ChooseCharDebuff: "选择Debuff",
  Ware: "仓储",
  UseItem: "用资源",
  OutSide: "出行",
  GameRPS: "游戏-猜拳",
  GameBottle: "游戏-猜瓶子",
  GameKey: "游戏-开锁",
  GameRun: "游戏-跑酷",
  GamePve: "游戏-打斗",
  GameItemCollection: "游戏-物品收集",
  GameFindItem: "游戏-找东西",
  GameFindFault: "游戏-找茬",
  SpacePrinter: "太空制造",
  SpaceRepair: "太空维修",
} as const;
export type ChooseType = (typeof ChooseType)[keyof typeof ChooseType];

/** Column `Target` of the event tables. */
export const EventTarget = {
  People: "人",
  Main: "总体",
  Item: "道具",
} as const;
export type EventTarget = (typeof EventTarget)[keyof typeof EventTarget];

/** Used in place of the id of a survivor or an item when the whole group is meant. */
export const OverallTarget = { Main: "Main" } as const;
export type OverallTarget = (typeof OverallTarget)[keyof typeof OverallTarget];
