/** Loads files in batches and keeps them. */
import type { Clock } from "../Clock";
import type { Device } from "../device/Device";

export class Loader {
  constructor(
    readonly device: Device,
    readonly clock: Clock,
  ) {}
}
