/** A survivor: his condition, what he carries, and his current outing. */
import { SpStatKey } from "../../core/vocabulary/SpStatKey";
import { newMap } from "../../data/save/savedJson";
import { component, list, number, text, vector3 } from "../../ecs/components/schema";
import { tables } from "../data";
import { nextRandom, nowRun } from "../run/now";
import { Buff, ItemTag, ManKey } from "../words";
import { applyBuffAttr } from "./buffAttributes";
import type { EventRecord } from "./records";

export class UnitComponent extends component("UnitComponent", 33, {
  /** Id of the hero. */
  id: text(),
  extraList: list<unknown>(),
  // These are 0 or 1.
  isInvincible: number(),
  isDead: number(),
  isOutside: number(),
  isAdventure: number(),
  /** How ill the survivor is; 0 for healthy. */
  isSick: number(),
  isCrazy: number(),
  isHenshin: number(),
  STR: number(1),
  INT: number(1),
  SPI: number(5),
  Hp: number(5),
  Mood: number(5),
  MaxMood: number(5),
  /** How cold the survivor is, from 0 to 10. */
  coldLevel: number(),
  FullLevel: number(),
  MaxFullLevel: number(),
  _Defence: number(1),
  WaterLevel: number(),
  MaxWaterLevel: number(),
  Energy: number(),
  MaxEnergy: number(),
  /** Current outing: days left, events that are due, and how many more become due each day. */
  OutsideDay: number(),
  OutsideEvent: number(),
  outsideEventStep: number(),
  /** Destination of the outing: an area, and the ids of the maps on the way there. */
  OutsideDest: text(),
  OutsideRoute: list<string>(),
  /** What the survivor uses up each day, in the camp and (`Adv`) outside. */
  WaterLevelCost: number(),
  FullLevelCost: number(),
  MoodCost: number(),
  AdvWaterLevelCost: number(),
  AdvFullLevelCost: number(),
  AdvMoodCost: number(),
  RecoveryEnergyDay: number(1.5),
  BaseRecoveryEnergyDay: number(0.5),
  /** Ids of the items that the survivor carries. */
  bag: list<string>(),
  /** Id of the item that the survivor used last. */
  nowItem: text(),
  /** Offset from the survivor's place in the camp. */
  startOffset: vector3(),
  /** Ids of texts that describe the survivor's condition in the diary. */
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
  /** Random numbers in [0, 1) for the next outing: its length, its number of events, and the distance of the place. */
  luck: number[] = [];
  isChanged = 0;
  isMarked = 0;
  Cold = 0;
  /** Range of an outing's days, as [lowest, highest]. */
  OutsideDayRange: number[] = [];
  /** Range of an outing's number of events, as [lowest, highest]. */
  OutSideEventRange: number[] = [];
  /** Events of the current outing. */
  advEvent: EventRecord[] = [];
  /** Ids of what the survivor has eaten and drunk on his last outing. */
  eatenOutside: string[] = [];
  /** The survivor's own values, by key of `ManSp`, including his buffs. */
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

  /** The strongest item of this kind that the survivor carries, or null. */
  get Armor() {
    return this.bestItem(ItemTag.Armor);
  }
  get Weapon() {
    return this.bestItem(ItemTag.Weapon);
  }
  get Drill() {
    return this.bestItem(ItemTag.Drilling);
  }
  get Attack() {
    const bareHands = this.has(Buff.Space_Alex) || this.has(Buff.Brenwick) ? 1 : 0;
    return this.Weapon ? this.strengthOf(this.Weapon) : bareHands;
  }
  get DIG() {
    return this.Drill ? this.strengthOf(this.Drill) : this.has(Buff.Space_Chuichui) ? 1 : 0;
  }

  /** Sets all values to those at the start of a run. */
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
    // `sp` also holds buffs that were only asked for, with the value 0.
    for (const [key, has] of Object.entries(this.sp))
      if (has && key.includes(ManKey.Buff_)) applyBuffAttr(this, key);
  }

  /**
   * Draws the random numbers of the next outing, once a day, so that neither reopening the map nor reloading the game
   * changes them.
   */
  DrawLuck() {
    this.luck = [nextRandom(), nextRandom(), nextRandom()];
  }

  /** Keeps values in their ranges. Food and water may exceed their maximum, since eating and drinking can. */
  LimitValue() {
    this.FullLevel = Math.max(0, this.FullLevel);
    this.WaterLevel = Math.max(0, this.WaterLevel);
    this.Energy = Math.min(Math.max(0, this.Energy), this.MaxEnergy);
    this.Mood = Math.max(0, this.Mood);
    this.isSick = Math.max(0, this.isSick);
    this.coldLevel = Math.min(Math.max(0, this.coldLevel), 10);
  }

  /** Adds the day's share of events to the outing. */
  AddOutsideEvent() {
    this.OutsideEvent += this.outsideEventStep;
  }

  private has(buff: string) {
    return Boolean(this.sp[ManKey.Buff_ + buff]);
  }
  private strengthOf(id: string | null) {
    return (id && tables().item.GetByKey(id)?.Dmg) || 0;
  }
  private bestItem(tag: string) {
    const fitting = this.bag.filter((id) => tables().item.GetByKey(id)?.Tags.includes(tag));
    return fitting.reduce<string | null>(
      (best, id) => (best === null || this.strengthOf(id) > this.strengthOf(best) ? id : best),
      null,
    );
  }
}

/** Reads a field by its name in a rule text. Undefined for methods and unknown names. */
export function fieldOf(unit: UnitComponent, name: string): unknown {
  const value = (unit as unknown as Record<string, unknown>)[name];
  return typeof value === "function" ? undefined : value;
}
