/** How often things have happened on this device, by the keys that it keeps them under. A full one forgets them. */
import { engine } from "../engine/Engine";

export const countOf = (key: string) => Number(engine.storage.get(key)) || 0;
export const countUp = (key: string) =>
  engine.clock.guard(() => engine.storage.set(key, String(countOf(key) + 1)));
