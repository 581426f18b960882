/**
 * The markup of texts:
 *   [color=#ffbf02]…[/color]  [size=30]…[/size]  [b]…[/b]
 *   <span style='color:#2f343e;font-size:34px;font-weight:bold'>…</span>
 *   <img src='ui://InGameUI/Coin' style='width:35px;height:35px;transform:rotate(90deg)'/>
 *   <br/>, &nbsp; and real line breaks
 * All else is shown as it stands. A tag that is never closed holds until the end.
 */
import type { Letters } from "./letters";
import type { Inset, Piece } from "./lines";

const marks = /\[(\/?)(color|size|b)(?:=([^\][]*))?\]|<(\/?)(span|img|br)\b([^<>]*)>|&nbsp;/gi;

/** Signs that markup is made of are moved here, where nobody looks for markup. */
const SAFE = 0xe000;
/** Makes a text from outside, such as a player's name, safe to stand in markup: it is shown letter by letter. */
export const escapeMarkup = (text: string) =>
  text.replace(/[[\]<>&\\${}#]/g, (sign) => String.fromCharCode(SAFE + sign.charCodeAt(0)));
/** Puts the signs back. */
export const asWritten = (text: string) =>
  text.replace(/[\ue020-\ue07e]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - SAFE));

export function readMarkup(markup: string, plain: Letters): Piece[] {
  const pieces: Piece[] = [];
  const open: { tag: string; letters: Letters }[] = [];
  let letters = plain;
  const say = (text: string) => text && pieces.push({ text: asWritten(text), letters });
  let at = 0;
  for (const match of markup.matchAll(marks)) {
    const [mark, endBracket, bracket, value = "", endElement, element, attributes = ""] = match;
    say(markup.slice(at, match.index));
    at = match.index + mark.length;
    const tag = (bracket ?? element ?? "nbsp").toLowerCase();
    if (tag === "nbsp") say("\u00a0");
    else if (tag === "br") say("\n");
    else if (tag === "img") pieces.push(picture(attributes, letters.size));
    else if (!endBracket && !endElement) {
      open.push({ tag, letters });
      letters = { ...letters, ...(bracket ? changes[tag]?.(value) : spanned(attributes)) };
    } else if (open.some((one) => one.tag === tag)) {
      // Closes also what was opened inside and forgotten.
      while (open[open.length - 1].tag !== tag) open.pop();
      letters = open.pop()?.letters ?? plain;
    }
  }
  say(markup.slice(at));
  return pieces;
}

/** What a tag changes of the letters in it; a value that makes no sense changes nothing. */
const changes: Record<string, (value: string) => Partial<Letters>> = {
  color: (value) => (/^#(?:[\da-f]{3}|[\da-f]{6}|[\da-f]{8})$/i.test(value) ? { colour: value } : {}),
  size: (value) =>
    Number.parseFloat(value) ? { size: Math.min(120, Math.max(8, Number.parseFloat(value))) } : {},
  b: () => ({ bold: true }),
};

function spanned(attributes: string): Partial<Letters> {
  const { color = "", "font-size": size = "", "font-weight": weight } = styleOf(attributes);
  return { ...changes.color(color), ...changes.size(size), ...(weight === "bold" && { bold: true }) };
}

function picture(attributes: string, size: number): Inset {
  const { width = "", height = "", transform = "" } = styleOf(attributes);
  const url = /\bsrc=(['"])(.*?)\1/.exec(attributes)?.[2] ?? "";
  return {
    // Nothing but pictures of ours and of the web is ever asked for.
    url: /^(?:ui|https?):|^[^:]*$/.test(url) ? url : "",
    width: Number.parseFloat(width) || size,
    height: Number.parseFloat(height) || size,
    turn: Number.parseFloat(/rotate\((.+?)deg/.exec(transform)?.[1] ?? "") || 0,
  };
}

/** The inline style's values by name. */
function styleOf(attributes: string): Record<string, string | undefined> {
  const rules = /\bstyle=(['"])(.*?)\1/.exec(attributes)?.[2] ?? "";
  return Object.fromEntries(rules.split(";").map((rule) => rule.split(":").map((word) => word.trim())));
}
