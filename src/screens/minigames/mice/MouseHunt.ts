/** The rules of catching mice, in px and seconds: they run straight through the room, one after another. */
import { MouseData } from "../../../core/vocabulary/records";

/** However long it lasts, there are no more of them. */
const AllMaxCount = 20;
/** They come in at least so far from a corner. */
const MARGIN = 200;
/** Seconds in which the last ones get away. */
const REST = 2;

const Side = { top: 1, bottom: 2, left: 3, right: 4 } as const;

export class Mouse extends MouseData {
  x = 1;
  y = 1;
  state: "running" | "caught" | "away" = "running";
}

export interface Room {
  width: number;
  height: number;
  /** Of a mouse. */
  mouse: readonly [width: number, height: number];
}
export interface MouseSettings {
  /** px by second of the slowest. */
  speed: number;
  /** Half of them are enough. */
  count: number;
  /** Seconds. */
  time: number;
}

export class MouseHunt {
  readonly MouseDataList: Mouse[] = [];
  onMouseCount = 0;
  /** Seconds left. */
  showTimeIng: number;
  isStarted = false;
  private time = 0;
  private readonly interval: number;

  constructor(
    private readonly room: Room,
    private readonly settings: MouseSettings,
    private readonly chance: () => number,
  ) {
    const { time, count } = settings;
    this.showTimeIng = time;
    this.interval = Math.floor(((time - REST) / count) * 1000) / 1000;
  }

  get needed() {
    return Math.ceil(this.settings.count / 2);
  }
  get isOver() {
    return this.showTimeIng <= 0;
  }
  /** Whoever catches one more after the end has it, too. */
  get hasWon() {
    return this.onMouseCount >= this.settings.count / 2;
  }

  step(seconds: number) {
    if (!this.isStarted) return;
    const { MouseDataList: mice } = this;
    while (mice.length < AllMaxCount && this.time >= mice.length * this.interval) mice.push(this.comeIn());
    for (const mouse of mice) if (mouse.state === "running") run(mouse, seconds);
    this.time += seconds;
    this.showTimeIng -= seconds;
  }

  /** False for one that has gone, or is held already. */
  take(index: number) {
    const mouse = this.MouseDataList[index];
    if (mouse?.state !== "running") return false;
    mouse.state = "caught";
    this.onMouseCount++;
    return true;
  }

  private comeIn() {
    const { width: W, height: H, mouse: size } = this.room;
    const [w, h] = size;
    const mouse = new Mouse();
    const side = this.between(1, 4);
    mouse.statrPos = side;
    if (side === Side.top || side === Side.bottom) {
      mouse.statrX = this.between(MARGIN, W - w - MARGIN);
      mouse.endX = this.between(0, W - w);
      [mouse.statrY, mouse.endY] = side === Side.top ? [-h, H + h] : [H + h, -h];
    } else {
      mouse.statrY = this.between(MARGIN, H + 2 * h);
      mouse.endY = this.between(MARGIN, H - h);
      [mouse.statrX, mouse.endX] = side === Side.left ? [-w, W + w] : [W + w, -w];
    }
    const { speed } = this.settings;
    mouse.speed = this.between(speed, Math.ceil(speed * 1.5)) * (side <= Side.bottom ? 2 : 1);
    [mouse.x, mouse.y] = [mouse.statrX, mouse.statrY];
    return mouse;
  }

  /** Both ends are possible. */
  private between(from: number, to: number) {
    return from + Math.floor(this.chance() * (to - from + 1));
  }
}

/** The longer way sets the pace, so those that run aslant are a little quicker. */
function run(mouse: Mouse, seconds: number) {
  const [dx, dy] = [mouse.endX - mouse.statrX, mouse.endY - mouse.statrY];
  const far = Math.max(Math.abs(dx), Math.abs(dy));
  const isAcross = Math.abs(dx) > Math.abs(dy);
  const gone = isAcross ? Math.abs(mouse.x - mouse.statrX) : Math.abs(mouse.y - mouse.statrY);
  const share = Math.min(1, (gone + mouse.speed * seconds) / far);
  mouse.x = mouse.statrX + dx * share;
  mouse.y = mouse.statrY + dy * share;
  if (share === 1) mouse.state = "away";
}
