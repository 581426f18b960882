/** Shows the items that a search has found. When it is closed, the day goes on. */
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { ItemDataRecord } from "../../core/toolbox/amounts";
import { countedRuns } from "../../rules/career";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { EventId } from "../../rules/words";
import { GetRewardCom } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { counted, showFound } from "./foundItems";
import { showOneByOne } from "./prizes";

export class GetRewardUI extends Screen<GetRewardCom> {
  static override UIName = "GetRewardUI";
  protected readonly Binding = GetRewardCom;

  protected override wire(view: GetRewardCom) {
    view.m_btn_close.onClick(() => this.close());
    view.m_t0.play();
  }

  SetRewardList(list: readonly ItemDataRecord[], left = 0) {
    const { view } = this;
    if (!view) return;
    [view.m_title.title, view.m_btn_close.title] =
      list.length > 0 ? ["找到了", "收好"] : ["没找到", "知道了"];
    view.m_told.text = describeSearch(list.length, left);
    showFound(view.m_list, list);
    showOneByOne(view.m_list);
  }

  private close() {
    const isStart = RunHelper.GetNowEvent()?.id === EventId.StartEvent_SceneCollections;
    this.HideUI("MiniGameFindItemUI");
    this.Hide();
    const percent = tables().platform.PlatformData?.ADProb_InGame_StartFindItem ?? 0;
    if (!isStart || Math.random() * 100 >= percent) return;
    GameLog.Log("开局收集物品-全屏视频广告");
    ModuleCenter.PlatformModule.ShowFullScreenVideoAd();
  }
}

/** Texts for a search that found everything. Every run begins with a search, and the next run shows the next text. */
const allFoundTexts = [
  "管家周到请各位把惊喜的表情保持到离岛。",
  "它们互相看了看，问是谁先笑的。",
  "周到记下：这一批什么都找得到，船除外。",
  "藏东西的那位说，下次把自己也藏进去。",
  "羊主管把“寻宝”划掉，改成了“取件”。",
];

/** Text about the result of a search; `left`: items that weren't found. */
export function describeSearch(found: number, left: number) {
  if (found === 0) return "什么也没找到。\n它们装得太像了，周到给它们加了分。";
  if (left === 0) return `一样不剩。\n${allFoundTexts[countedRuns() % allFoundTexts.length]}`;
  return `还有${counted(left)}样没有被认出来。\n它们很得意，决定继续装下去。`;
}
