/** Places where a rewarded video is offered: "外部_" outside a run, "内部_" during a run. Reports use these labels. */
export const VideoAdPlace = {
  External_VideoLottery: "外部_视频抽奖",
  External_VideoAddEnergy: "外部_视频加体力",
  External_BlackMarketRefresh: "外部_视频刷新黑市",
  External_AchievementDoubleReward: "外部_成就双倍奖励",
  /** Prefix: the id of the event and the id of the choice are appended. */
  InGameChoose_: "内部_事件选择_",
  InGame_ExpandWareSlot: "内部_扩充仓库",
  InGame_DoubleReward: "内部_双倍奖励",
  External_VideoAddDiamond: "外部_视频加钻石",
  External_VideoAddCoin: "外部_视频加金币",
  External_ExerciseSpeedUp: "外部_训练加速",
  External_ExerciseNoCost: "外部_训练不消耗",
  External_ExerciseSpeedUpAndNoCost: "外部_训练加速且不消耗",
  InGame_SpaceUnlockMakeSlot: "内部_解锁制作位",
  InGame_SpaceUnlockResolveSlot: "内部_解锁分解位",
  External_OutsideTalent: "外部_局外天赋",
  InGame_FindFaultSkip: "内部_跳过找茬",
  External_VideoCurrencyGift: "外部_货币礼包",
  External_VideoSkinGift: "外部_皮肤礼包",
  InGame_TemporaryWareSlot: "内部_弹出临时扩容",
} as const;
export type VideoAdPlace = (typeof VideoAdPlace)[keyof typeof VideoAdPlace];
