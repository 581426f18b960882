/** One music track and many effects, each with its own volume and mute switch. */
import type { Speaker } from "../device/Device";

export class SoundManager {
  constructor(readonly speaker: Speaker) {}
}
