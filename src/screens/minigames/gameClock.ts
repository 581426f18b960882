/** The clock of a mini-game: it is red and ticks in the last seconds. */
import { playSound } from "../../core/audio/playSound";
import type { MiniGameMouseCom } from "../../ui/bindings/InGameUI";

const WARNING_SECONDS = 5;

/** Shows `left` of `time` whole seconds; `text` is the time as this game writes it. */
export function showClock(
  { m_text, m_left, m_c1, m_beat }: MiniGameMouseCom["m_clock"],
  text: string,
  left: number,
  time: number,
) {
  if (text === m_text.text) return;
  m_text.text = text;
  m_left.fill = left / time;
  m_c1.page = left <= WARNING_SECONDS ? "late" : "calm";
  if (left <= 0 || left > WARNING_SECONDS) return;
  m_beat.play();
  playSound("Tick");
}
