/** The evening's meal: who needs what, what lies in his place, and what else there is. */
import { button, component, list, loader, pages, picture, rich } from "../author";
import { gridFrame, panel, running, wordButton } from "../kit";
import { putAside } from "./aboard";
import { GridLayer } from "./BagItem";
import { bubble } from "./itemDesk";

const [PLACE, ROW] = [160, 96];

/** Somebody's face, what he lacks, and what he gets for it. */
export const MealPlaceCom = button("MealPlace", [PLACE, ROW], {
  m_c1: pages("no", "chosen"),
  m_need: pages("Water", "Food"),
  m_chosen: picture("lit", [66, -2, 100, 100]).only("m_c1", "chosen"),
  m_well: picture("choiceWell", [76, 8, 80, 80]),
  m_thing: loader([84, 16, 64, 64]),
  m_face: loader([4, 10, 70, 70]),
  m_sign: picture("signFood", [2, 50]).on("m_need", { Water: { url: "signWater" } }),
});

const [X, Y] = [66, 930];
/** For four there is one row. */
const oneRow = (y: number) => ({ one: { y: y + ROW } });

export const MealCom = component("MealUI", [720, 1280], {
  m_rows: pages("two", "one"),
  m_bg: panel([20, 586, 680, 652])
    .on("m_rows", { one: { y: 586 + ROW, height: 652 - ROW } })
    .keep("bottom"),
  m_EventText: rich("", [50, 602, 620, 112], {
    ...running(28),
    leading: 1.32,
    align: "center",
    valign: "middle",
  })
    .on("m_rows", oneRow(602))
    .keep("bottom"),
  m_places: list(MealPlaceCom, [40, 716, 4 * PLACE, 2 * ROW], { flow: "rows" })
    .on("m_rows", oneRow(716))
    .keep("bottom"),
  m_frame: gridFrame("wood", 4, 3, [X, Y]).keep("bottom"),
  m_offered: list(GridLayer, [X, Y, 4 * 89, 3 * 89], { flow: "down" }).keep("bottom"),
  m_ServeBtn: wordButton("orange", "开饭", [460, 930, 212, 128]).keep("bottom"),
  m_CloseBtn: wordButton("paper", "先不用", [460, 1090, 212, 98]).keep("bottom"),
  m_hint: bubble("想换一样，先点人，再点东西。", [120, 512, 480, 62], 360)
    .on("m_rows", oneRow(512))
    .keep("bottom"),
  m_PutAside: putAside(),
});
