/** `CustomEvent(SettleOutings)`: runs one of the special actions in `actions/`. Unknown names are ignored. */
import { Call } from "../words";
import type { Action } from "./actions/action";
import { challenges } from "./actions/challenges";
import { meals } from "./actions/meals";
import { ship } from "./actions/ship";
import { things } from "./actions/things";
import { effect } from "./effect";

const actions = new Map<string, Action>(Object.entries({ ...things, ...meals, ...ship, ...challenges }));

export const SpecialActionFunction = effect(Call.CustomEvent, (call, world) =>
  actions.get(call.funStr)?.(call, world),
);
