/** The home between two runs: the player chooses an island and sets out, or goes to any other screen. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import type { GiftType } from "../../core/vocabulary/offers";
import type { MapScenesRow } from "../../data/tables/rows";
import { TodayCondition } from "../../rules/conditions/TodayCondition";
import { player, tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { CoverUIComponent } from "../../ui/bindings/InGameUI";
import { leaveHome } from "../../ui/helper/runs";
import { Screen } from "../../ui/view/Screen";
import { SceneFlow } from "../../world/scenes/SceneFlow";
import { comeUp } from "./guests";
import { prefetch } from "./prefetch";
import { refresh, SetOneGuiance, SetUnlockStage, UpdateRedPointShow, welcome } from "./progress";
import { PAGE, SceneLine } from "./SceneLine";
import { ShowGiftUI, type Way, type WayName, ways } from "./ways";

export class CoverUI extends Screen<CoverUIComponent> {
  static override UIName = "CoverUI";
  protected readonly Binding = CoverUIComponent;

  /** Since the game was started. */
  isFirstShow = true;
  /** Seconds since the last refresh. */
  redTime = 1;
  private hasFetched = false;
  /** The islands, and which of them is in front. */
  List: readonly MapScenesRow[] = [];
  nowIndex = 1;
  private line: SceneLine | null = null;

  protected override wire(view: CoverUIComponent) {
    if (this.isFirstShow) {
      this.isFirstShow = false;
      RunHelper.Fun_Today("Login+1");
    }
    this.line = new SceneLine(view.m_scenePanel);
    for (const [name, way] of Object.entries(ways) as [WayName, Way][])
      view[name].onClick(() => this.go(view, name, way));
    view.m_btn_left.onClick(() => this.line?.goTo(this.nowIndex - 1, true));
    view.m_btn_right.onClick(() => this.line?.goTo(this.nowIndex + 1, true));
    view.m_btn_go.title = `X${tables().gameRule.GetEnergyCost()}`;
    view.m_btn_go.onClick(() => this.StartRun(view));
    view.m_settingBtn.visible = MyGameConfig.IsShowSetting;
    welcome(view);
    refresh(view);
  }

  protected override fill() {
    this.SetScenesLoad();
    this.SetUnlockStage();
  }

  protected override frame(view: CoverUIComponent) {
    this.redTime += TimeMgr.TimeDelta;
    if (this.redTime >= 1) {
      this.redTime = 0;
      if (!TodayCondition.GetToday("Login")) RunHelper.Fun_Today("Login+1"); // it is past midnight
      refresh(view);
    }
    this.UpdateScenePage(view);
    const isSceneThere = comeUp(view);
    if (!isSceneThere || this.hasFetched || ModuleCenter.UIModule.GetUI("LoadingUI").isShown) return;
    this.hasFetched = true;
    RunHelper.chapterID = this.chapter;
    prefetch();
  }

  // Others call these when something has changed.
  UpdateRedPointShow() {
    if (this.view) UpdateRedPointShow(this.view);
  }
  SetUnlockStage() {
    if (this.view) SetUnlockStage(this.view);
  }
  SetOneGuiance() {
    if (this.view) SetOneGuiance(this.view);
  }
  ShowGiftUI(gift: GiftType) {
    ShowGiftUI(gift);
  }

  private go(view: CoverUIComponent, name: WayName, { screen, leaves, followed, guide, open }: Way) {
    guide?.();
    const finger = view[name].child("finger");
    if (finger?.visible) {
      finger.visible = false;
      if (followed) player().AddSaveKey(followed, "true");
      this.SetOneGuiance();
    }
    if (open) open();
    else if (screen) this.ShowUI(screen);
    if (leaves) this.Hide();
  }

  // ---------- islands ----------

  SetScenesLoad() {
    this.nowIndex = player().GetData().mapData.nowIndex;
    this.InitScenesList();
    this.line?.goTo(this.nowIndex);
    if (this.view) this.ScenesBtnLoad(this.view);
  }
  /** From 0. */
  ShowIsland(index: number) {
    this.line?.goTo(index, true);
  }
  private InitScenesList() {
    this.List = tables().mapScenes.GetCoverScenes();
    this.line?.fill(this.List, player().GetData().mapData.MaxMap);
  }

  private UpdateScenePage(view: CoverUIComponent) {
    this.line?.hang();
    const page = Math.round(view.m_scenePanel.m_list.scrollPosition / PAGE);
    if (page === this.nowIndex) return;
    this.nowIndex = page;
    this.ScenesBtnLoad(view);
  }
  private ScenesBtnLoad(view: CoverUIComponent) {
    const { nowIndex } = this;
    view.m_btn_left.visible = nowIndex > 0;
    view.m_btn_right.visible = nowIndex < this.List.length - 1;
    view.m_c_type.select(nowIndex > player().GetData().mapData.MaxMap ? 1 : 0);
    this.SetOneGuiance();
  }

  // ---------- setting out ----------

  /** Of the island in front. */
  private get chapter() {
    return `Map${this.nowIndex + 1}`;
  }

  StartRun(view: CoverUIComponent) {
    const { chapter } = this;
    RunHelper.chapterID = chapter;
    const isShownHow = view.m_btn_go.m_finger.visible;
    const isGone = leaveHome(() => {
      player().GetData().mapData.nowMap = chapter;
      SceneFlow.RestartGame();
    });
    if (isGone && isShownHow) player().AddSaveKey("oneGameStart", "true");
  }
}
