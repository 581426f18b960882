/** The notes in the task book, as it shows them: one for each thread. One that is over leaves an empty note. */
import { tables } from "../data";
import type { MainDataComponent } from "../state/MainDataComponent";
import { EventTextFormatter } from "../text/EventTextFormatter";

export const notesOf = ({ memo }: MainDataComponent) =>
  Object.values(memo)
    .filter(Boolean)
    .map((id) => tables().infoStr.GetRandomInfo(id).Info)
    .map((note) => EventTextFormatter.AddMemoIcon(EventTextFormatter.AddMemoValue(note)));
