/** Darkens the screen around one place, and goes round that with a red pen. */
import { Graphics } from "pixi.js";
import { engine } from "../../engine/Engine";
import { Widget } from "../../toolkit/widgets";

/** px from what is marked to the light edge, and from that to the pen. */
export const ROOM = 12;
const PEN = 5;
/** Far enough on every side of every screen. */
const FAR = 3000;
/** A paper that is so large is found without darkness, and what it tells of stands above it. */
const PAPER = { width: 600, height: 160 };
/** ms that the pen needs. */
const TIME = 400;
const ROUND = 40;

export class RedPen extends Widget {
  private readonly dark = this.node.addChild(new Graphics());
  private readonly line = this.node.addChild(new Graphics());
  private since = 0;

  /** Begins anew, round a place of that size. Where there is something to read beside it, it stays light. */
  draw(width: number, height: number, isLight = false) {
    this.setSize(width, height);
    const round = Math.min(ROUND, width / 2, height / 2) + ROOM / 2;
    this.dark.visible = !isLight && (width < PAPER.width || height < PAPER.height);
    this.darken(-ROOM, -ROOM, width + ROOM, height + ROOM, round);
    this.since = engine.clock.now;
    engine.clock.cancel(this);
    this.everyFrame(this.goOn);
  }

  /** Piece by piece: one sheet with a hole has seams, which can be seen as thin lines. */
  private darken(left: number, top: number, right: number, bottom: number, round: number) {
    this.dark
      .clear()
      .rect(-FAR, -FAR, 2 * FAR, FAR + top)
      .rect(-FAR, bottom, 2 * FAR, FAR - bottom)
      .rect(-FAR, top, FAR + left, bottom - top)
      .rect(right, top, FAR - right, bottom - top);
    for (const [x, y, toX, toY] of [
      [left, top, 1, 1],
      [right, top, -1, 1],
      [left, bottom, 1, -1],
      [right, bottom, -1, -1],
    ]) {
      const arc = Array.from({ length: 13 }, (_, i) => (i / 24) * Math.PI).flatMap((turn) => [
        x + toX * round * (1 - Math.cos(turn)),
        y + toY * round * (1 - Math.sin(turn)),
      ]);
      this.dark.poly([x, y, ...arc]);
    }
    this.dark.fill({ color: 0x150d2e, alpha: 0.8 });
  }

  private goOn() {
    const share = Math.min(1, (engine.clock.now - this.since) / TIME);
    const points = way(this.width, this.height);
    const drawn = points.slice(0, Math.max(2, Math.ceil(points.length * share)));
    this.line.clear();
    for (const [width, color] of [
      [17, 0xfff6e0],
      [9, 0xe8352a],
    ]) {
      this.line.moveTo(...drawn[0]);
      for (const point of drawn.slice(1)) this.line.lineTo(...point);
      this.line.stroke({ width, color, cap: "round", join: "round" });
    }
    if (share === 1) engine.clock.cancel(this);
  }
}

type Point = [x: number, y: number];
/** px from point to point. */
const STEP = 14;
/** The hand isn't quite steady, and ends a little past where it began. */
const [SHAKE, PAST] = [1.6, 12];

/** From the lower right corner up, and once round. */
function way(width: number, height: number): Point[] {
  const out = ROOM + PEN;
  const round = Math.min(ROUND + out, width / 2 + out, height / 2 + out);
  const [left, top, right, bottom] = [-out + round, -out + round, width + out - round, height + out - round];
  /** Middle, and from where to where, in half turns. */
  const corners = [
    [right, bottom, 0.35, 0],
    [right, top, 0, -0.5],
    [left, top, -0.5, -1],
    [left, bottom, -1, -1.5],
  ];
  const points: Point[] = [];
  const go = (x: number, y: number) => {
    const [fromX, fromY] = points[points.length - 1] ?? [x, y];
    const steps = Math.max(1, Math.round(Math.hypot(x - fromX, y - fromY) / STEP));
    for (let i = 1; i <= steps; i++)
      points.push([fromX + ((x - fromX) * i) / steps, fromY + ((y - fromY) * i) / steps]);
  };
  for (const [x, y, from, to] of corners)
    for (let turn = from; turn > to - 0.01; turn -= 0.05)
      go(x + round * Math.cos(turn * Math.PI), y + round * Math.sin(turn * Math.PI));
  go(width + PAST, height + out + 2);
  return points.map(([x, y], i) => [x, y + SHAKE * Math.sin(i * 0.7)]);
}
