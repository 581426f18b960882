/** Text with colours, sizes and small pictures in it; markup.ts tells its marks. */
import type { Letters } from "./letters";
import { readMarkup } from "./markup";
import { TextField } from "./TextField";

export class RichText extends TextField {
  protected override read(text: string, letters: Letters) {
    return readMarkup(text, letters);
  }
}
