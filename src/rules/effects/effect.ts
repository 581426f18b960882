/** How effects are written: the word that calls one, and what it does with the call. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { EffectClass } from "../language/EffectClass";
import type { FunCallRecord } from "../language/FunCallRecord";

type Work = (call: FunCallRecord, world: EcsWorld | null, seconds: number) => void;

/** It is done at once, unless it takes `isOK` back. */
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
