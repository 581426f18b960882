/** A text field with markup for colours, sizes and small pictures; `markup.ts` describes it. */
import type { LetterStyle } from "./letters";
import { readMarkup } from "./markup";
import { TextField } from "./TextField";

export class RichText extends TextField {
  protected override parse(text: string, letters: LetterStyle) {
    return readMarkup(text, letters);
  }
}
