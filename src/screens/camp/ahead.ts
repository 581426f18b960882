/** Fetches what the camp is going to show while nobody waits for it. Who needs a file that hasn't come asks for it again. */
import { ResPath } from "../../core/res/ResPath";
import { engine } from "../../engine/Engine";
import { camp } from "../../rules/camp/Camp";
import { skeletonFile } from "../../world/systems/RenderSpine2DSystem";
import { facilities, levelOf } from "./facilities";
import { lights, residents } from "./residents";

const fetch = (files: readonly string[]) =>
  engine.loader.load(
    files.map((url) => ({ url, kind: "bytes" })),
    { onError() {} },
  );

/** From the home: the camp as it stands. */
export function fetchCamp() {
  const skeletons = [...new Set([...residents(), ...lights].map(({ name }) => skeletonFile(name)))];
  fetch([
    "CDN/Map/Camp_Dusk.webp",
    ...facilities.map((facility) => ResPath.GetCamp(`${facility.key}_${levelOf(facility)}`)),
    ...skeletons.flatMap((file) => [file, file.replace(/json$/, "png")]),
  ]);
}

/** From the camp: what its own screens begin with, and what the next levels look like. */
export function fetchRooms() {
  const next = camp.facilities
    .filter(({ level, row }) => level > 0 && row)
    .map(({ type, level }) => `${type}_${level + 1}`);
  const things = ["Banner", "Today", "Guests", "Guests_Before", "Postman", "Postman_Asleep"];
  fetch([
    ...["Workbench", "Meadow", "Plan", "Road"].map((room) => ResPath.GetCamp(room, ".jpg")),
    ...[...things, ...next, ...next.map((building) => `${building}_Plan`)].map((name) =>
      ResPath.GetCamp(name),
    ),
  ]);
}
