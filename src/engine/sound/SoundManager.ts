/** Plays sounds on two channels, music and effects, each with its own volume and mute switch. */
import type { Speaker } from "../device/Device";

type ResolveUrl = (url: string) => string;

class Channel {
  /** Urls of the sounds that are playing, by the number that the speaker gave to each play. */
  private readonly plays = new Map<number, string>();
  /** Urls whose error was logged already. */
  private readonly reportedMissing = new Set<string>();
  private level = 1;
  private isMuted = false;

  constructor(
    private readonly speaker: Speaker,
    private readonly resolveUrl: ResolveUrl,
  ) {}

  /** Volume from 0 to 1, also while muted. */
  get volume() {
    return this.level;
  }
  set volume(volume: number) {
    this.level = Math.min(1, Math.max(0, volume));
    this.applyVolume();
  }

  /** A muted channel goes on playing at volume 0. */
  get muted() {
    return this.isMuted;
  }
  set muted(muted: boolean) {
    this.isMuted = muted;
    this.applyVolume();
  }

  /** Plays a sound `loops` times, or with 0 until it is stopped. The same sound may play several times at once. */
  play(url: string, loops = 1) {
    const play = this.speaker.play(this.resolveUrl(url), {
      loops,
      volume: this.audibleVolume,
      onEnd: (error) => {
        this.plays.delete(play);
        if (!error || this.reportedMissing.has(url)) return;
        this.reportedMissing.add(url);
        console.warn(`No sound: ${error.message}`);
      },
    });
    this.plays.set(play, url);
  }

  /** Stops all plays of one sound, or all sounds. */
  stop(url?: string) {
    for (const [play, playing] of this.plays) {
      if (url !== undefined && url !== playing) continue;
      this.speaker.stop(play);
      this.plays.delete(play);
    }
  }

  private get audibleVolume() {
    return this.isMuted ? 0 : this.level;
  }
  private applyVolume() {
    for (const play of this.plays.keys()) this.speaker.setVolume(play, this.audibleVolume);
  }
}

class Music extends Channel {
  /** Plays a track in place of the current one, by default in a loop. */
  override play(url: string, loops = 0) {
    this.stop();
    super.play(url, loops);
  }
}

export class SoundManager {
  readonly effects: Channel;
  readonly music: Music;

  /** `resolveUrl` returns the address from which the speaker can load a url of the game. */
  constructor(speaker: Speaker, resolveUrl: ResolveUrl) {
    this.effects = new Channel(speaker, resolveUrl);
    this.music = new Music(speaker, resolveUrl);
  }
}
