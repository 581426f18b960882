/** A run isn't over: it goes on, or makes way for the one that the player has just chosen. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { NumConvert } from "../../core/numbers/NumConvert";
import { ResPath } from "../../core/res/ResPath";
import type { SavedRun } from "../../data/save/RunSave";
import { player, tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { Chapter } from "../../rules/run/chapters";
import { ContinueGameUIComponent } from "../../ui/bindings/InGameUI";
import { open } from "../../ui/helper/open";
import { Screen } from "../../ui/view/Screen";
import { SceneFlow } from "../../world/scenes/SceneFlow";

/** Days that one would miss. */
const LONG = 10;

export class ContinueGameUI extends Screen<ContinueGameUIComponent> {
  static override UIName = "ContinueGameUI";
  protected readonly Binding = ContinueGameUIComponent;
  private begin = () => {};
  // Of the saved run.
  chapterID = "";
  dailyChallengeID = "";
  day = 0;
  /** Who lives. */
  v = 0;

  protected override wire(view: ContinueGameUIComponent) {
    view.m_btn_load.onClick(() => {
      if (!SceneFlow.ContinueSavedGame()) return this.stay(); // it was ended in another window
      this.Hide();
      this.ShowUI("TopBarUI"); // a day needs its messages
    });
    view.m_btn_new.onClick(() => this.beginAnew());
    view.m_closeBtn.onClick(() => this.stay());
  }

  private stay() {
    this.Hide();
    this.ShowUI("CoverUI");
    ModuleCenter.AudioModule.PlayMusicAgain(); // whoever wanted to leave had stopped it
  }

  /** `begin` starts the run that was chosen. */
  SetSavedRun({ chapterID, dailyChallengeID, _day, manList }: SavedRun, begin: () => void) {
    this.begin = begin;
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
    for (const button of [view.m_btn_load, view.m_btn_new])
      button.title = `X${tables().gameRule.GetEnergyCost()}`;
    const isFlight = chapterID === Chapter.space;
    view.m_stay.text = isFlight ? "已经飞了" : "已经住了";
    view.m_present.text = isFlight ? "船上还有" : "还住着";
    view.m_btn_load.m_words.text = isFlight ? "接着飞" : "接着住";
    view.m_text_day.text = `${this.day}天`;
    view.m_text_man.text = `${this.v}人`;
    view.m_loss.text = this.day >= LONG ? `换了新的一批，这${this.day}天就到此为止` : "";
    view.m_photo.m_view.m_picture.url = ResPath.GetToolkit_Icon(scene?.Icon ?? "");
    view.m_photo.m_text_lv.text = (challenge ?? scene)?.Name ?? "";
  }

  /** What lay in the safe box of the old run comes home first; the run itself makes way when the new one begins. */
  private beginAnew() {
    const discard = () => {
      player().EmptySavedSafeBox();
      this.Hide();
      this.begin();
    };
    const saved = player().GetGameSaved();
    const things = saved?.safeBox.map(({ id }) => id) ?? [];
    if (!saved || things.length === 0) return discard();
    const days = NumConvert.Decode_Num(saved._day);
    open(
      "InGameSpoilsTransferUI",
      "Init",
      RunHelper.GetSpoilsData(),
      things,
      days,
      false,
      discard,
      this.chapterID,
    );
  }
}
