/** Tells PixiJS how to draw where there is neither a page nor `eval`. */
import "pixi.js/unsafe-eval";
import { type Adapter, DOMAdapter } from "pixi.js";
import type { MiniGameHost } from "./MiniGameHost";

/** PixiJS asks with `instanceof` whether a context is of the first version. */
const FirstWebGL = {
  [Symbol.hasInstance]: (context: object) => !("createVertexArray" in context),
};

export function drawWithoutPage(host: MiniGameHost) {
  const createCanvas = (width = 1, height = 1) => Object.assign(host.createCanvas(), { width, height });
  const no = () => {
    throw new Error("PixiJS loads nothing here: that is the loader's work");
  };
  DOMAdapter.set({
    createCanvas,
    createImage: () => host.createImage(),
    // It is only asked what it can do.
    getCanvasRenderingContext2D: () => ({ prototype: createCanvas().getContext("2d") }) as never,
    getWebGLRenderingContext: () => FirstWebGL as never,
    getNavigator: () => ({ userAgent: "", gpu: null }),
    getBaseUrl: () => "",
    getFontFaceSet: () => null,
    fetch: no,
    parseXML: no,
  } satisfies Adapter);
}
