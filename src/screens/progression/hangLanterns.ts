/** Hangs lanterns on strings under a branch: as large as fits, and several on one string where it gets crowded. */
import type { TalentNodeCom } from "../../ui/bindings/InGameUI";

/** px between strings, and from one lantern down to the next on the same string. */
const [APART, BELOW] = [14, 52];
/** Its caps and its tassel take so much more than its paper. */
const [ABOVE, UNDER] = [24, 56];
/** How far strings come down before the first lantern, one after the other. */
const DROPS = [34, 0, 62, 14, 46];

type Strings = TalentNodeCom[][];
const widthOf = (strings: Strings) =>
  strings.reduce((sum, [first]) => sum + first.width, APART * (strings.length - 1));
const heightOf = (string: TalentNodeCom[]) =>
  string.reduce((sum, { height }) => sum + height, ABOVE + UNDER + BELOW * (string.length - 1));

/** The two strings that make the shortest one together. */
function shortest(strings: Strings, most: number) {
  const pairs = strings.flatMap((upper, i) =>
    strings
      .slice(i + 1)
      .filter(([first]) => first.width === upper[0].width)
      .map((lower) => ({ upper, lower, height: heightOf([...upper, ...lower]) })),
  );
  return pairs.filter(({ height }) => height <= most).sort((a, b) => a.height - b.height)[0];
}

/** They have their sizes already. Tells how large they may be drawn. */
export function hangLanterns(lanterns: TalentNodeCom[], width: number, height: number) {
  let strings = lanterns.map((one) => [one]);
  while (widthOf(strings) > width) {
    const scale = width / widthOf(strings);
    const pair = shortest(strings, height / Math.max(0.84, scale));
    if (!pair) break;
    strings = strings
      .filter((string) => string !== pair.lower)
      .map((string) => (string === pair.upper ? [...string, ...pair.lower] : string));
  }
  const scale = Math.min(1, width / widthOf(strings), height / Math.max(...strings.map(heightOf)));
  let x = (width / scale - widthOf(strings)) / 2;
  for (const [i, string] of strings.entries()) {
    const spare = Math.max(0, height / scale - heightOf(string));
    let [top, y] = [0, ABOVE + Math.min(spare, DROPS[i % DROPS.length])];
    for (const lantern of string) {
      lantern.setPlace(x, y);
      lantern.m_thread.y = top - y;
      lantern.m_thread.height = y - top - 14;
      lantern.m_tassel.visible = lantern === string.at(-1);
      top = y + lantern.height + 14;
      y += lantern.height + BELOW;
    }
    x += string[0].width + APART;
  }
  return scale;
}
