/** The root node of everything that is drawn, scaled so that the design (720 x 1280) fits the window. */
import { Node } from "./node/Node";
import { ScriptRunner } from "./node/Script";

/**
 * fixedwidth   the design's width, and as much height as the window has: for phones
 * fixedheight  computed like fixedwidth; used on tablets, whose windows are too wide to show more than the design's height
 * showall      exactly the design, with bars where the window has another shape
 */
export type ScaleMode = "fixedwidth" | "fixedheight" | "showall";
export type AlignH = "left" | "center" | "right";
export type AlignV = "top" | "middle" | "bottom";

interface StageFit {
  /** Size of the stage, in design pixels. */
  width: number;
  height: number;
  /** Window pixels per design pixel. */
  scale: number;
  /** Upper left corner of the stage in the window, in window pixels. */
  left: number;
  top: number;
}

/** Strips at the design's upper and lower edge that hold nothing to read or to touch, in design pixels. */
const [TOP_MARGIN, BOTTOM_MARGIN] = [44, 40];
/**
 * How much of these two strips may be cropped, in design pixels. In a window that is hardly wider than the design this avoids
 * thin bars at its sides, which would be more noticeable.
 */
const MAX_CROPPED_HEIGHT = 48;

/** Share of the free space that lies before something aligned: the stage in its window, or a text in its field. */
export const alignFactors = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 };

/** Fits the design into the window: all of it but for the croppable strips, and more height where the window is taller. */
export function fitStage(
  design: { width: number; height: number },
  client: { width: number; height: number },
  mode: ScaleMode,
  alignH: AlignH = "center",
  alignV: AlignV = "middle",
): StageFit {
  const croppedHeight = mode === "showall" ? 0 : MAX_CROPPED_HEIGHT;
  const [widthScale, heightScale] = [client.width / design.width, client.height / design.height];
  const fillsWidth = widthScale * (design.height - croppedHeight) <= client.height;
  const scale = (fillsWidth ? widthScale : heightScale) || 1;
  const height = mode === "showall" ? design.height : Math.max(design.height, client.height / scale);
  return {
    width: design.width,
    height: Math.round(height),
    scale,
    left: (client.width - design.width * scale) * alignFactors[alignH],
    top: (client.height - Math.round(height) * scale) * alignFactors[alignV],
  };
}

export class Stage extends Node {
  designWidth = 720;
  designHeight = 1280;
  scaleMode: ScaleMode = "fixedwidth";
  alignH: AlignH = "center";
  alignV: AlignV = "middle";
  /** Size of the window, in window pixels. */
  clientWidth = 720;
  clientHeight = 1280;
  /** Whether the canvas is as large as the window, as in mini-games. */
  isWindowFilled = false;
  /** Safe area insets, in window pixels: strips behind a phone's camera and its home bar. */
  private insetTop = 0;
  private insetBottom = 0;
  /** Size and position of the stage in the current window. */
  fitted: StageFit = { width: 720, height: 1280, scale: 1, left: 0, top: 0 };
  private readonly resizeListeners: (() => void)[] = [];

  constructor(guard: (run: () => void) => void) {
    super("Stage");
    this.ownRunner = new ScriptRunner(guard);
  }

  /** Runs the frame callbacks of all active scripts. */
  frame(ms: number) {
    this.ownRunner?.frame(ms);
  }

  get stageWidth() {
    return this.fitted.width;
  }
  get stageHeight() {
    return this.fitted.height;
  }
  /** Heights in design pixels of what is drawn above and below the stage: nothing on a page, whose canvas ends there. */
  get strips() {
    if (!this.isWindowFilled) return { above: 0, below: 0 };
    const { top, scale, height } = this.fitted;
    return { above: top / scale, below: (this.clientHeight - top) / scale - height };
  }

  /** Calls `listener` after each `resize`. */
  onResize(listener: () => void) {
    this.resizeListeners.push(listener);
  }

  /** Fits the stage anew. To be called when the window or one of the settings above has changed. */
  resize(
    clientWidth = this.clientWidth,
    clientHeight = this.clientHeight,
    insetTop = this.insetTop,
    insetBottom = this.insetBottom,
  ) {
    Object.assign(this, { clientWidth, clientHeight, insetTop, insetBottom });
    const design = { width: this.designWidth, height: this.designHeight };
    const beyondMargin = (length: number, margin: number) =>
      Math.max(0, length - (margin * clientWidth) / design.width);
    const topOffset = beyondMargin(insetTop, TOP_MARGIN);
    const client = {
      width: clientWidth,
      height: clientHeight - topOffset - beyondMargin(insetBottom, BOTTOM_MARGIN),
    };
    const fitted = fitStage(design, client, this.scaleMode, this.alignH, this.alignV);
    this.fitted = { ...fitted, top: fitted.top + topOffset };
    for (const notify of this.resizeListeners) notify();
  }

  /** Converts window pixels to a point on the stage. */
  fromClient(x: number, y: number) {
    const { left, top, scale } = this.fitted;
    return { x: (x - left) / scale, y: (y - top) / scale };
  }
}
