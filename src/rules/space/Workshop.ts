/**
 * The ship's workshop: three slots make items from resource points, and three others recycle items into points. The work
 * takes days.
 */
import { GameLog } from "../../core/log/GameLog";
import type { GridItemRecord } from "../../core/vocabulary/records";
import type { ItemRow } from "../../data/tables/rows";
import { SpCondition } from "../conditions/SpCondition";
import { tables } from "../data";
import { theRun } from "../run/now";
import { RunKey } from "../words";

/** Price of each slot in resource points, for both kinds. */
export const unlockSoltPriceList = [0, 800, 1600];

/** A production slot. `modeInd` is 0 for free, 1 for busy, and 2 for locked. */
export class WorkshopQueueItem {
  id = "";
  /** Days left until the item is finished. */
  day = 0;
  maxDay = 0;
  modeInd = 2;
  hasItem = false;

  constructor(public pos: number) {}
}

export class WorkshopSlotRecord {
  id = "";
  day = 0;
  maxDay = 0;
  /** 1 while the slot is working: it then continues when the workshop is opened and closed. */
  workState = 0;
  isUnlock = false;
  hasItem = false;
  /** The item as it lies in the slot. */
  data: GridItemRecord | null = null;
  /** The slot has been used before. */
  isLocking?: boolean;

  constructor(public pos: number) {}
}

const value = (key: string) => SpCondition.GetValue(key);

/** The stored slots; new ones if the list is missing or incomplete. */
function slotsIn<Slot>(key: string, make: (pos: number) => Slot): Slot[] {
  const stored = value(key);
  if (Array.isArray(stored) && stored.length >= unlockSoltPriceList.length) return stored;
  return unlockSoltPriceList.map((_, pos) => make(pos));
}

export class Workshop {
  readonly making = slotsIn(RunKey.Space_UnlockMakeSlots, (pos) =>
    Object.assign(new WorkshopQueueItem(pos), pos === 0 && { modeInd: 0 }),
  );
  readonly recycling = slotsIn(RunKey.Space_UnlockRecoSlots, (pos) =>
    Object.assign(new WorkshopSlotRecord(pos), { isUnlock: pos === 0 }),
  );

  constructor() {
    this.store();
  }

  get points() {
    return theRun().main.space_ResourcePoint;
  }
  costOf({ MakeMat }: ItemRow) {
    return Math.round(MakeMat * Number(value(RunKey.Space_Ship_MakeCostRatio)));
  }
  getUnlockSlotNeedMoney(slot: number) {
    return unlockSoltPriceList[slot];
  }

  /**
   * Changes the resource points. Returns false, and changes nothing, if there are too few. `byRatio` applies the ship's
   * cost ratio for production.
   */
  UpdateMaterialCount(amount: number, byRatio: boolean) {
    const { main } = theRun();
    const ratio = byRatio ? Number(value(RunKey.Space_Ship_MakeCostRatio)) : 1;
    const left = this.points + Math.round(amount * ratio);
    if (left < 0) return false;
    main.space_ResourcePoint = left;
    return true;
  }

  isOpen(kind: "making" | "recycling", slot: number) {
    return kind === "making" ? this.making[slot].modeInd !== 2 : this.recycling[slot].isUnlock;
  }
  /**
   * Unlocks a slot for its price, or free after a video. If the player has paid while the video was running, he gets the
   * points back.
   */
  unlock(kind: "making" | "recycling", slot: number, isPaid = true) {
    if (this.isOpen(kind, slot)) return isPaid || this.UpdateMaterialCount(unlockSoltPriceList[slot], false);
    if (isPaid && !this.UpdateMaterialCount(-unlockSoltPriceList[slot], false)) return false;
    if (kind === "making") this.making[slot].modeInd = 0;
    else this.recycling[slot].isUnlock = true;
    this.store();
    return true;
  }

  FillMakeSlot(good: ItemRow, slot: number, isPaid = true) {
    if (isPaid && !this.UpdateMaterialCount(-good.MakeMat, true)) return false;
    const work = {
      id: good.ID,
      day: good.MakeTime,
      maxDay: good.MakeTime,
      pos: slot,
      modeInd: 1,
      hasItem: true,
    };
    Object.assign(this.making[slot], work);
    this.store();
    return true;
  }

  /** Stores the item that lies in the slot when the workshop is closed. */
  CommitRecycleSlot(item: GridItemRecord | null, slot: number) {
    const record = this.FindRecycleSlot(slot);
    if (!record) return;
    const days = this.FindItemRow(item?.id ?? "")?.RecoTime ?? 0;
    const isRunning = record.workState === 1 && record.id === item?.id;
    if (!item) Object.assign(record, { id: "", data: null, workState: 0, hasItem: false, day: 0 });
    else if (!isRunning)
      Object.assign(record, {
        id: item.id,
        data: item,
        workState: 0,
        hasItem: true,
        day: days,
        maxDay: days,
        isLocking: true,
      });
    this.store();
  }

  FindRecycleSlot(slot: number) {
    const record = this.recycling.find(({ pos }) => pos === slot) ?? null;
    if (!record) GameLog.Warn("没有这个回收槽", slot, this.recycling);
    return record;
  }
  FindItemRow(id: string) {
    return id ? tables().item.Get(id) : null;
  }

  private store() {
    const sp = theRun().main.sp;
    if (!sp) return;
    sp[RunKey.Space_UnlockMakeSlots] = this.making;
    sp[RunKey.Space_UnlockRecoSlots] = this.recycling;
  }
}
