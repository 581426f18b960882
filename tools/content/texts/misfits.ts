/** Finds texts that don't fit: too wide, too high, too small, cut off, or over another one. */
import { type Area, boundingArea, intersection, type SeenText } from "./visibleTexts";

interface Misfit {
  text: string;
  path: string;
  /** The rest of the message behind `px`: "12 px too wide for its place". */
  problem: string;
  px: number;
}

/** Smallest size of letters, on a screen that is 720 px wide. */
const MIN_LETTER_PX = 22;

/** `texts` are those of one screen, back to front. */
export function findMisfits(texts: SeenText[]) {
  return texts.flatMap((text, i) =>
    [...sizeProblems(text), ...cutOffProblems(text), ...overlapProblems(text, texts.slice(0, i))]
      .filter(([px, allowed]) => px > allowed)
      .map(([px, , problem]): Misfit => {
        return { text: text.field.text, path: text.path, problem: `px ${problem}`, px: Math.ceil(px) };
      }),
  );
}

/** `allowed` are px that don't count: letters don't fill their full height, and a px more or less isn't noticed. */
type Problem = [px: number, allowed: number, problem: string];

function sizeProblems({ field, lines, scale }: SeenText): Problem[] {
  const { textHeight, width, height } = field;
  const widest = Math.max(...field.lineAreas.map((line) => line.width));
  const squeezed = Math.min(1, widest / field.textWidth);
  const smallest = Math.min(...lines.map(({ letters }) => letters)) * scale * squeezed;
  return [
    [widest - width, 2, "too wide for its place"],
    [textHeight - height, 2, "too high for its place"],
    [MIN_LETTER_PX - smallest, 0.5, `smaller than ${MIN_LETTER_PX} px`],
  ];
}

function cutOffProblems({ lines, window, ground }: SeenText): Problem[] {
  const area = boundingArea(lines.map((line) => line.area));
  const beyond = ({ left, top, right, bottom }: Area) =>
    Math.max(left - area.left, top - area.top, area.right - right, area.bottom - bottom);
  return [
    [beyond(window), 2, "cut off"],
    [ground ? beyond(ground) : 0, 2, "beyond what it stands on"],
  ];
}

function overlapProblems({ lines }: SeenText, others: SeenText[]): Problem[] {
  return others.map((other) => {
    const overlaps = lines.flatMap((line) =>
      other.lines.map((one) => {
        const { left, top, right, bottom } = intersection(line.area, one.area);
        return Math.min(right - left, bottom - top);
      }),
    );
    return [Math.max(...overlaps), 4, `over “${other.field.text.slice(0, 20)}”`];
  });
}
