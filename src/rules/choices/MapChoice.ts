/** Where whoever goes out can go, and how far the areas of a challenge are done. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { OverallTarget } from "../../core/vocabulary/events";
import type { MapRow } from "../../data/tables/rows";
import { MapCondition } from "../conditions/counters";
import { SpCondition } from "../conditions/SpCondition";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { tables } from "../data";
import { AddMode, EventQueue } from "../events/EventQueue";
import { ConditionMgr } from "../language/ConditionMgr";
import { runEffect } from "../language/effectClasses";
import { nowRun, theRun } from "../run/now";
import { Call, ManKey, RunKey, StatKey } from "../words";
import { dangerOf } from "./danger";
import { daysThere } from "./Packing";

/** Chance never gives 1. */
const ALMOST = 1 - 1e-9;

export class MapChoice {
  readonly rows: MapRow[];

  constructor(private readonly chapter: string) {
    this.rows = tables().map.GetMapsOfChapter(chapter);
  }

  /** One place opens after the other on each stay. At home all outings ever count. */
  isOpen({ Conditions, Level }: MapRow) {
    if (MyGameConfig.skipChoose || Conditions === "") return true;
    if (nowRun()) return ConditionMgr.IsOK(Conditions);
    return Level <= 1 + Number(StatGlobalCondition.GetStatGlobal(StatKey.GoOut_ + this.chapter));
  }

  /** True once, when the area has just become open: its lock falls off. */
  wasJustOpened(row: MapRow) {
    const key = `${row.AreaID}_Open`;
    if (!nowRun() || row.Conditions === "" || !this.isOpen(row) || Number(MapCondition.GetMap(key)) > 0)
      return false;
    runEffect(Call.Map, `${key}=1`);
    return true;
  }

  /** In hundredths; null when no challenge asks for it. */
  progressOf({ AreaID }: MapRow) {
    if (!nowRun()?.isChallenge) return null;
    const kind = String(SpCondition.GetValue(RunKey.DailyChallengeType));
    return { kind, done: Number(SpCondition.GetValue(RunKey.ChallengeDone_ + AreaID)) };
  }

  /** How long whoever goes would stay there, at least and at most; null while nobody does. */
  daysOf(row: MapRow) {
    const run = nowRun();
    const who = run?.unit(run.main.goOutMan);
    return who ? [daysThere(row, who, 0), daysThere(row, who, ALMOST)] : null;
  }

  /** For whoever goes, with empty pockets. */
  dangerOf(row: MapRow) {
    const run = nowRun();
    return dangerOf(row, run?.unit(run.main.goOutMan) ?? null);
  }

  choose({ ID, AreaID }: MapRow) {
    const { main } = theRun();
    main.goOutMapID = ID;
    main.goOutArea = AreaID;
  }

  /** Nobody has left yet: whoever made ready sits down again, and it is asked anew who goes. */
  static turnBack() {
    const run = theRun();
    const { main, deal, event } = run;
    const who = run.unit(main.goOutMan);
    const asked = EventQueue.GetEventByUUid(event?.parentuuid ?? -1);
    if (!who || !asked) return;
    who.isAdventure = who.isOutside = 0;
    who.Energy = Number(who.sp[ManKey.AtHome]);
    main.goOutMan = "";
    runEffect(Call.RefreshManLook, "");
    EventQueue.AddNewEvent(asked.id, OverallTarget.Main, -1, AddMode.next, true);
    EventQueue.FinishDeal(deal.nowIndex);
  }

  /** In space there is only where the ship has landed. */
  static chooseLanding() {
    const { main } = theRun();
    const planet = SpCondition.GetValue(RunKey.Space_NextPlanet);
    const row = tables().map.GetByKey(String(planet));
    if (!row) return;
    main.goOutMapID = row.ID;
    main.goOutArea = row.AreaID;
  }
}
