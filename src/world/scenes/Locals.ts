/** Whoever belongs to the island has an answer for whoever taps him: he moves, and it is told what he makes of it. */
import { play } from "../../core/audio/play";
import { late } from "../../core/late";
import { SpTouchComponent } from "../../ecs/components/game";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { Entity } from "../../ecs/Entity";
import { engine } from "../../engine/Engine";
import { tables } from "../../rules/data";
import { hops, poseAt } from "./poses";

interface Local {
  /** His texts are called "Local_" and so. */
  name: string;
  /** What moves of him; a snowman stays as he is. */
  joint?: string;
  /** Where he can be touched, on the design; else wherever his picture is. */
  area?: [left: number, top: number, width: number, height: number];
}
/** By the skeleton that he is a part of. */
const locals: Record<string, Local> = {
  Goat: { name: "Goat", joint: "nod" },
  BeachFront: { name: "Crab", joint: "crab", area: [290, 870, 210, 100] },
  BeachOffSeason: { name: "Snowman", area: [40, 860, 150, 150] },
  BeachOffSeasonFront: { name: "Crab", joint: "crab", area: [290, 870, 210, 100] },
  BeachSeal: { name: "Seal", joint: "seal" },
  BeachPostponed: { name: "Tortoise", joint: "postman", area: [420, 390, 260, 200] },
  BeachPostponedFront: { name: "Lifeguard", joint: "lifeguard", area: [510, 930, 140, 110] },
  BeachHedgehog: { name: "Hedgehog", joint: "hog" },
  BeachFullHouseFront: { name: "Drinker", joint: "crab", area: [500, 920, 140, 110] },
  BeachGoose: { name: "Goose", joint: "gooseHead" },
  BeachRefundFront: { name: "Seven", joint: "seven", area: [480, 950, 140, 110] },
};
/** The middle of the design, from which scenery is drawn. */
const [MIDDLE, CENTRE] = [360, 640];

export class Locals {
  private known = new Set<Entity>();
  /** Who answers now, and since when, in ms. */
  private moving: { entity: Entity; joint: string; since: number } | null = null;
  /** He has an answer for each tap, in their order. */
  private readonly taps: Record<string, number> = {};

  constructor(private readonly world: EcsWorld) {}

  Update() {
    for (const entity of this.world.GetEntitys([RenderSpine2DComponent.id])) {
      const local = locals[entity.GetComponent(RenderSpine2DComponent)?.spName ?? ""];
      if (!local) continue;
      if (!this.known.has(entity)) this.meet(entity, local);
      const touch = entity.GetComponent(SpTouchComponent);
      if (!touch?.isClick) continue;
      touch.isClick = false;
      this.answer(entity, local);
    }
    this.move();
  }

  private meet(entity: Entity, { area }: Local) {
    this.known.add(entity);
    const touch = new SpTouchComponent();
    if (area) {
      const [left, top, width, height] = area;
      touch.touchAreaXY.set(left - MIDDLE, top - CENTRE);
      touch.touchAreaWH.set(width, height);
    }
    entity.AddComponentAdv(SpTouchComponent, touch);
  }

  private answer(entity: Entity, { name, joint }: Local) {
    const texts = tables().infoStr.GetRowsById(`Local_${name}`);
    const tap = this.taps[name] ?? 0;
    this.taps[name] = tap + 1;
    late.GameHelper.ShowTipHere(texts[tap % texts.length].Info);
    play("Pop");
    if (joint) this.moving = { entity, joint, since: engine.clock.now };
  }

  private move() {
    const { moving } = this;
    if (!moving) return;
    const time = (engine.clock.now - moving.since) / 1000;
    const joint = moving.entity.GetComponent(RenderSpine2DComponent)?.sp?.joint(moving.joint);
    const [, , , up] = poseAt(hops, time);
    if (joint) joint.y = -up;
    if (time > hops[hops.length - 1][0]) this.moving = null;
  }
}
