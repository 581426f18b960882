/** Plays a short sound of the game: `play("Pop")`, or `play("Pop", 0.3)` so many seconds later. */
import type { SoundName } from "../../../content/sounds/effects";
import { ModuleCenter } from "../modules/ModuleCenter";
import { ResPath } from "../res/ResPath";

export const play = (sound: SoundName, delay = 0) =>
  ModuleCenter.AudioModule.PlayOnce(ResPath.GetSound(sound), 1, delay);
