/** Plain records of a run. They are stored as they are, so they hold nothing but texts, numbers, lists and maps. */
import type { SavedMap } from "../../data/save/UserData";

/** An event that waits, is being dealt, or was. */
export interface EventRecord {
  uuid: number;
  /** `ID` of its row. */
  id: string;
  /** A survivor, an item, or the whole group. */
  target: string;
  /** `ID` of the alternative that was chosen. */
  choose: string;
  result: string;
  F1: string;
  F2: string;
  targetType: string;
  /** Given when it is queued. */
  chooseType?: string;
  /** Of the event that added this one; -1 for none. */
  parentuuid: number;
  /** Ids of survivors who play a part in it, in the camp and outside; "" where there were too few. */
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
  /** Chances in [0, 1) that stay the same for all its rows. */
  rand1: number;
  rand2: number;
  rand3: number;
  rand4: number;
  var: SavedMap<unknown>;
  /** By text: the variant that was drawn for it. */
  texts: SavedMap<number>;
}

/** By statistic: numbers by the event that caused them, or a plain value that is no number. */
export type StatMap = SavedMap<SavedMap<number> | string | number>;
