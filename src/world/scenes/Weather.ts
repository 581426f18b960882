/** Rain, wind, storm, snow and fog over the beach: layers that come and go with the weather of the day. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import { engine } from "../../engine/Engine";
import { RunHelper } from "../../rules/RunHelper";
import { RunKey } from "../../rules/words";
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

/** What is seen of it, and how near. */
const kinds: { falls: Falling; name: string; depth: number }[] = [
  { falls: "Rain", name: "WeatherRain", depth: FRONT },
  { falls: "Gale", name: "WeatherGale", depth: FRONT },
  { falls: "Storm", name: "WeatherStorm", depth: FRONT },
  { falls: "Snow", name: "WeatherSnow", depth: FRONT },
  { falls: "Fog", name: "WeatherFogFar", depth: BEHIND },
  { falls: "Fog", name: "WeatherFogNear", depth: FEET },
];
/** Now, in its light. */
export function airNow() {
  const now = weatherNow();
  return { kinds: kinds.filter(({ falls }) => falls === now.falls), light: air[hourNow()] };
}
/** Days on which nothing falls, and still one sees what they are like. */
const clear: Partial<Record<string, "Sun" | "Snow">> = { Sun: "Sun", Frost: "Snow" };
/** What whoever looks up sees; "none" where there is no sky, or nothing to say of it. */
export const skyNow = () =>
  weatherNow().falls ?? clear[String(RunHelper.GetSpValue(RunKey.Weather))] ?? "none";
export const rainsNow = () => ["Rain", "Storm"].includes(weatherNow().falls ?? "");

export class Weather {
  private readonly layers = kinds.map((kind) => ({
    kind,
    layer: new Layer(this.world, kind.name, kind.depth),
    share: 0,
  }));

  constructor(private readonly world: EcsWorld) {}

  Update() {
    const isOutside = (RunHelper.GetMainCom()?.day ?? 0) > 0;
    const now = airNow();
    const way = engine.clock.delta / FADING;
    for (const one of this.layers) {
      const isThere = isOutside && now.kinds.includes(one.kind);
      one.share = Math.min(1, Math.max(0, one.share + (isThere ? way : -way)));
      const node = one.layer.show(one.share);
      if (node) node.tint = now.light;
    }
  }
}
