/** Loads files in batches, each file once, and keeps what came of them. */
import { Rectangle, Texture } from "pixi.js";
import type { Clock } from "../Clock";
import type { Device } from "../device/Device";
import { checksum } from "./checksum";
import { type AtlasFile, type FileKind, kindOf } from "./kinds";
import { unzip } from "./unzip";

export interface Wanted {
  url: string;
  /** Told by the url's ending when it is left out. */
  kind?: FileKind;
}

export interface Batch {
  /** The files belong to this group until `release` is called for it. */
  group?: string;
  /** The share of the files that is done with, rising to 1. */
  onProgress?(share: number): void;
  /** For each file that is missing or broken; the others still come. Without it the console is told. */
  onError?(error: Error): void;
  /** Once, at the end; `whole` when no file is missing. */
  onDone?(whole: boolean): void;
}

/** All that is known of one url. */
class Kept {
  bytes: Uint8Array | null = null;
  json: unknown;
  texture: Texture | null = null;
  sound: string | null = null;
  locked = false;
  readonly groups = new Set<string>();
  /** What it was loaded as, or is being loaded as. */
  readonly loads = new Map<FileKind, Promise<void>>();
}

function parsed(url: string, file: Kept): unknown {
  if (!file.bytes) return null;
  try {
    if (file.json === undefined) file.json = JSON.parse(new TextDecoder().decode(file.bytes));
  } catch (error) {
    throw new Error(`${url} holds no JSON: ${(error as Error).message}`);
  }
  return file.json;
}

/** The url of a file that is named by one in the same folder. */
const beside = (url: string, name: string) => url.slice(0, url.lastIndexOf("/") + 1) + name;

/** Hosts queue or refuse more downloads than a few at a time. */
const AT_ONCE = 6;

export class Loader {
  /** Stands before relative urls, such as "https://cdn.example.com/island/". */
  basePath = "";
  /** Relative urls that begin with one of these come with the game itself, not from `basePath`. */
  localPaths: readonly string[] = [];
  /**
   * The checksum of each file of this release, by its path. A device keeps such a file for good and asks nobody whether
   * it is still the same. Without one it asks each time.
   */
  versions: Readonly<Record<string, string>> = {};

  private readonly kept = new Map<string, Kept>();
  private downloads = 0;
  private readonly queue: (() => void)[] = [];

  constructor(
    private readonly device: Device,
    private readonly clock: Clock,
  ) {}

  /** An empty batch is done before this returns, every other one later. */
  load(wanted: readonly Wanted[], { group = "Default", onProgress, onError, onDone }: Batch = {}) {
    const { clock } = this;
    let done = 0;
    let whole = true;
    const finish = () => clock.guard(() => onDone?.(whole));
    const loadOne = async ({ url, kind = kindOf(url) }: Wanted) => {
      try {
        this.at(url).groups.add(group);
        await this.get(url, kind);
      } catch (error) {
        whole = false;
        if (onError) clock.guard(() => onError(error as Error));
        else console.warn((error as Error).message);
      }
      done++;
      clock.guard(() => onProgress?.(done / wanted.length));
      if (done === wanted.length) finish();
    };
    for (const entry of wanted) loadOne(entry);
    if (!wanted.length) finish();
  }

  /** Null for what isn't loaded, and for pictures, sounds and fonts. */
  bytes(url: string): Uint8Array | null {
    return this.kept.get(url)?.bytes ?? null;
  }

  /** What a JSON file holds, the same object each time, whatever the file was loaded as. */
  json(url: string): unknown {
    const file = this.kept.get(url);
    return file ? parsed(url, file) : null;
  }

  texture(url: string): Texture | null {
    return this.kept.get(url)?.texture ?? null;
  }

  /** Where the speaker has a sound that was loaded. */
  sound(url: string): string | null {
    return this.kept.get(url)?.sound ?? null;
  }

  /** Where the device finds the file. */
  address(url: string): string {
    const complete = /^([a-z][a-z\d+.-]*:|\/)/i.test(url);
    if (complete || this.localPaths.some((path) => url.startsWith(path))) return url;
    const version = this.versions[url];
    return this.basePath + url + (version ? `?v=${version}` : "");
  }

  /** Keeps a file whatever is released. */
  lock(url: string) {
    this.at(url).locked = true;
  }

  /** Lets go of the files that belong to no other group. A node that still shows one of the pictures keeps it. */
  release(group: string) {
    for (const [url, file] of this.kept) {
      if (!file.groups.delete(group) || file.groups.size || file.locked) continue;
      this.kept.delete(url);
      file.texture?.source.unload();
      this.release(url); // what came out of it
    }
  }

  private at(url: string): Kept {
    const kept = this.kept.get(url) ?? new Kept();
    this.kept.set(url, kept);
    return kept;
  }

  private get(url: string, kind: FileKind): Promise<void> {
    const file = this.at(url);
    const { loads } = file;
    const load = loads.get(kind) ?? this.make(url, kind);
    loads.set(kind, load);
    load.catch(() => {
      // Whoever asks again gets it anew: what came may have been no more than some network's own page.
      loads.clear();
      file.bytes = null;
    });
    return load;
  }

  private async make(url: string, kind: FileKind): Promise<void> {
    const { device } = this;
    const file = this.at(url);
    const read = async () => file.bytes ?? this.inLine(() => this.download(url));
    switch (kind) {
      case "bytes":
        file.bytes = await read();
        return;
      case "picture":
        file.texture ??= new Texture({ source: await device.decodePicture(url, await read()), label: url });
        return;
      case "sound": {
        const address = this.address(url);
        await this.inLine(() => device.speaker.load(address));
        file.sound = address;
        return;
      }
      case "font":
        return device.addFont(/([^/.]+)[^/]*$/.exec(url)?.[1] ?? url, await read());
    }
    await this.get(url, "bytes");
    if (kind === "json") parsed(url, file);
    else if (kind === "zip") this.unpack(url, file);
    else await this.cut(url, parsed(url, file) as AtlasFile);
  }

  private async download(url: string): Promise<Uint8Array> {
    const { device } = this;
    const address = this.address(url);
    const file = await device.readFile(address);
    if (!address.includes("?v=") || address.endsWith(`=${checksum(file)}`)) return file;
    // It was kept while the release was being put up, perhaps. Nobody has kept anything from this new address.
    return device.readFile(`${address}.${device.now()}`);
  }

  private unpack(url: string, { bytes }: Kept) {
    try {
      for (const [name, content] of Object.entries(unzip(bytes as Uint8Array)))
        this.part(url, name).bytes = content;
    } catch (error) {
      throw new Error(`${url} is no package that can be read: ${(error as Error).message}`);
    }
  }

  private async cut(url: string, { pages }: AtlasFile) {
    const cutPage = async ({ file, pictures }: AtlasFile["pages"][0]) => {
      const page = this.part(url, file);
      await this.get(beside(url, file), "picture");
      for (const [name, frame] of Object.entries(pictures))
        this.part(url, name).texture = new Texture({
          source: page.texture?.source,
          frame: new Rectangle(...frame),
          label: name,
        });
    };
    await Promise.all(pages.map(cutPage));
  }

  /** What comes out of a file belongs to a group that is named like it. */
  private part(url: string, name: string): Kept {
    const part = this.at(beside(url, name));
    part.groups.add(url);
    return part;
  }

  /** Waits until fewer than `AT_ONCE` downloads are on their way. */
  private async inLine<T>(job: () => Promise<T>): Promise<T> {
    if (this.downloads === AT_ONCE) await new Promise<void>((go) => this.queue.push(go));
    else this.downloads++;
    try {
      return await job();
    } finally {
      const next = this.queue.shift();
      if (next) next();
      else this.downloads--;
    }
  }
}
