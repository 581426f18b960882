/** One survivor: how he is, what he carries, and where he is out. */
import { SpStatKey } from "../../core/vocabulary/SpStatKey";
import { newMap } from "../../data/save/savedJson";
import { component, list, number, text, vector3 } from "../../ecs/components/schema";
import { tables } from "../data";
import { chance, nowRun } from "../run/now";
import { Buff, ItemTag, ManKey } from "../words";
import { applyBuffAttr } from "./buffAttributes";
import type { EventRecord } from "./records";

export class UnitComponent extends component("UnitComponent", 33, {
  /** Of the hero. */
  id: text(),
  extraList: list<unknown>(),
  // 0 or 1.
  isInvincible: number(),
  isDead: number(),
  isOutside: number(),
  isAdventure: number(),
  /** How ill, 0 for not at all. */
  isSick: number(),
  isCrazy: number(),
  isHenshin: number(),
  STR: number(1),
  INT: number(1),
  SPI: number(5),
  Hp: number(5),
  Mood: number(5),
  MaxMood: number(5),
  /** How cold, 0 to 10. */
  coldLevel: number(),
  FullLevel: number(),
  MaxFullLevel: number(),
  _Defence: number(1),
  WaterLevel: number(),
  MaxWaterLevel: number(),
  Energy: number(),
  MaxEnergy: number(),
  /** Of this outing: days left, events due, and how many more a day makes due. */
  OutsideDay: number(),
  OutsideEvent: number(),
  outsideEventStep: number(),
  /** An area, and the ids of the maps on the way. */
  OutsideDest: text(),
  OutsideRoute: list<string>(),
  /** What a day costs, in the camp and (`Adv`) outside. */
  WaterLevelCost: number(),
  FullLevelCost: number(),
  MoodCost: number(),
  AdvWaterLevelCost: number(),
  AdvFullLevelCost: number(),
  AdvMoodCost: number(),
  RecoveryEnergyDay: number(1.5),
  BaseRecoveryEnergyDay: number(0.5),
  /** Ids of the items that he carries. */
  bag: list<string>(),
  /** What he is busy with. */
  nowItem: text(),
  /** From his place in the camp. */
  startOffset: vector3(),
  /** Ids of texts for the diary. */
  ThirstInfo: text(),
  HungerInfo: text(),
  ColdInfo: text(),
  HotInfo: text(),
  HpInfo: text(),
  extraInfo1: text(),
  extraInfo2: text(),
  takeOutItemList: list<string>(),
}) {
  TiredInfo = "";
  /** What his next outing is like, each [0, 1): how long it is, how much happens, how far the place is. */
  luck: number[] = [];
  isChanged = 0;
  isMarked = 0;
  Cold = 0;
  /** [lowest, highest] of days and events of an outing. */
  OutsideDayRange: number[] = [];
  OutSideEventRange: number[] = [];
  /** What happened on this outing. */
  advEvent: EventRecord[] = [];
  /** His own values, by the keys of `ManSp`; his buffs are among them. */
  sp = newMap<unknown>();
  keyStrSave = newMap<string>();

  get MoodRatio() {
    return this.Mood / this.MaxMood;
  }
  get FullRatio() {
    return this.FullLevel / this.MaxFullLevel;
  }
  get WaterRatio() {
    return this.WaterLevel / this.MaxWaterLevel;
  }

  get Defence() {
    return this._Defence;
  }
  set Defence(value) {
    this._Defence = Math.max(0, value);
  }
  get MaxDefence() {
    return 1 + (this.has(Buff.Space_Bobo) ? 1 : 0) + this.strengthOf(this.Armor);
  }

  /** The best that he carries of a kind, or null. */
  get Armor() {
    return this.best(ItemTag.Armor);
  }
  get Weapon() {
    return this.best(ItemTag.Weapon);
  }
  get Drill() {
    return this.best(ItemTag.Drilling);
  }
  get Attack() {
    const bareHands = this.has(Buff.Space_Alex) || this.has(Buff.Brenwick) ? 1 : 0;
    return this.Weapon ? this.strengthOf(this.Weapon) : bareHands;
  }
  get DIG() {
    return this.Drill ? this.strengthOf(this.Drill) : this.has(Buff.Space_Chuichui) ? 1 : 0;
  }

  /** As he is when a run begins. */
  Reset() {
    const hero = this.id ? tables().hero.GetByKey(this.id) : null;
    if (!hero) return;
    const { sp = {} } = nowRun()?.main ?? {};
    const ratio = (key: SpStatKey) => Number(sp[key] ?? 1);
    const [hunger, thirst, sadness, rest] = [
      ratio(SpStatKey.HungerRatio),
      ratio(SpStatKey.ThirstyRatio),
      ratio(SpStatKey.DepressedRatio),
      ratio(SpStatKey.EnergyRecoveryRatio),
    ];

    this.WaterLevel = this.MaxWaterLevel = hero.WaterLevel;
    this.FullLevel = this.MaxFullLevel = hero.FullLevel;
    this.Energy = this.MaxEnergy = hero.Energy;
    this.OutsideDayRange = hero.OutSideDay.split("-").map(Number);
    this.OutSideEventRange = hero.OutSideEvent.split("-").map(Number);
    this.FullLevelCost = hero.FullLevelCost * hunger;
    this.WaterLevelCost = hero.WaterLevelCost * thirst;
    this.MoodCost = hero.MoodCost * sadness;
    this.AdvFullLevelCost = hero.AdvFullLevelCost * hunger;
    this.AdvWaterLevelCost = hero.AdvWaterLevelCost * thirst;
    this.AdvMoodCost = hero.AdvMoodCost * sadness;
    this.Mood = this.MaxMood = hero.Mood;
    this.INT = hero.INT;
    this.SPI = hero.SPI;
    this.STR = hero.STR;
    this.RecoveryEnergyDay = 1.5 * rest;
    this.BaseRecoveryEnergyDay = 0.5 * rest;

    this.isDead = this.isHenshin = this.isMarked = this.isOutside = this.isAdventure = 0;
    this.isSick = this.isCrazy = this.OutsideDay = this.OutsideEvent = this.Cold = 0;
    this.advEvent = [];
    this.takeOutItemList = [];
    this.bag = [];
    this.sp[ManKey.AdvTag] = 0;
    // Each trait that somebody has asked for is there, with 0 for those that he doesn't have.
    for (const [key, has] of Object.entries(this.sp))
      if (has && key.includes(ManKey.Buff_)) applyBuffAttr(this, key);
  }

  /** Once a day: neither the map nor a game that is closed and goes on gives another outing to whoever looks again. */
  DrawLuck() {
    this.luck = [chance(), chance(), chance()];
  }

  /** After every change; what he eats and drinks may go above the most that he can hold. */
  LimitValue() {
    this.FullLevel = Math.max(0, this.FullLevel);
    this.WaterLevel = Math.max(0, this.WaterLevel);
    this.Energy = Math.min(Math.max(0, this.Energy), this.MaxEnergy);
    this.Mood = Math.max(0, this.Mood);
    this.isSick = Math.max(0, this.isSick);
    this.coldLevel = Math.min(Math.max(0, this.coldLevel), 10);
  }

  /** Another day outside has its share of events. */
  AddOutsideEvent() {
    this.OutsideEvent += this.outsideEventStep;
  }

  private has(buff: string) {
    return Boolean(this.sp[ManKey.Buff_ + buff]);
  }
  private strengthOf(id: string | null) {
    return (id && tables().item.GetByKey(id)?.Dmg) || 0;
  }
  private best(tag: string) {
    const fitting = this.bag.filter((id) => tables().item.GetByKey(id)?.Tags.includes(tag));
    return fitting.reduce<string | null>(
      (best, id) => (best === null || this.strengthOf(id) > this.strengthOf(best) ? id : best),
      null,
    );
  }
}

/** A field by the name that a text gives; 0 and "" are values, operations are none. */
export function fieldOf(unit: UnitComponent, name: string): unknown {
  const value = (unit as unknown as Record<string, unknown>)[name];
  return typeof value === "function" ? undefined : value;
}
