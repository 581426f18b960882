/** An event with its answers. All runs share these objects, so they must not hold anything of a run. */
import type { EventRow } from "../../data/tables/rows";
import { type ChoiceGroup, groupsOf } from "./ChoiceGroup";

export class EventCard {
  allChoose: EventRow[] = [];
  choose: ChoiceGroup[] = [];

  constructor(readonly eventData: EventRow) {}

  /** Sets the ids of the answers: the third one of the group "2_1" becomes "2_1_3". */
  InitChoose() {
    this.choose = groupsOf(this.allChoose, (group, row) => {
      group.add(row);
      row.ID = `${row.ChoiceID}_${group.eventData.length}`;
    });
  }

  GetChooseByID(id: string) {
    return this.allChoose.find(({ ID }) => ID === id) ?? null;
  }
}
