/** How runs end: the story page by page, and what the last page says. */
import { ChooseType } from "../../../../src/core/vocabulary/events";
import { tables } from "../../../../src/rules/data";
import { EventTextFormatter } from "../../../../src/rules/text/EventTextFormatter";
import { NextPage } from "../../../../src/rules/words";
import { type Island, screen } from "../island";
import { rowOf, type Told } from "../told";
import { eventOf, sourceOf } from "./questions";

export function* endings(run: Island): Generator<Told> {
  const { main } = run;
  for (const card of tables().event.allCards) {
    const { eventData, allChoose } = card;
    if (eventData.ChooseType !== ChooseType.End) continue;
    const event = eventOf(run, card);
    for (const { Info } of allChoose) {
      main.endStrs = EventTextFormatter.GetEventStr(Info, event, false).split(NextPage);
      for (const page of main.endStrs.keys())
        yield {
          source: sourceOf(eventData),
          columns: { page: "Info" },
          show() {
            const ui = screen("EndUI");
            ui.Init(event);
            ui.ShowStoryPage(page);
            return ui.view;
          },
        };
    }
    yield {
      source: rowOf("InfoStrData", eventData),
      columns: { line: "Info" },
      show: () => lastPage(run, { endEventID: eventData.ID }),
    };
  }
  // Of many there is only room for their names.
  for (const row of tables().achieve.GetDatas())
    for (const count of [2, 6])
      yield {
        source: rowOf("AchieveData", row),
        columns: { name2: "Name", name1: "Info", name: "Name" },
        show: () => lastPage(run, { unlockAchievementIDList: Array(count).fill(row.ID) }),
      };
  for (const row of tables().infoStr.GetDatas())
    if (row.ID.startsWith("DailyChallenge_Fail_"))
      yield {
        source: rowOf("InfoStrData", row),
        columns: { ChallengeFailInfo: "Info" },
        show() {
          const page = lastPage(run, {});
          page?.m_ChallengeFailInfo.wear({ text: row.Info, visible: true });
          return page;
        },
      };
}

function lastPage({ main }: Island, told: Partial<Island["main"]>) {
  Object.assign(main, told);
  const ui = screen("GameResultUI");
  ui.Hide();
  ui.Show();
  return ui.view;
}
