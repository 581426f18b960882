/** Lets things fly to where they are counted: they burst out of a place, turn round, and shoot into another one. */
import { MathTools } from "../../core/maths/MathTools";
import { RunSpriteEntry } from "../../core/vocabulary/records";
import { engine } from "../../engine/Engine";
import { Vector2 } from "../../engine/space/Vector";
import { type Component, PictureLoader } from "../../toolkit/widgets";

/** px, as large as the things are drawn. */
export const FLYING = 85;
const MOST = 30;
/** Seconds from one thing to the next. */
const creatRate = 0.01;
/** How fast each turns towards its goal, and gets faster: by second. */
const [TURNING, FASTER] = [2, 2000];

interface Point {
  x: number;
  y: number;
}

export class FlyIconEffect {
  private readonly runlist: RunSpriteEntry[] = [];
  private readonly poolList: RunSpriteEntry[] = [];
  private needCreatCount = 0;
  private creatTime = 0;
  private readonly creatPos = new Vector2();
  private readonly targetPos = new Vector2();
  private iconUrl = "";
  private scale = 1;
  private call: (() => void) | null = null;
  private readonly vec2 = new Vector2();

  constructor(private readonly ui: Component) {}

  /** Places are those of upper left corners. `call` is called for each that arrives. What flies already goes there, too. */
  Play(icon: string, from: Point, to: Point, count: number, scale = 1, call: (() => void) | null = null) {
    this.creatPos.copy(from);
    this.targetPos.copy(to);
    Object.assign(this, { iconUrl: icon, scale, call, needCreatCount: Math.min(count, MOST) });
    engine.clock.everyFrame(this, this.UpdateFly);
  }

  private UpdateFly() {
    const seconds = engine.clock.delta / 1000;
    for (const one of [...this.runlist]) this.move(one, seconds);
    this.creatTime += seconds;
    if (this.needCreatCount > 0 && this.creatTime > creatRate) {
      this.creatTime = 0;
      this.needCreatCount--;
      this.CreatSp();
    }
    if (this.needCreatCount === 0 && this.runlist.length === 0) engine.clock.cancel(this, this.UpdateFly);
  }

  private move(one: RunSpriteEntry, seconds: number) {
    const { creatPos, targetPos, vec2 } = this;
    const { sp, vec } = one;
    if (!sp) return;
    const x = sp.x + vec.x * one.speed * seconds;
    const edge = this.ui.width - FLYING * this.scale;
    if (x < 0 || x > edge) vec.x *= -1; // it bounces off, so all of them are seen
    sp.setPlace(Math.min(Math.max(x, 0), edge), sp.y + vec.y * one.speed * seconds);
    vec2.set(targetPos.x - sp.x, targetPos.y - sp.y);
    const way = vec2.length() || 1;
    vec.x = MathTools.MoveTowards(vec.x, vec2.x / way, TURNING * seconds);
    vec.y = MathTools.MoveTowards(vec.y, vec2.y / way, TURNING * seconds);
    one.speed += FASTER * seconds;
    const isThere = targetPos.y > creatPos.y ? sp.y > targetPos.y : sp.y < targetPos.y;
    if (isThere) this.DisposeSp(one);
  }

  private CreatSp() {
    const one = this.poolList.pop() ?? new RunSpriteEntry();
    const sp = (one.sp as PictureLoader | null) ?? this.ui.addChild(new PictureLoader());
    sp.touchable = false;
    sp.visible = true;
    sp.wear({ ...this.creatPos, width: FLYING, height: FLYING, scaleX: this.scale, scaleY: this.scale });
    sp.url = this.iconUrl;
    one.sp = sp;
    one.vec = MathTools.RotateVector2({ x: 0, y: 1 }, Math.random() * 360);
    one.speed = 300 + 300 * Math.random();
    this.runlist.push(one);
  }

  private DisposeSp(one: RunSpriteEntry) {
    this.runlist.splice(this.runlist.indexOf(one), 1);
    this.poolList.push(one);
    if (one.sp) one.sp.visible = false;
    this.call?.();
  }
}
