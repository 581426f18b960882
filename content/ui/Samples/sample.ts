/** One page of samples: a beach-coloured ground, a title, and what is shown on it. */
import { box, component, type Members } from "../author";
import { board } from "../kit";

export const sample = <M extends Members>(name: string, title: string, ground: string, members: M) =>
  component(name, [720, 1280], {
    m_ground: box(ground, [0, 0, 720, 1280]).keep("left", "right", "top", "bottom"),
    m_board: board(title, [220, 62, 280]),
    ...members,
  });
