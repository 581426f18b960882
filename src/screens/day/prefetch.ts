/** Fetches the pictures of the answers that wait in the day's queue, while the player reads something else. */
import { fetchSoon } from "../../core/res/fetchSoon";
import { ResPath } from "../../core/res/ResPath";
import { pictureOf } from "../../rules/choices/EventChoice";
import { tables } from "../../rules/data";
import { theRun } from "../../rules/run/now";

export function prefetchAnswers() {
  const { events, nowIndex, dailyEvents } = theRun().deal;
  const answers = [...events.slice(nowIndex), ...dailyEvents].flatMap(
    ({ id }) => tables().event.GetEventCard(id)?.allChoose ?? [],
  );
  const icons = new Set(answers.flatMap(({ ChooseIcon }) => (ChooseIcon ? pictureOf(ChooseIcon).icon : [])));
  fetchSoon(
    [...icons].map((icon) => ResPath.GetIcon(icon)),
    { isLowPriority: true },
  );
}
