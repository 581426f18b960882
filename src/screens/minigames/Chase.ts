/** Rules of the game in which the player runs from a boss and jumps over obstacles, in px and seconds. */
import type { Track } from "./runTrack";

/** px per second, upwards. */
const JUMP_SPEED = 1100;
/** px per second squared. */
const GRAVITY = 2500;
/**
 * px per second at which the ground moves left. After the latest jump that clears an obstacle, there is time for the next one.
 */
const GROUND_SPEED = 450;
/** px per second at which a bump throws the player back, and at which he and the boss run to the door. */
const DASH_SPEED = 580;
/** Seconds for which a bump throws the player back. */
const KNOCKBACK_SECONDS = 0.1;
/** An item or obstacle is touched when it is at most this far ahead of the player, in px … */
const TOUCH_DISTANCE = 100;
/** … and the player is less than this high above the ground, in px. */
const TOUCH_HEIGHT = 100;
/** px between the boss and the player at which he is caught. */
const CATCH_DISTANCE = 100;
/** px before the first obstacle at which a new player is told to jump. */
const HINT_DISTANCE = 250;

/** Positions and widths on the screen, in px. */
export interface ChaseLayout {
  /** Left edge of the player at the start. */
  playerX: number;
  /** Left edge of the boss at the start. */
  bossX: number;
  playerWidth: number;
  screenWidth: number;
  groundWidth: number;
  /** Width of the last piece of ground, with the door. */
  doorWidth: number;
}

/** Told what happens in a chase. Numbers are indexes in the lists of the track. */
export interface ChaseWatcher {
  onJump(): void;
  onLand(): void;
  onPickUp(prop: number): void;
  onBump(obstacle: number): void;
  /** A new player has come to the first obstacle: the screen stops time until he jumps. */
  onHint(): void;
  onCaught(): void;
  /** The player has reached the door. */
  onArrive(): void;
}

export class Chase {
  state: "ready" | "running" | "caught" | "won" = "ready";
  /** px of the player above the ground. */
  height = 0;
  playerX: number;
  bossX: number;
  groundX = 0;
  nowPropIndex = 0;
  nowBombIndex = 0;
  /** The player has never jumped before, and is shown when to. */
  isNew = false;
  private isHinting = false;
  /** Where the player stands on the screen while the ground moves; the run to the door doesn't change it. */
  private runningX: number;
  /** px per second of the player, upwards. */
  private speed = 0;
  /** Seconds for which the player is still thrown back. */
  private bombXTimer = 0;
  /** The ground doesn't move any more: the door is on the screen. */
  private isAtEnd = false;

  constructor(
    private readonly layout: ChaseLayout,
    private readonly track: Track,
    private readonly watcher: ChaseWatcher,
  ) {
    this.playerX = this.runningX = layout.playerX;
    this.bossX = layout.bossX;
  }

  jump() {
    if (this.state !== "running") return;
    this.isNew = this.isHinting = false;
    if (this.bombXTimer > 0 || !this.isOnGround) return;
    this.speed = JUMP_SPEED;
    this.watcher.onJump();
  }
  private get isOnGround() {
    return this.height === 0 && this.speed === 0;
  }

  step(seconds: number) {
    if (this.state === "won") this.playerX += GROUND_SPEED * seconds;
    if (this.state !== "running" || seconds === 0) return;
    this.moveInAir(seconds);
    if (!this.isAtEnd) this.moveGround(seconds);
    if (this.state !== "running") return; // caught
    this.touchTrack();
    if (this.isAtEnd) this.runToDoor(seconds);
  }

  private moveInAir(seconds: number) {
    if (this.isOnGround) return;
    this.height += (this.speed - (GRAVITY * seconds) / 2) * seconds;
    this.speed -= GRAVITY * seconds;
    if (this.height > 0) return;
    this.height = this.speed = 0;
    this.watcher.onLand();
  }

  private moveGround(seconds: number) {
    const { groundWidth, screenWidth } = this.layout;
    this.groundX = Math.max(screenWidth - groundWidth, this.groundX - GROUND_SPEED * seconds);
    if (this.bombXTimer > 0) {
      const back = DASH_SPEED * Math.min(seconds, this.bombXTimer);
      this.bombXTimer -= seconds;
      this.playerX -= back;
      this.runningX -= back;
    }
    this.isAtEnd = this.groundX === screenWidth - groundWidth;
    if (this.playerX > this.bossX + CATCH_DISTANCE) return;
    this.state = "caught";
    this.watcher.onCaught();
  }

  private touchTrack() {
    const playerOnTrack = this.runningX - this.groundX;
    const { props, obstacles } = this.track;
    const isLow = this.height < TOUCH_HEIGHT;
    const { nowPropIndex: prop, nowBombIndex: obstacle } = this;

    if (prop < props.length) {
      const ahead = props[prop].x - playerOnTrack;
      if (ahead < 0 && prop + 1 < props.length) this.nowPropIndex++;
      else if (isLow && ahead >= 0 && ahead <= TOUCH_DISTANCE) {
        this.nowPropIndex++;
        this.watcher.onPickUp(prop);
      }
    }
    if (obstacle < obstacles.length) {
      const ahead = obstacles[obstacle] - playerOnTrack;
      if (ahead < 0 && obstacle + 1 < obstacles.length) this.nowBombIndex++;
      else if (isLow && ahead >= 0 && ahead <= TOUCH_DISTANCE) {
        this.nowBombIndex++;
        this.speed = 0;
        this.bombXTimer = KNOCKBACK_SECONDS;
        this.watcher.onBump(obstacle);
      }
    }
    if (
      !this.isNew ||
      this.isHinting ||
      obstacles.length === 0 ||
      playerOnTrack < obstacles[0] - HINT_DISTANCE
    )
      return;
    this.isHinting = true;
    this.watcher.onHint();
  }

  private runToDoor(seconds: number) {
    const { screenWidth, doorWidth, playerWidth } = this.layout;
    this.playerX += DASH_SPEED * seconds;
    this.bossX += DASH_SPEED * seconds;
    if (this.playerX < screenWidth - doorWidth - playerWidth) return;
    this.state = "won";
    this.watcher.onArrive();
  }
}
