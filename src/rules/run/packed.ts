/**
 * Between the moment when a run takes the safe box along and its first save, two places could hold its things, or none.
 * Until then the strength for the way isn't spent for good, either.
 */
import { player } from "../data";

/** The run has them now, for good. */
export function unpack() {
  const save = player().GetData();
  if (save.packed.length === 0 && !save.fare) return;
  save.packed = [];
  save.fare = 0;
  player().Save(true);
}

/** At home: of a run that was closed before its first save nothing is left but them, and he can leave again as if he had stayed. */
export function bringBackPacked() {
  const save = player().GetData();
  if (save.packed.length > 0 && !player().GetGameSaved()) save.safeBox = save.packed;
  player().AddEnergy(save.fare);
  unpack();
}
