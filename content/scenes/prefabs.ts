/** What the things of the game are made of. */
import type { PrefabName } from "../../src/ecs/prefabs/PrefabName";
import { FIND, type FindName } from "../art/finds";
import { BACKDROP } from "../art/scenery";
import { EYE, OWN_SIZE, type Prefab, skeleton } from "./prefab";
import { SHADOW } from "./shadow";

/** Dots of a painted picture by pixel of the design. */
const DOTS = 1.5;
/** Nearer than anything that stands in the camp. */
const OVER_ALL = 100;

/** Becomes the things whose places the model of that name marks. */
const layout = (spName: string): Prefab => ({
  TransformComponent: {},
  Render3DComponent: { spName },
  GroupComponent: {},
});

/**
 * A thing on the beach that a tap brings to the day's events. It can't be taken twice: the event comes only while its
 * cooldown is over, and the tap begins that anew.
 */
const find = (picture: FindName, event: string, from: number, days: number): Prefab => ({
  TransformComponent: {},
  RenderSprite2DComponent: {
    spName: picture,
    packName: "CDN/Common/",
    defaultSprite: picture,
    anchor: { x: FIND.foot[0] * DOTS, y: FIND.foot[1] * DOTS },
    baseScale: OWN_SIZE / DOTS,
    addYByPosZ: true,
  },
  SpTouchComponent: {},
  SceneItemComponent: {
    con: `Sp(Day>=${from})&&CD(${event}=0)`,
    clickTipCon: `Sp(Day<=${from + 3})`,
    clickFun: `PlaySound(Pop);AddEvent(${event});CD(${event}=${days})`,
    fresh: true,
  },
  SceneItemAniComponent: { angleValue: 5, sinSpeed: 20, xValue: 0.05, clickTipInterval: 1.5 },
});

/** The raft, and what lies ahead of it. */
const crossing = (spName: string, defaultSprite: string, raft = "Crossing"): Prefab => ({
  TransformComponent: {},
  RenderSprite2DComponent: {
    spName,
    packName: "CDN/Map/",
    defaultSprite,
    anchor: { x: (BACKDROP.width / 2) * DOTS, y: (BACKDROP.height / 2) * DOTS },
    rootPos: { x: 0, y: EYE },
    baseScale: OWN_SIZE / DOTS,
    baseZorder: OVER_ALL,
  },
  RenderSpine2DComponent: { ...skeleton(raft, "Day"), baseZorder: OVER_ALL + 1 },
});

/** What the ship's window shows, or hides; the higher `over`, the nearer. */
const decor = (spName: string, defaultSprite: string, [x, y]: [number, number], over: number): Prefab => ({
  TransformComponent: {},
  RenderSprite2DComponent: {
    spName,
    packName: "CDN/Map/",
    defaultSprite,
    anchor: { x: x * DOTS, y: y * DOTS },
    baseScale: OWN_SIZE / DOTS,
    baseZorder: over - OVER_ALL,
    addYByPosZ: true,
  },
  SpaceMapDecorComponent: { fresh: true },
});

const survivor = (id: string): Prefab => ({
  TransformComponent: {},
  RenderSpine2DComponent: skeleton(`Role1_${id}`),
  SpineSkinComponent: {},
  ShadowComponent: {},
  FiltersComponent: {},
  SpTouchComponent: {},
  UnitComponent: { id },
  ManInfoComponent: { offset: { x: 0, y: -160 } }, // over his head
});

export const prefabs = {
  CameraRoot: {
    TransformComponent: { pos: { x: 0, y: EYE, z: 0 } },
    Render3DComponent: { spName: "CameraRoot" },
    CameraComponent: { bgPath: "CDN/Map/Beach_Day.webp" },
  },
  /** The run begins as soon as it arrives, and brings its own components. */
  RuleDay: {
    TransformComponent: {},
    GameRuleComponent: { fsmName: "RuleDay" },
  },

  Map_Map1_Map: layout("Map_Map1_Map"),
  Map_Map1_Map2: layout("Map_Map1_Map2"),
  Map_Map1_Map3: layout("Map_Map1_Map3"),
  Map_Map1_Map4: layout("Map_Map1_Map4"),
  Map_Map1_Map5: layout("Map_Map1_Map5"),
  /** The way over, before the first day: it lies over the whole camp. */
  Map_Map1_BeachBg: crossing("CrossingSea", "Crossing_Day.webp"),
  Map_Map1_SnowBg: crossing("WinterSea", "CrossingOffSeason_Day.webp"),
  Map_Map1_DryBg: crossing("DrySea", "CrossingPostponed_Day.webp"),
  Map_Map1_HotelBg: crossing("HotelSea", "CrossingFullHouse_Day.webp"),
  Map_Map1_PaperBg: crossing("PaperSea", "CrossingRefund_Day.webp"),
  Map_Map1_SpaceBg: crossing("MuseumHall", "Boarding_Day.webp", "Boarding"),

  Map_Map1_SpaceMap: layout("Map_Map1_SpaceMap"),
  Map_Map1_SpaceMap_Window: decor("Map_Map1_SpaceMap_Window", "xingKong.jpg", [240, 240], 0),
  Map_Map1_SpaceMap_Planet: decor("Map_Map1_SpaceMap_Planet", "Planet_1.png", [0, 0], 1),
  Map_Map1_SpaceMap_Hull: decor(
    "Map_Map1_SpaceMap_Hull",
    "Ship.webp",
    [360 - BACKDROP.left, 640 - BACKDROP.top],
    2,
  ),
  Map_Map1_SpaceMap_CracksWindows1: decor(
    "Map_Map1_SpaceMap_CracksWindows1",
    "CracksWindows1.png",
    [250, 250],
    3,
  ),
  Map_Map1_SpaceMap_CracksWindows2: decor(
    "Map_Map1_SpaceMap_CracksWindows2",
    "CracksWindows2.png",
    [250, 250],
    3,
  ),
  /** Somebody aboard who is there as soon as he is one. */
  Friend: { TransformComponent: {}, RenderSpine2DComponent: {}, SceneItemComponent: {} },
  SitPoint: { TransformComponent: {}, PointComponent: {} },
  Shadow: {
    TransformComponent: {},
    RenderSprite2DComponent: {
      spName: "Shadow",
      packName: "CDN/Common/",
      defaultSprite: "Shadow",
      anchor: { x: SHADOW.width / 2, y: SHADOW.height / 2 },
      baseScale: OWN_SIZE,
      baseZorder: -8, // below all who stand near
      addYByPosZ: true,
    },
  },
  InteractionItem_Chest: find("Suitcase", "Scene_Suitcase", 2, 7),
  InteractionItem_Letter: find("Letter", "Scene_Letter", 4, 9),
  /** Whoever places it tells which skeleton it is. */
  Scenery: { TransformComponent: {}, RenderSpine2DComponent: {} },

  Unit_Chuichui: survivor("Chuichui"),
  Unit_Dandan: survivor("Dandan"),
  Unit_Bobo: survivor("Bobo"),
  Unit_Limei: survivor("Limei"),
  Unit_Alex: survivor("Alex"),
  Unit_Ashley: survivor("Ashley"),
  Unit_Chuck: survivor("Chuck"),
  Unit_Jizai: survivor("Jizai"),
  Unit_Paname: survivor("Paname"),
  Unit_Wang: survivor("Wang"),
  Unit_Brenwick: survivor("Brenwick"),
  Unit_Linke: survivor("Linke"),
  Unit_Rebecca: survivor("Rebecca"),
  /** Somebody who is only there to be seen. */
  Guest: { TransformComponent: {}, RenderSpine2DComponent: {}, SpineSkinComponent: {} },
} satisfies { [Name in PrefabName]?: Prefab };
