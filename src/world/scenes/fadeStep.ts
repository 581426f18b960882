/** Moves an opacity or a progress between 0 and 1 by one frame. */
import { engine } from "../../engine/Engine";

/** `durationMs`: for the whole way from 0 to 1, or back. */
export function fadeStep(value: number, isRising: boolean, durationMs: number) {
  const step = engine.clock.delta / durationMs;
  return Math.min(1, Math.max(0, value + (isRising ? step : -step)));
}
