/** What a new player is told beside the bag, once each. */
import { GuideStep } from "../../data/save/GuideStep";
import type { Harvest } from "../../rules/choices/Harvest";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { player } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import { StatKey } from "../../rules/words";
import type { HarvestAreaUIComponent } from "../../ui/bindings/InGameUI";
import { hand } from "./hand";

const isKnown = (step: GuideStep) => player().GetSaveKey(step);
const know = (step: GuideStep) => player().AddSaveKey(step, "true");

export class HarvestHints {
  private points = false;
  private pointsAtSafeBox = false;
  private readonly isFirstRun = Number(StatGlobalCondition.GetStatGlobal(StatKey.GameOver)) === 0;

  constructor(
    private readonly view: HarvestAreaUIComponent,
    private readonly harvest: Harvest,
  ) {
    const { m_BubbleTip1, m_BubbleTip2, m_SafeBoxTip } = view;
    for (const hint of [m_BubbleTip1, m_BubbleTip2, m_SafeBoxTip]) hint.visible = false;
    if (this.isFirstRun && Guides.isDue("YiJianZhuangYi")) Guides.YiJianZhuangYiStep = 0;
    this.pointAtTransfer();
    view.m_SaveBtn.m_finger.visible = false;

    const [day, finishedRuns] = [RunHelper.GetMainCom()?.day ?? 0, player().GetData().passGameTimes];
    const hasSafeBox = view.m_isShowSafeBox.page === "true";
    this.pointsAtSafeBox =
      hasSafeBox && day > 1 && finishedRuns === 1 && !isKnown(GuideStep.SafeBoxTransferEnter);
    if (!hasSafeBox || Guides.isDue("YiJianZhuangYi") || isKnown(GuideStep.InGameSafeBoxGuide)) return;
    m_SafeBoxTip.visible = true;
    know(GuideStep.InGameSafeBoxGuide);
  }

  /** In the first run, once a guide has explained it. */
  pointAtTransfer(points = this.isFirstRun && !Guides.isDue("YiJianZhuangYi")) {
    this.points = points;
  }

  Update() {
    const { view } = this;
    const { m_BubbleTip1, m_BubbleTip2 } = view;
    const { isBagEmpty, safeBox } = this.harvest;
    if (this.pointsAtSafeBox && (isBagEmpty || safeBox.GetItemIDList().length > 0)) {
      this.pointsAtSafeBox = false;
      know(GuideStep.SafeBoxTransferEnter);
    }
    // Never over what the player is doing.
    const isFree = !hand.selectItemUI;
    view.m_QuickTransferBtn.m_finger.visible = isFree && !isBagEmpty && this.points;
    view.m_SafeBoxHint.visible = isFree && this.pointsAtSafeBox;
    if (!isFree) view.m_SafeBoxTip.visible = false;

    const isReady = !hand.isInEdit && !isBagEmpty;
    m_BubbleTip1.visible = isReady && (m_BubbleTip1.visible || this.isNew(GuideStep.ItemInfoGuide));
    view.m_ribbon.visible = !m_BubbleTip1.visible;
    m_BubbleTip2.visible =
      hand.isInEdit && (m_BubbleTip2.visible || this.isNew(GuideStep.CloseItemInfoGuide));
  }
  /** True once, after the player has learned to put all away. */
  private isNew(step: GuideStep) {
    if (isKnown(step) || Guides.isDue("YiJianZhuangYi")) return false;
    know(step);
    return true;
  }
}
