/** Pictures of the laboratory: its furniture and moving parts. */
import { rod } from "../../art/laboratory";
import { at, down, line, path } from "../../art/shapes";
import { drawing, item } from "../drawing";
import { tabEdge } from "./surfaces";

export const laboratory = {
  /** Rod that turns around its axle at 90, 150. */
  labRod: drawing(at(90, 150, 1, 0, rod), [220, 210]),
  /** Tab of a research place that isn't unlocked yet. */
  lockedTab: drawing(
    path(tabEdge, down("#8792ae", "#6d7892")) + line(tabEdge, 5),
    [100, 82],
    [30, 30, 30, 8],
  ),
  chair: item("chair", 72),
  bigChair: item("chair", 130),
  openBook: item("open-book", 56),
  /** Bonuses that videos bring. */
  Lab_Speed: item("energy", 56),
  Lab_Free: item("money-with-wings", 56),
  Lab_Both: item("rocket", 56),
};
