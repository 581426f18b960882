/** Everything that belongs to a run except its survivors. The run's save is this component as plain JSON. */
import { GameLog } from "../../core/log/GameLog";
import { encodeOrKeep, NumConvert } from "../../core/numbers/NumConvert";
import { SeededRandom } from "../../core/random/SeededRandom";
import { GridBagRecord, type GridItemRecord } from "../../core/vocabulary/records";
import { newMap } from "../../data/save/savedJson";
import type { SavedMap } from "../../data/save/UserData";
import type { FunctionComponent } from "../../ecs/components/game";
import { component, flag, list, number, text } from "../../ecs/components/schema";
import { nowRun } from "../run/now";
import { RunMode } from "../words";
import type { EventRecord, StatMap } from "./records";
import type { UnitComponent } from "./UnitComponent";

export class MainDataComponent extends component("MainDataComponent", 17, {
  /** Encoded values, so that they can't easily be changed in a stored save. Use `day`, `score` and `space_ResourcePoint`. */
  _day: text(),
  _score: text(),
  _space_ResourcePoint: text(),
  /** Signature of day and score, which the ranking checks. */
  scoreSign: text(),
  /** Coins that the run has earned. */
  dayScorePoint: number(),
  rewardSupplyPack: number(),
  supplyPackScore: number(),
  /** Points towards the next supply pack that the last day has added to `supplyPackScore`. */
  addSupplyPackScore: number(),
  mode: text(RunMode.Normal),
  statList: list<unknown>(),
  unlockAchievementIDList: list<string>(),
  /** Items that lie about the island, each as "id+amount". */
  sceneCollection: list<string>(),
  isMemoChange: flag(),
  /** While true, no new events are added. */
  banNewEventFlag: flag(),
  /** Lines that wait to be shown in the diary. */
  strsSave: list<string>(),
  endStrs: list<string>(),
  nowPage: number(),
  /** Ids of gained items that aren't in the store yet. */
  newItem: list<string>(),
  goOutMan: text(),
  chapterID: text(),
  goOutMapID: text(),
  goOutArea: text(),
  /** Id of the item that the player chose to eat, drink or burn. */
  chooseUseItem: text(),
  skipDay: list<number>(),
  /** Ids of the survivors, in the order of their places in the camp. */
  teamIds: list<string>(),
  endEventID: text(),
  endEventBgRes: text(),
  endEventTextRes: text(),
  endData: list<unknown>(),
}) {
  readonly seededRandom = new SeededRandom();
  /** The part of `supplyPackScore` that the diary has already shown. */
  shownSupplyPackScore = 0;
  dailyChallengeID = "";
  /** Date of the daily challenge, in the format of `todayKey`. */
  challengeDay = "";
  /** The run was loaded from a save. */
  isRestored = false;

  /** Values of the run, by key of `Sp`. */
  sp = newMap<unknown>();
  memo = newMap<string>();
  /**
   * Variants that were told of each text, by the text's key. Shared with earlier runs, so that variants repeat as late as
   * possible.
   */
  toldVariants = newMap<number[]>();
  /** Texts that later events can quote, by key. */
  keyStrSave = newMap<string>();
  /** Cooldowns in days, by event id or other key. */
  cd = newMap<number>();
  stateMap = newMap<unknown>();
  map = newMap<unknown>();
  statInGame: StatMap = newMap();
  petList: string[] = [];
  challengeTask: string[] = [];
  dayCarry: SavedMap<unknown> | null = null;

  /** Events that arose while no new ones could be added. */
  pendingEvents: EventRecord[] = [];
  willAddEndEvent: EventRecord[] = [];
  /** Finished events, by day. */
  dayEvents = newMap<EventRecord[]>();

  /** Ids of the survivors who were there from the start. */
  startMan: string[] = [];
  manList: UnitComponent[] = [];
  ware = new GridBagRecord();
  safeBox: GridItemRecord[] = [];
  /** Calls whose effects last longer than one day. */
  funCom: FunctionComponent | null = null;

  get day() {
    return NumConvert.Decode_Num(this._day);
  }
  set day(value) {
    this._day = encodeOrKeep(value, this._day);
  }
  get score() {
    return NumConvert.Decode_Num(this._score);
  }
  set score(value) {
    this._score = encodeOrKeep(value, this._score);
  }
  get space_ResourcePoint() {
    return NumConvert.Decode_Num(this._space_ResourcePoint);
  }
  set space_ResourcePoint(value) {
    this._space_ResourcePoint = encodeOrKeep(value, this._space_ResourcePoint);
  }

  /** Adds a line to the diary: at its end, or at its start with `where` 1, unless the player has read the diary today. */
  AddStr(line: string, where: 0 | 1 = 0) {
    GameLog.Log("日记：", line);
    if (where === 1 && !nowRun()?.keepDiaryOrder) this.strsSave.unshift(line);
    else this.strsSave.push(line);
  }

  AddEndStr(line: string) {
    GameLog.Log("结局：", line);
    this.endStrs.push(line);
  }
}
