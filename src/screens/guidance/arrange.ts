/** Finds room for 方老师, her words and the tapping hand, so that none of them covers what they are about. */
import type { Area } from "../../toolkit/Widget";

interface Size {
  width: number;
  height: number;
}
interface Place {
  x: number;
  y: number;
}
interface Arrangement {
  /** She stands above what she marks, with the pen down. */
  isAbove: boolean;
  /** All but the words is seen as in a mirror. */
  isMirrored: boolean;
  /** Upper left corners. */
  teacher: Place;
  words: Place;
  /** Where her words point from: above her head, or beside her. */
  isAside: boolean;
  /** The middle of her head. */
  head: Place;
  /** Where the finger taps, and the degrees that the hand is turned. */
  finger: Place & { turn: number };
}

/** px that stay free at the sides, and at the top, where the counters are. */
const [SIDE, TOP] = [20, 128];
/** Her hair may reach up between them. */
const HEAD = 60;
/** Her two pictures: their size, the nib, and the middle and the top of her head. */
const below = { width: 384, height: 456, nib: { x: 11, y: 47 }, head: { x: 226, y: 9 } };
const above = { width: 432, height: 500, nib: { x: 7, y: 491 }, head: { x: 274, y: 9 } };
/** Her hair begins so far to the right of the nib. */
const HAIR = 70;
/** From her head to her words, with their tip between. */
const TIP = 40;
/** From the top of her upper picture to words beside her. */
const BY_HER_MOUTH = 90;
/** How far the finger is from the mark, and how long the hand is. */
const [NEAR, HAND] = [34, 170];
/** What is so wide has texts above and below it: the hand reaches in at its end, where none are. */
const [WIDE, END, REACHING] = [560, 90, -50];

/** `mark` is what the pen goes round. */
export function arrange(mark: Area, words: Size, screen: Size): Arrangement {
  const middle = mark.left + mark.width / 2;
  if (middle <= screen.width / 2) return arrangeLeft(mark, words, screen);
  const left = screen.width - mark.left - mark.width;
  const { teacher, finger, head, ...found } = arrangeLeft({ ...mark, left }, words, screen);
  const { width } = found.isAbove ? above : below;
  return {
    ...found,
    isMirrored: true,
    teacher: { x: screen.width - teacher.x - width, y: teacher.y },
    words: { x: screen.width - found.words.x - words.width, y: found.words.y },
    head: { x: screen.width - head.x, y: head.y },
    finger: { x: screen.width - finger.x, y: finger.y, turn: -finger.turn },
  };
}

/** The mark is in the left half: she stands at its right. */
function arrangeLeft(mark: Area, words: Size, screen: Size): Arrangement {
  const [right, bottom] = [mark.left + mark.width, mark.top + mark.height];
  const fitsAbove = mark.top - above.nib.y >= HEAD;
  const fitsBelow = bottom + below.height - below.nib.y <= screen.height - SIDE;
  const isLow = mark.top + mark.height / 2 >= screen.height / 2;
  const isAbove = fitsAbove && (isLow || !fitsBelow);
  const { width, nib, head: crown } = isAbove ? above : below;

  const farthest = screen.width - SIDE / 2 - width;
  const teacher = { x: Math.min(right - nib.x, farthest), y: (isAbove ? mark.top : bottom) - nib.y };
  const isUnderIt = !isAbove && right > teacher.x + HAIR;
  if (isUnderIt) teacher.y = Math.min(bottom, screen.height - below.height);
  const over = {
    x: Math.min(screen.width - SIDE - words.width, Math.max(SIDE, teacher.x + crown.x - words.width / 2)),
    y: teacher.y + crown.y - TIP - words.height,
  };
  // A narrow mark leaves room beside it.
  if (!isAbove) over.x = Math.max(over.x, Math.min(right + SIDE, screen.width - SIDE - words.width));
  const isAside = over.y < TOP || (!isAbove && over.x < right && over.y + words.height > mark.top - TIP);
  if (isAside) teacher.x = farthest;

  const fingerX = Math.max(SIDE + 40, Math.min(mark.left + mark.width / 2, teacher.x + nib.x - 66));
  const isFromBelow = bottom + NEAR + HAND <= screen.height - SIDE;
  const reaching = { x: right - END, y: mark.top + mark.height / 2, turn: REACHING };
  const finger =
    isAbove && mark.width > WIDE
      ? reaching
      : isFromBelow
        ? { x: fingerX, y: bottom + NEAR, turn: -8 }
        : { x: fingerX, y: mark.top - NEAR, turn: 188 };
  const aside = { x: SIDE, y: isAbove ? teacher.y + BY_HER_MOUTH : finger.y + HAND + 30 };
  return {
    isAbove,
    isMirrored: false,
    teacher,
    words: isAside ? aside : over,
    isAside,
    head: { x: teacher.x + crown.x, y: teacher.y + crown.y },
    finger,
  };
}

/** px from the middle of her head to where words may begin beside it. */
const FACE = 110;
/** On a low screen there is room above what she is about if her words aren't over her, but beside her. */
function besideHer(about: Area, found: Arrangement, { width }: Size, screen: Size): Arrangement {
  const { isMirrored, teacher, head } = found;
  const y = about.top - SIDE - above.height;
  const x = isMirrored ? screen.width - SIDE - width : SIDE;
  const isClear = isMirrored ? x >= head.x + FACE : x + width <= head.x - FACE;
  if (y < HEAD || !isClear) return found;
  return {
    ...found,
    isAside: true,
    teacher: { x: teacher.x, y },
    words: { x, y: y + BY_HER_MOUTH },
    head: { x: head.x, y: y + above.head.y },
  };
}

/** Moves her and her words off what they are about, if that is more than what is marked: away from it, as far as there is room. */
export function clearOf(about: Area | null, found: Arrangement, words: Size, screen: Size): Arrangement {
  const { height } = found.isAbove ? above : below;
  const top = Math.min(found.words.y, found.teacher.y);
  const bottom = found.teacher.y + height;
  if (!about || top >= about.top + about.height || bottom <= about.top) return found;
  const down = about.top + about.height + SIDE - top;
  const up = about.top - SIDE - bottom;
  // On the other side her pen would point at nothing. Her shadow may be cut.
  const fits = found.isAbove ? top + up >= TOP : bottom + down <= screen.height + SIDE;
  if (!fits) return found.isAbove && !found.isAside ? besideHer(about, found, words, screen) : found;
  const moved = ({ x, y }: Place) => ({ x, y: y + (found.isAbove ? up : down) });
  return { ...found, teacher: moved(found.teacher), words: moved(found.words), head: moved(found.head) };
}
