/** Asks whether to continue the saved run, or to give it up for the run that the player has just chosen. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { NumConvert } from "../../core/numbers/NumConvert";
import { ResPath } from "../../core/res/ResPath";
import type { SavedRun } from "../../data/save/RunSave";
import { player, tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { Chapter } from "../../rules/run/chapters";
import { ContinueGameUIComponent } from "../../ui/bindings/InGameUI";
import { openScreen } from "../../ui/helper/openScreen";
import { showRunCost } from "../../ui/helper/runs";
import { Screen } from "../../ui/view/Screen";
import { SceneFlow } from "../../world/scenes/SceneFlow";

/** From this day on the player is warned that the days of the saved run will be lost. */
const LOSS_WARNING_DAYS = 10;

export class ContinueGameUI extends Screen<ContinueGameUIComponent> {
  static override UIName = "ContinueGameUI";
  protected readonly Binding = ContinueGameUIComponent;
  private startChosenRun = () => {};
  // Values of the saved run.
  chapterID = "";
  dailyChallengeID = "";
  day = 0;
  /** Number of survivors. */
  v = 0;

  protected override wire(view: ContinueGameUIComponent) {
    view.m_btn_load.onClick(() => {
      if (!SceneFlow.ContinueSavedGame()) return this.returnHome(); // the run was ended in another window
      this.Hide();
      this.ShowUI("TopBarUI"); // a day needs its messages
    });
    view.m_btn_new.onClick(() => this.giveUpSavedRun());
    view.m_closeBtn.onClick(() => this.returnHome());
  }

  private returnHome() {
    this.Hide();
    this.ShowUI("CoverUI");
    ModuleCenter.AudioModule.PlayMusicAgain(); // setting out had stopped the music
  }

  /** `startChosenRun` starts the run that the player has just chosen. */
  SetSavedRun({ chapterID, dailyChallengeID, _day, manList }: SavedRun, startChosenRun: () => void) {
    this.startChosenRun = startChosenRun;
    this.chapterID = chapterID;
    this.dailyChallengeID = dailyChallengeID;
    this.day = NumConvert.Decode_Num(_day);
    this.v = manList.filter(({ isDead, isAdventure }) => !isDead || isAdventure).length;
    this.SetLoadInfo();
  }
  SetLoadInfo() {
    const { view, chapterID, dailyChallengeID } = this;
    if (!view) return;
    const scene = tables().mapScenes.GetByChapter(chapterID);
    const challenge = dailyChallengeID ? tables().dailyChallenge.GetByKey(dailyChallengeID) : null;
    for (const button of [view.m_btn_load, view.m_btn_new]) showRunCost(button);
    const isFlight = chapterID === Chapter.space;
    view.m_stay.text = isFlight ? "已经飞了" : "已经住了";
    view.m_present.text = isFlight ? "船上还有" : "还住着";
    view.m_btn_load.m_words.text = isFlight ? "接着飞" : "接着住";
    view.m_text_day.text = `${this.day}天`;
    view.m_text_man.text = `${this.v}人`;
    view.m_loss.text = this.day >= LOSS_WARNING_DAYS ? `换了新的一批，这${this.day}天就到此为止` : "";
    view.m_photo.m_view.m_picture.url = ResPath.GetToolkit_Icon(scene?.Icon ?? "");
    view.m_photo.m_text_lv.text = (challenge ?? scene)?.Name ?? "";
  }

  /** Items in the safe box of the saved run are handed over first. The save itself is overwritten when the new run begins. */
  private giveUpSavedRun() {
    const discard = () => {
      player().EmptySavedSafeBox();
      this.Hide();
      this.startChosenRun();
    };
    const saved = player().GetGameSaved();
    const itemIds = saved?.safeBox.map(({ id }) => id) ?? [];
    if (!saved || itemIds.length === 0) return discard();
    const days = NumConvert.Decode_Num(saved._day);
    openScreen(
      "InGameSpoilsTransferUI",
      "Init",
      RunHelper.GetSpoilsData(),
      itemIds,
      days,
      false,
      discard,
      this.chapterID,
    );
  }
}
