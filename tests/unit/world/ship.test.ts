import { afterEach, expect, test, vi } from "vitest";
import {
  RenderSprite2DComponent,
  SpaceMapDecorComponent,
  TransformComponent,
} from "../../../src/ecs/components";
import { PrefabResHelper } from "../../../src/ecs/prefabs/PrefabResHelper";
import { engine } from "../../../src/engine/Engine";
import { RunHelper } from "../../../src/rules/RunHelper";
import { setRun } from "../../../src/rules/run/now";
import { CameraSystem } from "../../../src/world/systems/CameraSystem";
import { SpaceMapDecorSystem } from "../../../src/world/systems/SpaceMapDecorSystem";
import { beginRun, componentOf, frames, openScene, step } from "./island";

afterEach(() => {
  setRun(null);
  vi.restoreAllMocks();
});

const STARS_URL = "CDN/Map/xingKong.jpg";
const FLYING = { Space_FlyStatus: 1, Space_NextPlanet: "Planet_3" };

test.each([
  ["without a destination", {}, STARS_URL, null],
  ["on the ground", { ...FLYING, Space_FlyStatus: 0 }, "CDN/Map/PlanetBg3.jpg", null],
  ["far away", { ...FLYING, Space_NextPlanetFlyDays: 6 }, STARS_URL, null],
  ["near", { ...FLYING, Space_NextPlanetFlyDays: 5 }, STARS_URL, "CDN/Map/Planet_3.png"],
])("what is seen from the ship: %s", async (_, sp, outside, planet) => {
  const { make } = await openScene(new SpaceMapDecorSystem());
  beginRun({ sp });
  const [window, ahead] = ["Window", "Planet"].map((part) =>
    componentOf(
      make(
        [RenderSprite2DComponent, { spName: `Map_Map1_SpaceMap_${part}` }],
        [SpaceMapDecorComponent, { fresh: true }],
      ),
      RenderSprite2DComponent,
    ),
  );
  step();
  await frames(3);
  expect([window.sp?.texture.label, ahead.render && ahead.sp?.texture.label]).toEqual([
    outside,
    planet ?? false,
  ]);
});

test.each([
  [[], [false, false]],
  [["Head"], [false, true]],
  [
    ["Head", "Tail"],
    [true, true],
  ],
])("the windows crack with the ship: %o", async (damaged, cracks) => {
  const { make } = await openScene(new SpaceMapDecorSystem());
  beginRun({ sp: { Space_Ship_MaxHP: 3, Space_Ship_DamagedParts: damaged } });
  const seen = [1, 2].map((number) =>
    componentOf(
      make(
        [RenderSprite2DComponent, { spName: `Map_Map1_SpaceMap_CracksWindows${number}` }],
        [SpaceMapDecorComponent, { fresh: true }],
      ),
      RenderSprite2DComponent,
    ),
  );
  step();
  expect(seen.map(({ render }) => render)).toEqual(cracks);
});

test("the planet grows and rises as the ship comes near", async () => {
  const { make } = await openScene(new CameraSystem());
  PrefabResHelper.CreatPrefabEntity("CameraRoot");
  const sp: Record<string, number | string> = { ...FLYING };
  beginRun({ sp, chapterID: RunHelper.SpaceChapterID });
  const planet = make(
    [TransformComponent],
    [RenderSprite2DComponent, { spName: "Map_Map1_SpaceMap_Planet" }],
  );
  const render = componentOf(planet, RenderSprite2DComponent);
  const looks = [4, 2, 0].map((days) => {
    sp.Space_NextPlanetFlyDays = days;
    engine.tick(16);
    return [render.baseScale, Math.round(render.sp?.pivot.y ?? 0)];
  });
  expect(looks).toEqual([
    [8, -823],
    [13, -535],
    [26, -230],
  ]);
});
