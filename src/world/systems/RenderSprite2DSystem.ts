/** Shows pictures and picture animations: shadows, finds on the beach, effects. */
import type { ComponentBase } from "../../ecs/ComponentBase";
import { TransformComponent } from "../../ecs/components/general";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { PrefabResHelper } from "../../ecs/prefabs/PrefabResHelper";
import { interpolatePosition } from "../../ecs/systems/nodePositions";
import { ImageNode } from "../../engine/node/ImageNode";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { Render2DSystem, type Sight } from "./Render2DSystem";

/** Pool of the planet to which the ship flies: the more days are left, the smaller and lower it is drawn. */
const PLANET = "Map_Map1_SpaceMap_Planet";
const FLYING_CONDITION = "Sp(Space_FlyStatus=1)";
const DAYS_LEFT = "${Sp(Space_NextPlanetFlyDays)}";

export class RenderSprite2DSystem extends Render2DSystem<RenderSprite2DComponent> {
  override systemName = "RenderSprite2DSystem";
  private readonly grounp = new EntityMatcher([TransformComponent.id, RenderSprite2DComponent.id]);

  override Update() {
    const sight = this.currentSight();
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

  /** Places the picture. Returns false while one with `useLerp` hasn't yet recorded the three steps that it needs. */
  private follow(transform: TransformComponent, render: RenderSprite2DComponent, sight: Sight) {
    const { localPos, rootPos, offset, sp } = render;
    const position = this.worldPosition(transform, render);
    const isGliding = render.useLerp && interpolatePosition(render.lerpPos, sight.stepProgress, localPos);
    if (!isGliding) localPos.copy(position);
    localPos.x += rootPos.x - offset.x;
    localPos.y += rootPos.y + offset.y;
    this.placeNode(render, sight);
    this.recordPosition(render);
    if (sp && render.updateRotation) sp.angle = transform.rotation.z + render.rootRotaion;
    if (RunHelper.GetNowIsSpaceMode()) this.placePlanet(render);
    this.scaleNode(transform, render, sight);
    return isGliding || !render.useLerp;
  }

  private placePlanet(render: RenderSprite2DComponent) {
    if (!render.updateScale || !render.spName.includes(PLANET) || !ConditionMgr.IsOK(FLYING_CONDITION, ""))
      return;
    const distance = Math.max(0, Number(ConditionMgr.GetDynamicValue(DAYS_LEFT, ""))) / 2 + 1;
    render.baseScale = Math.floor(26 / distance);
    render.sp?.pivot.set(250, -280 * distance + 50 / distance);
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

/** Url of the picture; "" without a name, so that nothing is loaded. */
function pictureOf({ packName, defaultSprite }: RenderSprite2DComponent) {
  if (!defaultSprite) return "";
  return packName + defaultSprite + (defaultSprite.includes(".") ? "" : ".png");
}
