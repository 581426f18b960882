/** What a class must offer to be an effect of the rule language. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { FunCallRecord } from "./FunCallRecord";

export interface EffectClass {
  /** The word that calls it. */
  readonly FunName: string;
  /** It tells the log what it changes. */
  readonly debug?: boolean;
  /** Before the call joins the list of a running game. */
  Init(world: EcsWorld | null, call: FunCallRecord, seconds?: number): void;
  /** The work. Sets `isOK` when nothing is left to do. */
  FunctionDo(world: EcsWorld | null, call: FunCallRecord, seconds: number): void;
  /** At each day's end, as long as the call is in the list. */
  FunctionDayDeal(world: EcsWorld | null, call: FunCallRecord, seconds: number): void;
  /** Whether an argument is well formed; it says what isn't. */
  Check?(argument: string): boolean;
}
