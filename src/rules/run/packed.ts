/** Between the moment when a run takes the safe box along and its first save, two places could hold its things, or none. */
import { player } from "../data";

/** The run has them now, for good. */
export function unpack() {
  const save = player().GetData();
  if (save.packed.length === 0) return;
  save.packed = [];
  player().Save(true);
}

/** At home: of a run that was closed before its first save nothing is left but them. */
export function bringBackPacked() {
  const save = player().GetData();
  if (save.packed.length > 0 && !player().GetGameSaved()) save.safeBox = save.packed;
  unpack();
}
