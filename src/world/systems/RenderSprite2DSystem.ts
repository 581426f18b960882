/** Shows pictures, still ones and such that change: shadows, finds on the beach, effects. */
import type { ComponentBase } from "../../ecs/ComponentBase";
import { TransformComponent } from "../../ecs/components/general";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { PrefabResHelper } from "../../ecs/prefabs/PrefabResHelper";
import { glide } from "../../ecs/systems/places";
import { ImageNode } from "../../engine/node/ImageNode";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { Render2DSystem, type Sight } from "./Render2DSystem";

/** The planet ahead: it shrinks and sinks while days of flight are left. */
const PLANET = "Map_Map1_SpaceMap_Planet";
const FLYING = "Sp(Space_FlyStatus=1)";
const DAYS_LEFT = "${Sp(Space_NextPlanetFlyDays)}";

export class RenderSprite2DSystem extends Render2DSystem<RenderSprite2DComponent> {
  override systemName = "RenderSprite2DSystem";
  private readonly grounp = new EntityMatcher([TransformComponent.id, RenderSprite2DComponent.id]);

  override Update() {
    const sight = this.look();
    if (!sight) return;
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const render = entity.GetComponent(RenderSprite2DComponent);
      if (!render.sp) continue;
      if (render.reloadByPath) {
        render.sp.load(render.reloadByPath);
        render.reloadByPath = "";
      }
      const isPlaced =
        !render.updateTransfrom || this.follow(entity.GetComponent(TransformComponent), render, sight);
      render.sp.visible = render.render && isPlaced;
    }
  }

  /** False while a gliding picture hasn't yet seen three steps. */
  private follow(transform: TransformComponent, render: RenderSprite2DComponent, sight: Sight) {
    const { localPos, rootPos, offset, sp } = render;
    const standing = this.stand(transform, render);
    const isGliding = render.useLerp && glide(render.lerpPos, sight.share, localPos);
    if (!isGliding) localPos.copy(standing);
    localPos.x += rootPos.x - offset.x;
    localPos.y += rootPos.y + offset.y;
    this.put(render, sight);
    this.record(render);
    if (sp && render.updateRotation) sp.angle = transform.rotation.z + render.rootRotaion;
    if (RunHelper.GetNowIsSpaceMode()) this.sinkPlanet(render);
    this.size(transform, render, sight);
    return isGliding || !render.useLerp;
  }

  private sinkPlanet(render: RenderSprite2DComponent) {
    if (!render.updateScale || !render.spName.includes(PLANET) || !ConditionMgr.IsOK(FLYING, "")) return;
    const far = Math.max(0, Number(ConditionMgr.GetDynamicValue(DAYS_LEFT, ""))) / 2 + 1;
    render.baseScale = Math.floor(26 / far);
    render.sp?.pivot.set(250, -280 * far + 50 / far);
  }

  override OnActiveEntity(entity: Entity) {
    const sp = entity.GetComponent(RenderSprite2DComponent)?.sp;
    if (sp) sp.visible = false; // until the next update
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    const render = this.renderOf(component);
    if (!render || render.sp) return;
    const { spName, anchor } = render;
    if (!this.elementCreator.GetPool(spName)) {
      const create = render.isAnimation ? "CreatSprite2DAniNodePoolByPath" : "CreatSprite2DNodePoolByPath";
      PrefabResHelper[create](spName, pictureOf(render), anchor);
    }
    const node = this.elementCreator.Creat3DRender(spName);
    if (!(node instanceof ImageNode)) return;
    render.sp = node;
    render.isSpLoad = true;
    node.angle = 0;
    if (render.isAnimation && render.clipName) render.Play(render.clipName, render.loop);
    this.placeAtOnce(entity, render);
    const transform = entity.GetComponent(TransformComponent);
    if (transform) node.angle = transform.rotation.z + render.rootRotaion;
  }

  protected renderOf(component: ComponentBase) {
    return component instanceof RenderSprite2DComponent ? component : null;
  }
}

/** Without a name there is nothing to show, and nothing is asked for. */
function pictureOf({ packName, defaultSprite }: RenderSprite2DComponent) {
  if (!defaultSprite) return "";
  return packName + defaultSprite + (defaultSprite.includes(".") ? "" : ".png");
}
