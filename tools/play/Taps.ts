/** How often a day is touched, games aside, and how many of these touches decide or tell something. The rest is paper. */
import { Harvest } from "../../src/rules/choices/Harvest";
import type { Run } from "../../src/rules/run/Run";
import type { MainDataComponent } from "../../src/rules/state/MainDataComponent";
import { diaryPages } from "../../src/rules/text/diaryPages";

/** A page of the diary on most phones, as its book counts it. */
const room = {
  halfRows: 48,
  halfLetters: 37,
  width: 40,
  foot: { mark: "[SupplyPackProgress]", halfRows: 1.5 },
};

export class Taps {
  worthIt = 0;
  paper = 0;
  private lastMeal = 0;

  answers() {
    this.worthIt++;
  }
  /** All who are hungry or thirsty are served at once. */
  eats(day: number) {
    if (day !== this.lastMeal) this.answers();
    this.lastMeal = day;
  }
  /** Who goes has been asked already: a place, "go there", what he takes along, and off. */
  sendsOut(things: number) {
    this.worthIt += 1 + things;
    this.paper += 2;
  }
  /** Before anything is put away. Who has no room for all must leave something, and is asked whether he means it. */
  harvests(run: Run) {
    const { ware, newItem } = run.main;
    this.paper += new Harvest(run, ware, newItem).transferAll() ? 1 : 3;
  }
  /** The day is opened, new tasks are read, then the diary. */
  reads(main: MainDataComponent) {
    const pages = diaryPages(main.strsSave, room).length;
    this.worthIt++;
    this.paper += Math.max(1, pages) + Number(main.isMemoChange);
    main.isMemoChange = false;
  }
}
