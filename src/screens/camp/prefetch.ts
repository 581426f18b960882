/** Fetches what the camp is going to show while nobody waits for it. */
import { fetchSoon } from "../../core/res/fetchSoon";
import { ResPath } from "../../core/res/ResPath";
import { camp } from "../../rules/camp/Camp";
import { skeletonFile } from "../../world/systems/RenderSpine2DSystem";
import { facilities, levelOf } from "./facilities";
import { lights, residents } from "./residents";

/** From the home: the camp as it stands. */
export function prefetchCamp() {
  const skeletons = [...new Set([...residents(), ...lights].map(({ name }) => skeletonFile(name)))];
  fetchSoon([
    "CDN/Map/Camp_Dusk.webp",
    ...facilities.map((facility) => ResPath.GetCamp(`${facility.key}_${levelOf(facility)}`)),
    ...skeletons.flatMap((file) => [file, file.replace(/json$/, "png")]),
  ]);
}

/** From the camp: what its own screens begin with, and what the next levels look like. */
export function prefetchRooms() {
  const next = camp.facilities
    .filter(({ level, row }) => level > 0 && row)
    .map(({ type, level }) => `${type}_${level + 1}`);
  const things = ["Banner", "Today", "Guests", "Guests_Before", "Postman", "Postman_Asleep"];
  fetchSoon([
    ...["Workbench", "Meadow", "Plan", "Road"].map((room) => ResPath.GetCamp(room, ".jpg")),
    ...[...things, ...next, ...next.map((building) => `${building}_Plan`)].map((name) =>
      ResPath.GetCamp(name),
    ),
  ]);
}
