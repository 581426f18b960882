/**
 * Functions that write the rules of a day, `daily` and `dailyForEach`: events that come every day in the order in which
 * they are listed.
 */
import { ChooseType, EventTarget, EventType } from "../../../src/core/vocabulary/events";
import type { EventRow } from "../../../src/data/tables/rows";
import { type Answer, event, onIslands } from "../author";
import type { Condition, Effects } from "../ruleTexts";

interface Rule<If extends string, Does extends string> {
  if?: Condition<If>;
  /**
   * Effects that run first. Conditions of outcomes are checked before that, so they see the state that the previous
   * event has left.
   */
  does?: Effects<Does>;
  /** Whether the rule also runs in space. */
  everywhere?: boolean;
  /** Further columns of the event's row. */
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

/** A rule for the group, and one that runs for each survivor. */
export const daily = everyDay(EventTarget.Main);
export const dailyForEach = everyDay(EventTarget.People);

/** Columns of a rule that only runs when another event calls it. */
export const called = { Type: EventType.None, everyDay: false };
