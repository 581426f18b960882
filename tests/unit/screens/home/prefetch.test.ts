import { expect, test, vi } from "vitest";
import { MapPrefabPaths } from "../../../../src/ecs/prefabs/MapPrefabPaths";
import { prefetchFirstDay } from "../../../../src/screens/home/prefetch";
import { openHome } from "./home";

test("the files of the first day come while the player is at home, and all of them are there", async () => {
  const { engine, device } = await openHome();
  const camp = MapPrefabPaths.GetRes("Map_Map1_Map");
  await new Promise((goOn) => engine.loader.load([{ url: camp, kind: "json" }], { onDone: goOn }));
  const read = vi.spyOn(device, "readFile");
  prefetchFirstDay();
  await expect
    .poll(() => engine.loader.bytes("3DRes/EcsPrefabRes/Conventional/fightScene1.json"))
    .toBeTruthy();
  const files = read.mock.calls.map(([url]) => url);
  expect(files).toContain("3DRes/Spine/Beach/Beach.png");
  await Promise.all(read.mock.results.map(({ value }) => value));
});
