/**
 * Finds the texts that can be read on a screen, and where their letters are. Rotated things count as if they were straight.
 */
import { Component, List, Picture, ProgressBar, TextField, type Widget } from "../../../src/toolkit/widgets";

/** A rectangle in px of the screen. */
export interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
export interface SeenText {
  field: TextField;
  /** Names of the components from the screen down to the text: "Btns.Btn1.title". */
  path: string;
  /** Each line with its area, and with the height of its smallest letters. */
  lines: { area: Area; letters: number }[];
  /** Px of the screen per px of the text field. */
  scale: number;
  /** The visible area; letters outside it are cut off. */
  window: Area;
  /** Area of the paper, plate or button behind the text. */
  ground: Area | null;
}

interface Place {
  x: number;
  y: number;
  scale: [across: number, down: number];
}
function placeOf({ area, pivot, scaleX, scaleY }: Widget, { x, y, scale }: Place): Place {
  const { left, top, width, height } = area;
  return {
    x: x + (left + pivot[0] * width * (1 - scaleX)) * scale[0],
    y: y + (top + pivot[1] * height * (1 - scaleY)) * scale[1],
    scale: [scale[0] * scaleX, scale[1] * scaleY],
  };
}
const inside = ({ x, y, scale }: Place, left: number, top: number, width: number, height: number): Area => ({
  left: x + left * scale[0],
  top: y + top * scale[1],
  right: x + (left + width) * scale[0],
  bottom: y + (top + height) * scale[1],
});

export const intersection = (a: Area, b: Area): Area => ({
  left: Math.max(a.left, b.left),
  top: Math.max(a.top, b.top),
  right: Math.min(a.right, b.right),
  bottom: Math.min(a.bottom, b.bottom),
});
const isEmpty = ({ left, top, right, bottom }: Area) => right <= left || bottom <= top;
/** The smallest area that holds all of these. */
export const boundingArea = (areas: readonly Area[]): Area => ({
  left: Math.min(...areas.map(({ left }) => left)),
  top: Math.min(...areas.map(({ top }) => top)),
  right: Math.max(...areas.map(({ right }) => right)),
  bottom: Math.max(...areas.map(({ bottom }) => bottom)),
});
const holdsMiddle = (outer: Area, { left, top, right, bottom }: Area) => {
  const [x, y] = [(left + right) / 2, (top + bottom) / 2];
  return outer.left <= x && outer.right >= x && outer.top <= y && outer.bottom >= y;
};

const isSeen = ({ node }: Widget) => node.visible && node.renderable && node.alpha > 0;
/** Backgrounds of texts (papers, plates, buttons) can be stretched; pictures of things can't. */
const isBackground = (widget: Widget) =>
  widget instanceof Picture && widget.stretches && !(widget.parent instanceof ProgressBar);

const SCREEN: Area = { left: 0, top: 0, right: 720, bottom: 1280 };
/** An area without limits, for lists that can be scrolled: nothing in them counts as cut off. */
export const UNLIMITED: Area = { left: -1e5, top: -1e5, right: 1e5, bottom: 1e5 };

/** Texts from back to front, without those that something else covers. */
export function visibleTexts(screen: Component, window = SCREEN): SeenText[] {
  const found: SeenText[] = [];
  const backgrounds: Area[] = [];
  const visit = (widget: Widget, parent: Place, path: string, window: Area) => {
    if (!isSeen(widget)) return;
    const place = placeOf(widget, parent);
    const area = inside(place, 0, 0, widget.width, widget.height);
    if (widget instanceof TextField) {
      const lines = widget.lineAreas.map(({ left, top, width, height, minLetterHeight }) => ({
        area: inside(place, left, top, width, height),
        letters: minLetterHeight,
      }));
      const all = boundingArea(lines.map((line) => line.area));
      if (isEmpty(intersection(all, window))) return; // it waits outside the screen until it slides in
      const ground = backgrounds.findLast((one) => holdsMiddle(one, all)) ?? null;
      found.push({ field: widget, path, lines, scale: place.scale[0], window, ground });
    } else if (isBackground(widget)) {
      backgrounds.push(area);
      if (widget.alpha < 1) return;
      const isCovered = ({ lines }: SeenText) =>
        holdsMiddle(area, boundingArea(lines.map((line) => line.area)));
      for (const text of found.filter(isCovered)) found.splice(found.indexOf(text), 1);
    } else if (widget instanceof Component) {
      const isScrolled = widget instanceof List && widget.touchScroll;
      const childWindow = isScrolled ? UNLIMITED : widget.clip ? intersection(window, area) : window;
      const backToFront = [...widget.children].sort((a, b) => a.order - b.order);
      for (const child of backToFront)
        visit(child, place, path ? `${path}.${child.name}` : child.name, childWindow);
    }
  };
  visit(screen, { x: 0, y: 0, scale: [1, 1] }, "", window);
  return found;
}
