/** Frame of a sample page: background, title, and the samples. */
import { box, component, type Members } from "../author";
import { board } from "../kit";

export const sample = <M extends Members>(name: string, title: string, ground: string, members: M) =>
  component(name, [720, 1280], {
    m_ground: box(ground, [0, 0, 720, 1280]).keep("left", "right", "top", "bottom"),
    m_board: board(title, [220, 62, 280]),
    ...members,
  });
