/** Converts text between "[b]" and "[/b]" to markup: in the colour, or in bold if there is none. */
import { BoldEnd, BoldStart } from "../words";
import { EventTextFormatter } from "./EventTextFormatter";

/** A mark without its counterpart stays in the text. */
export function boldSpans(text: string, colour: string): string {
  const start = text.indexOf(BoldStart);
  const end = text.indexOf(BoldEnd, start);
  if (start < 0 || end < 0) return text;
  const bold = EventTextFormatter.AddBold(text.slice(start + BoldStart.length, end), colour);
  return text.slice(0, start) + bold + boldSpans(text.slice(end + BoldEnd.length), colour);
}
