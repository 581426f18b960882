/** The root of all that is shown, and how the design is fitted to the window. */
import { Node } from "./node/Node";
import { ScriptRunner } from "./node/Script";

/**
 * fixedwidth   the design's width, and the height that the screen has: for phones
 * fixedheight  the same, for tablets: they are wide, so the design's height is all that they have
 * showall      exactly the design, with bars where the screen has another shape
 */
export type ScaleMode = "fixedwidth" | "fixedheight" | "showall";
export type AlignH = "left" | "center" | "right";
export type AlignV = "top" | "middle" | "bottom";

interface Fit {
  /** Of the stage, in design pixels. */
  width: number;
  height: number;
  /** Window pixels by design pixels. */
  scale: number;
  /** Upper left corner of the stage in the window. */
  left: number;
  top: number;
}

/** Of the design, at its upper and its lower edge: there is nothing to read or to touch. */
const [RIM, FOOT] = [44, 40];
/** Of those two, what a window may cut off: if it is hardly wider than the design, thin strips beside it would be seen more. */
const SPARE = 48;

const share = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 };

/** The design is shown whole, but for its spare edges; only a screen taller than it gives more height. */
export function fitStage(
  design: { width: number; height: number },
  client: { width: number; height: number },
  mode: ScaleMode,
  alignH: AlignH = "center",
  alignV: AlignV = "middle",
): Fit {
  const spare = mode === "showall" ? 0 : SPARE;
  const [across, down] = [client.width / design.width, client.height / design.height];
  const isFilled = across * (design.height - spare) <= client.height;
  const scale = (isFilled ? across : down) || 1;
  const height = mode === "showall" ? design.height : Math.max(design.height, client.height / scale);
  return {
    width: design.width,
    height: Math.round(height),
    scale,
    left: (client.width - design.width * scale) * share[alignH],
    top: (client.height - Math.round(height) * scale) * share[alignV],
  };
}

export class Stage extends Node {
  designWidth = 720;
  designHeight = 1280;
  scaleMode: ScaleMode = "fixedwidth";
  alignH: AlignH = "center";
  alignV: AlignV = "middle";
  /** Of the window, in its own pixels. */
  clientWidth = 720;
  clientHeight = 1280;
  /** Of it, from above and from below: neither fingers nor eyes get there. */
  private covered = 0;
  private barred = 0;
  fitted: Fit = { width: 720, height: 1280, scale: 1, left: 0, top: 0 };
  private readonly resizers: (() => void)[] = [];

  constructor(guard: (run: () => void) => void) {
    super("Stage");
    this.ownRunner = new ScriptRunner(guard);
  }

  /** Gives every script that is awake its frame. */
  frame(ms: number) {
    this.ownRunner?.frame(ms);
  }

  get stageWidth() {
    return this.fitted.width;
  }
  get stageHeight() {
    return this.fitted.height;
  }

  /** Called after each change of the window or of the settings above. */
  onResize(listener: () => void) {
    this.resizers.push(listener);
  }

  resize(
    clientWidth = this.clientWidth,
    clientHeight = this.clientHeight,
    covered = this.covered,
    barred = this.barred,
  ) {
    Object.assign(this, { clientWidth, clientHeight, covered, barred });
    const design = { width: this.designWidth, height: this.designHeight };
    const beyond = (length: number, rim: number) => Math.max(0, length - (rim * clientWidth) / design.width);
    const lower = beyond(covered, RIM);
    const client = { width: clientWidth, height: clientHeight - lower - beyond(barred, FOOT) };
    const fitted = fitStage(design, client, this.scaleMode, this.alignH, this.alignV);
    this.fitted = { ...fitted, top: fitted.top + lower };
    for (const resized of this.resizers) resized();
  }

  /** A place in the window, as a place on the stage. */
  fromClient(x: number, y: number) {
    const { left, top, scale } = this.fitted;
    return { x: (x - left) / scale, y: (y - top) / scale };
  }
}
