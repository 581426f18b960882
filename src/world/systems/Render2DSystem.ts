/**
 * What skeletons and pictures have in common: each entity has a 2D node, which is put where the scene's camera sees the
 * entity, as large as the camera shows things, nearer ones over those further away.
 */
import type { ComponentBase } from "../../ecs/ComponentBase";
import { CameraComponent } from "../../ecs/components/CameraComponent";
import { TransformComponent } from "../../ecs/components/general";
import type { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import type { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { Entity } from "../../ecs/Entity";
import type { ElementCreator } from "../../ecs/prefabs/ElementCreator";
import { SystemBase } from "../../ecs/SystemBase";
import { positionOf, recordPlace, stepShare } from "../../ecs/systems/places";
import { engine } from "../../engine/Engine";
import type { Camera } from "../../engine/space/Camera";
import type { Matrix } from "../../engine/space/matrix";
import { Vector3 } from "../../engine/space/Vector";

type Render = RenderSpine2DComponent | RenderSprite2DComponent;

/** How the camera sees the world in this frame. */
export interface Sight {
  camera: Camera;
  matrix: Matrix;
  /** Pixels of the stage by unit of `baseScale`. */
  size: number;
  /** Between the last fixed steps: see `stepShare`. */
  share: number;
}

export abstract class Render2DSystem<R extends Render> extends SystemBase {
  /** Of the scene game; to be set before the system is added. */
  elementCreator!: ElementCreator;
  protected readonly targetPos = new Vector3();
  private readonly seen = new Vector3();

  override Init() {
    console.log(this.systemName);
  }

  /** Null without a camera: then nothing is placed or shown. */
  protected look(): Sight | null {
    const camera = this.world.GetSingleComponent(CameraComponent)?.camera;
    if (!camera) return null;
    const size = engine.stage.stageHeight / 1280 / camera.verticalSize;
    return { camera, matrix: camera.viewProjection, size, share: stepShare() };
  }

  /** Where the entity stands now, raised by its depth where the component asks for it. */
  protected stand(transform: TransformComponent, render: R) {
    return positionOf(transform, render.addYByPosZ, this.targetPos);
  }

  /** Puts the node where the camera sees `localPos`. */
  protected put(render: R, { camera, matrix }: Pick<Sight, "camera" | "matrix">) {
    const { sp, localPos, baseZorder } = render;
    if (!sp) return;
    camera.project(localPos, this.seen, matrix);
    sp.position.set(this.seen.x, this.seen.y);
    const depth = baseZorder - localPos.z;
    if (sp.depth !== depth) sp.depth = depth;
  }

  protected size({ scale }: TransformComponent, render: R, { size }: Sight) {
    const by = render.baseScale * size;
    render.sp?.scale.set(scale.x * by, scale.y * by);
  }

  protected record(render: R) {
    recordPlace(render.lerpPos, this.targetPos);
  }

  /** The first time, before any step or frame has passed. */
  protected placeAtOnce(entity: Entity, render: R) {
    const transform = entity.GetComponent(TransformComponent);
    if (!transform) return;
    render.localPos.copy(this.stand(transform, render));
    const camera = this.world.GetSingleComponent(CameraComponent)?.camera;
    if (camera) this.put(render, { camera, matrix: camera.viewProjection });
  }

  protected abstract renderOf(component: ComponentBase): R | null;

  override OnRemoveComponent(_entity: Entity, component: ComponentBase) {
    const render = this.renderOf(component);
    if (!render) return;
    this.elementCreator.Remove3DRender(render.sp);
    render.sp = null;
    render.isSpLoad = false;
  }
}
