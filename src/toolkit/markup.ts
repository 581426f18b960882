/**
 * The markup of texts:
 *   [color=#ffbf02]…[/color]  [size=30]…[/size]  [b]…[/b]
 *   <span style='color:#2f343e;font-size:34px;font-weight:bold'>…</span>
 *   <img src='ui://InGameUI/Coin' style='width:35px;height:35px;transform:rotate(90deg)'/>
 *   <br/>, &nbsp; and real line breaks
 * Anything else is shown as it stands. A tag that is never closed applies until the end of the text.
 */
import type { LetterStyle } from "./letters";
import type { PicturePiece, Piece } from "./lines";

const MARKUP = /\[(\/?)(color|size|b)(?:=([^\][]*))?\]|<(\/?)(span|img|br)\b([^<>]*)>|&nbsp;/gi;

/** Added to the codes of markup signs in `escapeMarkup`, which moves them to Unicode's private use area. */
const ESCAPE_OFFSET = 0xe000;
/** Escapes a text from outside, such as a player's name, so that it is shown as it stands within markup. */
export const escapeMarkup = (text: string) =>
  text.replace(/[[\]<>&\\${}#]/g, (sign) => String.fromCharCode(ESCAPE_OFFSET + sign.charCodeAt(0)));
/** Restores the signs that `escapeMarkup` has replaced, before the text is drawn. */
export const unescapeMarkup = (text: string) =>
  text.replace(/[\ue020-\ue07e]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - ESCAPE_OFFSET));

export function readMarkup(markup: string, plain: LetterStyle): Piece[] {
  const pieces: Piece[] = [];
  const open: { tag: string; style: LetterStyle }[] = [];
  let style = plain;
  const addText = (text: string) => text && pieces.push({ text: unescapeMarkup(text), style });
  let at = 0;
  for (const match of markup.matchAll(MARKUP)) {
    const [mark, endBracket, bracket, value = "", endElement, element, attributes = ""] = match;
    addText(markup.slice(at, match.index));
    at = match.index + mark.length;
    const tag = (bracket ?? element ?? "nbsp").toLowerCase();
    if (tag === "nbsp") addText("\u00a0");
    else if (tag === "br") addText("\n");
    else if (tag === "img") pieces.push(picture(attributes, style.fontSize));
    else if (!endBracket && !endElement) {
      open.push({ tag, style });
      style = { ...style, ...(bracket ? tagStyles[tag]?.(value) : spanStyle(attributes)) };
    } else if (open.some((one) => one.tag === tag)) {
      // Also closes tags inside it that were never closed.
      while (open[open.length - 1].tag !== tag) open.pop();
      style = open.pop()?.style ?? plain;
    }
  }
  addText(markup.slice(at));
  return pieces;
}

/** What a tag changes in the style of its text. An invalid value changes nothing. */
const tagStyles: Record<string, (value: string) => Partial<LetterStyle>> = {
  color: (value) => (/^#(?:[\da-f]{3}|[\da-f]{6}|[\da-f]{8})$/i.test(value) ? { colour: value } : {}),
  size: (value) =>
    Number.parseFloat(value) ? { fontSize: Math.min(120, Math.max(8, Number.parseFloat(value))) } : {},
  b: () => ({ bold: true }),
};

function spanStyle(attributes: string): Partial<LetterStyle> {
  const { color = "", "font-size": size = "", "font-weight": weight } = styleOf(attributes);
  return { ...tagStyles.color(color), ...tagStyles.size(size), ...(weight === "bold" && { bold: true }) };
}

function picture(attributes: string, size: number): PicturePiece {
  const { width = "", height = "", transform = "" } = styleOf(attributes);
  const url = /\bsrc=(['"])(.*?)\1/.exec(attributes)?.[2] ?? "";
  return {
    // Only addresses in packages, paths of the game and web addresses are allowed.
    url: /^(?:ui|https?):|^[^:]*$/.test(url) ? url : "",
    width: Number.parseFloat(width) || size,
    height: Number.parseFloat(height) || size,
    rotation: Number.parseFloat(/rotate\((.+?)deg/.exec(transform)?.[1] ?? "") || 0,
  };
}

/** The inline style's values by name. */
function styleOf(attributes: string): Record<string, string | undefined> {
  const rules = /\bstyle=(['"])(.*?)\1/.exec(attributes)?.[2] ?? "";
  return Object.fromEntries(rules.split(";").map((rule) => rule.split(":").map((word) => word.trim())));
}
