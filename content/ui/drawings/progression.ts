/** Pictures of the settings, and the stamp on past days of the sign-in screen. */
import { person } from "../../art/people";
import { box, clipped, line } from "../../art/shapes";
import { drawing, item } from "../drawing";

/** Upper half of a guest who stands behind a panel. */
const behind = (height: number, width: number, who: string) =>
  drawing(clipped(box(0, 0, width, height), who), [width, height]);

const RED = "#cf3a20";
export const progression = {
  // ---------- the settings ----------
  /** 静姨 listening to the music. */
  hush: behind(236, 220, person("Brenwick", 92, 300, 1.16, "", "", { shadow: 0 })),
  pleased: behind(
    236,
    220,
    person("Brenwick", 92, 300, 1.16, "", "happy", {
      shadow: 0,
      rig: { armL: { draw: undefined, layer: "back", swing: 14, bend: -4 } },
    }),
  ),
  radio: item("radio", 72),

  // ---------- signing in ----------
  stamp: drawing(line(box(4, 4, 112, 56, 14), 5, RED) + line(box(12, 12, 96, 40, 8), 2.5, RED), [120, 64]),
};
