/** Answers that stand for one choice of the player: one of them is drawn, and comes true. */
import { draw } from "../../core/random/draw";
import type { EventRow } from "../../data/tables/rows";
import { chance } from "../run/now";

export class ChoiceGroup {
  eventData: EventRow[] = [];
  /** For each answer: it may be given; it is shown in any case. */
  isOK: boolean[] = [];
  isMustShow: boolean[] = [];
  /** Only for who watches a video. */
  showAD = false;

  add(row: EventRow, isOK = true, isMustShow = true) {
    this.eventData.push(row);
    this.isOK.push(isOK);
    this.isMustShow.push(isMustShow);
  }

  IsReady() {
    return this.isOK.includes(true);
  }
  MustShow() {
    return this.isMustShow.includes(true);
  }
  /** Its `ID` stands for the whole group. */
  GetData() {
    return this.eventData[0];
  }
  RandomChoose() {
    if (this.eventData.length === 1) return this.eventData[0];
    return drawByWeight(this.eventData.filter((_, i) => this.isOK[i] || this.isMustShow[i]));
  }
}

/** Null when nothing has any weight. */
export const drawByWeight = (rows: readonly EventRow[]) =>
  draw(rows, ({ ChooseWeight }) => ChooseWeight, chance);

/** Only neighbours make a group: a `ChoiceID` that comes back after another one begins a new group. */
export function groupsOf(rows: readonly EventRow[], add: (group: ChoiceGroup, row: EventRow) => void) {
  const groups: ChoiceGroup[] = [];
  rows.forEach((row, i) => {
    if (i === 0 || row.ChoiceID !== rows[i - 1].ChoiceID) groups.push(new ChoiceGroup());
    add(groups[groups.length - 1], row);
  });
  return groups;
}
