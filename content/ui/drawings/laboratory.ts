/** What stands and moves in the laboratory. */
import { rod } from "../../art/laboratory";
import { at, down, line, path } from "../../art/shapes";
import { drawing, item } from "../drawing";
import { tabEdge } from "./surfaces";

export const laboratory = {
  /** Its axle is at 90, 150. */
  labRod: drawing(at(90, 150, 1, 0, rod), [220, 210]),
  /** Of a place that nobody has paid for yet. */
  lockedTab: drawing(
    path(tabEdge, down("#8792ae", "#6d7892")) + line(tabEdge, 5),
    [100, 82],
    [30, 30, 30, 8],
  ),
  chair: item("chair", 72),
  bigChair: item("chair", 130),
  openBook: item("open-book", 56),
  /** What videos bring. */
  Lab_Speed: item("energy", 56),
  Lab_Free: item("money-with-wings", 56),
  Lab_Both: item("rocket", 56),
};
