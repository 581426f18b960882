/**
 * Shows what an answer has done to the survivors: somebody who drinks gulps, somebody who is glad jumps, and the label of
 * a state that has ended falls off.
 */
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
import { gulps, hops, jolts, lifts, type Pose, poseAt, sinks } from "./poses";
import { SkeletonLayer } from "./SkeletonLayer";

/** Each reaction is also a clip of the skeleton "Answer". */
type ReactionName = "Drinks" | "Eats" | "Heals" | "Glad" | "Sighs" | "Sneezes" | "Flops";
type MeasureChange = (now: UnitComponent, was: UnitComponent) => number;

/** Smaller changes of a value cause no reaction. */
const MIN_CHANGE = 0.4;
/** In order of importance: the first reaction whose value has changed enough is shown. */
const reactionsByChange: [ReactionName, MeasureChange][] = [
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

const posesOf: Record<ReactionName, Pose[]> = {
  Drinks: gulps,
  Eats: gulps,
  Heals: hops,
  Glad: hops,
  Sighs: sinks,
  Sneezes: jolts,
  Flops: sinks,
};

const REACTION_SECONDS = 1.3;
/** Between the starts of two people's reactions. */
const STAGGER_SECONDS = 0.08;
/** Time for which a reaction counts as starting. */
const START_SECONDS = 0.45;
/** After this time a reaction makes room for the next one of the same person. */
const REPEAT_SECONDS = 0.7;
const PX_PER_WORLD_UNIT = 49;
/** Draws the reactions in front of everybody. */
const REACTION_DEPTH = 1012;

interface Reaction {
  man: Entity;
  poses: Pose[];
  /** Seconds since the start; negative while the reaction waits for its turn. */
  time: number;
  layers: SkeletonLayer[];
  /** Picture of the item that is held in the hand. */
  item: ImageNode | null;
  /** Scale and position before the last frame changed them; see `takeBack`. */
  original: [scaleX: number, scaleY: number, y: number] | null;
}

export class Reactions {
  private before = new Map<UnitComponent, UnitComponent>();
  private running: Reaction[] = [];

  constructor(private readonly world: EcsWorld) {}

  /** A reaction has just begun; the next question waits until it has been seen. */
  get isStarting() {
    return this.running.some(({ time }) => time < START_SECONDS);
  }

  /** Keeps the values of all survivors in the camp before an answer changes them. */
  remember() {
    this.before.clear();
    for (const man of RunHelper.GetAliveInDoorMans()) {
      const unit = man.GetComponent(UnitComponent);
      if (unit) this.before.set(unit, Object.assign(new UnitComponent(), unit));
    }
  }

  /**
   * Starts the reactions to what has changed since `remember`. Where nothing has, the survivor `fallbackId` hops, so that
   * the player sees that the tap has arrived.
   */
  show(fallbackId = "", hasUsedItem = false) {
    const men = RunHelper.GetAliveInDoorMans();
    for (const man of men) this.react(man, hasUsedItem);
    const fallback = men.find((man) => man.GetComponent(UnitComponent)?.id === fallbackId);
    if (this.before.size > 0 && fallback && !this.running.some(({ time }) => time <= 0))
      this.begin(fallback, hops, []);
    this.before.clear();
  }

  private react(man: Entity, hasUsedItem: boolean) {
    const unit = man.GetComponent(UnitComponent);
    const was = unit && this.before.get(unit);
    if (!unit || !was) return;
    const [reaction] = reactionsByChange.find(([, measure]) => measure(unit, was) >= MIN_CHANGE) ?? [];
    if (!reaction) return;
    const now = statesOf(unit);
    const endedState = statesOf(was).find((state) => state !== ManState.Healthy && !now.includes(state));
    const layers = [new SkeletonLayer(this.world, "Answer", REACTION_DEPTH, reaction)];
    if (endedState) layers.push(new SkeletonLayer(this.world, "AnswerLabel", REACTION_DEPTH, endedState));
    this.begin(man, posesOf[reaction], layers, hasUsedItem ? unit.nowItem : "");
  }

  /** A crab lifts a scene item that was tapped. */
  private lift(sceneItem: Entity) {
    if (this.running.some(({ man }) => man === sceneItem)) return;
    const depth = sceneItem.GetComponent(RenderSprite2DComponent)?.sp?.depth ?? 0;
    this.begin(sceneItem, lifts, [new SkeletonLayer(this.world, "Answer", depth - 0.01, "Lifts")]);
  }

  private begin(man: Entity, poses: Pose[], layers: SkeletonLayer[], itemId = "") {
    const item = itemId ? new ImageNode() : null;
    item?.load(ResPath.GetIcon(itemId));
    const waiting = this.running.filter(({ time }) => time <= 0).length;
    // Somebody who drinks and eats at one meal does it one after the other.
    const previous = this.running.findLast((reaction) => reaction.man === man);
    const time = Math.min(-waiting * STAGGER_SECONDS, previous ? previous.time - REPEAT_SECONDS : 0);
    this.running.push({ man, poses, layers, item, time, original: null });
  }

  /** Undoes the poses of the last frame, so that other scripts that move people find them in their places. */
  takeBack() {
    for (const reaction of [...this.running].reverse()) {
      const place = reaction.man.GetComponent(TransformComponent);
      if (place && reaction.original) [place.scale.x, place.scale.y, place.pos.y] = reaction.original;
      reaction.original = null;
    }
  }

  Update() {
    for (const sceneItem of this.world.GetEntitys([SceneItemAniComponent.id]))
      if (sceneItem.GetComponent(SceneItemAniComponent).trigger) this.lift(sceneItem);
    for (const reaction of this.running) this.play(reaction);
    this.running = this.running.filter(({ time }) => time < REACTION_SECONDS);
  }

  private play(reaction: Reaction) {
    reaction.time += engine.clock.delta / 1000;
    const { man, poses, time, layers, item } = reaction;
    const isFollowed = this.running.some((other) => other.man === man && other.time > 0 && other.time < time);
    const isOver = time >= (isFollowed ? REPEAT_SECONDS : REACTION_SECONDS) || man.IsDestoryed();
    const place = man.GetComponent(TransformComponent);
    if (place && !isOver && time > 0) {
      const { scale, pos } = place;
      reaction.original = [scale.x, scale.y, pos.y];
      const [, width, height, jumpPx] = poseAt(poses, time);
      scale.x *= width;
      scale.y *= height;
      pos.y += jumpPx / PX_PER_WORLD_UNIT;
    }
    const body = (man.GetComponent(RenderSpine2DComponent) ?? man.GetComponent(RenderSprite2DComponent))?.sp;
    if (isOver) item?.destroy(); // before the layer's node goes back to its pool
    for (const layer of layers) layer.show(isOver || time <= 0 ? 0 : 1, body?.x, body?.y);
    if (item && !isOver && !item.parent) putInHand(item, layers[0]);
  }
}

const ITEM_SIZE = 64;
function putInHand(item: ImageNode, { node }: SkeletonLayer) {
  const { width, height } = item.texture;
  const hand = width > 1 ? node?.socket("hand") : null;
  if (!hand) return;
  item.pivot.set(width / 2, height / 2);
  item.scale.set(ITEM_SIZE / Math.max(width, height));
  hand.addChild(item);
}
