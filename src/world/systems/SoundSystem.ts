/** Plays the sound that an entity brings along; the same one never begins twice at once. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { SoundComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import type { Entity } from "../../ecs/Entity";
import { SystemBase } from "../../ecs/SystemBase";

/** Seconds: between two of the same sound, and until the system's clock begins anew. */
const [APART, ROUND] = [0.1, 10_000];

export class SoundSystem extends SystemBase {
  override systemName = "SoundSystem";
  /** When each sound last began. */
  readonly soundList = new Map<string, number>();
  time = 0;

  override Update() {
    this.time += TimeMgr.TimeDeltaNoScale;
    if (this.time > ROUND) this.time = 0;
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof SoundComponent) || !component.showSound) return;
    const { showSound: name, usePos } = component;
    const last = this.soundList.get(name);
    if (last && Math.abs(this.time - last) < APART) return;
    if (usePos && !entity.GetComponent(TransformComponent)?.isInCameraArea) return;
    ModuleCenter.AudioModule.PlayOnce(ResPath.GetSound(name));
    this.soundList.set(name, this.time);
  }
}
