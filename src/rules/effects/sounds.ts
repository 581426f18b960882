/** Play sounds: `PlaySound(Wave)`, `PlaySound(Wave,1.5)` after 1.5 seconds, `ManSound(Sigh)` with a survivor's voice. */
import { tables } from "../data";
import { idOfRole } from "../events/roles";
import { ConditionMgr } from "../language/ConditionMgr";
import { theRun } from "../run/now";
import { Call } from "../words";
import { eventOf } from "./changing";
import { effect } from "./effect";

const play = (name: string, delay = 0) => theRun().watcher.onSound(name, delay);

export const PlaySoundFunction = effect(
  Call.PlaySound,
  ({ funStr }) => {
    const [name, delay = "0"] = funStr.split(",");
    play(name, Number.parseFloat(delay));
  },
  { debug: false },
);

/** Sounds of men have names of their own, such as "Sigh_He". */
export const ManSoundFunction = effect(
  Call.ManSound,
  (call) => {
    const [first, second] = call.funStr.split(",");
    const [role, name] = second === undefined ? [call.target, first] : [first, second];
    const who = idOfRole(role, eventOf(call)) ?? String(ConditionMgr.GetDynamicValue(call.target));
    const { hero } = tables();
    const isHe = hero.HasKey(who) && hero.GetByKey(who)?.Sex === 1;
    play(isHe ? `${name}_He` : name);
  },
  { debug: false },
);
