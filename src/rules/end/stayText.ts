/** Text that names the place of a finished run. */
import { tables } from "../data";
import { Chapter } from "../run/chapters";

/** For example "在淡季岛住满了"; the number of days follows. */
export function stayTextOf(chapter: string) {
  if (chapter === Chapter.space) return "在天上过满了";
  const name = chapter === Chapter.endless ? "岛上" : tables().mapScenes.GetByChapter(chapter)?.Name;
  return `在${name ?? "岛上"}住满了`;
}
