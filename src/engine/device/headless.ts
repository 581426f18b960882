/**
 * Lets PixiJS build and measure node trees in Node.js, without a display. Import it before anything that imports
 * PixiJS: tests do so through the test runner's set-up, tools in their first line.
 */
if (!("navigator" in globalThis)) Object.assign(globalThis, { navigator: { userAgent: "Node.js" } });

const { DOMAdapter } = await import("pixi.js");

/** Chinese letters are as wide as the font is high, Latin ones about half of that. */
function measureText(this: { font: string }, text: string) {
  const size = Number.parseFloat(/([\d.]+)px/.exec(this.font)?.[1] ?? "16");
  const width = [...text].reduce((sum, letter) => sum + (letter.charCodeAt(0) < 0x2e80 ? 0.55 : 1), 0) * size;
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

export {};
