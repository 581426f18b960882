/** Tints the ship by the hour: at night the hull and all that stands along it are dark, and only the window shines. */
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { EcsWorld } from "../../ecs/EcsWorld";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { engine } from "../../engine/Engine";
import { RunHelper } from "../../rules/RunHelper";
import { hourNow } from "./currentLook";
import { type Hour, WHITE } from "./looks";

const tints: Record<Hour, number> = { Day: WHITE, Dusk: 0xc3acd6, Night: 0x7783c4 };
const FADE_MS = 900;
/** Skeleton of the heater, which isn't tinted because it glows. */
const HEATER_SKELETON = "AboardFire";

export class ShipLight {
  private readonly pictures = new EntityMatcher([RenderSprite2DComponent.id]);
  private readonly skeletons = new EntityMatcher([RenderSpine2DComponent.id]);
  /** Tints between which the light fades, and how far it has come. */
  private from = WHITE;
  private to = WHITE;
  private progress = 1;

  constructor(private readonly world: EcsWorld) {}

  Update() {
    if (!RunHelper.GetNowIsSpaceMode()) return;
    const wanted = tints[hourNow()];
    if (wanted !== this.to) [this.from, this.to, this.progress] = [this.tint, wanted, 0];
    this.progress = Math.min(1, this.progress + engine.clock.delta / FADE_MS);
    const { tint } = this;
    for (const entity of this.pictures.GetEntitys(this.world)) {
      const { spName, sp } = entity.GetComponent(RenderSprite2DComponent);
      if (sp && spName.endsWith("Hull")) sp.tint = tint;
    }
    for (const entity of this.skeletons.GetEntitys(this.world)) {
      const { spName, sp } = entity.GetComponent(RenderSpine2DComponent);
      if (sp && spName.startsWith("Aboard") && spName !== HEATER_SKELETON) sp.tint = tint;
    }
  }

  /** The colour between `from` and `to`. */
  private get tint() {
    const mixChannel = (shift: number) => {
      const [a, b] = [(this.from >> shift) & 255, (this.to >> shift) & 255];
      return Math.round(a + (b - a) * this.progress) << shift;
    };
    return mixChannel(16) | mixChannel(8) | mixChannel(0);
  }
}
