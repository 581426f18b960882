/**
 * Luggage is what the player takes from home into a run: the items of the safe box, and the energy paid for the journey.
 * Until the run's first save is written, the player's save keeps both as `packed` and `fare`, so that they are neither
 * lost nor doubled if the game is closed.
 */
import { NumConvert } from "../../core/numbers/NumConvert";
import { player } from "../data";
import { isCheckpointBehind } from "./dayRollback";
import type { Run } from "./Run";

/** Removes the luggage from the player's save, because the run's own save holds it now, or because it has been returned. */
export function takeLuggage() {
  Object.assign(player().GetData(), { packed: [], fare: 0 });
}

/**
 * Packs the luggage once more after another window of the game has returned it home during the run's first day. Returns
 * false if the items or the energy are no longer available.
 */
export function packLuggageAgain({ luggage }: Run) {
  const save = player().GetData();
  if (!luggage) return player().GetGameSaved() !== null;
  if (save.packed.length > 0 || save.fare) return true;
  const isThere = JSON.stringify(save.safeBox) === JSON.stringify(luggage.things);
  if (!isThere || player().energy < luggage.fare) return false;
  Object.assign(save, { packed: save.safeBox, safeBox: [], fare: luggage.fare });
  player().ReduceEnergy(luggage.fare);
  player().Save(true);
  return true;
}

/** Returns the luggage of a run that was closed before its first save, as if the player had never left. */
export function returnLuggage() {
  const save = player().GetData();
  if (save.packed.length === 0 && !save.fare) return;
  const saved = player().GetGameSaved() ?? player().GetOutdatedRun();
  const hasSavedRun = saved !== null;
  if (hasSavedRun && player().isRunPending) return; // the device has yet to write the run: until then its luggage stays here
  if (save.packed.length > 0 && !hasSavedRun) save.safeBox = save.packed;
  const hasBegun = saved && isCheckpointBehind(NumConvert.Decode_Num(saved._day));
  if (!hasBegun) player().AddEnergy(save.fare);
  takeLuggage();
  player().Save(true);
}
