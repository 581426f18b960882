/**
 * Lets PixiJS build and measure node trees in Node.js, without a display. It must be imported before anything that imports
 * PixiJS: tests do so through the test runner's set-up, tools in their first line.
 */
import { existsSync, readFileSync } from "node:fs";
import { letterWidths } from "./letterWidths";

if (!("navigator" in globalThis)) Object.assign(globalThis, { navigator: { userAgent: "Node.js" } });

const { DOMAdapter } = await import("pixi.js");

/** Letter widths of the game's fonts, by family. The font files only exist after a first content build. */
const fonts = new Map<string, Map<number, number>>();
function widthsIn(family: string) {
  const file = `build/content/res/${family}.woff2`;
  const widths = fonts.get(family) ?? (existsSync(file) ? letterWidths(readFileSync(file)) : new Map());
  fonts.set(family, widths);
  return widths;
}
/** Width of a letter that no font has, in shares of the font's height: 1 for Chinese letters, about half for Latin ones. */
const guess = (letter: number) => (letter < 0x2e80 ? 0.55 : 1);

/** Replaces the canvas' `measureText`. `font` is written as in CSS; each letter is taken from the first family that has it. */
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
/** PixiJS' filters look up the precision of the graphics card. */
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
  getCanvasRenderingContext2D: () => class {} as never,
});
