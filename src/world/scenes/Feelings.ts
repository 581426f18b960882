/** What an answer has done to people is seen at once: who drinks gulps, who is glad jumps, and a word falls off. */
import { ResPath } from "../../core/res/ResPath";
import { ManState } from "../../core/vocabulary/ManState";
import { SceneItemAniComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { Entity } from "../../ecs/Entity";
import { engine } from "../../engine/Engine";
import { ImageNode } from "../../engine/node/ImageNode";
import { RunHelper } from "../../rules/RunHelper";
import { UnitComponent } from "../../rules/state/UnitComponent";
import { statesOf } from "../systems/manStates";
import { Layer } from "./Layer";
import { gulps, hops, jolts, lifts, type Pose, poseAt, sinks } from "./poses";

type Feeling = "Drinks" | "Eats" | "Heals" | "Glad" | "Sighs" | "Sneezes" | "Flops";
type Change = (now: UnitComponent, was: UnitComponent) => number;

/** Smaller changes aren't felt. */
const FELT = 0.4;
/** By how much something has become more; the first one that is felt is shown. */
const feelings: [Feeling, Change][] = [
  ["Drinks", (now, was) => now.WaterLevel - was.WaterLevel],
  ["Eats", (now, was) => now.FullLevel - was.FullLevel],
  ["Heals", (now, was) => was.isSick - now.isSick],
  ["Sneezes", (now, was) => Math.max(now.isSick - was.isSick, now.coldLevel - was.coldLevel)],
  ["Glad", (now, was) => now.Mood - was.Mood],
  ["Sighs", (now, was) => was.Mood - now.Mood],
  ["Flops", (now, was) => was.Energy - now.Energy - 1],
  ["Glad", (now, was) => now.Energy - was.Energy],
  ["Sighs", (now, was) => Math.max(was.WaterLevel - now.WaterLevel, was.FullLevel - now.FullLevel)],
];

const moves: Record<Feeling, Pose[]> = {
  Drinks: gulps,
  Eats: gulps,
  Heals: hops,
  Glad: hops,
  Sighs: sinks,
  Sneezes: jolts,
  Flops: sinks,
};

/** Seconds for which anything of it is seen; px by unit of space; in front of everybody; between two people. */
const [LASTS, UNIT, FRONT, APART] = [1.3, 49, 1012, 0.08];

/** Seconds. */
const FRESH = 0.45;
/** Seconds after which somebody feels the next thing. */
const NEXT = 0.7;

interface Shown {
  man: Entity;
  poses: Pose[];
  /** Seconds since it began; it may have yet to. */
  time: number;
  layers: Layer[];
  /** What he has in his hand. */
  thing: ImageNode | null;
  /** His width, height and place before the last frame changed them. */
  was: [x: number, y: number, up: number] | null;
}

export class Feelings {
  private before = new Map<UnitComponent, UnitComponent>();
  private shown: Shown[] = [];

  constructor(private readonly world: EcsWorld) {}

  /** The next question waits so long. */
  get isFresh() {
    return this.shown.some(({ time }) => time < FRESH);
  }

  /** How everybody is, before something happens to him. */
  remember() {
    this.before.clear();
    for (const man of RunHelper.GetAliveInDoorMans()) {
      const unit = man.GetComponent(UnitComponent);
      if (unit) this.before.set(unit, Object.assign(new UnitComponent(), unit));
    }
  }

  /** Where nobody feels anything, somebody nods all the same: the tap was heard. */
  show(whoElse = "", hasTaken = false) {
    const men = RunHelper.GetAliveInDoorMans();
    for (const man of men) this.feel(man, hasTaken);
    const other = men.find((man) => man.GetComponent(UnitComponent)?.id === whoElse);
    if (this.before.size > 0 && other && !this.shown.some(({ time }) => time <= 0))
      this.begin(other, hops, []);
    this.before.clear();
  }

  private feel(man: Entity, hasTaken: boolean) {
    const unit = man.GetComponent(UnitComponent);
    const was = unit && this.before.get(unit);
    if (!unit || !was) return;
    const [feeling] = feelings.find(([, change]) => change(unit, was) >= FELT) ?? [];
    if (!feeling) return;
    const now = statesOf(unit);
    const over = statesOf(was).find((state) => state !== ManState.Healthy && !now.includes(state));
    const layers = [new Layer(this.world, "Answer", FRONT, feeling)];
    if (over) layers.push(new Layer(this.world, "AnswerLabel", FRONT, over));
    this.begin(man, moves[feeling], layers, hasTaken ? unit.nowItem : "");
  }

  private lift(thing: Entity) {
    if (this.shown.some(({ man }) => man === thing)) return;
    const depth = thing.GetComponent(RenderSprite2DComponent)?.sp?.depth ?? 0;
    this.begin(thing, lifts, [new Layer(this.world, "Answer", depth - 0.01, "Lifts")]);
  }

  private begin(man: Entity, poses: Pose[], layers: Layer[], item = "") {
    const thing = item ? new ImageNode() : null;
    thing?.load(ResPath.GetIcon(item));
    const waiting = this.shown.filter(({ time }) => time <= 0).length;
    // Who drinks and eats at one meal does it one after the other.
    const before = this.shown.findLast((one) => one.man === man);
    const time = Math.min(-waiting * APART, before ? before.time - NEXT : 0);
    this.shown.push({ man, poses, layers, thing, time, was: null });
  }

  /** So that whoever else moves people finds them in their places. */
  takeBack() {
    for (const one of [...this.shown].reverse()) {
      const place = one.man.GetComponent(TransformComponent);
      if (place && one.was) [place.scale.x, place.scale.y, place.pos.y] = one.was;
      one.was = null;
    }
  }

  Update() {
    for (const thing of this.world.GetEntitys([SceneItemAniComponent.id]))
      if (thing.GetComponent(SceneItemAniComponent).trigger) this.lift(thing);
    for (const one of this.shown) this.play(one);
    this.shown = this.shown.filter(({ time }) => time < LASTS);
  }

  private play(one: Shown) {
    one.time += engine.clock.delta / 1000;
    const { man, poses, time, layers, thing } = one;
    const isFollowed = this.shown.some((other) => other.man === man && other.time > 0 && other.time < time);
    const isOver = time >= (isFollowed ? NEXT : LASTS) || man.IsDestoryed();
    const place = man.GetComponent(TransformComponent);
    if (place && !isOver && time > 0) {
      const { scale, pos } = place;
      one.was = [scale.x, scale.y, pos.y];
      const [, wide, high, up] = poseAt(poses, time);
      scale.x *= wide;
      scale.y *= high;
      pos.y += up / UNIT;
    }
    const body = (man.GetComponent(RenderSpine2DComponent) ?? man.GetComponent(RenderSprite2DComponent))?.sp;
    if (isOver) thing?.destroy(); // the layer's node will belong to others
    for (const layer of layers) layer.show(isOver || time <= 0 ? 0 : 1, body?.x, body?.y);
    if (thing && !isOver && !thing.parent) hang(thing, layers[0]);
  }
}

const SIZE = 64;
function hang(thing: ImageNode, { node }: Layer) {
  const { width, height } = thing.texture;
  const hand = width > 1 ? node?.socket("hand") : null;
  if (!hand) return;
  thing.pivot.set(width / 2, height / 2);
  thing.scale.set(SIZE / Math.max(width, height));
  hand.addChild(thing);
}
