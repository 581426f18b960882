/** Sample page: buttons that are up, pressed and grey. */
import type { ButtonColour } from "../../art/buttons";
import type { Members } from "../author";
import * as kit from "../kit";
import { sample } from "./sample";

const colours: [ButtonColour, string][] = [
  ["green", "出发"],
  ["orange", "离开"],
  ["blue", "视频"],
  ["red", "攻击"],
  ["paper", "工具"],
];
const states = ["up", "down", "grey"];

const table: Members = {};
for (const [row, [colour, words]] of colours.entries()) {
  for (const [column, state] of states.entries()) {
    const button = kit.wordButton(colour, words, [24 + column * 230, 164 + row * 110, 212, 92]);
    button.file.look.pages = { m_button: state };
    table[`m_${colour}_${state}`] = button;
  }
}

export const SampleButtons = sample("SampleButtons", "按钮", "#e8cf9a", {
  ...table,
  m_main: kit.mainButton("打开今天", [152, 742, 416, 124]),
  m_left: kit.pageButton([24, 760], -1),
  m_right: kit.pageButton([608, 760], 1),
  m_big: kit.wordButton("green", "收下", [24, 906, 240, 118]),
  m_video: kit.videoButton("加五格", [280, 916, 196]),
  m_small: kit.wordButton("orange", "领取", [24, 1052, 120, 72]),
  m_small2: kit.wordButton("paper", "算了", [160, 1052, 120, 72]),
  m_tool: kit.toolButton("gear", "设置", [296, 1040]),
  m_tool2: kit.toolButton("coconut", "仓库", [396, 1040]),
  m_dot: kit.redDot([478, 1050]),
  m_close: kit.closeButton([24, 1148]),
  m_undo: kit.undoButton([140, 1148]),
  m_back: kit.backButton([256, 1150]),
  m_settings: kit.settingsButton([360, 1150]),
  m_round: kit.roundButton("跳", [490, 960]),
});
