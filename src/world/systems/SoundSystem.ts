/** Plays the sound of an entity when its sound component is added, unless the same sound has just begun. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { SoundComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import type { Entity } from "../../ecs/Entity";
import { SystemBase } from "../../ecs/SystemBase";

/** The same sound can begin again after this time. */
const MIN_INTERVAL_SECONDS = 0.1;
/** The system's clock is set back to 0 after this time. */
const CLOCK_RESET_SECONDS = 10_000;

export class SoundSystem extends SystemBase {
  override systemName = "SoundSystem";
  /** Time at which each sound last began, by its name. */
  readonly soundList = new Map<string, number>();
  /** The system's clock, in seconds. */
  time = 0;

  override Update() {
    this.time += TimeMgr.TimeDeltaNoScale;
    if (this.time > CLOCK_RESET_SECONDS) this.time = 0;
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof SoundComponent) || !component.showSound) return;
    const { showSound: name, usePos } = component;
    const last = this.soundList.get(name);
    if (last && Math.abs(this.time - last) < MIN_INTERVAL_SECONDS) return;
    if (usePos && !entity.GetComponent(TransformComponent)?.isInCameraArea) return;
    ModuleCenter.AudioModule.PlayOnce(ResPath.GetSound(name));
    this.soundList.set(name, this.time);
  }
}
