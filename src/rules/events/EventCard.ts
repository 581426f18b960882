/** An event with its answers. All runs share it: nothing in it belongs to one of them. */
import type { EventRow } from "../../data/tables/rows";
import { type ChoiceGroup, groupsOf } from "./ChoiceGroup";

export class EventCard {
  allChoose: EventRow[] = [];
  choose: ChoiceGroup[] = [];

  constructor(readonly eventData: EventRow) {}

  /** Names the answers: the third of the group "2_1" is "2_1_3". */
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
