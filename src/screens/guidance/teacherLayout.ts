/**
 * Finds places for the teacher, her speech bubble and the tapping hand around a marked widget. It tries many layouts, and takes
 * the one with the least cost.
 */
import type { Area } from "../../toolkit/Widget";

interface Size {
  width: number;
  height: number;
}
interface Place {
  x: number;
  y: number;
}
/** What the layout depends on. */
interface Task {
  /** The area inside the pen's outline. */
  mark: Area;
  /** Size of the speech bubble. */
  words: Size;
  screen: Size;
  /** Areas that the teacher speaks of, up to two, the more important one first. */
  about: readonly Area[];
  /** Scale of the teacher. */
  scale?: number;
}

interface Teacher {
  /** The teacher stands above the mark, with her pen down. */
  isAbove: boolean;
  /** She stands at the left of the mark. Teacher and hand are mirrored then; the speech bubble isn't. */
  isMirrored: boolean;
  /** Area of her picture. */
  teacher: Area;
  /** The teacher without her pen. */
  body: Area;
  /** Middle of the top of her head. */
  head: Place;
  nib: Place;
  /** Top of a speech bubble beside her. */
  aside: number;
}
interface Bubble {
  words: Area;
  /** The speech bubble is beside the teacher, not above her head. */
  isAside: boolean;
}
interface Hand {
  /** Point that the finger taps, and the degrees by which the hand is turned. */
  finger: Place & { turn: number };
  hand: Area;
  /** The finger taps the end of the mark, not the space beside it. */
  isOnMark: boolean;
}
type Layout = Teacher & Bubble & Hand;

/**
 * The teacher's pictures below and above the mark: size, nib of her pen, middle of the top of her head, and top of a speech bubble
 * beside her, which leaves the pen free.
 */
const below = { width: 384, height: 456, nib: { x: 11, y: 47 }, head: { x: 226, y: 9 }, aside: 280 };
const above = { width: 432, height: 500, nib: { x: 7, y: 491 }, head: { x: 274, y: 9 }, aside: 90 };
/** The teacher without her pen, from the top of her head. */
const BODY = { width: 220, height: 425 };
/** The hand when it points up or down, and when it is turned to the side. */
const HAND = { width: 80, height: 150 };
const TURNED_HAND = { width: 100, height: 90 };

/** px that stay free at the sides, and at the top, where the counters are. The teacher's hair may reach up between these. */
const SIDE_MARGIN = 20;
const TOP_MARGIN = 128;
const MIN_HEAD_Y = 60;
/** px from the teacher's head up to the speech bubble; the bubble's tip is between them. */
const BUBBLE_GAP = 40;
/** px from the mark and from the pen to the finger. */
const MARK_TO_FINGER = 34;
const PEN_TO_FINGER = 66;
/** A finger on the mark is so far from its end: a share of the mark's width, which leaves short words free, or at most these px. */
const END_TO_FINGER = { share: 0.15, max: 90 };
/** A mark that is wider than this has texts above and below it, which a hand beside it would cover. */
const WIDE_MARK = 560;

/** Cost of each px² of the mark that is covered, of parts that lie over each other, and of those outside the screen. */
const FAULT_COST = 100;
/** Cost of each covered px² of the areas that the teacher speaks of. */
const ABOUT_COSTS = [10, 3];
/** Cost of each px from the pen to the mark. */
const DISTANCE_COST = 100;
/** Costs of what is only less usual. */
const OTHER_SIDE_COST = 30_000;
const OTHER_HAND_COST = 20_000;
const ASIDE_COST = 10_000;

export function layOutTeacher(task: Task): Layout {
  const layouts = teachers(task).flatMap((teacher) =>
    bubbles(teacher, task).flatMap((bubble) =>
      hands(teacher, task).map((hand) => ({ ...teacher, ...bubble, ...hand })),
    ),
  );
  const costs = layouts.map((layout) => costOf(layout, task));
  return layouts[costs.indexOf(Math.min(...costs))];
}

function costOf({ body, nib, words, hand, ...layout }: Layout, { mark, screen, about }: Task) {
  const covering = layout.isOnMark ? [body, words] : [body, words, hand];
  const covered = (area: Area) => sum(covering.map((part) => overlap(part, area)));
  const faults = [
    covered(mark),
    overlap(body, words),
    overlap(hand, words),
    outside(body, MIN_HEAD_Y, screen),
    outside(words, TOP_MARGIN, screen),
    outside(hand, 0, screen),
  ];
  const isLow = mark.top + mark.height / 2 >= screen.height / 2;
  const isRight = mark.left + mark.width / 2 > screen.width / 2;
  const target = penTarget(layout, mark);
  const cost = sum([
    FAULT_COST * sum(faults),
    ...about.map((area, i) => ABOUT_COSTS[i] * covered(area)),
    DISTANCE_COST * (Math.abs(nib.x - target.x) + Math.abs(nib.y - target.y)),
    layout.isAbove === isLow ? 0 : OTHER_SIDE_COST,
    layout.isMirrored === isRight ? 0 : OTHER_SIDE_COST,
    layout.isOnMark === mark.width > WIDE_MARK ? 0 : OTHER_HAND_COST,
    layout.isAside ? ASIDE_COST : 0,
  ]);
  return Math.round(cost); // of equally good layouts the first one is taken, whatever the last decimals are
}

// ---------- what is tried ----------

/** The corner of an area at which a teacher on that side of it points. */
const penTarget = (
  { isAbove, isMirrored }: Pick<Teacher, "isAbove" | "isMirrored">,
  { left, top, width, height }: Area,
) => ({ x: isMirrored ? left : left + width, y: isAbove ? top : top + height });

/** The teacher on each side, with her pen at the mark or at what she speaks of, and as far aside as there is room. */
function teachers({ mark, words, screen, about, scale = 1 }: Task): Teacher[] {
  const sides = [false, true].flatMap((isAbove) =>
    [false, true].map((isMirrored) => ({ isAbove, isMirrored })),
  );
  return sides.flatMap((side) => {
    const { width, height, nib, head, aside } = pictureOf(side.isAbove, scale);
    const inPicture = ({ x, y }: Place) => ({ x: side.isMirrored ? width - x : x, y });
    const [min, max] = [SIDE_MARGIN / 2, screen.width - SIDE_MARGIN / 2 - width];
    const besideMark = clamp(penTarget(side, mark).x - inPicture(nib).x, min, max);
    // Below the mark there may be no room for her hair beside it, or for her words above her.
    const offsets = side.isAbove ? [-nib.y] : [-nib.y, 0, BUBBLE_GAP + words.height];
    const ys = [mark, ...about].flatMap((area) => offsets.map((offset) => penTarget(side, area).y + offset));
    return ys.flatMap((wanted) =>
      [besideMark, side.isMirrored ? min : max].map((x) => {
        const y = clamp(wanted, MIN_HEAD_Y - head.y, screen.height - height);
        const at = (point: Place) => ({ x: x + inPicture(point).x, y: y + point.y });
        const [bodyWidth, bodyHeight] = [BODY.width * scale, BODY.height * scale];
        return {
          ...side,
          teacher: { left: x, top: y, width, height },
          body: { left: at(head).x - bodyWidth / 2, top: at(head).y, width: bodyWidth, height: bodyHeight },
          head: at(head),
          nib: at(nib),
          aside: y + aside,
        };
      }),
    );
  });
}

function pictureOf(isAbove: boolean, scale: number) {
  const { width, height, nib, head, aside } = isAbove ? above : below;
  const at = ({ x, y }: Place) => ({ x: x * scale, y: y * scale });
  return { width: width * scale, height: height * scale, nib: at(nib), head: at(head), aside: aside * scale };
}

/** The speech bubble above the teacher's head, and beside her. */
function bubbles({ isMirrored, aside, head }: Teacher, { words, screen }: Task): Bubble[] {
  const [min, max] = [SIDE_MARGIN, screen.width - SIDE_MARGIN - words.width];
  const centred = clamp(head.x - words.width / 2, min, max);
  return [
    { isAside: false, words: { left: centred, top: head.y - BUBBLE_GAP - words.height, ...words } },
    { isAside: true, words: { left: isMirrored ? max : min, top: aside, ...words } },
  ];
}

/** The hand below the mark, above it, and on its end. */
function hands({ isMirrored, nib }: Teacher, { mark, screen }: Task): Hand[] {
  const side = isMirrored ? -1 : 1;
  const [middle, besidePen] = [mark.left + mark.width / 2, nib.x - side * PEN_TO_FINGER];
  const margin = SIDE_MARGIN + HAND.width / 2;
  const x = clamp(
    isMirrored ? Math.max(middle, besidePen) : Math.min(middle, besidePen),
    margin,
    screen.width - margin,
  );
  const left = x - HAND.width / 2;
  const belowMark = mark.top + mark.height + MARK_TO_FINGER;
  const aboveMark = mark.top - MARK_TO_FINGER;
  const fromEnd = Math.min(END_TO_FINGER.max, END_TO_FINGER.share * mark.width);
  const end = {
    x: isMirrored ? mark.left + fromEnd : mark.left + mark.width - fromEnd,
    y: mark.top + mark.height / 2,
  };
  return [
    {
      finger: { x, y: belowMark, turn: -8 * side },
      hand: { left, top: belowMark, ...HAND },
      isOnMark: false,
    },
    {
      finger: { x, y: aboveMark, turn: 188 * side },
      hand: { left, top: aboveMark - HAND.height, ...HAND },
      isOnMark: false,
    },
    {
      finger: { ...end, turn: -50 * side },
      hand: { left: isMirrored ? end.x - TURNED_HAND.width : end.x, top: end.y, ...TURNED_HAND },
      isOnMark: true,
    },
  ];
}

// ---------- areas ----------

const sum = (numbers: readonly number[]) => numbers.reduce((sum, one) => sum + one, 0);
const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max));

/** px² that two areas have in common. */
function overlap(one: Area, other: Area) {
  const width = Math.min(one.left + one.width, other.left + other.width) - Math.max(one.left, other.left);
  const height = Math.min(one.top + one.height, other.top + other.height) - Math.max(one.top, other.top);
  return Math.max(0, width) * Math.max(0, height);
}
/** px² of an area that lie outside the screen, or above `top`. */
const outside = (area: Area, top: number, { width, height }: Size) =>
  area.width * area.height - overlap(area, { left: 0, top, width, height: height - top });
