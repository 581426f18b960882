/** Keeps parts of a screen where they belong when their parent or a sibling changes. */
import type { ChildFile, Tall } from "./format";
import type { Area, Widget } from "./Widget";

/** px by which most phones are higher than the screens are drawn: 720 x 1558, where those have 1280. */
const TALL = 278;

/** What a widget has got since its parent is larger by so much than it was made for. */
export function added({ look, keep = [], tall = {} }: ChildFile, widget: Widget, { width, height }: Grown) {
  const usual: Required<Tall> = {
    ...{ x: 0, y: 0, width: widget.initWidth, height: widget.initHeight, scaleX: 1, scaleY: 1 },
    ...look,
  };
  // On the way to a tall phone its author says where it goes, and from there on what it keeps.
  const isLed = Object.keys(tall).length > 0;
  const share = isLed ? Math.min(1, Math.max(0, height / TALL)) : 0;
  const towards = (word: keyof Tall) => ((tall[word] ?? usual[word]) - usual[word]) * share;
  const along = (start: boolean, middle: boolean, end: boolean, anchor: number) =>
    start && end ? { moves: anchor, grows: 1 } : { moves: end ? 1 : middle ? 0.5 : 0, grows: 0 };
  const keeps = (side: (typeof keep)[number]) => keep.includes(side);
  const across = along(keeps("left"), keeps("center"), keeps("right"), widget.anchor[0]);
  const down = along(keeps("top"), keeps("middle"), keeps("bottom"), widget.anchor[1]);
  const higher = height - share * TALL;
  return {
    x: width * across.moves + towards("x"),
    y: higher * down.moves + towards("y"),
    width: width * across.grows + towards("width"),
    height: higher * down.grows + towards("height"),
    scaleX: towards("scaleX"),
    scaleY: towards("scaleY"),
  };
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
