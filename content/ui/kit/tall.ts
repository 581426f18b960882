/**
 * How screens, which are drawn for 720 x 1280, fill a taller phone. Nothing is scaled as a whole: grounds reach to all
 * edges (`fill`), what one reads at the top stays there, and what one works with hangs on the lower edge (`atBottom`).
 * Windows that lie over something else keep to the middle (`inMiddle`). Pictures take what lies between, see `Child.tall`.
 */
import type { ChildFile, Look } from "../../../src/toolkit/format";
import { ROOM } from "../../art/scenery";
import { Child, loader, type Members } from "../author";

/** But for what says another thing or goes with a sibling. */
const keeping =
  (...sides: NonNullable<ChildFile["keep"]>) =>
  <M extends Members>(members: M) => {
    for (const member of Object.values(members))
      if (member instanceof Child && !member.file.keep && !member.file.with) member.keep(...sides);
    return members;
  };
export const atBottom = keeping("center", "bottom");
export const inMiddle = keeping("center", "middle");

/** A picture of a room stands on the lower edge, with all that is in it, and goes on upwards. */
export const room = (url: string, look: Look = {}) =>
  loader([ROOM.left, ROOM.top, ROOM.width, ROOM.height], { url, fit: "stretch", ...look }).keep("bottom");

export const fill = <W>(ground: Child<W>) => ground.keep("left", "right", "top", "bottom");
