/** Plain records of a run. They are saved as they are, so they contain only texts, numbers, lists and maps. */
import type { SavedMap } from "../../data/save/UserData";

/** An event of a run: waiting, being dealt, or finished. */
export interface EventRecord {
  uuid: number;
  /** `ID` of the event's row in the table. */
  id: string;
  /** Id of the survivor or item that the event is about, or the word for the whole group. */
  target: string;
  /** `ID` of the answer that was chosen. */
  choose: string;
  result: string;
  F1: string;
  F2: string;
  targetType: string;
  /** Set when the event is added to the queue. */
  chooseType?: string;
  /** `uuid` of the event that added this one; -1 for none. */
  parentuuid: number;
  /** Ids of the survivors who take part in the event, in the camp and outside; "" for roles that nobody could take. */
  indoorChar1Id: string;
  indoorChar2Id: string;
  indoorChar3Id: string;
  indoorChar4Id: string;
  outdoorChar1Id: string;
  outdoorChar2Id: string;
  outdoorChar3Id: string;
  outdoorChar4Id: string;
  item: string;
  addItemIDList: string[];
  lostItemIDList: string[];
  /** Random numbers in [0, 1) that stay the same for all rows of the event. */
  rand1: number;
  rand2: number;
  rand3: number;
  rand4: number;
  var: SavedMap<unknown>;
  /** Index of the variant that was drawn for each text, by the text's key. */
  texts: SavedMap<number>;
}

/** Statistics by name: counts by the id of the event that caused them, or a plain value that isn't a count. */
export type StatMap = SavedMap<SavedMap<number> | string | number>;
