/** Cap of the resort's staff, for ending pictures. */
import { join, line, shade, shape } from "../shapes";

export const cap = join(
  shape("M-21 6L-17 -17Q0 -23 17 -17L21 6Q0 12 -21 6Z", "#b52f2c", shade("M5 -24H26V14H9Z", 0.16), 4.4),
  line("M-20 0Q0 6 20 0", 4, "#ffd34d"),
);
