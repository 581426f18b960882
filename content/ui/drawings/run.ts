/**
 * Pictures of the running game's obstacles. They are part of the package, so that they are there when the run begins.
 */
import { obstacles } from "../../art/run/obstacles";
import { at } from "../../art/shapes";
import { drawing } from "../drawing";

/** All obstacles have the same size, and stand 10 px above the lower edge. */
const standing = (picture: string) => drawing(at(70, 130, 1, 0, picture), [140, 140]);

export const run = {
  Run_tree: standing(obstacles.tree),
  Run_wetFloor: standing(obstacles.wetFloor),
  Run_luggage: standing(obstacles.luggage),
  Run_queue: standing(obstacles.queue),
};
