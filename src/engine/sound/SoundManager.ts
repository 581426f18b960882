/** One music track and many effects, each side with its own volume and mute switch. */
import type { Speaker } from "../device/Device";

type Address = (url: string) => string;

class Channel {
  /** What plays, by the speaker's number. */
  private readonly plays = new Map<number, string>();
  private readonly missing = new Set<string>();
  private level = 1;
  private isMuted = false;

  constructor(
    private readonly speaker: Speaker,
    private readonly address: Address,
  ) {}

  /** 0 to 1. */
  get volume() {
    return this.level;
  }
  set volume(volume: number) {
    this.level = Math.min(1, Math.max(0, volume));
    this.adjust();
  }

  /** What plays goes on unheard. */
  get muted() {
    return this.isMuted;
  }
  set muted(muted: boolean) {
    this.isMuted = muted;
    this.adjust();
  }

  /** `loops` 0 plays until it is stopped. The same sound may play several times at once. */
  play(url: string, loops = 1) {
    const play = this.speaker.play(this.address(url), {
      loops,
      volume: this.heard,
      onEnd: (error) => {
        this.plays.delete(play);
        if (!error || this.missing.has(url)) return;
        this.missing.add(url);
        console.warn(`No sound: ${error.message}`);
      },
    });
    this.plays.set(play, url);
  }

  /** Ends every play of one sound, or of all. */
  stop(url?: string) {
    for (const [play, playing] of this.plays) {
      if (url !== undefined && url !== playing) continue;
      this.speaker.stop(play);
      this.plays.delete(play);
    }
  }

  private get heard() {
    return this.isMuted ? 0 : this.level;
  }
  private adjust() {
    for (const play of this.plays.keys()) this.speaker.setVolume(play, this.heard);
  }
}

class Music extends Channel {
  /** Takes the place of the track that plays. */
  override play(url: string, loops = 0) {
    this.stop();
    super.play(url, loops);
  }
}

export class SoundManager {
  readonly effects: Channel;
  readonly music: Music;

  /** `address` tells where the speaker finds a url's file. */
  constructor(speaker: Speaker, address: Address) {
    this.effects = new Channel(speaker, address);
    this.music = new Music(speaker, address);
  }
}
