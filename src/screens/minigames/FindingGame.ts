/** Base of the two games in which things are found: their settings from the run, their clock, and their end. */
import { playSound } from "../../core/audio/playSound";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ItemDataParse, type ItemDataRecord } from "../../core/toolbox/amounts";
import { RunHelper } from "../../rules/RunHelper";
import type { EventRecord } from "../../rules/state/records";
import { RunKey } from "../../rules/words";
import type { FindFaultCom, FindItemCom } from "../../ui/bindings/InGameUI";
import { MiniGame } from "./MiniGame";

/** In these last seconds the clock is red, and ticks. */
const WARNING_SECONDS = 10;
const normalColours = { text: "#b8ff0d", bar: "#7ccf5f" };
const warningColours = { text: "#ff4a12", bar: "#ff4a12" };

export abstract class FindingGame<V extends FindItemCom | FindFaultCom> extends MiniGame<V> {
  /** Items to find; one that is listed twice can be found twice. */
  protected things: ItemDataRecord[] = [];
  /** Length of the game, in seconds. */
  protected countDown = 0;
  /** Range of map numbers, from which one is drawn. */
  protected maps: [from: number, to: number] = [1, 1];
  protected abstract readonly isOver: boolean;

  /** Reads the settings from the run. Called before the screen is shown. */
  Init(event: EventRecord | null) {
    this.setEvent(event);
    const value = (key: string) => Number(RunHelper.GetSpValue(key)) || 0;
    const hiddenItems = RunHelper.GetMainCom()?.sceneCollection ?? [];
    this.things = hiddenItems.flatMap((text) => ItemDataParse([text]));
    this.countDown = value(RunKey.SceneCollection_CountDown);
    const from = value(RunKey.SceneCollection_MapStartIndex) || 1;
    this.maps = [from, Math.max(from, value(RunKey.SceneCollection_MapEndIndex))];
  }

  /** A player who leaves early gets nothing; the prizes of an earlier game are cleared. */
  override Hide() {
    if (this.isShown) {
      if (!this.isOver) this.storeReward([]);
      this.finishDeal("");
      ModuleCenter.AudioModule.PlayLastMusic();
    }
    super.Hide();
  }

  /** `ticks`: whether the last seconds can be heard. */
  protected showTime({ m_time: time }: V, seconds: number, ticks = true) {
    const left = Math.floor(seconds);
    const colours = left < WARNING_SECONDS ? warningColours : normalColours;
    time.m_share.fill = seconds / Math.max(1, this.countDown);
    const text = left < WARNING_SECONDS ? `还剩${left}` : `00:${left}`;
    if (time.m_leftTime.text === text) return;
    time.m_leftTime.text = text;
    time.m_leftTime.colour = colours.text;
    time.m_share.colour = colours.bar;
    if (!ticks || left >= WARNING_SECONDS) return;
    time.m_beat.play();
    playSound("Tick");
  }
}
