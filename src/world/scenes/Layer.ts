/** A skeleton that is laid over the scene at a place of the design, such as rain. It is loaded when it is first seen. */

import { TransformComponent } from "../../ecs/components/general";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { Entity } from "../../ecs/Entity";
import { engine } from "../../engine/Engine";

/** Tall phones show more above and below the design, whose height this is. */
const DESIGN = 1280;
export const onStage = (y: number) => y + (engine.stage.stageHeight - DESIGN) / 2;

export class Layer {
  private entity: Entity | null = null;
  private render: RenderSpine2DComponent | null = null;

  constructor(
    private readonly world: EcsWorld,
    private readonly name: string,
    private readonly depth: number,
    /** Is played once; without a name it goes on in its usual way. */
    private readonly clip = "",
  ) {}

  /** Null while it isn't needed, or hasn't come yet. */
  get node() {
    return this.render?.sp ?? null;
  }

  /** At a place of the stage; with nothing to be seen it goes. */
  show(share: number, x = 360, y = onStage(DESIGN / 2)) {
    if (share <= 0) {
      this.entity?.Destory();
      this.entity = this.render = null;
      return null;
    }
    if (!this.entity || this.entity.IsDestoryed()) this.make();
    const { node } = this;
    if (!node) return null;
    node.visible = true;
    node.alpha = share;
    node.depth = this.depth;
    node.position.set(x, y);
    return node;
  }

  private make() {
    const { name: spName, clip: defaultClip } = this;
    const look = { spName, defaultClip, loop: !defaultClip, updateTransfrom: false };
    this.render = Object.assign(new RenderSpine2DComponent(), look);
    this.entity = this.world.CreatEntity();
    this.entity.AddComponent(TransformComponent);
    this.entity.AddComponentAdv(RenderSpine2DComponent, this.render);
  }
}
