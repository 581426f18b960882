/** Preloads the files of a run's first day while the player looks at the home, so that the day begins without a long wait. */
import { prefetchFiles } from "../../core/res/prefetchFiles";
import { ResPath } from "../../core/res/ResPath";
import { MapPrefabPaths } from "../../ecs/prefabs/MapPrefabPaths";
import { engine } from "../../engine/Engine";
import { countedRuns } from "../../rules/career";
import { player } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { lookNow } from "../../world/scenes/currentLook";
import { islandOf } from "../../world/scenes/islands";
import { skeletonFile } from "../../world/systems/RenderSpine2DSystem";
import { prefetchCamp } from "../camp/prefetch";
import { prefetchNews } from "../news/prefetch";

/** Sounds of the first minutes: one that is loaded only when it is needed is heard too late. */
const earlySounds = ["Pop", "Page", "OpenBook", "DragEnd", "Tick", "QuestComplete", "Wrong"];

/** Files that fail are loaded again when they are needed, so their errors are ignored. */
export function prefetchFirstDay() {
  const isReturning = countedRuns() > 0;
  if (isReturning) prefetchNews(); // news windows open first
  const { map, raft, sea } = islandOf(RunHelper.chapterID);
  const camp = JSON.stringify(engine.loader.json(MapPrefabPaths.GetRes(map) ?? ""));
  const skeletons = [skeletonFile(raft), ...new Set(camp.match(/3DRes\/Spine\/\w+\/\w+\.json/g))];
  // The first question of a run shows the heads of all unlocked heroes.
  const faces = player()
    .GetData()
    .unlockHeroList.map((id) => ResPath.GetIcon(`Icon_${id}`));
  prefetchFiles([
    ...skeletons.flatMap((file) => [file, file.replace(/json$/, "png")]),
    sea,
    lookNow().backdrop,
    ...faces,
    ResPath.GetScenePath("fightScene1"),
  ]);
  engine.loader.load(
    [...["Click", "LianTiao"].map(ResPath.GetUISound), ...earlySounds.map(ResPath.GetSound)].map((url) => ({
      url,
      kind: "sound",
    })),
    { onError() {} },
  );
  if (isReturning) prefetchCamp();
}
