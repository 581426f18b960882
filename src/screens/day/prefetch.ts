/** Preloads the icons of all choices of the day's queued events, while the player reads something else. */
import { prefetchFiles } from "../../core/res/prefetchFiles";
import { ResPath } from "../../core/res/ResPath";
import { pictureOf } from "../../rules/choices/EventChoice";
import { tables } from "../../rules/data";
import { theRun } from "../../rules/run/now";

export function prefetchChoiceIcons() {
  const { events, nowIndex, dailyEvents } = theRun().deal;
  const choices = [...events.slice(nowIndex), ...dailyEvents].flatMap(
    ({ id }) => tables().event.GetEventCard(id)?.allChoose ?? [],
  );
  const icons = new Set(choices.flatMap(({ ChooseIcon }) => (ChooseIcon ? pictureOf(ChooseIcon).icon : [])));
  prefetchFiles(
    [...icons].map((icon) => ResPath.GetIcon(icon)),
    { isLowPriority: true },
  );
}
