/** After closing time the museum's lights are out: the hull and all that stands along it grow dark, and the window shines. */
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { EcsWorld } from "../../ecs/EcsWorld";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { engine } from "../../engine/Engine";
import { RunHelper } from "../../rules/RunHelper";
import { hourNow } from "./hours";
import { type Hour, WHITE } from "./looks";

const lights: Record<Hour, number> = { Day: WHITE, Dusk: 0xc3acd6, Night: 0x7783c4 };
/** ms */
const FADING = 900;
/** The heater shines by itself. */
const FIRE = "AboardFire";

export class ShipLight {
  private readonly pictures = new EntityMatcher([RenderSprite2DComponent.id]);
  private readonly skeletons = new EntityMatcher([RenderSpine2DComponent.id]);
  private from = WHITE;
  private to = WHITE;
  private share = 1;

  constructor(private readonly world: EcsWorld) {}

  Update() {
    if (!RunHelper.GetNowIsSpaceMode()) return;
    const wanted = lights[hourNow()];
    if (wanted !== this.to) [this.from, this.to, this.share] = [this.light, wanted, 0];
    this.share = Math.min(1, this.share + engine.clock.delta / FADING);
    const { light } = this;
    for (const entity of this.pictures.GetEntitys(this.world)) {
      const { spName, sp } = entity.GetComponent(RenderSprite2DComponent);
      if (sp && spName.endsWith("Hull")) sp.tint = light;
    }
    for (const entity of this.skeletons.GetEntitys(this.world)) {
      const { spName, sp } = entity.GetComponent(RenderSpine2DComponent);
      if (sp && spName.startsWith("Aboard") && spName !== FIRE) sp.tint = light;
    }
  }

  private get light() {
    const part = (shift: number) => {
      const [a, b] = [(this.from >> shift) & 255, (this.to >> shift) & 255];
      return Math.round(a + (b - a) * this.share) << shift;
    };
    return part(16) | part(8) | part(0);
  }
}
