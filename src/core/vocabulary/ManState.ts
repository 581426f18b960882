/** How a survivor is doing. Each label is also a page of the bubble above the survivor's head. */
export const ManState = {
  Dead: "死亡",
  Healthy: "健康",
  Unwell: "不适",
  Pain: "痛苦",
  Sick: "病重",
  Hunger: "饥饿",
  Famine: "饥荒",
  Thirst: "口渴",
  Dehydrated: "脱水",
  Tired: "疲倦",
  Mad: "发疯",
  Anxious: "焦虑",
  Depressed: "抑郁",
  Henshin: "变身",
  Cold: "寒冷",
  Shivering: "发抖",
  Frozen: "冻僵",
} as const;
export type ManState = (typeof ManState)[keyof typeof ManState];

/** A survivor is called thirsty or hungry when his water or food is at most this share of the maximum. */
export const LOW_RATIO = 0.7;
