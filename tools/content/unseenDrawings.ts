/** Finds drawings that players never see, because no story shows them or no row offers them. */
import { hats } from "../../content/art/hats";
import { subjects } from "../../content/events/subjects";
import * as drawn from "../../content/scenery/subjects/all";
import { SkinData } from "../../content/tables/SkinData";
import { ContentError } from "./job";
import { findDefinition } from "./sourceLocation";

export function unseenDrawings() {
  const shown = new Set(Object.values(subjects).map((name) => name.toLowerCase()));
  const worn = new Set(SkinData.map(({ Res }) => Res));
  const lacks = (folder: string, names: string[], what: string) =>
    names.map((name) => new ContentError(findDefinition(folder, name), name, what));
  return [
    ...lacks(
      "content/scenery/subjects",
      Object.keys(drawn).filter((name) => !shown.has(name.toLowerCase())),
      "is drawn, and no line in content/events/subjects/ shows it",
    ),
    ...lacks(
      "content/art/hats",
      Object.keys(hats).filter((name) => !worn.has(name)),
      "is drawn, and has no row in content/tables/SkinData.ts",
    ),
  ];
}
