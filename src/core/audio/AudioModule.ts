/** Plays the game's music and sounds, as far as the player has them switched on. */
import type { InnerAudio } from "../../engine/device/MiniGameHost";
import { engine } from "../../engine/Engine";
import { PlatformType } from "../config/PlatformType";
import { GameLog } from "../log/GameLog";
import { ModuleBase } from "../modules/ModuleBase";
import { ModuleCenter } from "../modules/ModuleCenter";
import { TimeMgr } from "../time/TimeMgr";
import { List_DestopIndex } from "../toolbox/lists";

/** Stored beside the switches; where another one is found they are all on again. */
const LAYOUT = "1";
/** Seconds between two limited sounds. */
const GAP = 0.1;
/** Seconds after which the module's clock begins anew. */
const ROUND = 10_000;

type SwitchKey = "Music" | "Sound" | "VibratesOn";

export class AudioModule extends ModuleBase {
  override ModuleName = "音频模块";
  isMusicOn = true;
  isSoundOn = true;
  isVibratesOn = true;
  /** Urls. The current track stays so while the music is off. */
  nowMusic = "";
  lastMusic = "";
  isMusicPlaying = false;
  /** Volume by second; 0 for none. */
  musicFadeSpeed = 0;
  /** Seconds. */
  time = 0;
  onceTime = 0;
  /** WeChat's own players: one for music, any number for sounds. */
  innerAuioContext: InnerAudio | null = null;
  readonly sounds: InnerAudio[] = [];

  override Init() {
    ModuleCenter.AudioModule = this;
    const { storage } = engine;
    const isCurrent = storage.get("AudioSet") === LAYOUT;
    if (!isCurrent) this.store("AudioSet", LAYOUT);
    const read = (key: SwitchKey) => {
      const kept = isCurrent ? storage.get(key) : "";
      if (!kept) this.store(key, "true");
      return kept === "" || kept === "true";
    };
    this.isMusicOn = read("Music");
    this.isSoundOn = read("Sound");
    this.isVibratesOn = read("VibratesOn");
    this.FreshAudioSet();
    this.InitOver();
    engine.clock.everyFrame(this, this.update);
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
    const isHeard = this.isMusicPlaying && !music.muted; // then it goes on, and doesn't begin anew
    effects.muted = !this.isSoundOn;
    music.muted = !this.isMusicOn;
    if (this.isMusicOn && !isHeard) this.PlayMusicAgain();
  }

  /** `delay` is in seconds. However many `loops` are asked for, it is heard once. */
  PlayOnce(url: string, _loops = 1, delay = 0) {
    if (!this.isSoundOn) return;
    const play = () => engine.sound.effects.play(url);
    if (delay) engine.clock.once(delay * 1000, this, play);
    else play();
  }
  /** What counts is whether sounds are on when it is to be heard. */
  PlayOnceDelayed(url: string, delay: number) {
    engine.clock.once(delay * 1000, this, () => this.PlayOnce(url));
  }
  /** For what may be asked for many times at once: what comes too soon after the last one is left out. */
  PlayOnceLimited(url: string, loops = 1, delay = 0) {
    if (!this.isSoundOn || this.time - this.onceTime <= GAP) return;
    this.onceTime = this.time;
    this.PlayOnce(url, loops, delay);
  }
  /** Until StopSound. */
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
  /** The current track from its beginning. */
  PlayMusicAgain() {
    if (this.nowMusic) this.startMusic();
  }
  PlayLastMusic() {
    this.nowMusic = this.lastMusic;
    this.PlayMusicAgain();
  }
  /** Begins when the whole track is there, if it is still wanted then. */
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

  /** Sets the volume, and lets it rise (or fall, when `speed` is below 0) from there. */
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
    this.musicFadeSpeed = 0; // it was meant for the track before
    this.isMusicPlaying = true;
  }

  private update() {
    const seconds = TimeMgr.TimeDeltaNoScale;
    this.time += seconds;
    if (this.time > ROUND) {
      this.onceTime -= this.time;
      this.time = 0;
    }
    if (this.musicFadeSpeed) this.fade(this.musicFadeSpeed * seconds);
  }

  private fade(step: number) {
    const { music } = engine.sound;
    const end = step > 0 ? 1 : 0;
    if (music.volume !== end) {
      music.volume += step;
      return;
    }
    this.musicFadeSpeed = 0;
    if (end === 1) return;
    this.StopMusic();
    music.volume = 1; // for the next track
  }

  /** The switch holds for this time even when the device can't keep it. */
  private store(key: string, value: string) {
    engine.clock.guard(() => engine.storage.set(key, value));
  }
}
