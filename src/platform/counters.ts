/** Persistent event counters of this device, by storage key. When the storage is full, a new count is lost. */
import { engine } from "../engine/Engine";

export const readCounter = (key: string) => Number(engine.storage.get(key)) || 0;
export const incrementCounter = (key: string) =>
  engine.clock.guard(() => engine.storage.set(key, String(readCounter(key) + 1)));
