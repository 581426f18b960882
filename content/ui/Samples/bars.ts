/** Sample page: progress bars, whose value code sets, and pictures that are shown in part. */
import { loop, type Members, picture, track } from "../author";
import * as kit from "../kit";
import { sample } from "./sample";

const bars: Members = {};
for (const [i, colour] of (["green", "red", "orange", "blue", "yellow"] as const).entries())
  bars[`m_${colour}`] = kit.bar(colour, [110, 230 + i * 64, 500, 44]);

const share = (from: "left" | "bottom" | "clock", x: number) =>
  picture("coconut", [x, 680, 150, 150], { fill: 0.6, fillFrom: from });

export const SampleBars = sample("SampleBars", "进度", "#d88a8a", {
  m_panel: kit.panel([24, 178, 672, 400]),
  ...bars,
  m_leftName: kit.title("从左边", [60, 840, 200, 50], 30),
  m_left: share("left", 85),
  m_bottomName: kit.title("从底下", [260, 840, 200, 50], 30),
  m_bottom: share("bottom", 285),
  m_clockName: kit.title("像钟一样", [460, 840, 200, 50], 30),
  m_clock: share("clock", 485),
  m_cooling: loop(track("m_clock", "fill", [0, 1, "straight"], [5, 0])),
});
