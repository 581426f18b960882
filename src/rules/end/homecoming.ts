/**
 * Items and packs that a run has brought home. They stay in the player's save until he has stored or opened them, so that
 * nothing is lost or given twice if the game is closed meanwhile.
 */
import { NumConvert } from "../../core/numbers/NumConvert";
import type { Homecoming } from "../../data/save/UserData";
import { player } from "../data";

export type PackKind = "supplyPacks" | "challengePacks";

export const homecoming = {
  get pending() {
    return player().GetData().homecoming;
  },
  /** Changes the values and saves at once, together with all other changes. */
  change(changes: Partial<Homecoming>) {
    Object.assign(homecoming.pending, changes);
    player().Save(true);
  },

  /** The items have been stored, or left behind. */
  clearThings() {
    homecoming.change({ things: [] });
  },
  /** One pack has been opened. */
  removePack(kind: PackKind) {
    homecoming.change({ [kind]: Math.max(0, homecoming.pending[kind] - 1) });
  },
};

/**
 * Ends a saved run that can't be continued because the events have changed since, and sends its safe box home. Returns
 * null if there is none.
 */
export function closeOutdatedRun() {
  const run = player().GetOutdatedRun();
  if (!run) return null;
  const things = [...homecoming.pending.things, ...run.safeBox.map(({ id }) => id)];
  Object.assign(homecoming.pending, {
    things,
    chapter: run.chapterID,
    days: NumConvert.Decode_Num(run._day),
    isPassed: false,
    sign: "", // the old signature was for other days
  });
  player().ClearGameSaved(); // saved in the same step as the items
  return { hasThings: run.safeBox.length > 0 };
}
