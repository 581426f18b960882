/**
 * Breaks the lines of the diary into pages. No font is asked: a page has so many half rows, a row so many half letters.
 * Marks in the texts steer it, each a backslash and a letter:
 *
 *   \p   a new page, unless this one is still empty
 *   \n   a new row
 *   \r   takes half a row, \z half a letter
 *   \b4  the next four half rows stay together
 */
import { NextPage } from "../words";

/** How much a page of the book holds. */
export interface PageRoom {
  halfRows: number;
  halfLetters: number;
  /** Half rows more, when it is written close: whole entries may still stand there, so that nobody turns the page for them alone. */
  spare?: number;
  /** What stands at the foot of the last page: its word, and the half rows that it takes. */
  foot?: { mark: string; halfRows: number };
}

/** Half rows of a row, and how wide half a letter is beside a picture, in px. */
const ROW = 2;
const HALF_LETTER = 15;
/** Half rows that a pencil line takes, and that rows are higher which hold a thing, a face, or the name of the day. */
const [PENCIL, THING, FACE, TITLE] = [0.4, 0.8, 1.4, 1.5];
/** Things stand behind their line, so these half rows of a block are there already. */
const BESIDE = 4;
const marks = /\\([pnrz])|\\b(\d)|(\[[^\]]*\])|<(\/?)(img|span)\b[^>]*>|( )|./gsu;
const isWide = (letter: string) => letter > "\u00ff";
/** These stay behind their word, over the edge if need be: no row and no page begins with them. */
const closing = "，。、；：？！”’）》…";

/** A pencil line as wide as the page: it stands between what is told, on a row of its own. */
const pencilLine = "<img src='ui://InGameUI/pencilLine' style='width:572px;height:6px'/>";
const face = /^<img[^>]*>/;
const extraRows = (line: string) =>
  face.test(line) ? FACE : line.includes("<img") ? THING : title.test(line) ? TITLE : 0;
/** Titles and faces need no dot. */
const standsAlone = /^<(?:img|span[^>]*font-size)/;

export function diaryPages(lines: readonly string[], room: PageRoom) {
  const writer = new PageWriter(room);
  const { foot } = room;
  /** Of the foot, if it comes next. */
  const footRows = (rest: readonly string[]) =>
    foot && rest.find((line) => line !== NextPage)?.includes(foot.mark) ? foot.halfRows : 0;
  for (const [i, line] of lines.entries()) {
    const rest = lines.slice(i + 1);
    const end = rest.findIndex((next) => next.startsWith(NextPage));
    const group = end < 0 ? rest : rest.slice(0, end);
    if (foot && line.includes(foot.mark)) writer.close(foot);
    // A new page alone is a wish.
    else if (line !== NextPage || writer.wantsPageFor(group, footRows(rest.slice(group.length))))
      writer.add(line, footRows(rest));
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
  /** Tags that hold, from the outside in, and how many of them stand on this page: only what is seen brings them there. */
  private readonly open: string[] = [];
  private written = 0;
  /** Half rows still to come of what stays together. */
  private held = 0;
  /** Half rows of it that take no room of their own. */
  private beside = 0;
  /** What is being written ends within the spare rows. */
  private isClose = false;

  constructor(private readonly room: PageRoom) {}

  /**
   * What would be broken at the edge of the page stands on the next one. So does what the foot follows, in so many half rows:
   * nobody turns a page for the foot alone.
   */
  add(line: string, footRows = 0) {
    if (line.startsWith(NextPage)) return this.write(line);
    const entry = standsAlone.test(line) ? line.replace(face, "$& ") : `·${line}`;
    const needed = this.heightOf(entry);
    if (this.text && this.taken + PENCIL + needed + footRows > this.most) this.endPage();
    this.isClose = this.taken + PENCIL + needed <= this.most;
    if (this.text) this.underline();
    this.write(entry);
    if (this.text) this.rows += extraRows(line);
    this.isClose = false;
  }

  /** These lines, and the foot that follows them, don't fit on this page any more, but on one of their own. */
  wantsPageFor(lines: readonly string[], footRows = 0) {
    const needed = lines.reduce((sum, line) => sum + PENCIL + this.heightOf(line), footRows);
    return this.taken + needed > this.most && needed <= this.most;
  }

  private get most() {
    return this.room.halfRows + (this.room.spare ?? 0);
  }
  private get taken() {
    return this.rows + (this.letters > 0 ? ROW : 0);
  }
  private heightOf(line: string) {
    const alone = new PageWriter({ ...this.room, halfRows: Number.POSITIVE_INFINITY });
    alone.write(line);
    return alone.taken + extraRows(line);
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
    if (this.taken + halfRows > this.most) this.endPage();
    this.text += mark;
    this.endPage();
  }

  /** Ends what is told so far. Blanks at its end would go on in a row of their own. */
  private underline() {
    this.text = this.text.replace(/(?:&nbsp;)+((?:<\/span>)*)$/, "$1");
    if (this.letters > 0) this.write("\\n");
    this.show(`${pencilLine}\n`);
    this.rows += PENCIL;
  }

  finish() {
    this.endPage();
    return this.pages;
  }

  private obey(mark: string | undefined, together: number) {
    if (together && !this.isClose && this.rows + together - BESIDE > this.room.halfRows) this.endPage();
    if (together) {
      this.held = together;
      this.beside = BESIDE;
    }
    if (mark === "r" && this.held > 0) this.held--;
    if (mark === "r" && this.beside > 0) {
      this.beside--;
      return;
    }
    if (mark === "p") this.endPage();
    if (!this.text) return; // no page begins with an empty row
    if (mark === "n") this.show("\n");
    if (mark === "z") this.letters++;
    if (mark === "n" || mark === "r") this.endRow(mark === "n" ? ROW : 1);
  }

  private letter(letter: string) {
    const width = isWide(letter) ? 2 : 1;
    const isFull = this.letters + width >= this.room.halfLetters;
    if (isFull && !closing.includes(letter)) this.endRow(ROW);
    this.show(letter);
    this.letters += width;
  }

  private tag(tag: string, isSpan: boolean, isEnd: boolean) {
    if (!isSpan) {
      this.show(tag);
      this.letters += Math.ceil(Number(/width:(\d+)/.exec(tag)?.[1] ?? 0) / HALF_LETTER);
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
    this.text += this.open.slice(this.written).join("") + sign;
    this.written = this.open.length;
  }

  private endRow(halves: number) {
    this.rows += halves;
    this.letters = 0;
    if (this.rows >= this.room.halfRows && this.held === 0 && !this.isClose) this.endPage();
  }
  /** Tags that still hold go on with the next one. */
  private endPage() {
    if (this.text) this.pages.push(this.text.trimEnd() + "</span>".repeat(this.written));
    this.text = "";
    this.rows = this.letters = this.written = 0;
  }
}
