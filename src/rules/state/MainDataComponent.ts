/** All that a run knows beside its survivors. The in-run save is this component, as plain JSON. */

import { GameLog } from "../../core/log/GameLog";
import { encoded, NumConvert } from "../../core/numbers/NumConvert";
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
  /** These three are written so that nobody changes them in a stored save; use `day` and the like. */
  _day: text(),
  _score: text(),
  _space_ResourcePoint: text(),
  /** Goes with the day and the score when they are sent away. */
  scoreSign: text(),
  /** Coins that the run has earned. */
  dayScorePoint: number(),
  rewardSupplyPack: number(),
  supplyPackScore: number(),
  /** What the last day has added to it. */
  addSupplyPackScore: number(),
  mode: text(RunMode.Normal),
  statList: list<unknown>(),
  unlockAchievementIDList: list<string>(),
  /** Things to find on the island, each "id+amount". */
  sceneCollection: list<string>(),
  isMemoChange: flag(),
  /** No new events are taken. */
  banNewEventFlag: flag(),
  /** Lines for the diary. */
  strsSave: list<string>(),
  endStrs: list<string>(),
  nowPage: number(),
  /** Ids of things that wait to be put into the store. */
  newItem: list<string>(),
  goOutMan: text(),
  chapterID: text(),
  goOutMapID: text(),
  goOutArea: text(),
  /** What the player chose to eat, drink or burn. */
  chooseUseItem: text(),
  skipDay: list<number>(),
  /** The survivors' ids, in the order of their places. */
  teamIds: list<string>(),
  endEventID: text(),
  endEventBgRes: text(),
  endEventTextRes: text(),
  endData: list<unknown>(),
}) {
  readonly seededRandom = new SeededRandom();
  /** The part of `supplyPackScore` that the diary has shown. */
  shownSupplyPackScore = 0;
  dailyChallengeID = "";
  /** The day of the calendar whose challenge it is, as `todayKey` writes it. */
  challengeDay = "";
  /** It was continued from a save. */
  isRestored = false;

  /** Values of the run, by the keys of `Sp`. */
  sp = newMap<unknown>();
  memo = newMap<string>();
  /** By text: the variants that were told since the last time that all of them were, in earlier runs, too. */
  toldVariants = newMap<number[]>();
  /** Texts that event texts take up later. */
  keyStrSave = newMap<string>();
  /** Days until something may happen again. */
  cd = newMap<number>();
  stateMap = newMap<unknown>();
  map = newMap<unknown>();
  statInGame: StatMap = newMap();
  petList: string[] = [];
  challengeTask: string[] = [];
  dayCarry: SavedMap<unknown> | null = null;

  /** Events that came up while no new ones could be taken. */
  pendingEvents: EventRecord[] = [];
  willAddEndEvent: EventRecord[] = [];
  /** Those that were finished, by day. */
  dayEvents = newMap<EventRecord[]>();

  /** Who was there from the start. */
  startMan: string[] = [];
  manList: UnitComponent[] = [];
  ware = new GridBagRecord();
  safeBox: GridItemRecord[] = [];
  /** The calls that go on from day to day. */
  funCom: FunctionComponent | null = null;

  get day() {
    return NumConvert.Decode_Num(this._day);
  }
  set day(value) {
    this._day = encoded(value, this._day);
  }
  get score() {
    return NumConvert.Decode_Num(this._score);
  }
  set score(value) {
    this._score = encoded(value, this._score);
  }
  get space_ResourcePoint() {
    return NumConvert.Decode_Num(this._space_ResourcePoint);
  }
  set space_ResourcePoint(value) {
    this._space_ResourcePoint = encoded(value, this._space_ResourcePoint);
  }

  /** With `where` 1 in front of the others, as long as nobody has read them. */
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
