/**
 * Shared parts of screens with grids: the card of a tapped item and its tools. They are shown while the screen's
 * controller "m_Type" is on "1".
 */
import type { Look } from "../../../src/toolkit/format";
import type { ButtonColour } from "../../art/buttons";
import { button, type Child, component, list, loader, pages, part, picture, text } from "../author";
import {
  bodyText,
  buttonFace,
  buttonStates,
  byQuality,
  card,
  onFace,
  onFaceWords,
  plain,
  plate,
  textColours,
  tip,
  wordButton,
} from "../kit";
import { cachedComponent } from "../kit/componentCache";
import type { Area, Point } from "../kit/places";
import type { PictureName } from "../pictures";
import { ItemEffectCom, LitCell } from "./BagItem";

export const cardPages = () => pages("0", "1");
/** Shows the members only while an item is on the card ("1"), or only while none is ("0"). */
export function onlyWhile<M extends Record<string, Child<unknown>>>(page: "0" | "1", members: M) {
  for (const member of Object.values(members)) member.only("m_Type", page);
  return members;
}

/** Tool for the item on the card; grey while there is none. */
const tool = (colour: ButtonColour, thing: PictureName, words: string, [x, y]: Point) =>
  part(
    cachedComponent(`${colour}Tool`, (name) =>
      button(name, [116, 98], {
        m_button: buttonStates(),
        m_face: buttonFace(colour, [0, 0, 116, 98]),
        m_icon: onFace(loader([33, 6, 50, 50]), 98),
        m_title: onFaceWords("", [8, 55, 100, 30], 98, 25),
      }),
    ),
    [x, y],
    { icon: thing, text: words },
  ).on("m_Type", { "0": { grey: true } });

/** Tools for the tapped item. `discard`: icon and text of the button that throws it away. */
export const itemTools = (discard: [thing: PictureName, words: string]) => ({
  m_RotBtn: tool("blue", "turn", "转个身", [440, 1024]),
  m_DelBtn: tool("red", ...discard, [572, 1024]),
  m_CancelEditBtn: wordButton("orange", "放回去", [440, 1138, 248, 98]).only("m_Type", "1"),
});

/**
 * Tools during a run: items are thrown into the fire on an island, and out of the hatch on the spaceship, where
 * "m_Mode" is on "Space".
 */
export function itemToolsInRun() {
  const tools = itemTools(["burn", "丢火堆"]);
  tools.m_DelBtn.on("m_Mode", { Space: { icon: "adrift", text: "丢舱外" } });
  return tools;
}

const wideTool = (colour: ButtonColour, thing: PictureName, words: string, at: Point) =>
  part(
    cachedComponent(`${colour}WideTool`, (name) =>
      button(name, [212, 92], {
        m_button: buttonStates(),
        m_face: buttonFace(colour, [0, 0, 212, 92]),
        m_icon: onFace(loader([20, 15, 50, 50]), 92),
        m_title: onFaceWords("", [74, 0, 126, 80], 92, 36),
      }),
    ),
    at,
    { icon: thing, text: words },
  );
/** The tools in one row across the screen, shown only while an item is on the card. */
export const itemToolRow = (y: number) =>
  onlyWhile("1", {
    m_RotBtn: wideTool("blue", "turn", "转个身", [30, y]),
    m_DelBtn: wideTool("red", "leave", "不要了", [254, y]),
    m_CancelEditBtn: wideTool("orange", "backArrow", "放回去", [478, y]),
  });

const smallTool: Look = { scaleX: 0.78, scaleY: 0.78, pivot: [0, 0] };
/** Card of an item with its name, description and effects. */
export const itemCard = () => ({
  m_ItemCard: card([30, 1008, 394, 230]).only("m_Type", "1"),
  m_ItemShowPoint: picture("tile0", [44, 1023, 136, 200])
    .on("m_Quality", byQuality("tile"))
    .only("m_Type", "1"),
  m_EditInfo: text("", [188, 1022, 218, 44], plain(34, textColours.title)).only("m_Type", "1"),
  m_ItemInfoText: text("", [184, 1066, 228, 62], {
    ...bodyText(22),
    leading: 1.3,
    align: "center",
    valign: "middle",
  }).only("m_Type", "1"),
  m_ItemEffectList: list(ItemEffectCom, [195, 1130, 274, 124], { flow: "rows", gap: [6, 4] }, smallTool).only(
    "m_Type",
    "1",
  ),
});

/** Highlights the cells that the dragged item would take. */
export const cellHighlight = () =>
  list(LitCell, [0, 0, 89, 89], { flow: "rows" }, { touchable: false, visible: false, pivot: [0, 0] });

/** Speech bubble whose tip points down at this x of the screen. */
export const bubble = (words: string, [x, y, w, h]: Area, at: number) =>
  part(
    cachedComponent(`Bubble${words.replaceAll("\n", "")}`, (name) =>
      component(name, [w, h], {
        m_bg: plate([0, 0, w, h]),
        m_tip: tip(at - x, h),
        m_text: text(words, [16, 0, w - 32, h - 4], {
          ...bodyText(25),
          leading: 1.3,
          align: "center",
          valign: "middle",
        }),
      }),
    ),
    [x, y],
    { touchable: false },
  );
