/** List of all prefabs: survivors, islands, scenery, and things that can be tapped. */
import type { PrefabName } from "../../src/ecs/prefabs/PrefabName";
import { FIND, type FindName } from "../art/finds";
import { BACKDROP } from "../art/scenery";
import { CAMERA_Y, ORIGINAL_SCALE, type Prefab, skeleton } from "./prefab";
import { SHADOW } from "./shadow";

/** Pixels of a rendered picture per px of the design. */
const PIXELS_PER_PX = 1.5;
/** Z order in front of everything in the camp. */
const TOP_Z_ORDER = 100;

/** Prefab of an island's layout: it spawns the entities that the layout of this name marks. */
const layout = (spName: string): Prefab => ({
  TransformComponent: {},
  Render3DComponent: { spName },
  GroupComponent: {},
});

/**
 * A thing on the beach that adds an event to the day when it is tapped. It can't be taken twice: it is shown only while
 * the event's cooldown is over, and the tap restarts the cooldown.
 */
const tapItem = (picture: FindName, event: string, from: number, days: number): Prefab => ({
  TransformComponent: {},
  RenderSprite2DComponent: {
    spName: picture,
    packName: "CDN/Common/",
    defaultSprite: picture,
    anchor: { x: FIND.foot[0] * PIXELS_PER_PX, y: FIND.foot[1] * PIXELS_PER_PX },
    baseScale: ORIGINAL_SCALE / PIXELS_PER_PX,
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

/** Passage to an island: the raft, and the sea in front of it. */
const crossing = (spName: string, defaultSprite: string, raft = "Crossing"): Prefab => ({
  TransformComponent: {},
  RenderSprite2DComponent: {
    spName,
    packName: "CDN/Map/",
    defaultSprite,
    anchor: { x: (BACKDROP.width / 2) * PIXELS_PER_PX, y: (BACKDROP.height / 2) * PIXELS_PER_PX },
    rootPos: { x: 0, y: CAMERA_Y },
    baseScale: ORIGINAL_SCALE / PIXELS_PER_PX,
    baseZorder: TOP_Z_ORDER,
  },
  RenderSpine2DComponent: { ...skeleton(raft, "Day"), baseZorder: TOP_Z_ORDER + 1 },
});

/** A picture at the spaceship's window, behind or in front of the glass; a higher `over` is nearer. */
const decor = (spName: string, defaultSprite: string, [x, y]: [number, number], over: number): Prefab => ({
  TransformComponent: {},
  RenderSprite2DComponent: {
    spName,
    packName: "CDN/Map/",
    defaultSprite,
    anchor: { x: x * PIXELS_PER_PX, y: y * PIXELS_PER_PX },
    baseScale: ORIGINAL_SCALE / PIXELS_PER_PX,
    baseZorder: over - TOP_Z_ORDER,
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
    TransformComponent: { pos: { x: 0, y: CAMERA_Y, z: 0 } },
    Render3DComponent: { spName: "CameraRoot" },
    CameraComponent: { bgPath: "CDN/Map/Beach_Day.webp" },
  },
  /** A run's rules. The run begins when this entity is created, and adds its own components. */
  RuleDay: {
    TransformComponent: {},
    GameRuleComponent: { fsmName: "RuleDay" },
  },

  Map_Map1_Map: layout("Map_Map1_Map"),
  Map_Map1_Map2: layout("Map_Map1_Map2"),
  Map_Map1_Map3: layout("Map_Map1_Map3"),
  Map_Map1_Map4: layout("Map_Map1_Map4"),
  Map_Map1_Map5: layout("Map_Map1_Map5"),
  /** Passages before the first day; they cover the whole camp. */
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
  /** A character on the spaceship who is shown as soon as he has become a friend. */
  Friend: { TransformComponent: {}, RenderSpine2DComponent: {}, SceneItemComponent: {} },
  SitPoint: { TransformComponent: {}, PointComponent: {} },
  Shadow: {
    TransformComponent: {},
    RenderSprite2DComponent: {
      spName: "Shadow",
      packName: "CDN/Common/",
      defaultSprite: "Shadow",
      anchor: { x: SHADOW.width / 2, y: SHADOW.height / 2 },
      baseScale: ORIGINAL_SCALE,
      baseZorder: -8, // below everything that stands nearby
      addYByPosZ: true,
    },
  },
  InteractionItem_Chest: tapItem("Suitcase", "Scene_Suitcase", 2, 7),
  InteractionItem_Letter: tapItem("Letter", "Scene_Letter", 4, 9),
  /** Scenery; the layout that places it names the skeleton. */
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
  /** A character who is only decoration. */
  Guest: { TransformComponent: {}, RenderSpine2DComponent: {}, SpineSkinComponent: {} },
} satisfies { [Name in PrefabName]?: Prefab };
