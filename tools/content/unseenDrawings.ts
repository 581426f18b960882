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
  const faultsFor = (folder: string, names: string[], problem: string) =>
    names.map((name) => new ContentError(findDefinition(folder, name), name, problem));
  return [
    ...faultsFor(
      "content/scenery/subjects",
      Object.keys(drawn).filter((name) => !shown.has(name.toLowerCase())),
      "is drawn, and no line in content/events/subjects/ shows it",
    ),
    ...faultsFor(
      "content/art/hats",
      Object.keys(hats).filter((name) => !worn.has(name)),
      "is drawn, and has no row in content/tables/SkinData.ts",
    ),
  ];
}
