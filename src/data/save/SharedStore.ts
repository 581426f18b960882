/**
 * The game may be open in several windows, and they share one store. One of them plays: the one that was touched last.
 * Only it writes, and whoever comes back first goes on from what was written last. What the device refuses is tried again,
 * as long as no other window has played on.
 */
import type { KeyStore } from "../../engine/device/Device";

/** In the order in which they are written: what a run has brought is in the save before the run is forgotten. */
const sheets = ["save", "run"] as const;
export type Sheet = (typeof sheets)[number];
/** Another one after each write, whoever has written: the window, a number, and what was written last. */
const stampOf = { save: "VRNX_UserStamp", run: "VRNX_RunStamp" } as const;
/** The window that plays; the others hear when it changes. */
const TURN = "VRNX_Turn";
/** ms in which the window that has played until now writes its last word. */
const LAST_WORD = 500;

interface SharedGame {
  /** Writes what has changed and isn't written yet. */
  write(): void;
  /** Other windows have written these. Calls `catchUp`, and reads them. */
  takeOver(news: readonly Sheet[]): void;
  /** Told once, until all is written. */
  refused(key: string, error: unknown): void;
}

export class SharedStore {
  /** Stands behind all keys: each player of this device has his own. */
  place = "";
  /** Only one window does. */
  isPlaying: boolean;
  /** Since when it is this window's turn. */
  private since = Number.NEGATIVE_INFINITY;
  private isRefused = false;
  private writes = 0;
  /** Stamps of what this window goes on from. */
  private known = { save: "", run: "" };
  private waiting: Partial<Record<Sheet, Record<string, string>>> = {};

  constructor(
    private readonly store: KeyStore,
    /** No other window has it. */
    private readonly name: string,
    /** ms. */
    private readonly now: () => number,
    private readonly game: SharedGame,
  ) {
    this.isPlaying = this.isAlone;
  }

  /** Most hosts have one window only. */
  private get isAlone() {
    return !this.store.onExternalChange;
  }

  // ---------- whose turn it is ----------

  /** The player has touched this window: it is its turn. */
  touch() {
    this.isPlaying = true;
    const before = this.store.get(TURN);
    if (!this.isAlone && before !== this.name) {
      if (before) this.since = this.now();
      this.set(TURN, this.name);
    }
    this.follow();
  }
  /** Another window has written something. */
  hear() {
    if (!this.isPlaying) return;
    if (this.store.get(TURN) === this.name) {
      this.follow(); // the last word of whoever played before
      return;
    }
    this.game.write(); // its own last word
    this.isPlaying = false;
  }

  /** Goes on from what others have written; who only looks takes the turn from nobody. */
  follow() {
    const { news } = this;
    if (news.length > 0) this.game.takeOver(news);
  }
  private get news() {
    return sheets.filter((sheet) => {
      const stamp = this.get(stampOf[sheet]);
      return stamp !== "" && stamp !== this.known[sheet];
    });
  }
  /** From now on this window goes on from what is there. What it still wanted to write is out of date, if others have written. */
  catchUp() {
    const { news } = this;
    for (const sheet of news) this.known[sheet] = this.get(stampOf[sheet]);
    if (news.length > 0) this.waiting = {};
  }

  /** What the player before wanted to write is his alone. */
  moveTo(place: string) {
    if (place === this.place) return;
    this.place = place;
    this.known = { save: "", run: "" };
    this.waiting = {};
  }

  // ---------- reading and writing ----------

  get mayWrite() {
    return this.isPlaying && this.news.length === 0 && this.now() - this.since >= LAST_WORD;
  }
  /** Also what is still to be written. */
  get(key: string) {
    for (const texts of Object.values(this.waiting)) if (key in texts) return texts[key];
    return this.store.get(key + this.place);
  }
  /** Which of its texts was written last; "" when nobody knows. */
  latest(sheet: Sheet) {
    return Object.keys(this.waiting[sheet] ?? {}).at(-1) ?? this.get(stampOf[sheet]).split(" ")[2] ?? "";
  }
  /** Another one after each write. */
  stamp(sheet: Sheet) {
    return this.get(stampOf[sheet]) || "none";
  }
  isWaiting(sheet: Sheet) {
    return this.waiting[sheet] !== undefined;
  }

  /** True when it is written. Else that is tried again. */
  write(sheet: Sheet, texts: Record<string, string>) {
    const waiting = { ...this.waiting[sheet] };
    for (const key of Object.keys(texts)) delete waiting[key]; // the latest comes last
    this.waiting[sheet] = { ...waiting, ...texts };
    return this.retry();
  }
  retry() {
    if (!this.mayWrite) return false;
    const isWritten = (this.put("save") || this.makeRoom()) && this.put("run");
    if (isWritten) this.isRefused = false;
    return isWritten;
  }
  /** A copy for bad days. Nobody goes on from it as long as the other one can be read, so nobody minds who writes it. */
  copy(key: string, text: string) {
    this.set(key + this.place, text);
  }

  private put(sheet: Sheet) {
    const texts = this.waiting[sheet];
    if (!texts) return true;
    const stamp = `${this.name} ${++this.writes} ${Object.keys(texts).at(-1)}`;
    for (const [key, text] of Object.entries({ ...texts, [stampOf[sheet]]: stamp })) {
      const error = this.set(key + this.place, text);
      if (error === null) continue;
      if (!this.isRefused) this.game.refused(key, error);
      this.isRefused = true;
      return false;
    }
    this.known[sheet] = stamp;
    delete this.waiting[sheet];
    return true;
  }
  /** A run that is over makes way for what it has brought. If that finds no room all the same, the run stays. */
  private makeRoom() {
    const run = Object.entries(this.waiting.run ?? {});
    if (run.length === 0 || run.some(([, text]) => text)) return false;
    const kept = run.map(([key]) => [key + this.place, this.store.get(key + this.place)]);
    for (const [key] of kept) this.set(key, "");
    if (this.put("save")) return true;
    for (const [key, text] of kept) this.set(key, text);
    return false;
  }

  /** What the device says when it refuses. */
  private set(key: string, text: string): unknown {
    try {
      this.store.set(key, text);
      return null;
    } catch (error) {
      return error;
    }
  }
}
