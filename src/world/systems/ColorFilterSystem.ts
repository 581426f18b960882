/** Colours people: dark while an event is about somebody else, blue from ice, green from poison. */
import { FiltersComponent } from "../../ecs/components/game";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import { type ColourMatrix, createColourFilter } from "../../engine/node/colours";

/** A colour made of the same share of each. */
const from = (share: number) => [share, share, share, 0, 0] as const;
const alike = (red: number, green: number, blue: number): ColourMatrix => [
  ...from(red),
  ...from(green),
  ...from(blue),
  ...([0, 0, 0, 1, 0] as const),
];
export const DARK = alike(0.1, 0.1, 0.1);
export const ICE = alike(93 / 255, 134 / 255, 134 / 255).with(12, 1) as ColourMatrix; // blue stays blue
export const POISON = alike((0.4 * 165) / 255, (0.4 * 190) / 255, 0);

let shade: ReturnType<typeof createColourFilter> | null = null;
/** On all who aren't asked, with what they wear: they go dark together. */
export function darkness() {
  shade ??= createColourFilter(DARK);
  return shade;
}
/** Steps in which it comes, as fast as the light round them goes. */
const DIMMING = 9;

export class ColorFilterSystem extends SystemBase {
  override systemName = "ColorFilterSystem";
  private readonly grounp = new EntityMatcher([FiltersComponent.id, RenderSpine2DComponent.id]);
  private readonly iceFilter = createColourFilter(ICE);
  private readonly poisonFilter = createColourFilter(POISON);

  override FixedUpdate() {
    const all = this.grounp.GetEntitys(this.world);
    const isDark = all.some((entity) => entity.GetComponent(FiltersComponent).expoDark > 0);
    darkness().alpha = isDark ? Math.min(1, darkness().alpha + 1 / DIMMING) : 0;
    for (const entity of all) {
      const { sp } = entity.GetComponent(RenderSpine2DComponent);
      if (!sp) continue;
      const wanted = entity.GetComponent(FiltersComponent);
      wanted.filters = [
        ...(wanted.expoDark > 0 ? [darkness()] : []),
        ...(wanted.iceColor > 0 ? [this.iceFilter] : []),
        ...(wanted.poisonColor > 0 ? [this.poisonFilter] : []),
      ];
      sp.colorFilters = wanted.filters;
    }
  }
}
