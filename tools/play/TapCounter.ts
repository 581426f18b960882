/**
 * Counts the taps of a run, without mini-games: those that decide or tell something, and those that only turn pages. Also counts
 * what a morning asks for before its first decision.
 */
import { finishedRuns } from "../../src/rules/career";
import { Harvest } from "../../src/rules/choices/Harvest";
import { notesOf } from "../../src/rules/diary/notes";
import type { Run } from "../../src/rules/run/Run";
import type { MainDataComponent } from "../../src/rules/state/MainDataComponent";
import { pagesOfSize } from "../../src/rules/text/diaryPages";

/** Size of the text on a page of the books, by the phone's size. Taps are counted on the first one. */
const pageSizes = {
  "390x844": { width: 564, height: 1094 },
  "320x568": { width: 564, height: 816 },
};
const phones = Object.values(pageSizes);
/** Font sizes of the diary and of the task book. */
const [DIARY_FONT_SIZE, NOTES_FONT_SIZE] = [25, 32];

/** Kinds of taps that decide or tell something. */
const meaningful = ["answers", "meals", "outings", "diary"] as const;
/** Kinds of taps that only lead on. */
const navigation = ["pages", "tasks", "harvest", "buttons"] as const;
export type TapKind = (typeof meaningful | typeof navigation)[number];

/** An evening with more questions about drinks and meals counts as a full one, from this day on: before, nobody is short. */
const MAX_MEALS = 2;
const FIRST_SHORT_DAY = 8;

/** With more taps before its first decision, a morning is too long. */
const MAX_MORNING_TAPS = 3;

/** Taps that put things away on the first days of a new player: the teacher leads him to 全部收好 and 离开, then a hint is to be read. */
const LESSON_TAPS = [2, 1];

interface Morning {
  /** Pages of the diary. */
  pages: number;
  /** All taps before the first decision. */
  taps: number;
}

export class TapCounter {
  private readonly counts = new Map<TapKind, number>();
  /** Number of meals on each day, and whether the player wanted to choose them for each person. */
  private readonly mealsByDay = [{ count: 0, isWanted: false }];

  private harvests = 0;
  /** Each morning, as it is on each phone. */
  private readonly mornings: Morning[][] = [];

  /** Taps by day, on average over the days of the run. */
  averagePerDay(days: number) {
    const kinds = [...meaningful, ...navigation].map(
      (kind) => [kind, (this.counts.get(kind) ?? 0) / days] as const,
    );
    const sumOf = (included: readonly TapKind[]) =>
      kinds.reduce((all, [kind, count]) => all + (included.includes(kind) ? count : 0), 0);
    const evenings = this.mealsByDay.slice(FIRST_SHORT_DAY);
    const full = evenings.filter(({ count }) => count > MAX_MEALS);
    return {
      all: sumOf([...meaningful, ...navigation]),
      meaningful: sumOf(meaningful),
      kinds,
      evenings: evenings.length,
      fullEvenings: full.length,
      wantedEvenings: full.filter(({ isWanted }) => isWanted).length,
      mornings: this.mornings,
    };
  }
  private count(kind: TapKind, taps = 1) {
    this.counts.set(kind, (this.counts.get(kind) ?? 0) + taps);
  }

  countAnswer() {
    this.count("answers");
  }
  /** Counts a tap that gives food or drink to somebody, or asks for a question to each. */
  countMeal(isWanted: boolean) {
    this.count("meals");
    const today = this.mealsByDay[this.mealsByDay.length - 1];
    today.count++;
    today.isWanted ||= isWanted;
  }
  /** Taps on the area, the items to take along, and two buttons. The question who goes has been counted as an answer. */
  countOuting(itemCount: number) {
    this.count("outings", 1 + itemCount);
    this.count("buttons", 2);
  }
  /**
   * New items find their places by themselves, but for the first lessons. Without room for all, it is the player's first
   * decision what he gives up, which he then confirms. Must be called before anything is put away.
   */
  countHarvest(run: Run) {
    const { ware, newItem } = run.main;
    const lessonTaps = (finishedRuns() === 0 && LESSON_TAPS[this.harvests++]) || 0;
    for (const morning of this.mornings.at(-1) ?? []) morning.taps += lessonTaps;
    const hasRoom = new Harvest(run, ware, newItem).transferAll();
    this.count("harvest", lessonTaps + (hasRoom ? 0 : 2));
  }
  /** Taps that open the day, and turn the pages of the task book, if it has new notes, and of the diary. */
  countDiary(main: MainDataComponent) {
    const notes = main.isMemoChange ? notesOf(main) : [];
    const morning = phones.map((size) => {
      const pages = Math.max(1, pagesOfSize(main.strsSave, size, DIARY_FONT_SIZE).length);
      const notePages = main.isMemoChange ? Math.max(1, pagesOfSize(notes, size, NOTES_FONT_SIZE).length) : 0;
      return { pages, notePages, taps: 1 + notePages + pages };
    });
    this.mornings.push(morning);
    this.mealsByDay.push({ count: 0, isWanted: false });
    this.count("diary");
    this.count("pages", morning[0].pages);
    this.count("tasks", morning[0].notePages);
    main.isMemoChange = false;
  }
}

/** Share of mornings with one page of the diary, and with more than three taps before the first decision, for each phone. */
export function morningsOf(mornings: readonly Morning[][]) {
  const shareOf = (phone: number, isSo: (morning: Morning) => boolean) =>
    mornings.filter((morning) => isSo(morning[phone])).length / Math.max(1, mornings.length);
  return Object.keys(pageSizes).map((size, phone) => ({
    size,
    onePage: shareOf(phone, ({ pages }) => pages === 1),
    manyTaps: shareOf(phone, ({ taps }) => taps > MAX_MORNING_TAPS),
  }));
}
