/** Creates an effect from the word that calls it and the function that does the work. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { EffectClass } from "../language/EffectClass";
import type { FunCallRecord } from "../language/FunCallRecord";

type Work = (call: FunCallRecord, world: EcsWorld | null, seconds: number) => void;

/** The call is finished after `work`, unless `work` sets `isOK` back to false. */
export const effect = <Name extends string>(
  FunName: Name,
  work: Work,
  { debug = true } = {},
): EffectClass & { FunName: Name } => ({
  FunName,
  debug,
  Init() {},
  FunctionDo(world, call, seconds) {
    call.isOK = true;
    work(call, world, seconds);
  },
  FunctionDayDeal() {},
});
