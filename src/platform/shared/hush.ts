/** The game is silent while something of the host's is heard. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { engine } from "../../engine/Engine";

export function hush() {
  const { music, effects } = engine.sound;
  music.volume = effects.volume = 0;
  ModuleCenter.AudioModule.StopMusic();
}

export function soundAgain() {
  const { music, effects } = engine.sound;
  music.volume = effects.volume = 1;
  ModuleCenter.AudioModule.PlayMusicAgain();
}
