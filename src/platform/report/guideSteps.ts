/**
 * Ids and descriptions of the tutorial steps, as reported to the developer's server and the publisher. A step that isn't
 * listed is reported by its own name.
 */
import type { GuideStep } from "../../data/save/GuideStep";

export const guideSteps: Partial<Record<GuideStep, [id: number, description: string]>> = {
  oneGameStart: [100, "第一次出发"],
  oneChengJiu: [101, "打开成就"],
  oneChengJiu2: [102, "选择成就"],
  oneChengJiu3: [103, "点击领取成就奖励"],
  oneLottery: [104, "打开抽奖"],
  oneUseLottery: [105, "抽奖"],
  oneOutsideAdv: [106, "第一次出门"],
  oneItemPick: [107, "选择带走的东西"],
  oneYiJianZhuangYi: [108, "一键转移"],
  oneTanXianSeafront: [109, "去海边"],
  oneYiJianZhuangYiSpoils: [110, "收进战利品箱"],
  oneTanXianForest: [111, "去树林"],
  SafeBox: [112, "安全箱教程"],
  SafeBoxFirstOpen: [113, "第一次打开安全箱"],
  UnlockWorkbench: [114, "解锁工作台"],
  UpgradeSpoilsWare: [115, "升级战利品箱"],
  UnlockSpoilsWareNew: [116, "解锁战利品箱"],
  UnlockSafeBoxNew: [117, "解锁安全箱"],
  UnlockResearch: [118, "解锁研究台"],
  UnlockCabin: [119, "解锁船舱"],
  EnterCabin: [120, "进入船舱"],
  ReivceTaskReward1: [121, "领取第一个任务"],
  ReivceTaskReward2: [122, "领取第二个任务"],
  UnlockBlackMarket: [123, "解锁旧货摊"],
  BlackMarketSell: [124, "市场出售"],
  UseWorkbench: [125, "使用工作台"],
  ChooseSeafrontMap: [126, "选择海边的地图"],
  ChooseForestMap: [127, "去树林"],
  UpgradeTalent: [128, "学会天赋"],
  SafeBoxTransferOut: [129, "从安全箱拿出来"],
  SafeBoxTransferEnter: [130, "拖出安全箱拖动引导"],
};
