/** Hat screen: a guest on a turning stage, and a rack with his hats. */
import { button, component, list, loader, pages, part, picture, text, track, transition } from "../author";
import { atBottom, backButton, bodyText, pageButton, panel, plain, redDot, roomPicture, title } from "../kit";
import { GuestPlace } from "./HeroInfo";
import { canopy } from "./storeRoom";

/** Colours of the pegs by quality, light enough for the dark letters on them. */
const pegs = ["#fbf0d6", "#dff3c4", "#c3e6f8", "#e2cdf6", "#ffd7b0", "#ffc6bc"];

export const SkinItemCom = button("SkinItem", [126, 206], {
  m_selected: pages("0", "1"),
  m_Type: pages("None", "Random", "Skin"),
  m_Quality: pages("0", "1", "2", "3", "4", "5"),
  m_light: picture("hatPeg", [0, 2, 126, 200], { colour: "#ffdf4a" }).only("m_selected", "1"),
  m_peg: picture("hatPeg", [11, 13, 104, 178]).on(
    "m_Quality",
    Object.fromEntries(pegs.map((colour, i) => [`${i}`, { colour }])),
  ),
  m_none: picture("noHat", [19, 44, 88, 72]).only("m_Type", "None"),
  m_any: picture("anyHat", [27, 42, 72, 72]).only("m_Type", "Random"),
  m_icon: loader([17, 24, 92, 108]).only("m_Type", "Skin"),
  m_title: text("", [17, 142, 92, 42], plain(27)),
  m_tick: picture("tick", [88, 0]).only("m_selected", "1"),
  m_redDot: redDot([110, 16]),
});

export const SkinUIComponent = component(
  "SkinUI",
  [720, 1280],
  {
    m_room: roomPicture("CDN/Guests/DressingRoom.jpg"),
    m_roof: canopy(),
    ...atBottom({
      m_heroPic: part(GuestPlace, [352, 762]),
      m_name: title("", [220, 800, 280, 52], 38),
      m_PrevBtn: pageButton([2, 556], -1),
      m_NextBtn: pageButton([630, 556], 1),
      /** Another guest has a new hat. */
      m_heroRedDot: redDot([700, 570]),
      m_rack: panel([16, 872, 688, 366]),
      m_rail: picture("hatRail", [36, 898]),
      m_List: list(SkinItemCom, [32, 926, 656, 210], {
        flow: "right",
        gap: [2, 0],
        border: [6, 2, 6, 0],
        scroll: "right",
      }),
      m_info: text("", [44, 1146, 632, 66], {
        ...bodyText(30),
        align: "center",
        valign: "middle",
        lines: "shrink",
      }),
    }),
    m_closeBtn: backButton([620, 51]),
    m_turns: transition(
      track("m_heroPic", "scaleX", [0, 0, "back"], [0.36, 1]),
      track("m_heroPic", "y", [0, -20, "out"], [0.3, 0]),
    ),
  },
  { solid: true },
);
