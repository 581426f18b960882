/** The ship's workshop: three slots make goods out of points, three others turn things into points. Days do the work. */
import { GameLog } from "../../core/log/GameLog";
import type { GridItemRecord } from "../../core/vocabulary/records";
import type { ItemRow } from "../../data/tables/rows";
import { SpCondition } from "../conditions/SpCondition";
import { tables } from "../data";
import { theRun } from "../run/now";
import { RunKey } from "../words";

/** What a slot costs, of either kind. */
export const unlockSoltPriceList = [0, 800, 1600];

/** 0 free, 1 busy, 2 locked. */
export class WorkshopQueueItem {
  id = "";
  /** Left, and in all. */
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
  /** 1 while it runs: then it goes on although the workshop is opened and closed. */
  workState = 0;
  isUnlock = false;
  hasItem = false;
  /** As it lay in the slot. */
  data: GridItemRecord | null = null;
  /** Something was in it before. */
  isLocking?: boolean;

  constructor(public pos: number) {}
}

const value = (key: string) => SpCondition.GetValue(key);

/** Other lists than full ones are begun anew. */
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

  /** False, and nothing changes, when there aren't so many. What is made costs less, or more, by the ship's ratio. */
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
  /** For its price, or free for a video; who has paid while the video was on its way gets his points back. */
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

  /** When the workshop is closed: what lies in the slot now. */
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
