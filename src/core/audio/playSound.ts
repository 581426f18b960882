/** Plays a short sound of the game: `playSound("Pop")`. `delay` is in seconds. */
import type { SoundName } from "../../../content/sounds/effects";
import { ModuleCenter } from "../modules/ModuleCenter";
import { ResPath } from "../res/ResPath";

export const playSound = (sound: SoundName, delay = 0) =>
  ModuleCenter.AudioModule.PlayOnce(ResPath.GetSound(sound), 1, delay);
