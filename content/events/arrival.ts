/** The first lines of the first diary: where we are, who receives us, and how one gets home. */
import { ChooseType, EventTarget, EventType } from "../../src/core/vocabulary/events";
import type { Event } from "./author";
import { event, outcome } from "./author";

const arriving = (name: string, Conditions: string, lines: string[]): Event[] =>
  lines.map((line, i) =>
    event(
      "StartEventData",
      {
        ID: `StartEvent_${name}${i + 1}`,
        Type: EventType.StartChoose,
        ChooseType: ChooseType.Auto,
        Target: EventTarget.Main,
        Conditions,
        DiaryLevel: 9,
        Mode: ["Normal"],
      },
      [outcome(line, "")],
    ),
  );

/** What nobody says later. */
export const arrival = arriving("Arrival", "StatGlobal(GameOver=0)", [
  "送我们来的船开走了。船长挥了很久的手，没有说几点来接。",
  "系统显示，四位客人昨天已经到家，还留了五星好评。所以没有人会来找。",
  "岛上的管家叫周到，节目照常：七点早餐铃，十点寻宝，四点海盗。早餐下周。",
]);

/** Whoever comes again knows the place. */
export const firstVisit = (island: 2 | 3 | 4 | 5, lines: string[]) =>
  arriving(`M${island}_Arrival`, `StatGlobal(StartChapter_Map${island}<2)`, lines);
