/**
 * Lets PixiJS build and measure node trees in Node.js, without a display. Import it before anything that imports
 * PixiJS: tests do so through the test runner's set-up, tools in their first line.
 */
import { existsSync, readFileSync } from "node:fs";
import { letterWidths } from "./letterWidths";

if (!("navigator" in globalThis)) Object.assign(globalThis, { navigator: { userAgent: "Node.js" } });

const { DOMAdapter } = await import("pixi.js");

/** The fonts as the game loads them. Before the first build there are none. */
const fonts = new Map<string, Map<number, number>>();
function widthsIn(family: string) {
  const file = `build/content/res/${family}.woff2`;
  const widths = fonts.get(family) ?? (existsSync(file) ? letterWidths(readFileSync(file)) : new Map());
  fonts.set(family, widths);
  return widths;
}
/** For letters that no font has: Chinese ones are as wide as the font is high, Latin ones about half of that. */
const guess = (letter: number) => (letter < 0x2e80 ? 0.55 : 1);

/** `font` is written as in CSS; the first family that has a letter lends it. */
function measureText(this: { font: string }, text: string) {
  const [, height = "16", names = ""] = /([\d.]+)px\s*(.*)/.exec(this.font) ?? [];
  const size = Number(height);
  const families = names.match(/\w[\w -]*/g)?.map(widthsIn) ?? [];
  const widthOf = (letter: number) =>
    families.find((family) => family.has(letter))?.get(letter) ?? guess(letter);
  const width = [...text].reduce((sum, letter) => sum + widthOf(letter.codePointAt(0) ?? 0), 0) * size;
  const [ascent, descent] = [size * 0.88, size * 0.12];
  return {
    width,
    actualBoundingBoxLeft: 0,
    actualBoundingBoxRight: width,
    actualBoundingBoxAscent: ascent,
    actualBoundingBoxDescent: descent,
    fontBoundingBoxAscent: ascent,
    fontBoundingBoxDescent: descent,
  };
}

const nothing = () => {};
/** Filters ask how exactly the graphics card counts. */
const getShaderPrecisionFormat = () => ({ precision: 23 });
const context = () =>
  new Proxy(
    { font: "16px sans", measureText, getShaderPrecisionFormat } as Record<string | symbol, unknown>,
    {
      get: (own, name) => (name in own ? own[name] : nothing),
    },
  );

DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: (width = 1, height = 1) =>
    ({ width, height, getContext: context, style: {} }) as unknown as HTMLCanvasElement,
  getNavigator: () => navigator,
  getCanvasRenderingContext2D: () => Object.assign(class {}, { prototype: {} }) as never,
});
