/** Collection screen: all items of the game; those that weren't found yet are shadows. */
import type { Look } from "../../../src/toolkit/format";
import { button, component, list, loader, pages, part, picture, text } from "../author";
import { atBottom, closeButton, plain, plate, roomPicture, ropesDown, sign, tip, white } from "../kit";

const [WIDTH, HEIGHT] = [162, 162];
/** Picture sizes by item size, as in the bag. */
const sizes: Record<string, [width: number, height: number]> = {
  "1_1": [84, 84],
  "1_2": [70, 112],
  "1_3": [58, 114],
  "2_2": [116, 108],
  "2_3": [100, 114],
};
const bySize = Object.fromEntries(
  Object.entries(sizes).map(([size, [width, height]]): [string, Look] => [
    size,
    { x: (WIDTH - width) / 2, y: 72 - height / 2, width, height },
  ]),
);
export const PokedexItemCom = button("PokedexItem", [WIDTH, HEIGHT], {
  m_c_state: pages("found", "missing"),
  m_c_size: pages("1_1", "1_2", "1_3", "2_2", "2_3"),
  /** Code tints it with the colour of the quality. */
  m_qualityPic: picture("hole", [6, 4]).on("m_c_state", { missing: { colour: "#85749f" } }),
  m_iconBack: loader([39, 30, 84, 84]).on("m_c_size", bySize).only("m_c_state", "missing"),
  m_icon: loader([39, 30, 84, 84]).on("m_c_size", bySize).only("m_c_state", "found"),
});

export const PokedexTypeCom = button("PokedexType", [96, 132], {
  m_c_state: pages("no", "choose"),
  m_bg: picture("drawerShut", [0, 14]).only("m_c_state", "no"),
  m_chooseBg: picture("drawerOpen", [0, 0]).only("m_c_state", "choose"),
  m_typeIcon: loader([19, 26, 58, 58], { alpha: 0.92 }).only("m_c_state", "no"),
  m_chooseType: loader([19, 16, 58, 58]).only("m_c_state", "choose"),
});

const kinds = ["All", "Material", "Drink", "Food", "Medicine", "Item", "Weapon"] as const;
const shelf = (kind: (typeof kinds)[number]) =>
  list(PokedexItemCom, [36, 260, 4 * WIDTH, 812], {
    flow: "rows",
    scroll: "down",
    border: [0, 2, 0, 6],
  }).only("m_Type", kind);

const ProgressCom = component("PokedexProgress", [276, 112], {
  ...ropesDown([46, 218], 400),
  m_bg: sign("", [0, 0, 276, 112]),
  m_name: text("失物招领", [14, 8, 248, 58], { ...white(44), colour: "#ffe9bd" }),
  m_progressText: text("", [14, 64, 248, 38], { ...white(26), colour: "#ffd35e" }),
});

export const PokedexUIComponent = component(
  "PokedexUI",
  [720, 1280],
  {
    m_Type: pages(...kinds),
    m_office: roomPicture("CDN/Guests/LostProperty.jpg"),
    ...atBottom({
      m_All: shelf("All"),
      m_Material: shelf("Material"),
      m_Drink: shelf("Drink"),
      m_Food: shelf("Food"),
      m_Medicine: shelf("Medicine"),
      m_Item: shelf("Item"),
      m_Weapon: shelf("Weapon"),
      m_TypeList: list(PokedexTypeCom, [17, 1104, 690, 132], { flow: "right", gap: [2, 0] }),
      m_progress: part(ProgressCom, [22, 66]).tall({ x: 180, y: 130, scaleX: 1.4, scaleY: 1.4 }),
      m_tip: tip(552, 108),
      m_bubble: plate([432, 56, 180, 52]),
      m_wanted: text("找一条船。", [436, 58, 172, 48], plain(26)),
    }),
    m_closeBtn: closeButton([618, 48]),
  },
  { solid: true },
);
