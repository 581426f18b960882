/** Shows skeletons: people, animals, and scenery that moves. */
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResLoadList } from "../../core/res/ResLoadList";
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { SpTouchComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { GameCore } from "../../ecs/GameCore";
import { PrefabResHelper } from "../../ecs/prefabs/PrefabResHelper";
import { glide } from "../../ecs/systems/places";
import { engine } from "../../engine/Engine";
import { Skeleton } from "../../engine/skeleton/Skeleton";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { UnitComponent } from "../../rules/state/UnitComponent";
import { Call } from "../../rules/words";
import { Render2DSystem } from "./Render2DSystem";
import { TouchSystem } from "./TouchSystem";

export const skeletonFile = (name: string) => `3DRes/Spine/${name}/${name}.json`;
/** How often a skeleton that is loaded, but can't be built, is tried again. */
const TRIES = 3;

/** 羊主管 stamps a paper now and then: the stamping, and a round of its usual clip, in ms. */
const [STAMPER, STAMP, STAMPING, ROUND] = ["Goat", "Stamp", 2400, 4600];

export class RenderSpine2DSystem extends Render2DSystem<RenderSpine2DComponent> {
  override systemName = "RenderSpine2DSystem";
  private readonly grounp = new EntityMatcher([TransformComponent.id, RenderSpine2DComponent.id]);

  /** The goat does what it usually does. Several goats would share all this, and only the first one stamps. */
  isPlayLoop = true;
  private usualSince = 0;
  private stampSince = 0;
  /** Rounds of the usual clip until it stamps again. */
  random = 0;

  override Update() {
    const sight = this.look();
    if (!sight) return;
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const transform = entity.GetComponent(TransformComponent);
      const render = entity.GetComponent(RenderSpine2DComponent);
      if (!render.sp || !render.updateTransfrom) continue;
      if (render.spName === STAMPER) this.stampNowAndThen(render);
      const standing = this.stand(transform, render);
      if (render.useLerp) glide(render.lerpPos, sight.share, render.localPos);
      else render.localPos.copy(standing);
      this.put(render, sight);
      this.record(render);
      if (render.updateRotation) render.sp.angle = transform.rotation.z;
      this.size(transform, render, sight);
      render.sp.visible = render.render;
    }
  }

  private stampNowAndThen(render: RenderSpine2DComponent) {
    const now = TimeMgr.SystemTime;
    if (this.isPlayLoop && now - this.usualSince > ROUND * this.random) {
      this.isPlayLoop = false;
      this.stampSince = now;
      this.random = 3 + Math.floor(Math.random() * 3);
      render.Play(STAMP, false);
    } else if (!this.isPlayLoop && now - this.stampSince > STAMPING) {
      this.isPlayLoop = true;
      this.usualSince = now;
      render.Play(render.defaultClip || 0, render.loop);
    }
  }

  override OnActiveEntity(entity: Entity) {
    const sp = entity.GetComponent(RenderSpine2DComponent)?.sp;
    if (sp) sp.visible = false; // until the next update
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    const render = this.renderOf(component);
    if (!render) return;
    if (this.elementCreator.GetPool(render.spName) && this.attach(entity, render)) return;
    this.LoadSpineRes(entity, render);
  }

  LoadSpineRes(entity: Entity, render: RenderSpine2DComponent) {
    const { spName } = render;
    const list = new ResLoadList();
    list.AddSpine(spName, skeletonFile(spName));
    ModuleCenter.ResModule.SynLoad(list, this, () => this.attachWhenReady(entity, render, TRIES));
  }

  /** Another entity may have asked for the same skeleton before: then the list was done at once, and this one waits. */
  private attachWhenReady(entity: Entity, render: RenderSpine2DComponent, tries: number) {
    // The scene may have ended, too.
    if (entity.IsDestoryed() || entity.GetComponent(RenderSpine2DComponent) !== render) return;
    const { spName } = render;
    const isLoading = ModuleCenter.ResModule.GetSpine(spName)?.isLoading ?? false;
    if (!isLoading) {
      if (!this.elementCreator.GetPool(spName)) PrefabResHelper.CreatSpine2DNodePoolByPath(spName);
      if (this.attach(entity, render)) return;
      if (tries === 0) {
        GameLog.Warn(`骨骼${spName}没有来，少了一个人`);
        return;
      }
    }
    const again = () => this.attachWhenReady(entity, render, isLoading ? tries : tries - 1);
    engine.clock.afterFrames(1, render, again);
  }

  private attach(entity: Entity, render: RenderSpine2DComponent) {
    const node = this.elementCreator.Creat3DRender(render.spName);
    if (!(node instanceof Skeleton)) return false;
    this.SetSpineNode(entity, render, node);
    return true;
  }

  SetSpineNode(entity: Entity, render: RenderSpine2DComponent, node: Skeleton) {
    render.sp = node;
    render.isSpLoad = true;
    node.alpha = 1;
    node.visible = false;
    node.touchable = entity.GetComponent(SpTouchComponent) !== null;
    render.Play(render.defaultClip || 0, render.loop);
    this.placeAtOnce(entity, render);
    render.BindRoot();
    const touches = GameCore.NowGame.systemMgr.GetSystemByName("TouchSystem");
    if (node.touchable && touches instanceof TouchSystem) touches.InitSpineTouch(entity);
    const id = entity.GetComponent(UnitComponent)?.id;
    if (id) FunctionMgr.BatchDoFuns(this.world, `${Call.SetManLook}()`, id);
  }

  protected renderOf(component: ComponentBase) {
    return component instanceof RenderSpine2DComponent ? component : null;
  }
}
