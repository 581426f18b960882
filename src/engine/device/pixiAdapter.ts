/** Lets PixiJS run in mini-game hosts, which have neither a DOM nor `eval`. */
import "pixi.js/unsafe-eval";
import { type Adapter, DOMAdapter } from "pixi.js";
import type { DeviceHost } from "./DeviceHost";

/** Stands in for the class `WebGLRenderingContext`: PixiJS tests with `instanceof` whether a context is WebGL 1. */
const WebGL1Context = {
  [Symbol.hasInstance]: (context: object) => !("createVertexArray" in context),
};

export function setPixiAdapter(host: DeviceHost) {
  const createCanvas = (width = 1, height = 1) => Object.assign(host.createCanvas(), { width, height });
  const refuse = () => {
    throw new Error("PixiJS loads nothing here: that is the loader's work");
  };
  DOMAdapter.set({
    createCanvas,
    createImage: () => host.createImage(),
    // PixiJS only looks up which properties the prototype has.
    getCanvasRenderingContext2D: () => ({ prototype: createCanvas().getContext("2d") }) as never,
    getWebGLRenderingContext: () => WebGL1Context as never,
    getNavigator: () => ({ userAgent: "", gpu: null }),
    getBaseUrl: () => "",
    getFontFaceSet: () => null,
    fetch: refuse,
    parseXML: refuse,
  } satisfies Adapter);
}
