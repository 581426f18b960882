/** A group of answers that the player sees as one choice. One of them is drawn and applied. */
import { drawWeighted } from "../../core/random/drawWeighted";
import type { EventRow } from "../../data/tables/rows";
import { nextRandom } from "../run/now";

export class ChoiceGroup {
  eventData: EventRow[] = [];
  /** For each answer: whether its conditions hold. */
  isOK: boolean[] = [];
  /** For each answer: whether it is shown even if it isn't allowed. */
  isMustShow: boolean[] = [];
  /** The choice requires a video. */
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
  /** The first answer; its `ID` identifies the group. */
  GetData() {
    return this.eventData[0];
  }
  RandomChoose() {
    if (this.eventData.length === 1) return this.eventData[0];
    return drawByWeight(this.eventData.filter((_, i) => this.isOK[i] || this.isMustShow[i]));
  }
}

/** Null if all weights are 0. */
export const drawByWeight = (rows: readonly EventRow[]) =>
  drawWeighted(rows, ({ ChooseWeight }) => ChooseWeight, nextRandom);

/** Groups neighbouring rows with the same `ChoiceID`. If the id appears again after another one, a new group begins. */
export function groupsOf(rows: readonly EventRow[], add: (group: ChoiceGroup, row: EventRow) => void) {
  const groups: ChoiceGroup[] = [];
  rows.forEach((row, i) => {
    if (i === 0 || row.ChoiceID !== rows[i - 1].ChoiceID) groups.push(new ChoiceGroup());
    add(groups[groups.length - 1], row);
  });
  return groups;
}
