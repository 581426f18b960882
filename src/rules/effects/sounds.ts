/** What is heard: `PlaySound(Wave)`, `PlaySound(Wave,1.5)` a little later, `ManSound(Sigh)` from a survivor. */

import { tables } from "../data";
import { whoIs } from "../events/roles";
import { ConditionMgr } from "../language/ConditionMgr";
import { theRun } from "../run/now";
import { Call } from "../words";
import { eventOf } from "./changing";
import { effect } from "./effect";

const play = (name: string, delay = 0) => theRun().watcher.plays(name, delay);

export const PlaySoundFunction = effect(
  Call.PlaySound,
  ({ funStr }) => {
    const [name, delay = "0"] = funStr.split(",");
    play(name, Number.parseFloat(delay));
  },
  { debug: false },
);

/** Men have voices of their own: "Sigh_He". */
export const ManSoundFunction = effect(
  Call.ManSound,
  (call) => {
    const [first, second] = call.funStr.split(",");
    const [role, name] = second === undefined ? [call.target, first] : [first, second];
    const who = whoIs(role, eventOf(call)) ?? String(ConditionMgr.GetDynamicValue(call.target));
    const { hero } = tables();
    const isHe = hero.HasKey(who) && hero.GetByKey(who)?.Sex === 1;
    play(isHe ? `${name}_He` : name);
  },
  { debug: false },
);
