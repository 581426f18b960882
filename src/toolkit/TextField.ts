/** Letters in one look, on one line or on several. */
import { Container, type Text } from "pixi.js";
import type { Look } from "./format";
import { type Letters, write } from "./letters";
import { breakLines, type Line, type Piece, stack } from "./lines";
import { asWritten } from "./markup";
import { PictureLoader } from "./PictureLoader";
import { type Area, Widget } from "./Widget";

const INK = "#4a2f1c";
const plain = {
  font: "Text",
  letters: 28,
  leading: 1.45,
  spacing: 0,
  edge: undefined as Look["edge"],
  align: "left",
  valign: "top",
  lines: "one",
} as const;
type Style = Pick<Look, "edge"> & Required<Pick<Look, Exclude<keyof typeof plain, "edge">>>;

const styleWords = Object.keys(plain) as (keyof typeof plain)[];

/** How much of the free space lies before the letters. */
const shareBefore = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 };

export class TextField extends Widget {
  /** Of the letters alone, before they are squeezed. */
  textWidth = 0;
  textHeight = 0;
  private words = "";
  protected style: Style = plain;
  private ink: Letters | null = null;
  private inkColour = INK;
  private narrow = 1;
  /** Without a width or height of its own it is as large as its letters. */
  private readonly fits = { width: true, height: true };
  private readonly paper = this.node.addChild(new Container());
  private rows: Line[] = [];
  private middles: number[] = [];
  private texts: Text[] = [];
  private pictures: PictureLoader[] = [];

  get text() {
    return this.words;
  }
  set text(text: string) {
    if (text === this.words) return;
    this.words = text;
    this.layOut();
  }
  /** "" is the usual brown. */
  override get colour() {
    return this.inkColour;
  }
  override set colour(colour: string) {
    if (colour === this.inkColour) return;
    this.inkColour = colour || INK;
    this.restyle({});
  }
  /** Their height. */
  get letters() {
    return this.style.letters;
  }
  set letters(letters: number) {
    this.restyle({ letters });
  }
  /** How much narrower the letters are than in their font. */
  get squeeze() {
    return this.narrow;
  }
  set squeeze(squeeze: number) {
    this.narrow = squeeze;
    this.settle();
  }

  /** Where the letters and pictures of each line are, in the field, and how high its smallest letters. */
  get lineAreas(): (Area & { letters: number })[] {
    const { rows, middles, paper, textWidth } = this;
    return rows.map(({ parts, width, height }, i) => ({
      left: paper.x + (textWidth - width) * shareBefore[this.style.align] * paper.scale.x,
      top: paper.y + middles[i] - height / 2,
      width: width * paper.scale.x,
      height,
      letters: Math.min(
        ...parts.map((part) => ("url" in part ? Number.POSITIVE_INFINITY : part.letters.size)),
      ),
    }));
  }

  override setSize(width: number, height: number) {
    if (width !== this.width) this.fits.width = false;
    if (height !== this.height) this.fits.height = false;
    super.setSize(width, height);
  }

  override wear(look: Look) {
    if ("width" in look) this.fits.width = look.width === undefined;
    if ("height" in look) this.fits.height = look.height === undefined;
    super.wear(look);
    if ("text" in look) this.words = look.text ?? "";
    if ("text" in look || styleWords.some((word) => word in look)) this.restyle(look);
  }

  private restyle(look: Look) {
    const style: Record<string, unknown> = { ...this.style };
    for (const word of styleWords) if (word in look) style[word] = look[word] ?? plain[word];
    this.style = style as unknown as Style;
    this.ink = null;
    this.layOut();
  }

  protected override onResize(before: Area) {
    super.onResize(before);
    if (this.style.lines === "wrap" && before.width !== this.width) this.layOut();
    else this.settle();
  }

  /** Rich texts read their markup here. */
  protected read(text: string, letters: Letters): Piece[] {
    return [{ text: asWritten(text), letters }];
  }

  /** Fields to write in show something else while they are empty. */
  protected get shown() {
    return this.words;
  }

  protected layOut() {
    if (this.disposed) return;
    const { font, letters: size, spacing, edge, leading, lines } = this.style;
    this.ink ??= { font, size, spacing, edge, colour: this.inkColour };
    const limit = lines === "wrap" && !this.fits.width ? this.width : undefined;
    this.rows = this.shown ? breakLines(this.read(this.shown, this.ink), limit) : [];
    const { middles, height } = stack(this.rows, leading);
    this.middles = middles;
    this.textWidth = Math.max(0, ...this.rows.map((row) => row.width));
    this.textHeight = height;
    this.draw(this.rows, middles);
    this.settle();
  }

  private draw(rows: Line[], middles: number[]) {
    const spare = this.texts;
    this.texts = [];
    for (const picture of this.pictures.splice(0)) picture.dispose();
    for (const [i, { parts, width }] of rows.entries()) {
      const start = (this.textWidth - width) * shareBefore[this.style.align];
      for (const part of parts) {
        if ("url" in part) {
          const picture = new PictureLoader();
          picture.wear({ ...part, x: start + part.x, y: middles[i] - part.height / 2 });
          this.paper.addChild(picture.node);
          this.pictures.push(picture);
        } else {
          const text = write(part.text, part.letters, start + part.x, middles[i], spare.shift());
          if (!text.parent) this.paper.addChild(text);
          this.texts.push(text);
        }
      }
    }
    for (const text of spare) text.destroy();
  }

  /** Puts the letters into their box, or makes the box as large as they are. */
  private settle() {
    if (this.disposed) return;
    const { textWidth, textHeight, fits, paper } = this;
    const { align, valign, lines } = this.style;
    const shrink = lines === "shrink" && !fits.width && textWidth > this.width;
    const squeeze = shrink ? this.width / textWidth : this.narrow;
    if (fits.width) this.anchor = [shareBefore[align], this.anchor[1]];
    super.setSize(fits.width ? textWidth * squeeze : this.width, fits.height ? textHeight : this.height);
    paper.scale.x = squeeze;
    paper.x = (this.width - textWidth * squeeze) * shareBefore[align];
    paper.y = (this.height - textHeight) * shareBefore[valign];
  }
}
