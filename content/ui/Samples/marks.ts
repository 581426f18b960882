/** Sample page: counters, bars, switches and small marks. */
import { type Members, picture } from "../author";
import * as kit from "../kit";
import { sample } from "./sample";

/** Bars drawn half full, because nothing sets their values here. */
const bars: Members = {};
for (const [i, colour] of (["green", "red", "orange", "blue", "yellow"] as const).entries()) {
  const [x, y] = [24 + (i % 2) * 352, 256 + Math.floor(i / 2) * 46];
  bars[`m_${colour}Ground`] = picture("barGround", [x, y, 320, 36]);
  bars[`m_${colour}`] = picture(`${colour}Bar`, [x + 5, y + 5, 60 + i * 50, 26]);
}

export const SampleMarks = sample("SampleMarks", "记号", "#3f6f86", {
  m_energy: kit.counter("energy", "28/30", [24, 160, 200]),
  m_coin: kit.counter("coin", "12480", [250, 160, 200]),
  m_diamond: kit.counter("diamond", "560", [476, 160, 200]),
  ...bars,
  m_off: kit.toggle([24, 396]),
  m_on: kit.toggle([152, 396], "on"),
  m_no: kit.checkBox([290, 396]),
  m_yes: kit.checkBox([386, 396], "yes"),
  m_film: picture("film", [490, 418]),
  m_bigFilm: picture("bigFilm", [570, 402]),

  m_panel: kit.card([24, 500, 672, 150]),
  m_empty: picture("empty", [60, 559]),
  m_done: picture("done", [112, 559]),
  m_star: picture("star", [164, 543]),
  m_noStar: picture("noStar", [236, 543]),
  m_padlock: picture("padlock", [318, 533]),
  m_plus: picture("plus", [404, 558]),
  m_more: picture("more", [458, 558]),
  m_redDot: kit.redDot([544, 575]),
  m_rotate: picture("rotate", [590, 545]),

  m_rays: kit.rays([190, 900], 330),
  m_bell: picture("bell", [138, 848]),
  m_twinkle: picture("twinkle", [250, 800]),
  m_twinkle2: picture("twinkle", [96, 960, 30, 30]),
  m_coconut: kit.rollingCoconut([470, 712]),
  m_finger: kit.finger([520, 900]),
  m_crab: picture("crab", [110, 1130]),
  m_age: picture("twelvePlus", [560, 1110]),
});
