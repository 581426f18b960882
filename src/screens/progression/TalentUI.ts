/**
 * Screen that sells talents, stage by stage. Each talent is a lantern; a light runs over them, and stops at the one that was
 * bought.
 */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { Text_Number } from "../../core/toolbox/text";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import type { OutsideTalentRow } from "../../data/tables/rows";
import { engine } from "../../engine/Engine";
import { talents } from "../../rules/camp/Talents";
import { tables } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { type TalentNewUI_listCom, type TalentNodeCom, TalentUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { hangLanterns } from "./hangLanterns";
import { sellTalent, showTalent } from "./sellTalent";

/** Time for which the light stays at each lantern. */
const LANTERN_STEP_MS = 100;
/** Time from the light's end until the bought talent is shown on its card. */
const CARD_DELAY_MS = 500;
/** Indexes of the pages for a stage's state. */
const stageStatePages = { onSale: 0, later: 1, soldOut: 2 };

/** Sizes of a lantern, in px, by the size of its item: 1, 2 or 3 cells high, or wide. */
const lanternSizes = [
  [112, 112],
  [112, 190],
  [112, 266],
  [196, 196],
];
/** Index in `lanternSizes`, and of the lantern's page for that shape. */
function shapeOf(talent: OutsideTalentRow) {
  const { Width = 1, Height = 1 } = tables().item.GetByKey(talents.itemIdOf(talent)) ?? {};
  return Width > 1 ? 3 : Math.min(Height, 3) - 1;
}
export const talentIcon = (talent: OutsideTalentRow) =>
  ResPath.GetIcon(tables().item.GetByKey(talents.itemIdOf(talent))?.Res ?? "");

export class TalentUI extends Screen<TalentUIComponent> {
  static override UIName = "TalentUI";
  protected readonly Binding = TalentUIComponent;
  /** Index of the shown page; its stage is one higher. */
  nowIndex = 0;
  /** Indexes of the lanterns that the light still has to reach. */
  private lightPath: number[] = [];
  /** The talent that was bought, until the light has reached it. */
  private bought: OutsideTalentRow | null = null;

  protected override wire(view: TalentUIComponent) {
    view.m_mask.solid = true;
    view.m_list_stage.itemRenderer = (index, page) => this.onRenderItem(index, page);
    view.m_btn_unlock.onClick(() => this.PlayLotteryA());
    view.m_btn_adUnlock.onClick(() =>
      GameHelper.WatchVideoOrShare(
        0,
        () => this.StartLottery(true),
        VideoAdPlace.External_OutsideTalent,
        view.m_btn_adUnlock,
      ),
    );
    for (const [button, step] of [
      [view.m_btn_prev, -1],
      [view.m_btn_next, 1],
    ] as const)
      button.onClick(() =>
        view.m_list_stage.scrollToItem(this.nowIndex + step, { animated: true, alignStart: true }),
      );
    view.m_closeBtn.onClick(() => {
      this.Hide();
      this.ShowUI("CoverUI");
    });
  }
  protected override fill(view: TalentUIComponent) {
    this.RefreshStages(view);
  }
  /** Stops the light. The talent is already bought. */
  override UnLoad() {
    engine.clock.cancel(this);
    this.bought = null;
    super.UnLoad();
  }

  private get stage() {
    return this.nowIndex + 1;
  }

  // ---------- what hangs on the tree ----------

  RefreshStages(view: TalentUIComponent) {
    const { outsideTalent } = tables();
    view.m_list_stage.count = outsideTalent.maxStage;
    this.nowIndex = Math.max(0, outsideTalent.GetCurrentStage() - 1);
    view.m_list_stage.scrollToItem(this.nowIndex, { alignStart: true });
    this.SetTagIndex(view);
  }

  private onRenderItem(index: number, page: TalentNewUI_listCom) {
    const { m_list_mini: lanterns } = page;
    const stage = index + 1;
    const hanging = tables().outsideTalent.GetStageTalentsMixed(stage);
    const nodes: TalentNodeCom[] = [];
    lanterns.itemRenderer = (i, node) => {
      this.showLantern(node, hanging[i], stage);
      nodes.push(node);
    };
    lanterns.count = hanging.length;
    lanterns.scaleX = lanterns.scaleY = hangLanterns(nodes, lanterns.width, lanterns.height);
  }

  private showLantern(node: TalentNodeCom, talent: OutsideTalentRow, stage: number) {
    const shape = shapeOf(talent);
    const state = talents.stateOf(stage);
    node.m_c_shape.select(shape);
    node.setSize(lanternSizes[shape][0], lanternSizes[shape][1]);
    for (const icon of [node.m_load_icon, node.m_load_tall, node.m_load_wide]) icon.url = talentIcon(talent);
    node.m_c_maskWenHao.select(0);
    node.m_c_lock.select(talents.isBought(talent) ? 0 : 1);
    node.m_c_next.select(state === "onSale" && talents.next(stage)?.ID === talent.ID ? 1 : 0);
    node.m_c_reach.select(state === "later" ? 1 : 0);
    node.touchable = state !== "later";
    node.onClick(() => GameHelper.ShowItemTipUI(talents.itemIdOf(talent)));
  }

  /** Shows the title, the state and the price of the current stage. */
  SetTagIndex(view: TalentUIComponent) {
    const { stage } = this;
    const next = talents.next(stage);
    view.m_load_stage.title = `第${Text_Number(stage)}阶`;
    view.m_c_stageState.select(stageStatePages[talents.stateOf(stage)]);
    view.m_btn_unlock.title = `x${next?.NeedCoin ?? 0}`;
    view.m_btn_unlock.m_redDot.visible = next !== null && talents.isAffordable(next);
    GameHelper.SetVideoBtnPage(view.m_btn_adUnlock, VideoAdPlace.External_OutsideTalent);
    view.m_btn_prev.visible = this.nowIndex > 0;
    view.m_btn_next.visible = stage < tables().outsideTalent.maxStage;
  }

  protected override frame(view: TalentUIComponent) {
    const { scrollPosition, width } = view.m_list_stage;
    const last = tables().outsideTalent.maxStage - 1;
    const page = Math.min(last, Math.max(0, Math.round(scrollPosition / width)));
    if (page === this.nowIndex) return;
    this.nowIndex = page;
    this.SetTagIndex(view);
  }

  // ---------- the draw ----------

  PlayLotteryA() {
    if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 2;
    this.StartLottery(false);
  }

  /**
   * Sells the next talent at once; the light is only shown. After a video the player may have left the screen: then only the
   * card comes.
   */
  StartLottery(isVideo: boolean) {
    const { view } = this;
    const { stage } = talents;
    const next = talents.next(stage);
    if (!next) return;
    const lightPath = talents.lanternSequence(stage);
    if (!sellTalent(next, isVideo)) return;
    if (!view || this.bought) {
      showTalent(next, TalentUI.UIName);
      return;
    }
    this.bought = next;
    this.lightPath = lightPath;
    view.m_c_mask.select(1);
    view.m_list_stage.scrollToItem(stage - 1, { alignStart: true });
    if (this.lightPath.length > 1) ModuleCenter.AudioModule.PlayOnce(ResPath.GetUISound("KaiJiang"));
    engine.clock.repeat(LANTERN_STEP_MS, this, this.moveLight);
  }

  private moveLight() {
    const [index, ...rest] = this.lightPath;
    this.lightPath = rest;
    const lantern = this.view?.m_list_stage.itemAt(this.nowIndex)?.m_list_mini.itemAt(index);
    lantern?.m_highlight.play();
    if (rest.length > 0) return;
    engine.clock.cancel(this, this.moveLight);
    lantern?.m_unlock.play();
    engine.clock.once(CARD_DELAY_MS, this, this.showBought);
  }

  private showBought() {
    const { bought, view } = this;
    this.bought = null;
    view?.m_c_mask.select(0);
    if (bought) showTalent(bought, TalentUI.UIName);
    if (view) this.RefreshStages(view);
  }
}
