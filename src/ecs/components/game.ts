/** Components of this game that are nothing but data. Those with operations have a file each. */
import type { Node } from "../../engine/node/Node";
import type { RuleStateMachine } from "../../rules/day/RuleStateMachine";
import type { FunCallRecord } from "../../rules/language/FunCallRecord";
import type { CharStateItemCom } from "../../ui/bindings/InGameUI";
import type { BuffData } from "../../world/buffs/BuffData";
import type { SkillData } from "../../world/skills/SkillData";
import { component, flag, list, number, text, vector2, vector3, vectors2 } from "./schema";

export class BgMoveComponent extends component("BgMoveComponent", 9, {
  layerList: list<unknown>(),
  layerMoveScale: vectors2(),
  layeroldPos: vectors2(),
  hasInit: flag(),
}) {}

/** The entity acts by a state machine. */
export class BTFSMComponent extends component("BTFSMComponent", 10, {
  fsmName: text(),
  /** The machine stands still. */
  ban: flag(),
}) {
  fsmhandle: RuleStateMachine | null = null;
}

export class BuffComponent extends component("BuffComponent", 11, {
  /** Buffs run down so many times as fast. */
  speedScale: number(1),
  ban: flag(),
}) {
  buffList: BuffData[] = [];
}

/** Colours laid over the entity; each is there while its level is above 0. */
export class FiltersComponent extends component("FiltersComponent", 14, {
  expoDark: number(),
  iceColor: number(),
  poisonColor: number(),
}) {
  filters: Node["colorFilters"] = [];
}

/** Calls of the rule language that wait or go on. */
export class FunctionComponent extends component("FunctionComponent", 15, { triggerDayDeal: flag() }) {
  funList: FunCallRecord[] = [];
}

/** Runs the days of the game. */
export class GameRuleComponent extends component("GameRuleComponent", 16, { fsmName: text("RuleDay") }) {
  fsmhandle: RuleStateMachine | null = null;
}

/** The bubble over a survivor's head. */
export class ManInfoComponent extends component("ManInfoComponent", 18, {
  /** How many want to see it. */
  show: number(),
  isShow: flag(),
  offset: vector2(),
  lastRefreshManStateInfo: text(),
  infoText: text(),
}) {
  ui: CharStateItemCom | null = null;
}

/** Moves a layer of the map with the camera. */
export class MapBgMoveComponent extends component("MapBgMoveComponent", 19, {
  /** 0 stays in the world, 1 goes with the camera. */
  layerMoveScale: vector2(),
  layeroldPos: vector2(),
}) {}

export class MoveComponent extends component("MoveComponent", 20, { vec3: vector3() }) {}

/** A point of the map that the rules find by its name. */
export class PointComponent extends component("PointComponent", 21, { spName: text() }) {}

/** Asks that the files of a prefab be loaded. */
export class PreLoadComponent extends component("PreLoadComponent", 22, {
  prefabName: text(),
  type: text("Normal"),
  poolName: text(),
  path: text(),
  needCreatPool: flag(),
  creatPrefab: flag(),
  changeToHero: flag(),
}) {
  static readonly type_Normal = "Normal";
  static readonly type_Spine = "Spine";
}

/** What a survivor wears. */
export class RoleSkinComponent extends component("RoleSkinComponent", 23, {
  wantSkin: text("None"),
  state: number(),
  /** These five tell of the skin's parts, in the same order. */
  visible: list<boolean>(),
  posX: list<number>(),
  posY: list<number>(),
  rot: list<number>(),
  scale: list<number>(),
  /** What is on already. */
  nowSkin: text(),
}) {
  roleSkinID = "";
}

/** Swings a thing of the scene: once when it is clicked, and now and then to show that it can be. */
export class SceneItemAniComponent extends component("SceneItemAniComponent", 24, {
  type: text("SinAngle"),
  /** What the entity had before the swing. */
  oldAngle: number(),
  /** Degrees to either side. */
  angleValue: number(10),
  sinSpeed: number(1),
  sinValue: number(),
  oldX: number(),
  xValue: number(0.5),
  isRun: flag(),
  /** It was clicked. */
  trigger: flag(),
  isClickTip: flag(),
  /** Seconds between two swings that nobody asked for. */
  clickTipInterval: number(1.5),
  remainClickTipCD: number(),
}) {
  static readonly Type_SinAngle = "SinAngle";
  static readonly Type_SinX = "SinX";
}

/** A thing of the scene that is there, and does, what the rule language says. */
export class SceneItemComponent extends component("SceneItemComponent", 25, {
  /** It shows while this holds. */
  con: text(),
  /** It swings now and then while this holds. */
  clickTipCon: text(),
  clickFun: text(),
  /** The conditions are to be asked anew. */
  fresh: flag(),
}) {}

export class ShadowComponent extends component("ShadowComponent", 26, {
  /** The shadow is an entity of its own; -1 for none. */
  shadow: number(-1),
  visible: flag(true),
  baseScale: number(1),
}) {}

/** Adding one asks for a shake of the camera. */
export class ShakeCameraComponent extends component("ShakeCameraComponent", 27, {}) {}

export class SkillComponent extends component("SkillComponent", 28, {
  skillCdScale: number(1),
  skillDmgScale: number(1),
  /** Used in the next update, then emptied. */
  triggerSkillName: text(),
  banTriggerTime: number(),
  speedScale: number(1),
  /** Ids of the skills that it begins with. */
  startInitSkill: list<string>(),
  freshUI: flag(),
}) {
  skillList: SkillData[] = [];

  IsBanSkillTrigger() {
    return this.banTriggerTime > 0;
  }
}

export class SoundComponent extends component("SoundComponent", 29, {
  /** Played once, when the component arrives. */
  showSound: text(),
  destorySound: text(),
  /** Only heard while the entity is in the camera's area. */
  usePos: flag(true),
  delay: number(),
  optimize: flag(true),
}) {}

export class SpaceMapDecorComponent extends component("SpaceMapDecorComponent", 30, { fresh: flag() }) {}

export class SpineSkinComponent extends component("SpineSkinComponent", 31, {
  /** The skins are to be put on anew. */
  flash: flag(true),
  SkinName: text("default"),
  Skins: list<string>(),
  skinEntityList: list<number>(),
}) {}

/** The entity can be touched. */
export class SpTouchComponent extends component("SpTouchComponent", 32, {
  isTouch: flag(),
  isClick: flag(),
  touchAreaXY: vector2(),
  touchAreaWH: vector2(),
  oldScale: number(),
}) {}
