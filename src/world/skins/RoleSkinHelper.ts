/** Finds out which hat a survivor wears, and creates the entities of hats and of sounds that are played once. */
import { ResPath } from "../../core/res/ResPath";
import { RoleSkinComponent, SoundComponent, SpineSkinComponent } from "../../ecs/components/game";
import { AutoDestoryComponent } from "../../ecs/components/general";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import { GameCore } from "../../ecs/GameCore";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { nowWorld } from "../../rules/state/nowWorld";
import { StatKey } from "../../rules/words";

/** Centre of the pictures of hats, which are all 660 x 556 px. */
export const HAT_CENTRE = [330, 278] as const;
/** Draws hats in front of everybody. */
export const HAT_DEPTH = 999;
/** Value of a hat choice and of `wantSkin` for no hat. */
export const NO_HAT = "None";

export class RoleSkinHelper {
  /** Creates the entity of a survivor's hat, which the `SpineSkinSystem` puts on his head. */
  static CreatHatEntity(heroId: string) {
    const entity = GameCore.NowGameWorld.CreatEntity();
    const render = new RenderSprite2DComponent();
    render.updateTransfrom = false;
    entity.AddComponentAdv(RenderSprite2DComponent, render);
    render.sp?.pivot.set(...HAT_CENTRE);
    if (render.sp) render.sp.depth = HAT_DEPTH;

    const hat = RoleSkinHelper.GetHat(heroId);
    const skin = new RoleSkinComponent();
    if (hat) Object.assign(skin, { wantSkin: hat.Res, roleSkinID: hat.ID });
    entity.AddComponentAdv(RoleSkinComponent, skin);
    return entity;
  }

  /** The hat that the survivor wears now, or would wear; screens show it with `ResPath.GetSkin(hat.Res)`. */
  static GetHat(heroId: string) {
    const dressed = RunHelper.GetMan(heroId)?.GetComponent(SpineSkinComponent)?.skinEntityList ?? [];
    const worn = GameCore.NowGameWorld.GetEntity(dressed[0] ?? -1)?.GetComponent(RoleSkinComponent);
    if (!worn) return hatOf(heroId);
    return worn.roleSkinID ? tables().skin.GetByKey(worn.roleSkinID) : null;
  }

  /** Picture of the survivor who peeks over an edge, in the hat that he wears. */
  static GetPeek(heroId: string) {
    return ResPath.GetIcon(`Peek_${RoleSkinHelper.GetHat(heroId)?.Res ?? heroId}`);
  }

  /** The hat that the player chose for the survivor; null without a choice. */
  static ChosenHat(heroId: string) {
    return hatOf(heroId, false);
  }
  /** Puts the hat that the player has just chosen on all entities that show the survivor. */
  static ChangeHat(heroId: string) {
    const hat = RoleSkinHelper.ChosenHat(heroId);
    const world = nowWorld();
    for (const entity of world?.GetEntitys([SpineSkinComponent.id, RenderSpine2DComponent.id]) ?? []) {
      if (entity.GetComponent(RenderSpine2DComponent).spName !== `Role1_${heroId}`) continue;
      for (const id of entity.GetComponent(SpineSkinComponent).skinEntityList)
        Object.assign(world?.GetEntity(id)?.GetComponent(RoleSkinComponent) ?? {}, {
          wantSkin: hat?.Res ?? NO_HAT,
          roleSkinID: hat?.ID ?? "",
        });
    }
  }

  static CreatSoundEntity(soundName: string) {
    const entity = GameCore.NowGameWorld.CreatEntity();
    const sound = Object.assign(new SoundComponent(), {
      showSound: soundName,
      usePos: false,
      optimize: false,
    });
    entity.AddComponentAdv(SoundComponent, sound);
    entity.AddComponentAdv(AutoDestoryComponent, Object.assign(new AutoDestoryComponent(), { keepTime: 1 }));
  }
}

/** The hat that the player chose; without a choice a random one of the survivor's unlocked hats, but only in a run. */
function hatOf(heroId: string, mayBeAny = RunHelper.isOnInGame) {
  const { skin } = tables();
  const choice = String(StatGlobalCondition.GetStatGlobal(StatKey.RoleSkin_Hat_ + heroId));
  if (choice === NO_HAT) return null;
  if (skin.HasKey(choice)) return skin.GetByKey(choice);
  if (!mayBeAny) return null;
  const unlocked = skin
    .GetDatas()
    .filter(
      ({ ID, Hero }) =>
        Hero === heroId && Number(StatGlobalCondition.GetStatGlobal(StatKey.Unlock_Skin_ + ID)) > 0,
    );
  return unlocked[Math.floor(GameCore.Random() * unlocked.length)] ?? null;
}
