/** Rain, wind, storm, snow and fog over the beach: layers that come and go with the weather of the day. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import { engine } from "../../engine/Engine";
import { RunHelper } from "../../rules/RunHelper";
import { hourNow, weatherNow } from "./hours";
import type { Falling } from "./islands";
import { Layer } from "./Layer";
import { type Hour, WHITE } from "./looks";

/** ms in which the weather changes. */
const FADING = 900;
/** In front of everybody, with their hats; on the sand behind them; about their feet. */
const [FRONT, BEHIND, FEET] = [1020, -1.5, 5];
/** What lies in the air has the light of the hour. */
const air: Record<Hour, number> = { Day: WHITE, Dusk: 0xf2c3b4, Night: 0x7f8cd0 };

export class Weather {
  private readonly layers = [
    this.layer("Rain", "WeatherRain", FRONT),
    this.layer("Gale", "WeatherGale", FRONT),
    this.layer("Storm", "WeatherStorm", FRONT),
    this.layer("Snow", "WeatherSnow", FRONT),
    this.layer("Fog", "WeatherFogFar", BEHIND),
    this.layer("Fog", "WeatherFogNear", FEET),
  ];

  constructor(private readonly world: EcsWorld) {}
  private layer(falls: Falling, name: string, depth: number) {
    return { falls, layer: new Layer(this.world, name, depth), share: 0 };
  }

  Update() {
    const isOutside = (RunHelper.GetMainCom()?.day ?? 0) > 0;
    const { falls = "" } = isOutside ? weatherNow() : {};
    const way = engine.clock.delta / FADING;
    for (const one of this.layers) {
      one.share = Math.min(1, Math.max(0, one.share + (one.falls === falls ? way : -way)));
      const node = one.layer.show(one.share);
      if (node) node.tint = air[hourNow()];
    }
  }
}
