/** Interface of the effects of the rule language. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { FunCallRecord } from "./FunCallRecord";

export interface EffectClass {
  /** The word that calls the effect in texts. */
  readonly FunName: string;
  /** The effect logs what it changes. */
  readonly debug?: boolean;
  /** Called before the call is added to the run's list. */
  Init(world: EcsWorld | null, call: FunCallRecord, seconds?: number): void;
  /** Performs the effect. Sets `isOK` on the call when it is finished. */
  FunctionDo(world: EcsWorld | null, call: FunCallRecord, seconds: number): void;
  /** Called at each day's end while the call is in the run's list. */
  FunctionDayDeal(world: EcsWorld | null, call: FunCallRecord, seconds: number): void;
  /** Whether an argument is well formed. Problems are logged. */
  Check?(argument: string): boolean;
}
