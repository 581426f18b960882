/** Background of events: the evening light around them, and the words that begin a run. */
import { component, pages, picture, text, track, transition } from "../author";
import { board, pill, white } from "../kit";

/** Only tints the scene behind it, where the survivors stand. */
export const BgUIComponent = component("BgUI", [720, 1280], {
  m_Type: pages("Normal", "Start", "Outing"),
  m_bg: picture("evening", [0, 0, 720, 1280])
    .on("m_Type", { Start: { alpha: 0.25 }, Outing: { url: "edges" } })
    .keep("left", "right", "top", "bottom"),
});

export const GameStartUIComponent = component("GameStartUI", [720, 1280], {
  m_n0: board("今天也没船", [232, 84, 380]),
  // Dark strip behind the words, because each island has another sky.
  m_strip: pill([188, 172, 468, 54]),
  m_info: text("", [122, 172, 600, 50], white(34)),
  m_t0: transition(
    track("m_n0", "y", [0, -260, "back"], [0.5, 0], [4.6, 0, "in"], [5, -260]),
    ...["m_strip", "m_info"].map((name) =>
      track(name, "alpha", [0, 0], [0.5, 0], [0.9, 1], [4.5, 1], [4.8, 0]),
    ),
  ),
});
