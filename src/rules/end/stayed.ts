/** Where the days of a run were spent. */
import { tables } from "../data";
import { Chapter } from "../run/chapters";

/** "在淡季岛住满了", before a number of days. */
export function stayedAt(chapter: string) {
  if (chapter === Chapter.space) return "在天上过满了";
  const name = chapter === Chapter.endless ? "岛上" : tables().mapScenes.GetByChapter(chapter)?.Name;
  return `在${name ?? "岛上"}住满了`;
}
