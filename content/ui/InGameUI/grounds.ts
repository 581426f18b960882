/** What lies behind the grids of a run: the camp, or space. */
import { always, component, loader, type Members, part, picture, track } from "../author";
import { once } from "../kit/once";

/** An island as the world shows it, and as large; `showShore` knows which. */
export const ShoreCom = component("Shore", [760, 1680], {
  m_view: loader([0, 0, 760, 1680], { fit: "stretch" }),
});
/** `size` times as large, its upper left corner there. */
export const shore = (at: [x: number, y: number], size = 1) =>
  part(ShoreCom, at, { pivot: [0, 0], scaleX: size, scaleY: size, touchable: false });

/** So near that its signs are seen above the grids. */
export const nearShore = ([x, y]: [x: number, y: number]) => shore([x - 40, y - 650], 1.4);

/** The camp with its fire, as high as the highest screen. */
export const Camp = component("BehindGrids", [720, 1640], {
  m_shore: nearShore([0, 0]),
  m_glow: picture("glow", [430, 88, 420, 420], { colour: "#ffb45a", alpha: 0.75 }),
  m_fire: picture("bigFire", [607, 234]),
  m_flicker: always(
    track("m_glow", "scaleX", [0, 1], [0.9, 1.05], [1.5, 0.98], [2.3, 1]),
    track("m_glow", "scaleY", [0, 1], [0.9, 1.05], [1.5, 0.98], [2.3, 1]),
  ),
});

const stars = [
  [60, 120, 30],
  [210, 240, 20],
  [520, 150, 26],
  [664, 260, 34],
  [390, 90, 22],
  [110, 330, 22],
  [600, 1500, 28],
  [80, 1560, 22],
].map(([x, y, size], i) => [`m_star${i}`, picture("twinkle", [x, y, size, size])]);
/** Behind the grids while a ship flies; give it the pages of "m_Mode". */
export const onBoard = () =>
  part(
    once("OuterSpace", (name) =>
      component(name, [720, 1640], {
        m_ground: picture("outerSpace", [0, 0, 720, 1640]),
        ...(Object.fromEntries(stars) as Members),
      }),
    ),
    [0, -180],
  ).only("m_Mode", "Space");

/** On a tall phone there is ground below the grids: somebody has walked there, past two things that he didn't see. */
export const trodden = () => ({
  m_found1: picture("seaShell", [52, 1304], { turn: -14 }),
  m_steps: picture("footprints", [180, 1302]),
  m_found2: picture("lostNut", [604, 1294]),
});
