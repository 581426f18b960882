/**
 * Talents: for coins players learn to recognise items, which can then be found from the next run on. They are sold in
 * stages, each with some small talents and a big one. Two screens sell them.
 */
import type { OutsideTalentRow } from "../../data/tables/rows";
import { countForGood } from "../career";
import { player, tables } from "../data";
import { StatKey } from "../words";

/** Number of lanterns that light up one after the other; the last one stays lit. */
const LANTERN_STEPS = 10;
/** Talents of higher stages aren't for sale. */
const MAX_STAGE_FOR_SALE = 999;

const table = () => tables().outsideTalent;

export class Talents {
  /** `nextRandom` returns random numbers in [0, 1). */
  constructor(private readonly nextRandom: () => number) {}

  isBought({ ID }: OutsideTalentRow) {
    return player().Talent_isUnlock_New(ID);
  }
  isAffordable({ NeedCoin }: OutsideTalentRow) {
    return player().coin >= NeedCoin;
  }
  isBig({ ID }: OutsideTalentRow) {
    return table().GetBigIndex(ID) >= 0;
  }
  /** Id of the item that the talent unlocks. */
  itemIdOf({ Entry }: OutsideTalentRow) {
    return Entry.slice("Item_".length);
  }

  // ---------- by stages: each sells its talents in the order of the table ----------

  /** The stage that is currently for sale. */
  get stage() {
    return table().GetCurrentStage();
  }

  /** The next talent of a stage; null when all are bought. */
  next(stage: number) {
    return table().GetStageTalents(stage)[table().GetFirstLockedIndex(stage)] ?? null;
  }
  /** A later stage opens when all before it are bought. */
  stateOf(stage: number) {
    if (!this.next(stage)) return "soldOut";
    return stage > table().GetCurrentStage() ? "later" : "onSale";
  }
  /**
   * Indices of the lanterns that light up one after the other. The order is random, but the last one is always the next
   * talent.
   */
  lanternSequence(stage: number) {
    const hanging = table().GetStageTalentsMixed(stage);
    const dark = [...hanging.keys()].filter((place) => !this.isBought(hanging[place]));
    const last = hanging.findIndex(({ ID }) => ID === this.next(stage)?.ID);
    const sequence: number[] = [];
    while (dark.length > 1 && sequence.length < LANTERN_STEPS - 1) {
      const others = dark.filter((place) => place !== (sequence.at(-1) ?? 0));
      sequence.push(others[Math.floor(this.nextRandom() * others.length)]);
    }
    return [...sequence, last];
  }

  // ---------- as a track: small talents in a row, with the big ones beside them ----------

  /** A small talent needs the previous small one. A big one needs all small ones of its stage, and the previous big one. */
  isOpen(talent: OutsideTalentRow) {
    if (talent.NeedLevel > MAX_STAGE_FOR_SALE) return false;
    if (this.isBig(talent)) {
      const { unlockBig } = player().GetData().talentData;
      return (
        table().Unlock_MiniAllLevel(talent.NeedLevel) && unlockBig.length >= table().GetBigIndex(talent.ID)
      );
    }
    const small = table().GetSmallList();
    const previous = small[small.findIndex(({ ID }) => ID === talent.ID) - 1];
    return !previous || this.isBought(previous);
  }
  /** Whether some talent can be bought; shown as a red dot at home. */
  get canBuyAny() {
    return table()
      .GetDatas()
      .some((talent) => !this.isBought(talent) && this.isAffordable(talent) && this.isOpen(talent));
  }

  /**
   * Pays and unlocks in one step. Returns false, and changes nothing, without enough coins or if the talent is known
   * already.
   */
  buy(talent: OutsideTalentRow, isFree = false) {
    if (this.isBought(talent) || !(isFree || this.isAffordable(talent))) return false;
    if (!isFree) player().ReduceCoin(talent.NeedCoin);
    const { unlock, unlockBig } = player().GetData().talentData;
    (this.isBig(talent) ? unlockBig : unlock).push(talent.ID);
    countForGood(`${StatKey.Unlock_Item_}${this.itemIdOf(talent)}=1`);
    return true;
  }
}

export const talents = new Talents(Math.random);
