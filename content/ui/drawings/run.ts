/** What lies in the way of who runs: it must be there as soon as the run begins. */
import { obstacles } from "../../art/run/obstacles";
import { at } from "../../art/shapes";
import { drawing } from "../drawing";

/** All are equally large, and stand 10 px above the lower edge. */
const standing = (picture: string) => drawing(at(70, 130, 1, 0, picture), [140, 140]);

export const run = {
  Run_tree: standing(obstacles.tree),
  Run_wetFloor: standing(obstacles.wetFloor),
  Run_luggage: standing(obstacles.luggage),
  Run_queue: standing(obstacles.queue),
};
