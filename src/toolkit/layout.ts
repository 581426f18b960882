/** Layout rules for children of a component: what changes when their parent is resized, or when a sibling moves. */
import type { ChildFile, Tall } from "./format";
import type { Area, Widget } from "./Widget";

/** px by which most phones (720 x 1558) are higher than the size for which the screens are designed (720 x 1280). */
const TALL_PHONE_EXTRA_HEIGHT = 278;

/** Change of a child's position, size and scale if its parent is `width` and `height` larger than in its package. */
export function layoutOffset(
  { look, keep = [], tall = {} }: ChildFile,
  widget: Widget,
  { width, height }: Growth,
) {
  const authored: Required<Tall> = {
    ...{ x: 0, y: 0, width: widget.initWidth, height: widget.initHeight, scaleX: 1, scaleY: 1 },
    ...look,
  };
  // Up to the height of a tall phone the layout `tall` is blended in. Height beyond that is distributed as `keep` says.
  const hasTallLayout = Object.keys(tall).length > 0;
  const tallness = hasTallLayout ? Math.min(1, Math.max(0, height / TALL_PHONE_EXTRA_HEIGHT)) : 0;
  const tallOffset = (key: keyof Tall) => ((tall[key] ?? authored[key]) - authored[key]) * tallness;
  const edgeOffset = (start: boolean, middle: boolean, end: boolean, anchor: number) =>
    start && end ? { moves: anchor, grows: 1 } : { moves: end ? 1 : middle ? 0.5 : 0, grows: 0 };
  const keeps = (side: (typeof keep)[number]) => keep.includes(side);
  const across = edgeOffset(keeps("left"), keeps("center"), keeps("right"), widget.anchor[0]);
  const down = edgeOffset(keeps("top"), keeps("middle"), keeps("bottom"), widget.anchor[1]);
  const extraHeight = height - tallness * TALL_PHONE_EXTRA_HEIGHT;
  return {
    x: width * across.moves + tallOffset("x"),
    y: extraHeight * down.moves + tallOffset("y"),
    width: width * across.grows + tallOffset("width"),
    height: extraHeight * down.grows + tallOffset("height"),
    scaleX: tallOffset("scaleX"),
    scaleY: tallOffset("scaleY"),
  };
}
/** How much larger a component is than in its package. */
export interface Growth {
  width: number;
  height: number;
}

/** From now on moves the widget whenever its sibling moves or is resized. */
export function followSibling(widget: Widget, sibling: Widget) {
  const [own, other] = [widget.area, sibling.area];
  const [across, otherAcross] = [span(own.left, own.width), span(other.left, other.width)];
  const [down, otherDown] = [span(own.top, own.height), span(other.top, other.height)];
  // A widget that encloses its sibling, such as a background, also grows with it.
  const grows = contains(across, otherAcross) && contains(down, otherDown) ? 1 : 0;
  const [x, y] = grows ? widget.anchor : [anchorSide(across, otherAcross), anchorSide(down, otherDown)];
  const onSiblingChange = (before: Area, now: Area) => {
    const [width, height] = [now.width - before.width, now.height - before.height];
    widget.setSize(widget.width + width * grows, widget.height + height * grows);
    widget.setPosition(
      widget.x + now.left - before.left + width * x,
      widget.y + now.top - before.top + height * y,
    );
  };
  sibling.areaListeners = [...sibling.areaListeners, onSiblingChange];
}

interface Span {
  start: number;
  end: number;
}
const span = (start: number, size: number): Span => ({ start, end: start + size });
const contains = (outer: Span, inner: Span) => outer.start <= inner.start && outer.end >= inner.end;
/** The side of the other widget to which the distance is kept: 0 its start, 0.5 its middle, 1 its end. */
const anchorSide = (own: Span, other: Span) => {
  if (contains(own, other)) return 0.5;
  return own.end >= other.end ? 1 : own.start <= other.start ? 0 : 0.5;
};
