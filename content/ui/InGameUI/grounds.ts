/** What lies behind the grids of a run: the evening by the fire, or space. */
import { always, component, type Members, part, picture, track } from "../author";
import { once } from "../kit/once";

/** Dusk, as high as the highest screen. */
export const Evening = component("Evening", [720, 1640], {
  m_sky: picture("duskSky", [0, 0, 720, 330]),
  m_starsLeft: picture("duskStars", [0, 14]),
  m_stars: picture("duskStars", [240, 14], { scaleX: -1 }),
  m_starsRight: picture("duskStars", [480, 14]),
  m_sea: picture("duskSea", [0, 306, 720, 40]),
  m_sand: picture("duskSand", [0, 328, 720, 1312]),
  m_beach: picture("duskBeach", [0, 1456]),
  m_glow: picture("glow", [430, 88, 420, 420], { colour: "#ffb45a", alpha: 0.75 }),
  m_palm: picture("duskPalm", [-38, 140]),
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
