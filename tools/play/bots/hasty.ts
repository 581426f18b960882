/** As careful as anybody, but what was found goes into the store by 全部收好 alone. */
import type { Player } from "../Player";
import { careful } from "./careful";
import { random } from "./random";

export const hasty: Player = { ...careful, putAway: random.putAway };
