/** The text of a fight's log, which appears character by character. */

/** Seconds from one character to the next. */
const RPGtext_speed = 0.05;

export class TypedLog {
  /** The part of `text` that has appeared so far. */
  shown = "";
  text = "";
  isTyping = false;
  /** The player has tapped after reading the text. */
  isRead = true;
  private timer = 0;

  /** Starts to type `text`; `before` is shown at once in front of it. */
  begin(text: string, before = "") {
    this.shown = before;
    this.text = before + text;
    this.timer = 0;
    this.isTyping = true;
    this.isRead = false;
  }

  /** Types as many characters as are due, so that slow phones type as fast as quick ones. */
  step(seconds: number) {
    if (!this.isTyping) return;
    this.timer += seconds;
    const count = Math.floor(this.timer / RPGtext_speed);
    this.timer -= count * RPGtext_speed;
    this.isTyping = count === 0 || this.shown.length < this.text.length;
    this.shown = this.text.slice(0, this.shown.length + count);
  }
}
