/**
 * The quiet sister of the laboratory: guests work for a minute or two, and what they find out comes level by level. Places
 * are opened for good with coins, or for a minute with nothing.
 */
import { TimeMgr } from "../../core/time/TimeMgr";
import type { InstituteData } from "../../data/save/UserData";
import { player, tables } from "../data";
import { levelOf } from "./Laboratory";
import { leftOf, MINUTE, weigh } from "./windows";

export type InstitutePlace = InstituteData["posList"][number];

/** Coins for a place that stays open. */
export const PLACE_PRICE = 100_000;
/** How often time counts while all are in a hurry. */
const HURRY = 5;

export class Institute {
  /** `now` gives ms since 1970. */
  constructor(private readonly now: () => number) {}

  private get data() {
    return player().GetData().instituteData;
  }
  place(pos: number) {
    return this.data.posList.find((one) => one.pos === pos) ?? null;
  }
  private made(pos: number) {
    const place = this.place(pos);
    if (place) return place;
    const empty = { heroId: "", lingShi: false, isUnlock: false, startLingshiTime: 0, lingshiTime: 0 };
    this.data.posList.push({ ...empty, pos, time: 0, startTime: 0 });
    return this.data.posList[this.data.posList.length - 1];
  }
  isBusy(heroId: string) {
    return this.data.posList.some((one) => one.heroId === heroId);
  }

  // ---------- ms that are left; 0 when it is over ----------

  openingLeft({ startLingshiTime, lingshiTime }: InstitutePlace) {
    return leftOf({ start: startLingshiTime, length: lingshiTime }, this.now());
  }
  workLeft({ startTime, time }: InstitutePlace) {
    return leftOf({ start: startTime, length: time }, this.now());
  }

  // ---------- what has been found out ----------

  /** Those that nobody has found out yet, the lowest first. */
  get open() {
    const { buffList } = this.data;
    return tables()
      .globalBuff.GetDatas()
      .filter(({ ID }) => !buffList.includes(ID))
      .sort((a, b) => levelOf(a.ID) - levelOf(b.ID));
  }

  /** ms of research since the last settlement. In a place that is open for a moment work counts only as long as it is. */
  private gained({ startTime, time, lingShi, startLingshiTime, lingshiTime }: InstitutePlace) {
    const { addSpeedStartTime: start, addSpeedTime: length } = this.data;
    const end = lingShi ? Math.min(startTime + time, startLingshiTime + lingshiTime) : startTime + time;
    return weigh(startTime, Math.min(this.now(), end), { start, length }, HURRY);
  }

  /** Banks what was worked so far; who is done goes home. */
  settle() {
    const now = this.now();
    for (const place of this.data.posList) {
      if (place.lingShi && this.openingLeft(place) === 0) {
        place.heroId = "";
        place.lingShi = false;
      }
      if (!place.heroId) continue;
      this.data.storageTime += this.gained(place);
      if (!place.lingShi && this.workLeft(place) === 0) place.heroId = "";
      place.time -= now - place.startTime;
      place.startTime = now;
    }
    player().Save();
  }

  /** Once a second. Tells the levels that are found out now. */
  tick() {
    const { posList } = this.data;
    const isOver = (place: InstitutePlace) =>
      (place.lingShi && this.openingLeft(place) === 0) || (place.heroId !== "" && this.workLeft(place) === 0);
    if (posList.some(isOver)) this.settle();

    const working = posList.filter(({ heroId }) => heroId);
    const worked = working.reduce((sum, place) => sum + this.gained(place), this.data.storageTime);
    const found: string[] = [];
    let spent = 0;
    for (const { ID, Time } of this.open) {
      if (worked <= spent + Time * MINUTE) continue;
      const [kind, level] = [ID.split("_")[0], levelOf(ID)];
      const before = `${kind}_${level - 1}`;
      if (level > 1 && !this.data.buffList.includes(before) && !found.includes(before)) break;
      spent += Time * MINUTE;
      found.push(ID);
    }
    if (found.length === 0) return found;
    this.settle();
    this.data.storageTime -= spent;
    this.data.buffList.push(...found);
    player().Save();
    return found;
  }

  // ---------- what the player does ----------

  /** Nobody works in two places. */
  send(heroId: string, pos: number) {
    if (this.isBusy(heroId)) return false;
    Object.assign(this.made(pos), { heroId, startTime: this.now(), time: MINUTE });
    player().Save();
    return true;
  }
  openForAMoment(pos: number) {
    Object.assign(this.made(pos), { lingShi: true, startLingshiTime: this.now(), lingshiTime: MINUTE });
    player().Save();
  }
  /** Paid and open in one step; false with too few coins, or when it is open already. */
  unlock(pos: number) {
    if (this.place(pos)?.isUnlock || player().coin < PLACE_PRICE) return false;
    player().ReduceCoin(PLACE_PRICE);
    this.made(pos).isUnlock = true;
    player().Save();
    return true;
  }
  /** A minute more of hurry. */
  hurry() {
    const { data } = this;
    if (leftOf({ start: data.addSpeedStartTime, length: data.addSpeedTime }, this.now()) > 0)
      data.addSpeedTime += MINUTE;
    else Object.assign(data, { addSpeedStartTime: this.now(), addSpeedTime: MINUTE });
    player().Save();
  }
  /** A minute more for everybody. */
  lengthen() {
    for (const place of this.data.posList) {
      place.lingshiTime += MINUTE;
      place.time += MINUTE;
    }
    player().Save();
  }
}

export const institute = new Institute(() => TimeMgr.SystemTime);
