/** Plays music and sounds, and stores the player's switches for music, sounds and vibration. */
import type { InnerAudio } from "../../engine/device/DeviceHost";
import { engine } from "../../engine/Engine";
import { PlatformType } from "../config/PlatformType";
import { GameLog } from "../log/GameLog";
import { ModuleBase } from "../modules/ModuleBase";
import { ModuleCenter } from "../modules/ModuleCenter";
import { TimeMgr } from "../time/TimeMgr";
import { List_DestopIndex } from "../toolbox/lists";

/** Version of the stored switches. When the device has another version, all switches are set to on. */
const SETTINGS_VERSION = "1";
/** Minimum time between two sounds of `PlayOnceLimited`. */
const MIN_SOUND_GAP_SECONDS = 0.1;
/** `time` restarts from 0 after this many seconds. */
const CLOCK_RESET_SECONDS = 10_000;

type SwitchKey = "Music" | "Sound" | "VibratesOn";

export class AudioModule extends ModuleBase {
  override ModuleName = "音频模块";
  isMusicOn = true;
  isSoundOn = true;
  isVibratesOn = true;
  /** Url of the current track; kept while the music is off. */
  nowMusic = "";
  /** Url of the track before the current one. */
  lastMusic = "";
  isMusicPlaying = false;
  /** Change of the music's volume per second; 0 when it isn't fading. */
  musicFadeSpeed = 0;
  /** Clock for `PlayOnceLimited`, in seconds. */
  time = 0;
  /** `time` of the last sound of `PlayOnceLimited`. */
  onceTime = 0;
  /** WeChat's own audio players: one for the music, and a list for sounds. */
  innerAuioContext: InnerAudio | null = null;
  readonly sounds: InnerAudio[] = [];

  override Init() {
    ModuleCenter.AudioModule = this;
    engine.clock.guard(() => this.LoadSwitches());
    this.InitOver();
    engine.clock.everyFrame(this, this.update);
  }
  /** Throws when the device can't read what it has stored. */
  LoadSwitches() {
    const { storage } = engine;
    const isCurrent = storage.get("AudioSet") === SETTINGS_VERSION;
    if (!isCurrent) this.store("AudioSet", SETTINGS_VERSION);
    const read = (key: SwitchKey) => {
      const kept = isCurrent ? storage.get(key) : "";
      if (!kept) this.store(key, "true");
      return kept === "" || kept === "true";
    };
    this.isMusicOn = read("Music");
    this.isSoundOn = read("Sound");
    this.isVibratesOn = read("VibratesOn");
    this.FreshAudioSet();
  }

  SetMusic(on: boolean) {
    this.store("Music", String(on));
    this.isMusicOn = on;
    this.FreshAudioSet();
  }
  SetSound(on: boolean) {
    this.store("Sound", String(on));
    this.isSoundOn = on;
    this.FreshAudioSet();
  }
  SetVibratesOn(on: boolean) {
    this.store("VibratesOn", String(on));
    this.isVibratesOn = on;
  }
  SetAllAudio(on: boolean) {
    this.SetSound(on);
    this.SetMusic(on);
  }

  FreshAudioSet() {
    const { effects, music } = engine.sound;
    const isAudible = this.isMusicPlaying && !music.muted; // a track that is audible already continues, and doesn't restart
    effects.muted = !this.isSoundOn;
    music.muted = !this.isMusicOn;
    if (this.isMusicOn && !isAudible) this.PlayMusicAgain();
  }

  /** Plays a sound once, whatever `_loops` is. `delay` is in seconds. */
  PlayOnce(url: string, _loops = 1, delay = 0) {
    if (!this.isSoundOn) return;
    const play = () => engine.sound.effects.play(url);
    if (delay) engine.clock.once(delay * 1000, this, play);
    else play();
  }
  /** Plays a sound after `delay` seconds, if sounds are switched on then. */
  PlayOnceDelayed(url: string, delay: number) {
    engine.clock.once(delay * 1000, this, () => this.PlayOnce(url));
  }
  /**
   * For sounds that may be requested many times at once: left out when the last one was less than a tenth of a second
   * ago.
   */
  PlayOnceLimited(url: string, loops = 1, delay = 0) {
    if (!this.isSoundOn || this.time - this.onceTime <= MIN_SOUND_GAP_SECONDS) return;
    this.onceTime = this.time;
    this.PlayOnce(url, loops, delay);
  }
  /** Repeats a sound until `StopSound`. */
  PlayLoop(url: string) {
    if (this.isSoundOn) engine.sound.effects.play(url, 0);
  }
  StopSound(url: string) {
    engine.sound.effects.stop(url);
  }
  StopAllSound() {
    engine.clock.guard(() => engine.sound.effects.stop());
    this.StopMusic();
  }

  PlayMusic(url: string) {
    console.log("背景音乐", url);
    this.lastMusic = this.nowMusic;
    this.nowMusic = url;
    this.startMusic();
  }
  /** Restarts the current track. */
  PlayMusicAgain() {
    if (this.nowMusic) this.startMusic();
  }
  PlayLastMusic() {
    this.nowMusic = this.lastMusic;
    this.PlayMusicAgain();
  }
  /** Loads a track and plays it once it is loaded, unless the music was stopped or changed meanwhile. */
  PlayMusicByLoad(url: string) {
    this.lastMusic = this.nowMusic;
    this.nowMusic = url;
    this.isMusicPlaying = true;
    const onDone = () => this.isMusicPlaying && url === this.nowMusic && this.PlayMusicAgain();
    engine.loader.load([{ url, kind: "sound" }], { onDone });
  }
  StopMusic() {
    engine.clock.guard(() => engine.sound.music.stop());
    this.isMusicPlaying = false;
  }

  /**
   * Sets the music's volume and fades it from there: up, or down when `speed` is below 0. `speed` is the change per
   * second.
   */
  FadeMusic(volume: number, speed: number) {
    engine.sound.music.volume = volume;
    this.musicFadeSpeed = speed;
  }

  WXPlayMusic(url: string) {
    this.StopWXMusic();
    const player = PlatformType.WX?.createInnerAudioContext?.();
    if (!player) return;
    Object.assign(player, { src: engine.loader.source.address(url), loop: true, autoplay: true });
    player.play();
    this.innerAuioContext = player;
  }
  StopWXMusic() {
    this.innerAuioContext?.destroy();
    this.innerAuioContext = null;
  }
  GetInnerAudio() {
    const player = PlatformType.WX?.createInnerAudioContext?.() ?? null;
    if (player) this.sounds.push(player);
    return player;
  }
  RemoveInnerAudio(player: InnerAudio) {
    player.destroy();
    List_DestopIndex(this.sounds, this.sounds.indexOf(player));
  }

  private startMusic() {
    const { music } = engine.sound;
    if (this.isMusicOn) {
      GameLog.Log("播放音乐", this.nowMusic);
      music.play(this.nowMusic);
    }
    music.volume = 1;
    this.musicFadeSpeed = 0; // a fade of the previous track ends
    this.isMusicPlaying = true;
  }

  private update() {
    const seconds = TimeMgr.TimeDeltaNoScale;
    this.time += seconds;
    if (this.time > CLOCK_RESET_SECONDS) {
      this.onceTime -= this.time;
      this.time = 0;
    }
    if (this.musicFadeSpeed) this.fade(this.musicFadeSpeed * seconds);
  }

  private fade(step: number) {
    const { music } = engine.sound;
    const targetVolume = step > 0 ? 1 : 0;
    if (music.volume !== targetVolume) {
      music.volume += step;
      return;
    }
    this.musicFadeSpeed = 0;
    if (targetVolume === 1) return;
    this.StopMusic();
    music.volume = 1; // for the next track
  }

  /** Stores a switch. When the device can't store it, the switch is still valid until the game is closed. */
  private store(key: string, value: string) {
    engine.clock.guard(() => engine.storage.set(key, value));
  }
}
