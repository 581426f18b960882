/** Describes the condition of a survivor in the diary, each morning. */
import { TextB_StrColor } from "../../core/toolbox/text";
import type { UnitComponent } from "../state/UnitComponent";
import { EventTextFormatter } from "../text/EventTextFormatter";
import { textOf } from "../text/variants";

/** Separates the lines about one survivor. */
export const NEXT_LINE = "\\n·";

/**
 * Fields with the ids of the texts, in the order in which they are shown, and the text colour, which is the same as that
 * of the word over his head.
 */
const shownStates = [
  ["ThirstInfo", "#1f6c9a"],
  ["HungerInfo", "#94500f"],
  ["ColdInfo", "#23786f"],
  ["HotInfo", ""], // caused by a trait, so nothing is wrong
  ["HpInfo", "#5a6a1c"],
  ["extraInfo1", "#6a4f8f"],
  ["TiredInfo", "#7a5226"],
  ["extraInfo2", ""], // remarks that only this survivor makes
] as const;

/**
 * All texts about a survivor. `before` are those from events. Thirst and hunger are separated from the rest by an empty
 * row.
 */
export function stateTextOf(unit: UnitComponent, before: string) {
  let all = before;
  for (const [field, ink] of shownStates) {
    if (!unit[field]) continue;
    const text = EventTextFormatter.GetInfoByTarget(textOf(unit[field]), unit.id);
    if (all) all += field === "ColdInfo" ? `\\n${NEXT_LINE}` : NEXT_LINE;
    all += ink ? TextB_StrColor(text, ink) : text;
  }
  return all;
}
