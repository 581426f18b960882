/** The folders of a mini-game's package that its host downloads when the game first wants something in them. */
import { subjects } from "../../../content/events/subjects";
import { outings } from "../../../content/events/subjects/outings";
import { seldom } from "../../../content/events/subjects/seldom";
import { MapScenesData } from "../../../content/tables/MapScenesData";
import type { PackagePart } from "../../../src/engine/device/MiniGameFiles";
import { islandOf } from "../../../src/world/scenes/islands";

/** Comes before the home: all up to the first day. */
export const FIRST = "3DRes";

/** All that belongs to an island bears its name. */
const nameOf = (chapter: string) => islandOf(chapter).name;
const chapters = [...new Set(MapScenesData.map(({ ChapterID }) => ChapterID))];

/** What stories are about that are told on that island alone: "Daily_M5_Till" is one of Map5. */
function subjectsOf(chapter: string) {
  const isOwn = (id: string) => id.includes(`_${chapter.replace("Map", "M")}_`);
  const shared = new Set(Object.entries(subjects).flatMap(([id, subject]) => (isOwn(id) ? [] : [subject])));
  return [...new Set(Object.values(subjects))].filter((subject) => !shared.has(subject));
}

/**
 * What the package can do without: what is seldom asked for, then the farthest. Those stories are told all the same; an outing
 * waits for its own.
 */
export const farSubjects = chapters
  .filter((chapter) => nameOf(chapter) !== nameOf("Map1"))
  .flatMap(subjectsOf)
  .filter((subject) => !Object.values(outings).includes(subject))
  .reverse()
  .sort((a, b) => Number(seldom.includes(b)) - Number(seldom.includes(a)));

/** A file lies in the first that is for it, unless it is needed earlier. */
export const later: PackagePart[] = [
  ...chapters
    .filter((chapter) => nameOf(chapter) !== nameOf("Map1"))
    .map((chapter) => ({
      name: chapter,
      files: [nameOf(chapter), `/Subject_(${subjectsOf(chapter).join("|")})/`].join("|"),
    })),
  { name: "Stories", files: "^3DRes/Spine/Subject_" },
  { name: "Games", files: "^CDN/(MiniGame|HeroAni)/|^CDN/BGM/.*(Bgm|Pve)" },
  { name: "Endings", files: "^CDN/End/" },
  { name: "More", files: "" },
];
export const parts: PackagePart[] = [{ name: FIRST, files: "" }, ...later];
