/** The player chooses where on the island somebody goes. */
import { ResPath } from "../../core/res/ResPath";
import { DailyChallengeKind } from "../../data/tables/DailyChallengeDataHandler";
import type { MapRow } from "../../data/tables/rows";
import { MapChoice } from "../../rules/choices/MapChoice";
import { player } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import { type AreaBtn, MapUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { readable } from "../day/readable";

/** Letters that a line about a place holds. */
const LINE = 21;
const NONE = -1;
const DONE = 100;
/** How far an area is done, and that it is. */
const words: Partial<Record<string, [soFar: string, done: string]>> = {
  [DailyChallengeKind.RegionalSurvey]: ["已调查", "调查完成"],
  [DailyChallengeKind.SearchRescue]: ["已搜索", "搜索完毕"],
};

export class MapUI extends Screen<MapUIComponent> {
  static override UIName = "MapUI";
  protected readonly Binding = MapUIComponent;
  /** Both stay until somebody says another thing, also while the screen is hidden. */
  private chapter = "Map1";
  private fun: (() => void) | null = null;
  chooseIndex = NONE;
  /** Of the chapter, as it was when the screen was opened. */
  private choice!: MapChoice;

  /** Comes before it is shown. */
  Init(chapter: string, fun: (() => void) | null = null) {
    this.chapter = chapter;
    this.fun = fun;
  }

  protected override wire(view: MapUIComponent) {
    view.m_CloseBtn.onClick(() => this.goBack());
    view.m_info.m_ChooseBtn.onClick(() => this.confirm());
  }

  override Load() {
    super.Load();
    this.chooseIndex = NONE;
    const choice = new MapChoice(this.chapter);
    this.choice = choice;
    this.view?.m_Map.m_island.select(this.chapter);
    for (const [i, row] of choice.rows.entries()) {
      const button = this.GetMapItem(row);
      if (!button) continue;
      button.onClick(() => this.choose(i));
      const justOpened = choice.wasJustOpened(row);
      button.m_cover.visible = justOpened || !choice.isOpen(row);
      const before = choice.isOpen(row) ? null : choice.rows.find(({ Level }) => Level === row.Level - 1);
      button.m_way.text = before ? `先去${before.Name}` : "";
      if (justOpened) button.m_Unlock.play();
    }
    this.showWhoGoes();
    this.refreshMap();
    // The first time there is only one way.
    const isFirst = Guides.isDue("ChooseSeafrontMap");
    if (this.view) this.view.m_CloseBtn.visible = !RunHelper.isOnInGame || !isFirst;
    if (isFirst) Guides.ChooseSeafrontMapStep = 0;
    if (Guides.isDue("ChooseForestMap") && this.isForestOpen) Guides.ChooseForestMapStep = 0;
  }

  /** He stands at the tent. */
  private showWhoGoes() {
    const who = RunHelper.GetMainCom()?.goOutMan ?? "";
    if (!this.view) return;
    const { m_who, m_face } = this.view.m_Map;
    m_who.page = who ? "somebody" : "nobody";
    m_face.url = who && ResPath.GetIcon(`Icon_${who}`);
  }

  /** The place of an area on the map. */
  private GetMapItem({ AreaID }: MapRow) {
    return this.view?.m_Map.child<AreaBtn>(AreaID) ?? null;
  }

  refreshMap() {
    const { view, choice, chooseIndex } = this;
    if (!view || !choice) return;
    for (const [i, row] of choice.rows.entries()) {
      const button = this.GetMapItem(row);
      if (!button) continue;
      button.m_c1.page = i === chooseIndex ? "chosen" : "no";
      button.m_name.title = row.Name;
      const progress = choice.progressOf(row);
      const isDone = progress !== null && progress.done >= DONE;
      const [soFar, done] = words[progress?.kind ?? ""] ?? ["", ""];
      button.m_InfoColor.page = isDone ? "Finish" : "InProgress";
      button.m_progress.text = isDone ? done : progress ? `${soFar}${progress.done}%` : "";
    }
    const row = choice.rows[chooseIndex];
    view.m_info.visible = row !== undefined;
    view.m_hint.visible = row === undefined;
    if (!row) return;
    view.m_info.m_mapNameText.text = row.Name;
    view.m_info.m_levelText.text = `难度 ${row.Level}`;
    view.m_info.m_decsText.text = readable(row.Decs, LINE);
    view.m_info.m_ChooseBtn.visible = RunHelper.isOnInGame;
  }

  private choose(index: number) {
    const { view, choice } = this;
    const row = choice?.rows[index];
    if (!view || !choice || !row) return;
    const { passGameTimes } = player().GetData();
    if (!Guides.Guidance_ChooseSeafrontMap && row.AreaID === "Seafront" && index === 0 && passGameTimes === 0)
      Guides.ChooseSeafrontMapStep = 1;
    if (!Guides.Guidance_ChooseForestMap && row.AreaID === "Forest" && index === 1 && passGameTimes === 1)
      Guides.ChooseForestMapStep = 1;
    if (!choice.isOpen(row)) {
      GameHelper.ShowTip("那边雾还没散，先去近一点的地方。");
      return;
    }
    this.chooseIndex = index;
    this.refreshMap();
    view.m_ChooseMap.play();
    this.GetMapItem(row)?.m_landing.play();
  }

  private confirm() {
    const row = this.choice?.rows[this.chooseIndex];
    if (!row) return;
    if (!Guides.Guidance_ChooseSeafrontMap) Guides.ChooseSeafrontMapStep = 2;
    if (!Guides.Guidance_ChooseForestMap && this.isForestOpen) Guides.ChooseForestMapStep = 2;
    this.choice?.choose(row);
    this.Hide();
    this.fun?.();
  }

  /** To the camp, or to who goes. */
  private goBack() {
    this.Hide();
    if (RunHelper.isOnInGame) MapChoice.turnBack();
    else this.ShowUI("BaseCampUI");
  }

  private get isForestOpen() {
    const { choice } = this;
    return choice?.rows.some((row) => row.AreaID === "Forest" && choice.isOpen(row)) ?? false;
  }
}
