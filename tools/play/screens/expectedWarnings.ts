/** Warnings of the log that are normal. Every other one is a fault, such as a missing file or an unknown word. */
const expectedStarts = [
  "这个平台不同步存档",
  "实例化一个新的 ECS游戏",
  "开始Ecs游戏",
  "平板",
  "背景 ",
  "钻石 ",
  "仓库格子 ",
  "公告 ",
  "解锁物品",
  "配方已经在工作台上了",
  "还没有界面",
  "没有可以触发的探险事件",
  "OutSideDeal 带回的物品不再统计",
];

export const isExpectedWarning = (warning: string) =>
  expectedStarts.some((start) => warning.startsWith(start)) || /^场景.*让位给新的场景/.test(warning);
