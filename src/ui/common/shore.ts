/** The island on which people are, behind a game or an evening, with signs that say what they say outside. */
import { engine } from "../../engine/Engine";
import { RunHelper } from "../../rules/RunHelper";
import { hourNow, isUsualBeach, looksHere, placeOf } from "../../world/scenes/hours";
import type { Hour } from "../../world/scenes/looks";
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
/** Of where whoever plays a game has met it; "" at home, and on the first island, of which games have pictures. */
export function pictureOfOuting() {
  const who = RunHelper.GetUnit(RunHelper.GetNowEvent()?.target ?? "");
  return who?.isOutside === 1 && !isUsualBeach() ? placeOf(who.OutsideDest) : "";
}
/** Behind a game: the beach, or where it is met. On the first island its own picture stays, and this gives false. */
export function showElsewhere(place: ShoreCom, hour?: Hour) {
  const picture = pictureOfOuting();
  place.visible = picture !== "" || !(isUsualBeach() || RunHelper.GetNowIsSpaceMode());
  if (picture) place.m_view.url = picture;
  else if (place.visible) showShore(place, hour);
  return place.visible;
}
