/** Where to go today: the island from above, clouds over what nobody has seen, and a card for what was tapped. */
import { areasOnChart } from "../../art/chart";
import { hotelChart } from "../../art/fullHouse/chart";
import { winterChart } from "../../art/offSeason/chart";
import { lateChart } from "../../art/postponed/chart";
import { officeChart } from "../../art/refund/chart";
import { atStart, box, button, component, loader, moves, pages, part, picture, text, track } from "../author";
import { closeButton, ink, panel, plain, ribbon, running, sign, wordButton } from "../kit";
import { inMiddle } from "./itemDesk";

export const AreaBtn = button("AreaBtn", [250, 250], {
  m_c1: pages("no", "chosen"),
  m_InfoColor: pages("InProgress", "Finish"),
  m_name: sign("", [40, 186, 170, 58]),
  m_progress: text("", [10, 246, 230, 34], plain(25, "#fff6dc")).on("m_InfoColor", {
    Finish: { colour: "#c8ff8a" },
  }),
  m_pin: picture("bigPin", [92, 0]).only("m_c1", "chosen"),
  m_cover: picture("mist", [-5, 4]),
  /** Where to go before. */
  m_way: text("", [15, 106, 220, 44], plain(30, "#3f6591")),
  /** The clouds go, for good. */
  m_Unlock: moves(
    track("m_cover", "x", [0, 0], [0.4, 0, "in"], [1.6, 90]),
    track("m_cover", "alpha", [0, 1], [0.6, 1], [1.6, 0]),
  ),
  m_landing: moves(track("m_pin", "y", [0, -90, "bounce"], [0.5, 0])),
});

/** Some islands have a map of their own. */
const onCharts = (find: (chart: typeof winterChart) => readonly [x: number, y: number]) => {
  const at = (chart: typeof winterChart) => {
    const [x, y] = find(chart);
    return { x, y };
  };
  return { Map2: at(winterChart), Map3: at(lateChart), Map4: at(hotelChart), Map5: at(officeChart) };
};

const corner = ([x, y]: readonly [number, number]) => [x - 125, y - 120] as const;
const area = (id: keyof typeof areasOnChart) =>
  part(AreaBtn, [...corner(areasOnChart[id])]).on(
    "m_island",
    onCharts(({ areas }) => corner(areas[id])),
  );
/** All islands have the same three areas; each child has the id of its own. */
export const ChartCom = component("Chart", [720, 1280], {
  m_island: pages("Map1", "Map2", "Map3", "Map4", "Map5"),
  m_ground: loader([-20, -200, 760, 1680], { url: "CDN/Map/Chart_Day.webp", fit: "stretch" }).on("m_island", {
    Map2: { url: "CDN/Map/ChartOffSeason_Day.webp" },
    Map3: { url: "CDN/Map/ChartPostponed_Day.webp" },
    Map4: { url: "CDN/Map/ChartFullHouse_Day.webp" },
    Map5: { url: "CDN/Map/ChartRefund_Day.webp" },
  }),
  /** Who goes, at the tent. */
  m_who: pages("nobody", "somebody"),
  m_plate: picture("choiceWell", [150, 560, 92, 92])
    .only("m_who", "somebody")
    .on(
      "m_island",
      onCharts(({ camp }) => camp),
    ),
  m_face: loader([160, 570, 72, 72])
    .only("m_who", "somebody")
    .on(
      "m_island",
      onCharts(({ camp: [x, y] }) => [x + 10, y + 10]),
    ),
  m_Forest: area("Forest"),
  m_Jungle: area("Jungle"),
  m_Seafront: area("Seafront"),
});

const AreaInfo = component("AreaInfo", [660, 294], {
  m_bg: panel([0, 0, 660, 294]),
  m_mapNameText: text("", [36, 26, 260, 56], { ...plain(46, ink.title), align: "left" }),
  m_levelText: text("", [300, 32, 324, 46], { ...plain(30, "#a8401a"), align: "right" }),
  m_decsText: text("", [36, 90, 588, 84], running(27)),
  m_ChooseBtn: wordButton("green", "就去这里", [190, 170, 280, 98]),
});

export const MapUIComponent = component(
  "MapUI",
  [720, 1280],
  inMiddle({
    // Until the chart is there
    m_sea: box("#4db4dd", [-20, -200, 760, 1680]),
    m_Map: part(ChartCom, [0, 0]),
    m_ribbon: ribbon("去哪儿", [240, 66, 240, 68]),
    m_CloseBtn: closeButton([612, 58]),
    m_hint: sign("点一下地图，看看那边有什么。", [98, 1036, 524, 66]),
    m_info: part(AreaInfo, [30, 944]),
    m_ChooseMap: moves(
      track("m_info", "y", [0, 60, "back"], [0.28, 0]),
      track("m_info", "alpha", [0, 0], [0.12, 1]),
    ),
    m_arriving: atStart(track("m_Map", "alpha", [0, 0], [0.2, 1])),
  }),
  { solid: true },
);
