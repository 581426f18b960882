/** Applies the skins of people's skeletons, and keeps their hats on their heads in every frame. */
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

/** Index of the hat's fit for each clip; during other clips the fit stays as it was. */
const fitIndexByClip: Record<string, number> = {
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
/** How a hat sits on the head, as the table of hats has it in `Args`; `shown` is 0 for a hidden hat. */
type HatFit = [shown: number, x: number, y: number, degrees: number, scale: number];
const DEFAULT_FIT: HatFit = [1, 0, 0, 0, 1];
/** For survivors who are transformed and have no head for a hat. */
const HIDDEN_FIT: HatFit = [0, 0, 0, 0, 0];
/** Skin of the skeleton whose hair makes room for a hat. */
const UNDER_HAT_SKIN = "Hat";
/** px per unit of the offsets in the table. */
const PX_PER_TABLE_UNIT = 3.8;

export class SpineSkinSystem extends SystemBase {
  override systemName = "SpineSkinSystem";
  private readonly grounp = new EntityMatcher([SpineSkinComponent.id, RenderSpine2DComponent.id]);

  /** Runs when all skeletons have moved. Inactive entities are included, since their hats must be hidden. */
  override LateUpdate() {
    for (const entity of this.world.GetEntitysByMatcher(this.grounp, true)) {
      const skin = entity.GetComponent(SpineSkinComponent);
      const { sp, spName } = entity.GetComponent(RenderSpine2DComponent);
      if (!sp) continue;
      if (skin.flash) this.applySkins(skin, sp);
      skin.flash = false;
      const [, heroId] = spName.split("_");
      if (!skin.skinEntityList.length && heroId)
        skin.skinEntityList.push(RoleSkinHelper.CreatHatEntity(heroId).id);
      for (const id of skin.skinEntityList)
        if (this.updateHat(entity, sp, this.world.GetEntity(id))) skin.flash = true;
    }
  }

  override OnRemoveComponent(_entity: Entity, component: ComponentBase) {
    if (!(component instanceof SpineSkinComponent)) return;
    for (const id of component.skinEntityList) this.world.GetEntity(id)?.Destory();
  }

  private applySkins({ Skins, skinEntityList }: SpineSkinComponent, sp: Skeleton) {
    const hats = skinEntityList.map((id) => this.world.GetEntity(id)?.GetComponent(RoleSkinComponent));
    const hasHat = hats.some((hat) => hat && hat.wantSkin !== NO_HAT);
    const skins = [...Skins.slice(0, 1), ...(hasHat ? [UNDER_HAT_SKIN] : [])];
    if (!skins.length || !sp.showSkin(...skins)) sp.reset();
  }

  /** Places the hat on the head. Returns true when it is another hat than before. */
  private updateHat(owner: Entity, body: Skeleton, hat: Entity | null) {
    const skin = hat?.GetComponent(RoleSkinComponent);
    const node = hat?.GetComponent(RenderSprite2DComponent)?.sp;
    const joint = body.joint("Hat");
    if (!skin || !node || !joint) return false;
    const isNew = skin.wantSkin !== skin.nowSkin;
    if (isNew) changeHat(skin, node);
    skin.state = fitIndexByClip[body.clipName] ?? skin.state;
    const { state } = skin;

    const side = Math.sign(body.scale.x);
    const size = body.scale.y;
    const angle = side * (joint.worldAngle - skin.rot[state]);
    const offsetScale = PX_PER_TABLE_UNIT * (owner.GetComponent(TransformComponent)?.scale.y ?? 1);
    const offset = this.RotateVec2(
      new Vector2(side * skin.posX[state] * offsetScale, -skin.posY[state] * offsetScale),
      angle,
    );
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

/** Loads the picture of another hat, and its fits. */
function changeHat(skin: RoleSkinComponent, node: ImageNode) {
  skin.nowSkin = skin.wantSkin;
  node.clear();
  if (skin.wantSkin !== NO_HAT) node.load(ResPath.GetSkin(skin.wantSkin));
  const fits = [...hatFits(skin.roleSkinID), HIDDEN_FIT];
  skin.visible = fits.map(([shown]) => shown > 0);
  skin.posX = fits.map(([, x]) => x);
  skin.posY = fits.map(([, , y]) => y);
  skin.rot = fits.map(([, , , degrees]) => degrees);
  skin.scale = fits.map(([, , , , scale]) => scale);
}

/** How a hat sits during a clip; null when it is hidden. */
export function hatFitOf(skinId: string, clip: string) {
  const fit = hatFits(skinId)[fitIndexByClip[clip] ?? 0] ?? HIDDEN_FIT;
  return fit[0] > 0 ? fit : null;
}
function hatFits(skinId: string): HatFit[] {
  const row = skinId ? tables().skin.GetByKey(skinId) : null;
  try {
    if (row) return JSON.parse(row.Args);
  } catch {
    GameLog.Erro("帽子的戴法读不懂", skinId, row?.Args);
  }
  return [DEFAULT_FIT, DEFAULT_FIT, DEFAULT_FIT];
}
