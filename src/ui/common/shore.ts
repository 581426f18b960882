/** The island on which people are, behind a game or an evening, with signs that say what they say outside. */
import { engine } from "../../engine/Engine";
import { RunHelper } from "../../rules/RunHelper";
import { canRain, type Hour, hourNow, looksHere } from "../../world/scenes/hours";
import type { ShoreCom } from "../bindings/InGameUI";
import { live } from "./Living";

/** Where the skeletons have their 0,0. */
const [X, Y] = [380, 840];

/** As it looks at that hour. */
export function showShore(place: ShoreCom, hour = hourNow()) {
  const { backdrop, clip, life = [] } = looksHere()[hour];
  place.m_view.url = backdrop;
  const figures = life.map((name, i) => ({ name, clip, x: X, y: Y + i / 100 })); // whoever is lower is in front
  engine.clock.everyFrame(place, live(place, figures));
}
/** Games have pictures of the first island, which stay where this gives false. */
export function showElsewhere(place: ShoreCom, hour?: Hour) {
  place.visible = !canRain() && !RunHelper.GetNowIsSpaceMode();
  if (place.visible) showShore(place, hour);
  return place.visible;
}
