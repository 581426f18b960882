/** Breaks words and small pictures into lines: Chinese after any letter, Latin between words. */
import { type Letters, widthOf } from "./letters";

export interface Words {
  /** Each "\n" in it begins a line. */
  text: string;
  letters: Letters;
}
export interface Inset {
  url: string;
  width: number;
  height: number;
  /** Degrees. */
  turn: number;
}
export type Piece = Words | Inset;

export interface Line {
  parts: (Piece & { x: number })[];
  width: number;
  /** Of its highest letters or picture. */
  height: number;
}

/** What no line begins with, and what none ends with. */
const closing = "，。、；：？！…—·～）》」』】〕”’%,.;:?!)]}";
const opening = "（《「『【〔“‘([{";

/** What stays together: a Latin word, a Chinese letter, a picture. */
interface Atom {
  piece: Piece;
  text: string;
  width: number;
}

const atom = (piece: Words, text: string): Atom => ({ piece, text, width: widthOf(text, piece.letters) });

function atomsOf(piece: Piece, limit: number): Atom[] {
  if ("url" in piece) return [{ piece, text: "", width: piece.width }];
  // Of "\r\n" and "\n\r" only the "\n" counts.
  const whole = piece.text.match(/[!-~\u00c0-\u024f]+|\n|./gu) ?? [];
  return whole
    .map((text) => atom(piece, text))
    .flatMap((word) => (word.width > limit ? [...word.text].map((letter) => atom(piece, letter)) : word));
}

/** Behind a picture: how many there are. */
const amount = /^x\d/;
const mayPart = (before: Atom, after: Atom) =>
  !closing.includes(after.text[0] ?? " ") &&
  !opening.includes(before.text.slice(-1) || " ") &&
  !(before.text === "" && amount.test(after.text));

export function breakLines(pieces: Piece[], limit = Number.POSITIVE_INFINITY): Line[] {
  const lines: Line[] = [];
  let line: Atom[] = [];
  let width = 0;
  const end = (next: Atom[]) => {
    lines.push(lineOf(line));
    line = next;
    width = next.reduce((sum, atom) => sum + atom.width, 0);
  };
  for (const next of pieces.flatMap((piece) => atomsOf(piece, limit))) {
    if (width + next.width > limit && line.length && !/^[ \n]$/.test(next.text)) {
      let cut = line.length;
      while (cut > 0 && !mayPart(line[cut - 1], line[cut] ?? next)) cut--;
      const taken = line.splice(cut || line.length);
      while (line[line.length - 1]?.text === " ") line.pop();
      end(taken);
    }
    line.push(next);
    width += next.width;
    if (next.text === "\n") end([]);
  }
  end([]);
  return lines;
}

function lineOf(atoms: Atom[]): Line {
  const line: Line = { parts: [], width: 0, height: 0 };
  for (const { piece, text, width } of atoms) {
    line.height = Math.max(line.height, "url" in piece ? piece.height : piece.letters.size);
    if (text === "\n") continue;
    const last = line.parts[line.parts.length - 1];
    if ("url" in piece) line.parts.push({ ...piece, x: line.width });
    else if (last && "text" in last && last.letters === piece.letters) last.text += text;
    else line.parts.push({ text, letters: piece.letters, x: line.width });
    line.width += width;
  }
  return line;
}

/** The middle of each line, seen from the top of the first one's letters, and the height of all. */
export function stack(lines: Line[], leading: number) {
  const middles: number[] = [];
  let bottom = 0;
  for (const [i, { height }] of lines.entries()) {
    const before = lines[i - 1];
    const step = before ? ((before.height + height) / 2) * leading : height / 2;
    middles.push((middles[i - 1] ?? 0) + step);
    bottom = middles[i] + height / 2;
  }
  return { middles, height: bottom };
}
