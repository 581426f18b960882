/** Fetches the pictures of the answers that wait in the day's queue, while the player reads something else. */
import { ResPath } from "../../core/res/ResPath";
import { engine } from "../../engine/Engine";
import { pictureOf } from "../../rules/choices/EventChoice";
import { tables } from "../../rules/data";
import { theRun } from "../../rules/run/now";

/** Who needs a file that hasn't come asks for it again. */
export function fetchAnswers() {
  const { events, nowIndex, dailyEvents } = theRun().deal;
  const answers = [...events.slice(nowIndex), ...dailyEvents].flatMap(
    ({ id }) => tables().event.GetEventCard(id)?.allChoose ?? [],
  );
  const icons = new Set(answers.flatMap(({ ChooseIcon }) => (ChooseIcon ? pictureOf(ChooseIcon).icon : [])));
  engine.loader.load(
    [...icons].map((icon) => ({ url: ResPath.GetIcon(icon), kind: "bytes" })),
    { isPatient: true, onError() {} },
  );
}
