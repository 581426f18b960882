/** Finds texts that don't fit where they stand: too wide, too high, too small, cut off, or over another one. */
import { type Area, common, round, type SeenText } from "./sight";

interface Misfit {
  text: string;
  path: string;
  /** With `px` in front of it: "12 px too wide for its place". */
  problem: string;
  px: number;
}

/** On a screen that is 720 px wide: nothing that is read is smaller. */
const SMALLEST = 22;

/** Of all texts of a screen, back to front. */
export function misfits(texts: SeenText[]) {
  return texts.flatMap((text, i) =>
    [...inItsPlace(text), ...onItsGround(text), ...overOthers(text, texts.slice(0, i))]
      .filter(([px, allowed]) => px > allowed)
      .map(([px, , problem]): Misfit => {
        return { text: text.field.text, path: text.path, problem: `px ${problem}`, px: Math.ceil(px) };
      }),
  );
}

/** Letters don't fill their height, and nobody sees a dot more or less. */
type Problem = [px: number, allowed: number, problem: string];

function inItsPlace({ field, lines, scale }: SeenText): Problem[] {
  const { textHeight, width, height } = field;
  const widest = Math.max(...field.lineAreas.map((line) => line.width));
  const squeezed = Math.min(1, widest / field.textWidth);
  const smallest = Math.min(...lines.map(({ letters }) => letters)) * scale * squeezed;
  return [
    [widest - width, 2, "too wide for its place"],
    [textHeight - height, 2, "too high for its place"],
    [SMALLEST - smallest, 0.5, `smaller than ${SMALLEST} px`],
  ];
}

function onItsGround({ lines, window, ground }: SeenText): Problem[] {
  const area = round(lines.map((line) => line.area));
  const beyond = ({ left, top, right, bottom }: Area) =>
    Math.max(left - area.left, top - area.top, area.right - right, area.bottom - bottom);
  return [
    [beyond(window), 2, "cut off"],
    [ground ? beyond(ground) : 0, 2, "beyond what it stands on"],
  ];
}

function overOthers({ lines }: SeenText, others: SeenText[]): Problem[] {
  return others.map((other) => {
    const overlaps = lines.flatMap((line) =>
      other.lines.map((one) => {
        const { left, top, right, bottom } = common(line.area, one.area);
        return Math.min(right - left, bottom - top);
      }),
    );
    return [Math.max(...overlaps), 4, `over “${other.field.text.slice(0, 20)}”`];
  });
}
