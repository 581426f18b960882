/** Gives each entity with a Render3DComponent its 3D node, and keeps that where the entity is. */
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
import { glide, positionOf, recordPlace, stepShare } from "./places";

/** Share of the way that a gliding node turns round y in a second. */
const TURNING = 20;
/** Of the furthest of the nodes that are sorted. */
const FIRST_QUEUE = 3000;
/** In a model, the node that holds its meshes; each is drawn as its `data` says. */
const BODY = "Body";

export class Render3DSystem extends SystemBase {
  override systemName = "Render3DSystem";
  /** Of the scene game; to be set before the system is added. */
  elementCreator!: ElementCreator;
  private readonly grounp = new EntityMatcher([TransformComponent.id, Render3DComponent.id]);
  private readonly targetPos = new Vector3();

  override Init() {
    console.log(this.systemName);
  }

  override Update() {
    const share = stepShare();
    const sorted: { z: number; render: Render3DComponent }[] = [];
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const transform = entity.GetComponent(TransformComponent);
      const render = entity.GetComponent(Render3DComponent);
      if (render.sortRender) sorted.push({ z: transform.pos.z, render });
      if (render.sp && render.updateTransfrom) this.follow(transform, render, render.sp, share);
    }
    sorted.sort((a, b) => b.z - a.z);
    for (const [i, { render }] of sorted.entries())
      for (const material of [render.bodyMat, render.secondMat])
        if (material) material.renderQueue = FIRST_QUEUE + i;
  }

  private follow(transform: TransformComponent, render: Render3DComponent, sp: Node3D, share: number) {
    const { rotation, scale } = transform;
    const { targetPos } = this;
    positionOf(transform, render.addYByPosZ, targetPos);
    if (render.useLerp) glide(render.lerpPos, share, sp.localPosition);
    else sp.localPosition.copy(targetPos);
    recordPlace(render.lerpPos, targetPos);
    if (render.updateRotation) {
      const turned = MathTools.LerpAngle(sp.localEuler.y, rotation.y, TURNING * TimeMgr.LimitTimeDelta);
      sp.localEuler.set(rotation.x, render.useLerp ? turned : rotation.y, rotation.z);
    }
    if (render.updateScale) sp.localScale.copy(scale);
    sp.active = render.render;
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof Render3DComponent)) return;
    if (!this.attach(entity, component) && component.spPath) this.load(entity, component);
  }

  override OnRemoveComponent(_entity: Entity, component: ComponentBase) {
    if (!(component instanceof Render3DComponent)) return;
    this.elementCreator.Remove3DRender(component.sp);
    component.sp = null;
  }

  /** False while there is no pool to take a node from. */
  private attach(entity: Entity, render: Render3DComponent) {
    const sp = this.elementCreator.Creat3DRender(render.spName) as Node3D | null;
    if (!sp) return false;
    render.sp = sp;
    render.isSpLoad = true;
    const transform = entity.GetComponent(TransformComponent);
    if (!transform) return true;
    positionOf(transform, render.addYByPosZ, sp.localPosition);
    sp.localEuler.copy(transform.rotation);
    sp.localScale.copy(transform.scale);
    sp.active = render.render;
    if (render.loadMat) {
      const [body, second] = sp.child(BODY)?.children ?? [];
      render.bodyMat = body?.data ?? null;
      render.secondMat = second?.data ?? null;
    }
    return true;
  }

  private load(entity: Entity, render: Render3DComponent) {
    const { spName, spPath } = render;
    const list = new ResLoadList();
    list.AddUrl(spPath);
    ModuleCenter.ResModule.SynLoad(list, this, () => {
      if (entity.IsDestoryed() || entity.GetComponent(Render3DComponent) !== render) return;
      PrefabResHelper.Creat3DNodePoolByPath(spName, spPath);
      const { sp } = render; // the entity may have lost the component and got it back meanwhile
      if (!this.attach(entity, render)) return;
      this.elementCreator.Remove3DRender(sp);
      GameLog.Log("模型加载完成", spPath, spName);
    });
  }
}
