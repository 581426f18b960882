/** Measures a frame of a full screen: 300 nodes, 50 of them texts, and four animated people. */
import { bench } from "vitest";
import { HeadlessDevice } from "../../src/engine/device/HeadlessDevice";
import { engine, startEngine } from "../../src/engine/Engine";
import type { SkeletonFile } from "../../src/engine/skeleton/format";
import { Skeleton } from "../../src/engine/skeleton/Skeleton";
import { SkeletonTemplate } from "../../src/engine/skeleton/SkeletonTemplate";
import { startRoot } from "../../src/toolkit/Root";
import { Box, TextField } from "../../src/toolkit/widgets";

startEngine(new HeadlessDevice());
const root = startRoot();
for (let i = 0; i < 246; i++)
  root.addChild(new Box()).applyLook({ x: i, y: i, width: 40, height: 40, colour: "#f1d8a6" });
for (let i = 0; i < 50; i++) root.addChild(new TextField()).applyLook({ text: `第${i}天`, x: 40, y: i * 24 });

const people = ["Chuichui", "Dandan", "Bobo", "Limei"].map((id) => `3DRes/Spine/Role1_${id}/Role1_${id}`);
await new Promise<void>((onDone) =>
  engine.loader.load(
    people.flatMap((path) => [{ url: `${path}.json` }, { url: `${path}.png` }]),
    { onDone: () => onDone() },
  ),
);
for (const path of people) {
  const page = engine.loader.texture(`${path}.png`);
  const file = engine.loader.json(`${path}.json`) as SkeletonFile;
  if (page) engine.stage.addChild(new Skeleton(new SkeletonTemplate(path, file, page)));
}

bench("a frame", () => engine.tick(16));
