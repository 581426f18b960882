/** The clock of a small game: red in the last seconds, each of which is heard. */
import { play } from "../../core/audio/play";
import type { MiniGameMouseCom } from "../../ui/bindings/InGameUI";

/** Seconds. */
const LATE = 5;

/** `left` whole seconds of `time`, as the game writes them. */
export function showClock(
  { m_text, m_left, m_c1, m_beat }: MiniGameMouseCom["m_clock"],
  text: string,
  left: number,
  time: number,
) {
  if (text === m_text.text) return;
  m_text.text = text;
  m_left.fill = left / time;
  m_c1.page = left <= LATE ? "late" : "calm";
  if (left <= 0 || left > LATE) return;
  m_beat.play();
  play("Tick");
}
