/** Texts of the endings: the pages of the story, and the last page. */
import { ChooseType } from "../../../../src/core/vocabulary/events";
import { tables } from "../../../../src/rules/data";
import { EventTextFormatter } from "../../../../src/rules/text/EventTextFormatter";
import { NextPage } from "../../../../src/rules/words";
import { openScreen, type TestRun } from "../openGame";
import { rowName, type ShownText } from "../shownText";
import { eventOf, sourceOf } from "./eventChoices";

export function* endingTexts(run: TestRun): Generator<ShownText> {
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
            const ui = openScreen("EndUI");
            ui.Init(event);
            ui.ShowStoryPage(page);
            return ui.view;
          },
        };
    }
    yield {
      source: rowName("InfoStrData", eventData),
      columns: { line: "Info" },
      show: () => lastPage(run, { endEventID: eventData.ID }),
    };
  }
  // With many achievements, the page has room only for their names.
  for (const row of tables().achieve.GetDatas())
    for (const count of [2, 6])
      yield {
        source: rowName("AchieveData", row),
        columns: { name2: "Name", name1: "Info", name: "Name" },
        show: () => lastPage(run, { unlockAchievementIDList: Array(count).fill(row.ID) }),
      };
  for (const row of tables().infoStr.GetDatas())
    if (row.ID.startsWith("DailyChallenge_Fail_"))
      yield {
        source: rowName("InfoStrData", row),
        columns: { ChallengeFailInfo: "Info" },
        show() {
          const page = lastPage(run, {});
          page?.m_ChallengeFailInfo.applyLook({ text: row.Info, visible: true });
          return page;
        },
      };
}

function lastPage({ main }: TestRun, changes: Partial<TestRun["main"]>) {
  Object.assign(main, changes);
  const ui = openScreen("GameResultUI");
  ui.Hide();
  ui.Show();
  return ui.view;
}
