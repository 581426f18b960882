/** What screens set in the same way. */
import type { ProgressBar } from "../../toolkit/ProgressBar";
import type { TextField } from "../../toolkit/TextField";

/** An empty bar would show its ends only, so its fill is hidden. `time` in seconds. */
export function SetBarValue(bar: ProgressBar, max: number, value: number, animate = false, time = 0.2) {
  const shown = value <= 0 ? 0.1 : value;
  const fill = bar.child("bar");
  bar.max = max;
  if (animate) bar.moveTo(shown, time);
  else bar.value = shown;
  if (fill) fill.visible = animate || Math.min(value, max) >= 0.1;
}

/** Squeezes the letters when the text is wider than its place. */
export function Text_AutoSize(field: TextField, maxWidth: number, text: string) {
  field.text = text;
  if (field.textWidth > maxWidth) field.squeeze = maxWidth / field.textWidth;
}
