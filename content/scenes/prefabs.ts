/** What the things of the game are made of. */
import type { PrefabName } from "../../src/ecs/prefabs/PrefabName";
import { EYE, OWN_SIZE, type Prefab, skeleton } from "./prefab";
import { SHADOW } from "./shadow";

/** Becomes the things whose places the model of that name marks. */
const layout = (spName: string): Prefab => ({
  TransformComponent: {},
  Render3DComponent: { spName },
  GroupComponent: {},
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
    CameraComponent: { bgPath: "CDN/Map/Beach_Day.jpg" },
  },
  // The rules begin as soon as the last one arrives, and need the others then.
  RuleDay: {
    TransformComponent: {},
    FunctionComponent: {},
    MainDataComponent: {},
    EventDealComponent: {},
    GameRuleComponent: { fsmName: "RuleDay" },
  },

  Map_Map1_Map: layout("Map_Map1_Map"),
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
  /** Whoever places it tells which skeleton it is. */
  Scenery: { TransformComponent: {}, RenderSpine2DComponent: {} },

  Unit_Chuichui: survivor("Chuichui"),
  Unit_Dandan: survivor("Dandan"),
  Unit_Bobo: survivor("Bobo"),
  Unit_Limei: survivor("Limei"),
  /** Somebody who is only there to be seen. */
  Guest: { TransformComponent: {}, RenderSpine2DComponent: {}, SpineSkinComponent: {} },
} satisfies { [Name in PrefabName]?: Prefab };
