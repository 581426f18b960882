/** What both games of finding share: what the run says of them, their stopwatch, and how they end. */
import { play } from "../../core/audio/play";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ItemDataParse, type ItemDataRecord } from "../../core/toolbox/amounts";
import { RunHelper } from "../../rules/RunHelper";
import type { EventRecord } from "../../rules/state/records";
import { RunKey } from "../../rules/words";
import type { FindFaultCom, FindItemCom } from "../../ui/bindings/InGameUI";
import { MiniGame } from "./MiniGame";

/** Seconds from which on everybody looks at the clock. */
const LATE = 10;
const calm = { words: "#b8ff0d", share: "#7ccf5f" };
const late = { words: "#ff4a12", share: "#ff4a12" };

export abstract class Search<V extends FindItemCom | FindFaultCom> extends MiniGame<V> {
  /** One by one: what is named twice can be found twice. */
  protected things: ItemDataRecord[] = [];
  /** Seconds. */
  protected countDown = 0;
  /** Numbers of scenes, from which one is drawn. */
  protected maps: [from: number, to: number] = [1, 1];
  protected abstract readonly isOver: boolean;

  /** Comes before the screen is shown. */
  Init(event: EventRecord | null) {
    this.begin(event);
    const value = (key: string) => Number(RunHelper.GetSpValue(key)) || 0;
    const lying = RunHelper.GetMainCom()?.sceneCollection ?? [];
    this.things = lying.flatMap((text) => ItemDataParse([text]));
    this.countDown = value(RunKey.SceneCollection_CountDown);
    const from = value(RunKey.SceneCollection_MapStartIndex) || 1;
    this.maps = [from, Math.max(from, value(RunKey.SceneCollection_MapEndIndex))];
  }

  /** Who leaves in the middle has found nothing, and not what somebody found before him. */
  override Hide() {
    if (this.isShown) {
      if (!this.isOver) this.storeReward([]);
      this.finishDeal("");
      ModuleCenter.AudioModule.PlayLastMusic();
    }
    super.Hide();
  }

  /** Each of the last seconds is heard. */
  protected showTime({ m_time: time }: V, seconds: number, ticks = true) {
    const left = Math.floor(seconds);
    const colours = left < LATE ? late : calm;
    time.m_share.fill = seconds / Math.max(1, this.countDown);
    const words = left < LATE ? `还剩${left}` : `00:${left}`;
    if (time.m_leftTime.text === words) return;
    time.m_leftTime.text = words;
    time.m_leftTime.colour = colours.words;
    time.m_share.colour = colours.share;
    if (!ticks || left >= LATE) return;
    time.m_beat.play();
    play("Tick");
  }
}
