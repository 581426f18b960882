/**
 * The institute: like the laboratory, but guests work for only a minute or two at a time, and research unlocks levels one
 * by one. A place is opened for good with coins, or for a minute for free.
 */
import { TimeMgr } from "../../core/time/TimeMgr";
import type { InstituteData } from "../../data/save/UserData";
import { player, tables } from "../data";
import { levelOf } from "./Laboratory";
import { MINUTE_MS, remainingMs, weightedMs } from "./timeWindows";

export type InstitutePlace = InstituteData["posList"][number];

/** Coins for opening a place for good. */
export const PLACE_PRICE = 100_000;
/** How many times as fast research goes while it is sped up. */
const SPEED_UP_FACTOR = 5;

export class Institute {
  /** `now` returns ms since 1970. */
  constructor(private readonly now: () => number) {}

  private get data() {
    return player().GetData().instituteData;
  }
  place(pos: number) {
    return this.data.posList.find((one) => one.pos === pos) ?? null;
  }
  private getOrCreatePlace(pos: number) {
    const place = this.place(pos);
    if (place) return place;
    const empty = { heroId: "", lingShi: false, isUnlock: false, startLingshiTime: 0, lingshiTime: 0 };
    this.data.posList.push({ ...empty, pos, time: 0, startTime: 0 });
    return this.data.posList[this.data.posList.length - 1];
  }
  isBusy(heroId: string) {
    return this.data.posList.some((one) => one.heroId === heroId);
  }

  // ---------- remaining ms; 0 when the time is over ----------

  openingLeft({ startLingshiTime, lingshiTime }: InstitutePlace) {
    return remainingMs({ start: startLingshiTime, length: lingshiTime }, this.now());
  }
  workLeft({ startTime, time }: InstitutePlace) {
    return remainingMs({ start: startTime, length: time }, this.now());
  }

  // ---------- research ----------

  /** Levels that aren't researched yet, lowest first. */
  get openLevels() {
    const { buffList } = this.data;
    return tables()
      .globalBuff.GetDatas()
      .filter(({ ID }) => !buffList.includes(ID))
      .sort((a, b) => levelOf(a.ID) - levelOf(b.ID));
  }

  /**
   * Research since the last settlement, in ms. In a place that is only open for a minute, work ends when the place
   * closes.
   */
  private researchedMs({ startTime, time, lingShi, startLingshiTime, lingshiTime }: InstitutePlace) {
    const { addSpeedStartTime: start, addSpeedTime: length } = this.data;
    const end = lingShi ? Math.min(startTime + time, startLingshiTime + lingshiTime) : startTime + time;
    return weightedMs(startTime, Math.min(this.now(), end), { start, length }, SPEED_UP_FACTOR);
  }

  /** Stores the research done so far. Guests whose time is over leave. */
  settle() {
    const now = this.now();
    for (const place of this.data.posList) {
      if (place.lingShi && this.openingLeft(place) === 0) {
        place.heroId = "";
        place.lingShi = false;
      }
      if (!place.heroId) continue;
      this.data.storageTime += this.researchedMs(place);
      if (!place.lingShi && this.workLeft(place) === 0) place.heroId = "";
      place.time -= now - place.startTime;
      place.startTime = now;
    }
    player().Save();
  }

  /** Called once a second. Returns the levels that have just been reached. */
  tick() {
    const { posList } = this.data;
    const isOver = (place: InstitutePlace) =>
      (place.lingShi && this.openingLeft(place) === 0) || (place.heroId !== "" && this.workLeft(place) === 0);
    if (posList.some(isOver)) this.settle();

    const working = posList.filter(({ heroId }) => heroId);
    const worked = working.reduce((sum, place) => sum + this.researchedMs(place), this.data.storageTime);
    const found: string[] = [];
    let spent = 0;
    for (const { ID, Time } of this.openLevels) {
      if (worked <= spent + Time * MINUTE_MS) continue;
      const [kind, level] = [ID.split("_")[0], levelOf(ID)];
      const previousLevel = `${kind}_${level - 1}`;
      if (level > 1 && !this.data.buffList.includes(previousLevel) && !found.includes(previousLevel)) break;
      spent += Time * MINUTE_MS;
      found.push(ID);
    }
    if (found.length === 0) return found;
    this.settle();
    this.data.storageTime -= spent;
    this.data.buffList.push(...found);
    player().Save();
    return found;
  }

  // ---------- actions of the player ----------

  /** Sends a guest to a place. Returns false if he already works. */
  send(heroId: string, pos: number) {
    if (this.isBusy(heroId)) return false;
    Object.assign(this.getOrCreatePlace(pos), { heroId, startTime: this.now(), time: MINUTE_MS });
    player().Save();
    return true;
  }
  /** Opens a place for a minute, for free. */
  openForAMinute(pos: number) {
    Object.assign(this.getOrCreatePlace(pos), {
      lingShi: true,
      startLingshiTime: this.now(),
      lingshiTime: MINUTE_MS,
    });
    player().Save();
  }
  /** Pays for a place and opens it for good. Returns false without enough coins, or if it is open already. */
  unlock(pos: number) {
    if (this.place(pos)?.isUnlock || player().coin < PLACE_PRICE) return false;
    player().ReduceCoin(PLACE_PRICE);
    this.getOrCreatePlace(pos).isUnlock = true;
    player().Save();
    return true;
  }
  /** Speeds research up for another minute. */
  speedUp() {
    const { data } = this;
    if (remainingMs({ start: data.addSpeedStartTime, length: data.addSpeedTime }, this.now()) > 0)
      data.addSpeedTime += MINUTE_MS;
    else Object.assign(data, { addSpeedStartTime: this.now(), addSpeedTime: MINUTE_MS });
    player().Save();
  }
  /** Gives all guests and temporary places another minute. */
  extendAll() {
    for (const place of this.data.posList) {
      place.lingshiTime += MINUTE_MS;
      place.time += MINUTE_MS;
    }
    player().Save();
  }
}

export const institute = new Institute(() => TimeMgr.SystemTime);
