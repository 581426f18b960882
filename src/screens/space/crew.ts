/** Who is aboard, as the ship's screens show them. */
import { nowRun } from "../../rules/run/now";
import type { PictureLoader } from "../../toolkit/widgets";

/** In the order in which they came; a place for which nobody is left stays empty. */
export function seat(how: "Aboard" | "LooksIn", ...places: PictureLoader[]) {
  const aboard = nowRun()?.atHome ?? [];
  for (const [i, place] of places.entries())
    place.url = aboard[i] ? `CDN/Space/${how}_${aboard[i].id}.png` : "";
}
