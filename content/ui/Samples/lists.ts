/** Sample page: lists, whose number of items code sets, and which are scrolled with a finger. */
import { button, component, list, picture, text } from "../author";
import * as kit from "../kit";
import { sample } from "./sample";

const Row = button("SampleRow", [576, 92], {
  m_button: kit.buttonStates(),
  m_bg: kit.row([0, 0, 576, 92]),
  m_icon: picture("coconut", [16, 12, 68, 68]),
  m_title: text("椰子", [104, 0, 300, 92], { ...kit.plain(32), align: "left" }),
  m_price: text("x3", [420, 0, 130, 92], { ...kit.plain(32, kit.textColours.name), align: "right" }),
});
const Page = component("SamplePage", [600, 200], {
  m_bg: kit.sheet([8, 4, 584, 188]),
  m_text: kit.lines("一次翻一页", [8, 4, 584, 180], { align: "center", valign: "middle" }),
});
const Cell = component("SampleCell", [89, 89], {
  m_tile: kit.tile([0, 0]),
  m_icon: picture("coin", [12, 12, 64, 64]),
});

export const SampleLists = sample("SampleLists", "列表", "#b5805a", {
  m_panel: kit.panel([24, 178, 672, 1040]),
  m_rowsName: kit.heading("往下滚", [60, 206, 600, 50], 32),
  m_rows: list(Row, [72, 262, 576, 380], { flow: "down", gap: [0, 12], scroll: "down" }),
  m_pagesName: kit.heading("翻页", [60, 664, 600, 50], 32),
  m_pages: list(Page, [60, 718, 600, 200], { flow: "right", scroll: "right", page: 600 }),
  m_cellsName: kit.heading("排满一行，再起一行", [60, 940, 600, 50], 32),
  m_cells: list(Cell, [72, 996, 576, 190], { flow: "rows", gap: [8, 8] }),
});
