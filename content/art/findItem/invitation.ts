/** Shown before a search: what hangs between the lamps isn't one, and a finger has noticed. 600 x 320. */
import { itemAt } from "../items";
import { glow, twinkle } from "../light";
import { finger, tap } from "../marks";
import { at, join } from "../shapes";
import { lobby } from "./lobby";

export const invitation = join(
  at(-78, -250, 1.24, 0, [
    lobby.back,
    glow(340, 292, 100, "#fff6a0", 0.95),
    itemAt("coconut", 340, 294, 96, { turn: 10 }),
    twinkle(388, 250, 20),
    twinkle(298, 334, 12),
  ]),
  tap(352, 130, 1, -30),
  finger(356, 138, 1, -30),
);
