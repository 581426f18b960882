/** Hats. */
import type { SkinRow } from "../../src/data/tables/rows";

/** Shown, x, y, degrees, scale: as it is worn every day, ill, and mad. */
const worn = JSON.stringify([
  [1, 0, 0, 0, 1],
  [1, 0, 4, -8, 1],
  [1, 0, 0, 180, 1],
]);

export const SkinData: SkinRow[] = [
  {
    ID: "Chuichui_SpringFestival",
    Name: "开门红",
    Hero: "Chuichui",
    Part: "Hat",
    Quality: 4,
    Weight: 0, // only a task gives it
    Info: "红色的安全帽，限载一个好兆头。",
    Res: "Chuichui_SpringFestival",
    Args: worn,
  },
];
