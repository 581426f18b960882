/** The rules of a day are events, too: nobody sees them, and they come every day in the order in which they stand. */
import { ChooseType, EventTarget, EventType } from "../../../src/core/vocabulary/events";
import type { EventRow } from "../../../src/data/tables/rows";
import { type Answer, event, onIslands } from "../author";
import type { Condition, Effects } from "../ruleTexts";

interface Rule<If extends string, Does extends string> {
  if?: Condition<If>;
  /** Done first. The conditions of the outcomes are older: they see what the event before this one has left. */
  does?: Effects<Does>;
  /** Also in space. */
  everywhere?: boolean;
  /** What else its row holds. */
  row?: Partial<EventRow>;
}

const everyDay =
  (Target: EventTarget) =>
  <const If extends string = "", const Does extends string = "">(
    ID: string,
    rule: Rule<If, Does>,
    ...outcomes: Answer[]
  ) =>
    event(
      "EventData",
      {
        ID,
        Type: EventType.Daily,
        ChooseType: ChooseType.Auto,
        Target,
        everyDay: true,
        Mode: rule.everywhere ? [] : onIslands,
        Conditions: rule.if ?? "",
        Fun: rule.does ?? "",
        ...rule.row,
      },
      outcomes,
    );

/** For the group, and once for each survivor. */
export const daily = everyDay(EventTarget.Main);
export const dailyForEach = everyDay(EventTarget.People);

/** Comes only when something calls it. */
export const called = { Type: EventType.None, everyDay: false };
