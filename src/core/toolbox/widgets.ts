/** Helpers for setting progress bars and text fields. */
import type { ProgressBar } from "../../toolkit/ProgressBar";
import type { TextField } from "../../toolkit/TextField";

/**
 * Sets a progress bar. The fill of an empty bar is hidden, since its rounded ends would still be visible. `time` is in
 * seconds.
 */
export function SetBarValue(bar: ProgressBar, max: number, value: number, animate = false, time = 0.2) {
  const shown = value <= 0 ? 0.1 : value;
  const fill = bar.child("bar");
  bar.max = max;
  if (animate) bar.moveTo(shown, time);
  else bar.value = shown;
  if (fill) fill.visible = animate || Math.min(value, max) >= 0.1;
}

/** Sets a text and squeezes its letters if it is wider than `maxWidth`. */
export function Text_AutoSize(field: TextField, maxWidth: number, text: string) {
  field.text = text;
  if (field.textWidth > maxWidth) field.squeeze = maxWidth / field.textWidth;
}
