/** Mutes the game while the host plays a video with sound. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { engine } from "../../engine/Engine";

export function muteGame() {
  const { music, effects } = engine.sound;
  music.volume = effects.volume = 0;
  ModuleCenter.AudioModule.StopMusic();
}

export function unmuteGame() {
  const { music, effects } = engine.sound;
  music.volume = effects.volume = 1;
  ModuleCenter.AudioModule.PlayMusicAgain();
}
