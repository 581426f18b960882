/** Shows the survivors who are aboard, in the ship's screens. */
import { nowRun } from "../../rules/run/now";
import type { PictureLoader } from "../../toolkit/widgets";

/**
 * Fills the places in the order in which the survivors joined; places without a survivor stay empty. `pose` begins the
 * pictures' names.
 */
export function showCrew(pose: "Aboard" | "LooksIn", ...places: PictureLoader[]) {
  const aboard = nowRun()?.atHome ?? [];
  for (const [i, place] of places.entries())
    place.url = aboard[i] ? `CDN/Space/${pose}_${aboard[i].id}.png` : "";
}
