/** Dresses people: puts their skins on, and keeps a hat on every head, however it moves. */
import { GameLog } from "../../core/log/GameLog";
import { ResPath } from "../../core/res/ResPath";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { RoleSkinComponent, SpineSkinComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import type { ImageNode } from "../../engine/node/ImageNode";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { Vector2 } from "../../engine/space/Vector";
import { tables } from "../../rules/data";
import { NO_HAT, RoleSkinHelper } from "../skins/RoleSkinHelper";

/** Which way to wear a hat goes with a clip; in others it stays as it was. */
const ways: Record<string, number> = {
  Idle: 0,
  Idle_Sit: 0,
  Sleep: 0,
  Cheer: 0,
  Idle_Hungry: 1,
  Idle_Thirsty: 1,
  Idle_Cold: 1,
  Idle_Illness: 1,
  Idle_Crazy: 2,
  Idle_change: 3,
};
type Way = [shown: number, x: number, y: number, degrees: number, scale: number];
const STRAIGHT: Way = [1, 0, 0, 0, 1];
/** Who has changed into something else has no head for hats. */
const NOT_AT_ALL: Way = [0, 0, 0, 0, 0];
/** The skin whose hair makes room for a hat. */
const UNDER_HAT = "Hat";
/** px by unit of the table. */
const UNIT = 3.8;

export class SpineSkinSystem extends SystemBase {
  override systemName = "SpineSkinSystem";
  private readonly grounp = new EntityMatcher([SpineSkinComponent.id, RenderSpine2DComponent.id]);

  /** After all have moved. Also for those who are inactive, since their hats must go. */
  override LateUpdate() {
    for (const entity of this.world.GetEntitysByMatcher(this.grounp, true)) {
      const skin = entity.GetComponent(SpineSkinComponent);
      const { sp, spName } = entity.GetComponent(RenderSpine2DComponent);
      if (!sp) continue;
      if (skin.flash) this.dress(skin, sp);
      skin.flash = false;
      const [, heroId] = spName.split("_");
      if (!skin.skinEntityList.length && heroId)
        skin.skinEntityList.push(RoleSkinHelper.CreatHatEntity(heroId).id);
      for (const id of skin.skinEntityList)
        if (this.wear(entity, sp, this.world.GetEntity(id))) skin.flash = true;
    }
  }

  override OnRemoveComponent(_entity: Entity, component: ComponentBase) {
    if (!(component instanceof SpineSkinComponent)) return;
    for (const id of component.skinEntityList) this.world.GetEntity(id)?.Destory();
  }

  private dress({ Skins, skinEntityList }: SpineSkinComponent, sp: Skeleton) {
    const hats = skinEntityList.map((id) => this.world.GetEntity(id)?.GetComponent(RoleSkinComponent));
    const hasHat = hats.some((hat) => hat && hat.wantSkin !== NO_HAT);
    const skins = [...Skins.slice(0, 1), ...(hasHat ? [UNDER_HAT] : [])];
    if (!skins.length || !sp.showSkin(...skins)) sp.reset();
  }

  /** True when it is another hat than before. */
  private wear(owner: Entity, body: Skeleton, hat: Entity | null) {
    const skin = hat?.GetComponent(RoleSkinComponent);
    const node = hat?.GetComponent(RenderSprite2DComponent)?.sp;
    const joint = body.joint("Hat");
    if (!skin || !node || !joint) return false;
    const isNew = skin.wantSkin !== skin.nowSkin;
    if (isNew) change(skin, node);
    skin.state = ways[body.clipName] ?? skin.state;
    const { state } = skin;

    const side = Math.sign(body.scale.x);
    const size = body.scale.y;
    const angle = side * (joint.worldAngle - skin.rot[state]);
    const by = UNIT * (owner.GetComponent(TransformComponent)?.scale.y ?? 1);
    const offset = this.RotateVec2(new Vector2(side * skin.posX[state] * by, -skin.posY[state] * by), angle);
    node.position.set(
      body.x + side * joint.worldX * size + offset.x,
      body.y + joint.worldY * size + offset.y,
    );
    node.angle = angle;
    node.scale.set(size * skin.scale[state]);
    const isSeen = owner.isActive && owner.GetComponent(RenderSpine2DComponent)?.render;
    node.visible = isSeen === true && skin.visible[state];
    return isNew;
  }

  RotateVec2({ x, y }: Vector2, degrees: number) {
    const angle = (degrees * Math.PI) / 180;
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    return new Vector2(x * cos - y * sin, x * sin + y * cos);
  }
}

/** Another hat, with its own ways to wear it. */
function change(skin: RoleSkinComponent, node: ImageNode) {
  skin.nowSkin = skin.wantSkin;
  node.clear();
  if (skin.wantSkin !== NO_HAT) node.load(ResPath.GetSkin(skin.wantSkin));
  const all = [...waysOf(skin.roleSkinID), NOT_AT_ALL];
  skin.visible = all.map(([shown]) => shown > 0);
  skin.posX = all.map(([, x]) => x);
  skin.posY = all.map(([, , y]) => y);
  skin.rot = all.map(([, , , degrees]) => degrees);
  skin.scale = all.map(([, , , , scale]) => scale);
}

/** Null for who has no head for hats now. */
export function wayOf(skinId: string, clip: string) {
  const way = waysOf(skinId)[ways[clip] ?? 0] ?? NOT_AT_ALL;
  return way[0] > 0 ? way : null;
}
function waysOf(skinId: string): Way[] {
  const row = skinId ? tables().skin.GetByKey(skinId) : null;
  try {
    if (row) return JSON.parse(row.Args);
  } catch {
    GameLog.Erro("帽子的戴法读不懂", skinId, row?.Args);
  }
  return [STRAIGHT, STRAIGHT, STRAIGHT];
}
