/** Downloads the files of the camp before its screens need them. */
import { prefetchFiles } from "../../core/res/prefetchFiles";
import { ResPath } from "../../core/res/ResPath";
import { camp } from "../../rules/camp/Camp";
import { skeletonFile } from "../../world/systems/RenderSpine2DSystem";
import { buildings, levelOf } from "./buildings";
import { lights, residents } from "./residents";

/** Called at home: fetches the camp as it looks now. */
export function prefetchCamp() {
  const skeletons = [...new Set([...residents(), ...lights].map(({ name }) => skeletonFile(name)))];
  prefetchFiles([
    "CDN/Map/Camp_Dusk.webp",
    ...buildings.map((building) => ResPath.GetCamp(`${building.key}_${levelOf(building)}`)),
    ...skeletons.flatMap((file) => [file, file.replace(/json$/, "png")]),
  ]);
}

/** Called in the camp: fetches the first pictures of its screens, and those of all next levels. */
export function prefetchCampScreens() {
  const next = camp.facilities
    .filter(({ level, row }) => level > 0 && row)
    .map(({ type, level }) => `${type}_${level + 1}`);
  const pictures = ["Banner", "Today", "Guests", "Guests_Before", "Postman", "Postman_Asleep"];
  prefetchFiles([
    ...["Workbench", "Meadow", "Plan", "Road"].map((backdrop) => ResPath.GetCamp(backdrop, ".jpg")),
    ...[...pictures, ...next, ...next.map((building) => `${building}_Plan`)].map((name) =>
      ResPath.GetCamp(name),
    ),
  ]);
}
