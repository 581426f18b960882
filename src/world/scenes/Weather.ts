/** Rain, wind, storm, snow and fog over the beach: layers that come and go with the weather of the day. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import { engine } from "../../engine/Engine";
import { RunHelper } from "../../rules/RunHelper";
import { canRain, type Hour, hourNow, WHITE, weatherNow } from "./hours";
import { Layer } from "./Layer";

/** ms in which the weather changes. */
const FADING = 900;
/** In front of everybody, with their hats; on the sand behind them; about their feet. */
const [FRONT, BEHIND, FEET] = [1020, -1.5, 5];
/** What lies in the air has the light of the hour. */
const air: Record<Hour, number> = { Day: WHITE, Dusk: 0xf2c3b4, Night: 0x7f8cd0 };

export class Weather {
  private readonly layers = [
    { weather: "Rain", layer: this.layer("WeatherRain", FRONT), share: 0 },
    { weather: "Backlog", layer: this.layer("WeatherRain", FRONT), share: 0 },
    { weather: "Metered", layer: this.layer("WeatherRain", FRONT), share: 0 },
    { weather: "Gale", layer: this.layer("WeatherGale", FRONT), share: 0 },
    { weather: "Trial", layer: this.layer("WeatherGale", FRONT), share: 0 },
    { weather: "North", layer: this.layer("WeatherGale", FRONT), share: 0 },
    { weather: "Storm", layer: this.layer("WeatherStorm", FRONT), share: 0 },
    { weather: "Snow", layer: this.layer("WeatherSnow", FRONT), share: 0 },
    { weather: "Fog", layer: this.layer("WeatherFogFar", BEHIND), share: 0 },
    { weather: "Fog", layer: this.layer("WeatherFogNear", FEET), share: 0 },
  ];

  constructor(private readonly world: EcsWorld) {}
  private layer(name: string, depth: number) {
    return new Layer(this.world, name, depth);
  }

  Update() {
    const isOutside = (RunHelper.GetMainCom()?.day ?? 0) > 0 && !RunHelper.GetNowIsSpaceMode();
    const now = isOutside ? weatherNow() : "";
    const way = engine.clock.delta / FADING;
    for (const one of this.layers) {
      const isThere = one.weather === now && (now !== "Rain" || canRain());
      one.share = Math.min(1, Math.max(0, one.share + (isThere ? way : -way)));
      const node = one.layer.show(one.share);
      if (node) node.tint = air[hourNow()];
    }
  }
}
