/** The rules of run and jump, in px and seconds. Nothing here is seen, and no frame leaves anything behind. */
import type { Track } from "./runTrack";

/** px by second, and by second again. */
const JUMP = 1100;
const GRAVITY = 2500;
/** How fast the ground passes. Even after the latest jump that helps, there is time for the next one. */
const SPEED = 450;
/** How fast somebody is thrown back, and how fast both run to the door. */
const PUSH = 580;
/** Seconds for which somebody is thrown back. */
const THROWN = 0.1;
/** px: a thing is met up to so far ahead, by who is lower than that; and whoever is so near is caught. */
const REACH = 100;
const LOW = 100;
const CAUGHT = 100;
/** px before the first obstacle at which a new player is told to jump. */
const HINT = 250;

export interface Place {
  /** Left edges on the screen. */
  player: number;
  boss: number;
  playerWidth: number;
  screen: number;
  ground: number;
  /** The piece of ground with the door. */
  end: number;
}

/** What happens on the way; numbers count the things from the left. */
export interface ChaseWatcher {
  jumps(): void;
  lands(): void;
  finds(prop: number): void;
  bumps(obstacle: number): void;
  /** Time stands still until the first jump. */
  hints(): void;
  isCaught(): void;
  arrives(): void;
}

export class Chase {
  state: "ready" | "running" | "caught" | "won" = "ready";
  /** Above the ground. */
  height = 0;
  playerX: number;
  bossX: number;
  groundX = 0;
  nowPropIndex = 0;
  nowBombIndex = 0;
  /** Somebody who has never jumped: he is shown when. */
  isNew = false;
  private isHinting = false;
  /** Where the player would be if he never had run to the door. */
  private startX: number;
  private speed = 0;
  private bombXTimer = 0;
  private isAtEnd = false;

  constructor(
    private readonly place: Place,
    private readonly track: Track,
    private readonly watcher: ChaseWatcher,
  ) {
    this.playerX = this.startX = place.player;
    this.bossX = place.boss;
  }

  jump() {
    if (this.state !== "running") return;
    this.isNew = this.isHinting = false;
    if (this.bombXTimer > 0 || !this.isOnGround) return;
    this.speed = JUMP;
    this.watcher.jumps();
  }
  private get isOnGround() {
    return this.height === 0 && this.speed === 0;
  }

  step(seconds: number) {
    if (this.state === "won") this.playerX += SPEED * seconds;
    if (this.state !== "running" || seconds === 0) return;
    this.fly(seconds);
    if (!this.isAtEnd) this.pass(seconds);
    if (this.state !== "running") return; // caught
    this.meet();
    if (this.isAtEnd) this.runToDoor(seconds);
  }

  private fly(seconds: number) {
    if (this.isOnGround) return;
    this.height += (this.speed - (GRAVITY * seconds) / 2) * seconds;
    this.speed -= GRAVITY * seconds;
    if (this.height > 0) return;
    this.height = this.speed = 0;
    this.watcher.lands();
  }

  private pass(seconds: number) {
    const { ground, screen } = this.place;
    this.groundX = Math.max(screen - ground, this.groundX - SPEED * seconds);
    if (this.bombXTimer > 0) {
      const back = PUSH * Math.min(seconds, this.bombXTimer);
      this.bombXTimer -= seconds;
      this.playerX -= back;
      this.startX -= back;
    }
    this.isAtEnd = this.groundX === screen - ground;
    if (this.playerX > this.bossX + CAUGHT) return;
    this.state = "caught";
    this.watcher.isCaught();
  }

  private meet() {
    const at = this.startX - this.groundX;
    const { props, obstacles } = this.track;
    const isLow = this.height < LOW;
    const { nowPropIndex: prop, nowBombIndex: obstacle } = this;

    if (prop < props.length) {
      const ahead = props[prop].x - at;
      if (ahead < 0 && prop + 1 < props.length) this.nowPropIndex++;
      else if (isLow && ahead >= 0 && ahead <= REACH) {
        this.nowPropIndex++;
        this.watcher.finds(prop);
      }
    }
    if (obstacle < obstacles.length) {
      const ahead = obstacles[obstacle] - at;
      if (ahead < 0 && obstacle + 1 < obstacles.length) this.nowBombIndex++;
      else if (isLow && ahead >= 0 && ahead <= REACH) {
        this.nowBombIndex++;
        this.speed = 0;
        this.bombXTimer = THROWN;
        this.watcher.bumps(obstacle);
      }
    }
    if (!this.isNew || this.isHinting || obstacles.length === 0 || at < obstacles[0] - HINT) return;
    this.isHinting = true;
    this.watcher.hints();
  }

  private runToDoor(seconds: number) {
    const { screen, end, playerWidth } = this.place;
    this.playerX += PUSH * seconds;
    this.bossX += PUSH * seconds;
    if (this.playerX < screen - end - playerWidth) return;
    this.state = "won";
    this.watcher.arrives();
  }
}
