/**
 * Breaks the lines of the diary into pages. No font is asked: a page has so many half rows, a row so many half letters. An
 * entry that fits on a page is never cut, and the page is turned only when the next one doesn't fit.
 *
 * Marks in the texts steer it, each a backslash and a letter:
 *
 *   \p   a new page, unless this one is still empty; alone on its line it is a wish, which nobody turns a page for
 *   \n   a new row
 *   \r   takes half a row, \z half a letter
 *   \b4  the next four half rows stay together
 *
 * What was won and lost doesn't stand in the text but at the right edge, beside the last row of its entry: see `thingsOn`.
 */
import { NextPage } from "../words";
import { type ListedThing, withoutThings } from "./pictures";

/** How much a page of the book holds. */
interface PageRoom {
  halfRows: number;
  /** Of the text, and to the right edge of the page. */
  halfLetters: number;
  width?: number;
  /** What stands at the foot of the last page: its word, and the half rows that it takes. */
  foot?: { mark: string; halfRows: number };
  /** Half rows of a page that is written closer, which is done where it saves one. */
  closeRows?: number;
}

/** Half rows of a row, and how wide half a letter is beside a picture, in px. */
const ROW = 2;
const HALF_LETTER = 14;
/** Half rows by which rows are higher that hold a picture, or the name of the day. */
const [PICTURE, TITLE] = [0.8, 0.3];
/** How it is written: px and half rows of a pencil line, px of a face, and half rows by which its row is higher. */
interface Hand {
  gap: number;
  pencil: number;
  face: number;
  higher: number;
}
const usual: Hand = { gap: 26, pencil: 1.9, face: 62, higher: 2.1 };
const close: Hand = { gap: 12, pencil: 1, face: 46, higher: 0.9 };
/** Half letters: a thing, and how many there are of it. */
const [THING, COUNT] = [4.5, 2.5];
const marks = /\\([pnrz])|\\b(\d)|(\[[^\]]*\])|<(\/?)(img|span)\b[^>]*>|( )|./gsu;
const isWide = (letter: string) => letter > "\u00ff";
/** These stay behind their letter: no row and no page begins with them. */
const closing = "，。、；：？！”’）》…";

/** The room for a pencil line between what is told, on a row of its own. */
const pencilLine = ({ gap }: Hand) => `<img src='' style='width:500px;height:${gap}px'/>`;
const pencilLines = new RegExp([usual, close].map(pencilLine).join("|"));
const face = /^<img[^>]*>/;
const extraRows = (line: string, { higher }: Hand) =>
  face.test(line) ? higher : line.includes("<img") ? PICTURE : title.test(line) ? TITLE : 0;
/** Titles and faces need no dot. */
const standsAlone = /^<(?:img|span[^>]*font-size)/;

/** Stands in a page where an entry has them. */
const THINGS = "[Things";
const thingsMark = (things: readonly ListedThing[]) =>
  things.map(({ url, count, isLost }) => `${THINGS} ${isLost ? "-" : "+"}${count} ${url}]`).join("");
const mark = /\[Things ([+-])(\d+) ([^\]]*)\]/g;
/** The page's text, and what lies beside each of its entries. */
export function thingsOn(page: string): [text: string, things: ListedThing[][]] {
  const things = page.split(pencilLines).map((entry) =>
    [...entry.matchAll(mark)].map(([, sign, count, url]) => ({
      url,
      count: Number(count),
      isLost: sign === "-",
    })),
  );
  return [page.replace(mark, ""), things];
}

export function diaryPages(lines: readonly string[], room: PageRoom) {
  const pages = write(lines, room);
  const { closeRows } = room;
  if (pages.length < 2 || !closeRows) return pages;
  const closer = write(lines, { ...room, halfRows: closeRows }, close);
  return closer.length < pages.length ? closer : pages;
}

function write(lines: readonly string[], room: PageRoom, hand = usual) {
  const writer = new PageWriter(room, hand);
  const { foot } = room;
  /** Of the foot, if it comes next. */
  const footRows = (rest: readonly string[]) =>
    foot && rest.find((line) => line !== NextPage)?.includes(foot.mark) ? foot.halfRows : 0;
  for (const [i, line] of lines.entries()) {
    if (foot && line.includes(foot.mark)) writer.close(foot);
    else if (line !== NextPage) writer.add(line, footRows(lines.slice(i + 1)));
  }
  return writer.finish();
}

const title = /^<span[^>]*font-size[^>]*>(?:&nbsp;)*([^<]*)<\/span>(?:\n?<img[^>]*>\n)?/;
/** A page that begins a day has its name on top: that one, and what follows. */
export function titleOf(page: string): [title: string, text: string] {
  const [line = "", name = ""] = title.exec(page) ?? [];
  return [name, page.slice(line.length)];
}

class PageWriter {
  private readonly pages: string[] = [];
  private text = "";
  /** Half rows and half letters that are taken. */
  private rows = 0;
  private letters = 0;
  /** Half letters by which further rows stand in: below the first letter behind a dot or a face. */
  private hang = 0;
  /** Tags that hold, from the outside in, and how many of them stand on this page: only what is seen brings them there. */
  private readonly open: string[] = [];
  private written = 0;
  /** Half rows still to come of what stays together. */
  private held = 0;
  /** How somebody is stands together with how others are, without lines between them. */
  private isAmongFaces = false;

  constructor(
    private readonly room: PageRoom,
    private readonly hand = usual,
  ) {}

  /**
   * What would be broken at the edge of the page stands on the next one. So does what the foot follows, in so many half rows:
   * nobody turns a page for the foot alone.
   */
  add(line: string, footRows = 0) {
    if (line.startsWith(NextPage)) {
      this.isAmongFaces = false;
      return this.write(line);
    }
    const [told, things] = withoutThings(line);
    const text = told.replace(face, (picture) => picture.replace(/\d+px/g, `${this.hand.face}px`));
    const isFace = face.test(text) && things.length === 0;
    const entry = standsAlone.test(text) ? text.replace(face, "$& ") : `·${text}`;
    const { rows, letters } = this.measure(entry);
    const beside = things.reduce((sum, { count }) => sum + THING + (count > 1 ? COUNT : 0), 0);
    const isBelow = beside > 0 && letters + beside > (this.room.width ?? Number.POSITIVE_INFINITY);
    const needed = rows + (isBelow ? ROW : 0) + extraRows(text, this.hand);
    const between = this.text ? (isFace && this.isAmongFaces ? 0 : this.hand.pencil) : 0;
    if (this.text && this.taken + between + needed + footRows > this.room.halfRows) this.endPage();
    if (this.text && between) this.underline();
    else if (this.text) this.write("\\n");
    this.write(entry);
    if (isBelow) this.write("\\n \\z");
    this.show(thingsMark(things));
    if (this.text) this.rows += extraRows(text, this.hand);
    this.isAmongFaces = isFace;
  }

  private get taken() {
    return this.rows + (this.letters > 0 ? ROW : 0);
  }
  private measure(line: string) {
    const alone = new PageWriter({ ...this.room, halfRows: Number.POSITIVE_INFINITY });
    alone.write(line);
    return { rows: alone.taken, letters: alone.letters };
  }

  write(line: string) {
    for (const [sign, mark, together, bracket, end, tag, blank] of line.matchAll(marks)) {
      if (mark || together) this.obey(mark, Number(together));
      else if (bracket) this.show(sign);
      else if (blank) this.show("&nbsp;");
      else if (tag) this.tag(sign, tag === "span", end === "/");
      else this.letter(sign);
    }
  }

  close({ mark, halfRows }: { mark: string; halfRows: number }) {
    if (this.taken + halfRows > this.room.halfRows) this.endPage();
    this.text += mark;
    this.endPage();
  }

  /** Ends what is told so far. Blanks at its end would go on in a row of their own. */
  private underline() {
    this.text = this.text.replace(/(?:&nbsp;)+((?:<\/span>)*)$/, "$1");
    if (this.letters > 0) this.write("\\n");
    if (!this.text) return;
    this.show(`${pencilLine(this.hand)}\n`);
    this.rows += this.hand.pencil;
  }

  finish() {
    this.endPage();
    return this.pages;
  }

  private obey(mark: string | undefined, together: number) {
    if (together && this.rows + together > this.room.halfRows) this.endPage();
    if (together) this.held = together;
    if (mark === "r" && this.held > 0) this.held--;
    if (mark === "p") this.endPage();
    if (!this.text) return; // no page begins with an empty row
    if (mark === "n") this.show("\n");
    if (mark === "z") this.letters++;
    if (mark === "n" || mark === "r") this.endRow(mark === "n" ? ROW : 1);
  }

  private letter(letter: string) {
    const width = isWide(letter) ? 2 : 1;
    if (this.letters === 0) this.hang = letter === "·" ? width : 0;
    const isFull = this.letters + width >= this.room.halfLetters;
    const isClosing = closing.includes(letter);
    if (isFull && !isClosing) {
      this.endRow(ROW);
      this.letters = this.hang;
    } else if (!isClosing) this.turnIfFull();
    this.show(letter);
    this.letters += width;
    // The letter before it comes along into the next row.
    if (isFull && isClosing) {
      this.rows += ROW;
      this.letters = this.hang + 2 * width;
    }
  }

  private tag(tag: string, isSpan: boolean, isEnd: boolean) {
    if (!isSpan) {
      this.show(tag);
      const width = Math.ceil(Number(/width:(\d+)/.exec(tag)?.[1] ?? 0) / HALF_LETTER);
      if (this.letters === 0) this.hang = width;
      this.letters += width;
    } else if (!isEnd) this.open.push(tag);
    else {
      if (this.written === this.open.length && this.written > 0) {
        this.text += tag;
        this.written--;
      }
      this.open.pop();
    }
  }

  private show(sign: string) {
    if (!sign) return;
    this.text += this.open.slice(this.written).join("") + sign;
    this.written = this.open.length;
  }

  private endRow(halves: number) {
    this.rows += halves;
    this.letters = 0;
    this.turnIfFull();
  }
  private turnIfFull() {
    if (this.rows >= this.room.halfRows && this.held === 0) this.endPage();
  }
  /** Tags that still hold go on with the next one. */
  private endPage() {
    if (this.text) this.pages.push(this.text.trimEnd() + "</span>".repeat(this.written));
    this.text = "";
    this.rows = this.letters = this.written = 0;
  }
}
