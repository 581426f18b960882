/** Rules of the game in which mice are caught, in px and seconds: one after another they run straight through the room. */
import { MouseData } from "../../../core/vocabulary/records";

/** Mice in one game, however long it lasts. */
const AllMaxCount = 20;
/** px that mice keep from the corners where they come in. */
const CORNER_MARGIN = 200;
/** Seconds at the end of the game for the last mice to cross the room. */
const LAST_RUN_SECONDS = 2;

const Side = { top: 1, bottom: 2, left: 3, right: 4 } as const;

export class Mouse extends MouseData {
  x = 1;
  y = 1;
  state: "running" | "caught" | "away" = "running";
}

export interface Room {
  width: number;
  height: number;
  mouse: readonly [width: number, height: number];
}
export interface MouseSettings {
  /** px per second of the slowest mice. */
  speed: number;
  /** Mice for which the game is planned. To win, the player has to catch half of them. */
  count: number;
  /** Length of the game, in seconds. */
  time: number;
}

export class MouseHunt {
  readonly MouseDataList: Mouse[] = [];
  onMouseCount = 0;
  /** Seconds left. */
  showTimeIng: number;
  isStarted = false;
  /** Seconds since the start. */
  private time = 0;
  /** Seconds from one mouse to the next. */
  private readonly interval: number;

  constructor(
    private readonly room: Room,
    private readonly settings: MouseSettings,
    private readonly nextRandom: () => number,
  ) {
    const { time, count } = settings;
    this.showTimeIng = time;
    this.interval = Math.floor(((time - LAST_RUN_SECONDS) / count) * 1000) / 1000;
  }

  /** Mice to catch, as the player reads it. */
  get needed() {
    return Math.ceil(this.settings.count / 2);
  }
  get isOver() {
    return this.showTimeIng <= 0;
  }
  /** Mice that are caught after the end of the time count, too. */
  get hasWon() {
    return this.onMouseCount >= this.settings.count / 2;
  }

  step(seconds: number) {
    if (!this.isStarted) return;
    const { MouseDataList: mice } = this;
    while (mice.length < AllMaxCount && this.time >= mice.length * this.interval)
      mice.push(this.spawnMouse());
    for (const mouse of mice) if (mouse.state === "running") moveMouse(mouse, seconds);
    this.time += seconds;
    this.showTimeIng -= seconds;
  }

  /** Catches a mouse. False if it has left the room, or is caught already. */
  take(index: number) {
    const mouse = this.MouseDataList[index];
    if (mouse?.state !== "running") return false;
    mouse.state = "caught";
    this.onMouseCount++;
    return true;
  }

  private spawnMouse() {
    const { width: W, height: H, mouse: size } = this.room;
    const [w, h] = size;
    const mouse = new Mouse();
    const side = this.randomInt(1, 4);
    mouse.statrPos = side;
    if (side === Side.top || side === Side.bottom) {
      mouse.statrX = this.randomInt(CORNER_MARGIN, W - w - CORNER_MARGIN);
      mouse.endX = this.randomInt(0, W - w);
      [mouse.statrY, mouse.endY] = side === Side.top ? [-h, H + h] : [H + h, -h];
    } else {
      mouse.statrY = this.randomInt(CORNER_MARGIN, H + 2 * h);
      mouse.endY = this.randomInt(CORNER_MARGIN, H - h);
      [mouse.statrX, mouse.endX] = side === Side.left ? [-w, W + w] : [W + w, -w];
    }
    const { speed } = this.settings;
    mouse.speed = this.randomInt(speed, Math.ceil(speed * 1.5)) * (side <= Side.bottom ? 2 : 1);
    [mouse.x, mouse.y] = [mouse.statrX, mouse.statrY];
    return mouse;
  }

  /** Random whole number; both limits are possible. */
  private randomInt(from: number, to: number) {
    return from + Math.floor(this.nextRandom() * (to - from + 1));
  }
}

/** Moves a mouse on. The speed counts along the longer axis, so mice that run diagonally are a little quicker. */
function moveMouse(mouse: Mouse, seconds: number) {
  const [dx, dy] = [mouse.endX - mouse.statrX, mouse.endY - mouse.statrY];
  const distance = Math.max(Math.abs(dx), Math.abs(dy));
  const isAcross = Math.abs(dx) > Math.abs(dy);
  const gone = isAcross ? Math.abs(mouse.x - mouse.statrX) : Math.abs(mouse.y - mouse.statrY);
  const progress = Math.min(1, (gone + mouse.speed * seconds) / distance);
  mouse.x = mouse.statrX + dx * progress;
  mouse.y = mouse.statrY + dy * progress;
  if (progress === 1) mouse.state = "away";
}
