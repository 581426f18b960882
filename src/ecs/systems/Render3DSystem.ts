/** Creates the 3D node of each entity with a Render3DComponent, and moves it with the entity. */
import { GameLog } from "../../core/log/GameLog";
import { MathTools } from "../../core/maths/MathTools";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResLoadList } from "../../core/res/ResLoadList";
import { TimeMgr } from "../../core/time/TimeMgr";
import type { Node3D } from "../../engine/space/Node3D";
import { Vector3 } from "../../engine/space/Vector";
import type { ComponentBase } from "../ComponentBase";
import { TransformComponent } from "../components/general";
import { Render3DComponent } from "../components/Render3DComponent";
import type { Entity } from "../Entity";
import { EntityMatcher } from "../EntityMatcher";
import type { ElementCreator } from "../prefabs/ElementCreator";
import { PrefabResHelper } from "../prefabs/PrefabResHelper";
import { SystemBase } from "../SystemBase";
import { interpolatePosition, nodePosition, recordPosition, stepProgress } from "./nodePositions";

/** Speed at which an interpolated node turns about the y axis: fraction of the remaining angle per second. */
const TURN_SPEED = 20;
/** Render queue of the furthest sorted node; nearer ones follow. */
const FIRST_RENDER_QUEUE = 3000;
/** Name of the model's node that holds its meshes; the `data` of each mesh has its render settings. */
const BODY_NODE = "Body";

export class Render3DSystem extends SystemBase {
  override systemName = "Render3DSystem";
  /** The scene game's creator; must be set before the system is added. */
  elementCreator!: ElementCreator;
  private readonly grounp = new EntityMatcher([TransformComponent.id, Render3DComponent.id]);
  private readonly targetPos = new Vector3();

  override Init() {
    console.log(this.systemName);
  }

  override Update() {
    const progress = stepProgress();
    const sorted: { z: number; render: Render3DComponent }[] = [];
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const transform = entity.GetComponent(TransformComponent);
      const render = entity.GetComponent(Render3DComponent);
      if (render.sortRender) sorted.push({ z: transform.pos.z, render });
      if (render.sp && render.updateTransfrom) this.follow(transform, render, render.sp, progress);
    }
    sorted.sort((a, b) => b.z - a.z);
    for (const [i, { render }] of sorted.entries())
      for (const material of [render.bodyMat, render.secondMat])
        if (material) material.renderQueue = FIRST_RENDER_QUEUE + i;
  }

  private follow(transform: TransformComponent, render: Render3DComponent, sp: Node3D, progress: number) {
    const { rotation, scale } = transform;
    const { targetPos } = this;
    nodePosition(transform, render.addYByPosZ, targetPos);
    if (render.useLerp) interpolatePosition(render.lerpPos, progress, sp.localPosition);
    else sp.localPosition.copy(targetPos);
    recordPosition(render.lerpPos, targetPos);
    if (render.updateRotation) {
      const angleY = MathTools.LerpAngle(sp.localEuler.y, rotation.y, TURN_SPEED * TimeMgr.LimitTimeDelta);
      sp.localEuler.set(rotation.x, render.useLerp ? angleY : rotation.y, rotation.z);
    }
    if (render.updateScale) sp.localScale.copy(scale);
    sp.active = render.render;
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof Render3DComponent)) return;
    if (!this.attach(entity, component) && component.spPath) this.loadModel(entity, component);
  }

  override OnRemoveComponent(_entity: Entity, component: ComponentBase) {
    if (!(component instanceof Render3DComponent)) return;
    this.elementCreator.Remove3DRender(component.sp);
    component.sp = null;
  }

  /** Takes a node from the entity's pool. Returns false if the pool doesn't exist yet. */
  private attach(entity: Entity, render: Render3DComponent) {
    const sp = this.elementCreator.Creat3DRender(render.spName) as Node3D | null;
    if (!sp) return false;
    render.sp = sp;
    render.isSpLoad = true;
    const transform = entity.GetComponent(TransformComponent);
    if (!transform) return true;
    nodePosition(transform, render.addYByPosZ, sp.localPosition);
    sp.localEuler.copy(transform.rotation);
    sp.localScale.copy(transform.scale);
    sp.active = render.render;
    if (render.loadMat) {
      const [body, second] = sp.child(BODY_NODE)?.children ?? [];
      render.bodyMat = body?.data ?? null;
      render.secondMat = second?.data ?? null;
    }
    return true;
  }

  private loadModel(entity: Entity, render: Render3DComponent) {
    const { spName, spPath } = render;
    const list = new ResLoadList();
    list.AddUrl(spPath);
    ModuleCenter.ResModule.SynLoad(list, this, () => {
      if (entity.IsDestoryed() || entity.GetComponent(Render3DComponent) !== render) return;
      PrefabResHelper.Creat3DNodePoolByPath(spName, spPath);
      const { sp } = render; // set if the component was removed and added again meanwhile
      if (!this.attach(entity, render)) return;
      this.elementCreator.Remove3DRender(sp);
      GameLog.Log("模型加载完成", spPath, spName);
    });
  }
}
