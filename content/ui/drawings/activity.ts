/** Pictures of the activity (event) screen: moving parts while the players pump air into the ship. */
import { at, cel, ellipse, line } from "../../art/shapes";
import { drawing, item } from "../drawing";

const flag = (light: string, deep: string, height: number) =>
  drawing(at(0, 0, 1, 0, cel(`M3 3h116v${height}l-58 -14l-58 14z`, light, deep, { dx: 0, dy: -6 })), [
    122,
    height + 8,
  ]);

export const activity = {
  puff: item("balloon", 56),
  flagLater: flag("#fff3dc", "#e0bd94", 58),
  flagNow: flag("#ffe27a", "#f0a32e", 70),
  /** Bulge of air that runs through the hose. */
  bulge: drawing(
    ellipse(32, 26, 28, 22, "#7fd095", 5) + line("M16 18q8 -8 18 -6", 4.5, "#ffffffb3"),
    [64, 52],
  ),
};
