/**
 * Layout for phones taller than the design of 720 x 1280. Nothing is scaled as a whole: backgrounds reach to all edges
 * (`fill`), headings stay at the top, controls stay at the lower edge (`atBottom`), and windows over another screen
 * stay in the middle (`inMiddle`). Pictures use the space between, see `Child.tall`.
 */
import type { ChildFile, Look } from "../../../src/toolkit/format";
import { ROOM } from "../../art/scenery";
import { Child, loader, type Members } from "../author";

/** Anchors members to these sides, except those that have an anchor of their own or move with a sibling. */
const anchored =
  (...sides: NonNullable<ChildFile["keep"]>) =>
  <M extends Members>(members: M) => {
    for (const member of Object.values(members))
      if (member instanceof Child && !member.file.keep && !member.file.with) member.keep(...sides);
    return members;
  };
export const atBottom = anchored("center", "bottom");
export const inMiddle = anchored("center", "middle");

/** Background picture of a room: it stands on the lower edge, and taller phones show more of its upper part. */
export const roomPicture = (url: string, look: Look = {}) =>
  loader([ROOM.left, ROOM.top, ROOM.width, ROOM.height], { url, fit: "stretch", ...look }).keep("bottom");

export const fill = <W>(ground: Child<W>) => ground.keep("left", "right", "top", "bottom");
