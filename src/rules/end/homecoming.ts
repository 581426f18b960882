/**
 * Items and packs that a run has brought home. They stay in the player's save until he has stored or opened them, so that
 * nothing is lost or given twice if the game is closed meanwhile. Rewards without room in the store wait here, too.
 */
import type { Homecoming } from "../../data/save/UserData";
import { player } from "../data";
import { Chapter } from "../run/chapters";
import type { MainDataComponent } from "../state/MainDataComponent";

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

/** What may be sent to the ranking: only endless runs have a signature. */
export const rankedResult = ({ chapterID, scoreSign, score }: MainDataComponent) => ({
  sign: chapterID === Chapter.endless ? scoreSign : "",
  score,
});
