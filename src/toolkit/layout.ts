/** Keeps parts of a screen where they belong when their parent or a sibling changes. */
import type { ChildFile, Look } from "./format";
import type { Area, Widget } from "./Widget";

/** A place that was made for a parent, in one that is larger by so much. */
export function stay<L extends Look>(
  look: L,
  keep: ChildFile["keep"] = [],
  anchor: Widget["anchor"],
  more: Grown,
): L {
  const along = (start: boolean, middle: boolean, end: boolean, anchor: number) =>
    start && end ? { moves: anchor, grows: 1 } : { moves: end ? 1 : middle ? 0.5 : 0, grows: 0 };
  const keeps = (side: (typeof keep)[number]) => keep.includes(side);
  const across = along(keeps("left"), keeps("center"), keeps("right"), anchor[0]);
  const down = along(keeps("top"), keeps("middle"), keeps("bottom"), anchor[1]);
  const place = { ...look };
  if (place.x !== undefined) place.x += more.width * across.moves;
  if (place.y !== undefined) place.y += more.height * down.moves;
  if (place.width !== undefined) place.width += more.width * across.grows;
  if (place.height !== undefined) place.height += more.height * down.grows;
  return place;
}
export interface Grown {
  width: number;
  height: number;
}

/** From now on the widget goes along with its sibling. */
export function follow(widget: Widget, leader: Widget) {
  const [own, other] = [widget.area, leader.area];
  const [across, otherAcross] = [span(own.left, own.width), span(other.left, other.width)];
  const [down, otherDown] = [span(own.top, own.height), span(other.top, other.height)];
  // What lies all round the sibling grows with it.
  const grows = holds(across, otherAcross) && holds(down, otherDown) ? 1 : 0;
  const [x, y] = grows ? widget.anchor : [side(across, otherAcross), side(down, otherDown)];
  const go = (before: Area, now: Area) => {
    const [width, height] = [now.width - before.width, now.height - before.height];
    widget.setSize(widget.width + width * grows, widget.height + height * grows);
    widget.setPlace(
      widget.x + now.left - before.left + width * x,
      widget.y + now.top - before.top + height * y,
    );
  };
  leader.followers = [...leader.followers, go];
}

interface Span {
  start: number;
  end: number;
}
const span = (start: number, size: number): Span => ({ start, end: start + size });
const holds = (outer: Span, inner: Span) => outer.start <= inner.start && outer.end >= inner.end;
/** Which part of the other it keeps its distance to: 0 its start, 1 its end. */
const side = (own: Span, other: Span) => {
  if (holds(own, other)) return 0.5;
  return own.end >= other.end ? 1 : own.start <= other.start ? 0 : 0.5;
};
