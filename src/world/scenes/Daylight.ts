/** Lets it get dark on the beach, and light again: how it looks fades over into how it looks next. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { CameraComponent } from "../../ecs/components/CameraComponent";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { type EcsGame, SCENE_FILES } from "../../ecs/EcsGame";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { engine } from "../../engine/Engine";
import { Skeleton } from "../../engine/skeleton/Skeleton";
import { backdropsHere, lookNow } from "./hours";
import { type BeachLook, WHITE } from "./looks";

/** All skeletons of the beach are called "BeachFire" or the like, and have a clip for each look. */
const SCENERY = "Beach";
/** It has a light of its own. */
const FIRE = "BeachFire";
/** ms until the new look is there, and until nothing is left of what only the old one had. */
const [COMING, GOING] = [900, 300];
/** So much further back, the old look lies below the new one. */
const BELOW = 0.001;

interface Change {
  now: Skeleton;
  past: Skeleton;
  time: number;
}

export class Daylight {
  private readonly shown = new EntityMatcher([RenderSpine2DComponent.id]);
  private changes: Change[] = [];

  constructor(private readonly game: EcsGame) {}

  /**
   * Fetches the pictures that lie behind the scenery later in the day, while nobody waits for anything. They are unpacked
   * when their hour has come: each takes 12 MB.
   */
  prepare() {
    engine.loader.load(
      backdropsHere().map((url) => ({ url, kind: "bytes" })),
      { group: SCENE_FILES, isLowPriority: true },
    );
  }

  Update() {
    for (const change of this.changes) fade(change);
    this.changes = this.changes.filter((change) => change.time < COMING + GOING || this.finish(change));
    const camera = this.game.world.GetSingleComponent(CameraComponent);
    if (!camera) return;
    const look = lookNow();
    camera.bgPath = look.backdrop;
    camera.bgLight = look.light;
    if (!ModuleCenter.ResModule.GetTex2d(look.backdrop)) return; // all of it changes at once
    for (const entity of this.shown.GetEntitys(this.game.world)) {
      const render = entity.GetComponent(RenderSpine2DComponent);
      if (render.sp && render.spName.startsWith(SCENERY)) this.turnTo(look, render, render.sp);
    }
  }

  private turnTo(look: BeachLook, render: RenderSpine2DComponent, past: Skeleton) {
    const [clip, light] = render.spName === FIRE ? [look.fire, WHITE] : [look.clip, look.light];
    if (past.clipName === clip && past.tint === light) return;
    const now = this.game.gameElementCreator.Creat3DRender(render.spName);
    if (!(now instanceof Skeleton)) return;
    now.age = past.age; // wind and waves go on
    now.play(clip);
    now.tint = light;
    render.sp = now;
    this.changes.push({ now, past, time: 0 });
  }

  private finish({ past }: Change) {
    past.tint = WHITE;
    this.game.gameElementCreator.Remove3DRender(past);
    return false;
  }
}

function fade(change: Change) {
  const { now, past } = change;
  change.time += engine.clock.delta;
  now.alpha = Math.min(1, change.time / COMING);
  past.alpha = Math.min(1, 1 - (change.time - COMING) / GOING);
  past.depth = now.depth - BELOW;
}
