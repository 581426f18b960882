/** Updates the decorations of the ship to its state: cracks in the windows, and the view outside. */
import { SpaceMapDecorComponent } from "../../ecs/components/game";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import { ConditionMgr } from "../../rules/language/ConditionMgr";

/** Conditions of the rules under which each crack is seen, by the name of its pool. */
const CRACK_CONDITIONS = {
  Map_Map1_SpaceMap_CracksWindows1: "Sp(Space_Ship_HP<2)",
  Map_Map1_SpaceMap_CracksWindows2: "Sp(Space_Ship_HP<3)",
};
const WINDOW = "Map_Map1_SpaceMap_Window";
const PLANET = "Map_Map1_SpaceMap_Planet";

export class SpaceMapDecorSystem extends SystemBase {
  override systemName = "SpaceMapDecorSystem";
  private readonly grounp = new EntityMatcher([SpaceMapDecorComponent.id, RenderSprite2DComponent.id]);

  override FixedUpdate() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const decor = entity.GetComponent(SpaceMapDecorComponent);
      if (decor.fresh) refresh(entity.GetComponent(RenderSprite2DComponent));
      decor.fresh = false;
    }
  }
}

function refresh(render: RenderSprite2DComponent) {
  for (const [name, isCracked] of Object.entries(CRACK_CONDITIONS))
    if (render.spName.includes(name)) render.render = ConditionMgr.IsOK(isCracked);
  const { outside, planet } = viewOutside();
  if (render.spName.includes(WINDOW)) showPicture(render, outside);
  if (!render.spName.includes(PLANET)) return;
  render.render = planet !== null;
  if (planet) showPicture(render, planet);
}

/** Pictures behind the window, and of the planet ahead when it is near. */
function viewOutside(): { outside: string; planet: string | null } {
  const stars = "CDN/Map/xingKong.jpg";
  const next = String(ConditionMgr.GetDynamicValue("${Sp(Space_NextPlanet)}"));
  const [kind, number] = next.split("_");
  if (number === undefined) return { outside: stars, planet: null }; // no planet is chosen yet
  const hasLanded = ConditionMgr.IsOK("Sp(Space_FlyStatus=0)");
  if (hasLanded) return { outside: `CDN/Map/${kind}Bg${number}.jpg`, planet: null };
  const isFar = ConditionMgr.IsOK("Sp(Space_NextPlanetFlyDays>=6)");
  return { outside: stars, planet: isFar ? null : `CDN/Map/${next}.png` };
}

function showPicture({ sp }: RenderSprite2DComponent, picture: string) {
  sp?.clear();
  sp?.load(picture);
}
