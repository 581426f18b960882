/** What the settings are made of, and the stamp of days that are over. */
import { person } from "../../art/people";
import { box, clipped, line } from "../../art/shapes";
import { drawing, item } from "../drawing";

/** The upper half of somebody who stands behind a panel. */
const behind = (height: number, width: number, who: string) =>
  drawing(clipped(box(0, 0, width, height), who), [width, height]);

const RED = "#cf3a20";
export const progression = {
  // ---------- the settings ----------
  /** 静姨 hears music. */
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
