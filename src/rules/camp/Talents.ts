/**
 * Things that players learn to recognise, for coins: in stages, each with some small talents and then a big one. Two
 * screens sell them. Whatever was bought turns up from the next run on.
 */
import type { OutsideTalentRow } from "../../data/tables/rows";
import { countForGood } from "../career";
import { player, tables } from "../data";
import { StatKey } from "../words";

/** So many lanterns light up one after the other, and the last one stays lit. */
const LIGHTS = 10;
/** What stands in a higher stage isn't for sale. */
const HIGHEST = 999;

const table = () => tables().outsideTalent;

export class Talents {
  /** `chance` gives numbers from 0 to below 1. */
  constructor(private readonly chance: () => number) {}

  isBought({ ID }: OutsideTalentRow) {
    return player().Talent_isUnlock_New(ID);
  }
  isAffordable({ NeedCoin }: OutsideTalentRow) {
    return player().coin >= NeedCoin;
  }
  isBig({ ID }: OutsideTalentRow) {
    return table().GetBigIndex(ID) >= 0;
  }
  /** The id of the item that it is about. */
  thingOf({ Entry }: OutsideTalentRow) {
    return Entry.slice("Item_".length);
  }

  // ---------- by stages: each sells its talents in the order of the table ----------

  /** The one that is for sale now. */
  get stage() {
    return table().GetCurrentStage();
  }

  /** Null when the player has them all. */
  next(stage: number) {
    return table().GetStageTalents(stage)[table().GetFirstLockedIndex(stage)] ?? null;
  }
  /** Later ones open when all before them are bought. */
  stateOf(stage: number) {
    if (!this.next(stage)) return "soldOut";
    return stage > table().GetCurrentStage() ? "later" : "onSale";
  }
  /** Which lanterns of a stage light up, as they hang. Chance only plays: the last one is the one that is next. */
  lights(stage: number) {
    const hanging = table().GetStageTalentsMixed(stage);
    const dark = [...hanging.keys()].filter((place) => !this.isBought(hanging[place]));
    const last = hanging.findIndex(({ ID }) => ID === this.next(stage)?.ID);
    const way: number[] = [];
    while (dark.length > 1 && way.length < LIGHTS - 1) {
      const others = dark.filter((place) => place !== (way.at(-1) ?? 0));
      way.push(others[Math.floor(this.chance() * others.length)]);
    }
    return [...way, last];
  }

  // ---------- along a track: small ones one after the other, big ones beside them ----------

  /** Every small one waits for the one before it, and a big one for all of its stage and for the big one before it. */
  isOpen(talent: OutsideTalentRow) {
    if (talent.NeedLevel > HIGHEST) return false;
    if (this.isBig(talent)) {
      const { unlockBig } = player().GetData().talentData;
      return (
        table().Unlock_MiniAllLevel(talent.NeedLevel) && unlockBig.length >= table().GetBigIndex(talent.ID)
      );
    }
    const small = table().GetSmallList();
    const before = small[small.findIndex(({ ID }) => ID === talent.ID) - 1];
    return !before || this.isBought(before);
  }
  /** What the red dot at home stands for. */
  get canBuyAny() {
    return table()
      .GetDatas()
      .some((talent) => !this.isBought(talent) && this.isAffordable(talent) && this.isOpen(talent));
  }

  /** Paid and learned in one step; false, and nothing has changed, when it is known already or there are too few coins. */
  buy(talent: OutsideTalentRow, isFree = false) {
    if (this.isBought(talent) || !(isFree || this.isAffordable(talent))) return false;
    if (!isFree) player().ReduceCoin(talent.NeedCoin);
    const { unlock, unlockBig } = player().GetData().talentData;
    (this.isBig(talent) ? unlockBig : unlock).push(talent.ID);
    countForGood(`${StatKey.Unlock_Item_}${this.thingOf(talent)}=1`);
    return true;
  }
}

export const talents = new Talents(Math.random);
