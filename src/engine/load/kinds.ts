/** Kinds of files that the loader can load, and the file endings that belong to them. */
export type FileKind =
  | "picture"
  /** A picture that is uploaded to the graphics card only when it is first shown: atlas pages. */
  | "page"
  | "sound"
  /** The font family is the file's name: "fonts/Title.woff2" is "Title". */
  | "font"
  /** Parsed at once, so that a broken file is reported to the batch that requested it. */
  | "json"
  | "bytes"
  /** A packet of files, which are cached as if each had been loaded from the folder of the zip. */
  | "zip";

const byEnding: Record<string, FileKind> = {
  png: "picture",
  jpg: "picture",
  jpeg: "picture",
  webp: "picture",
  mp3: "sound",
  wav: "sound",
  ttf: "font",
  woff2: "font",
  json: "json",
  lh: "json", // a tree of nodes
  zip: "zip",
};

export function kindOf(url: string): FileKind {
  const ending = /\.(\w+)(?:[?#].*)?$/.exec(url)?.[1];
  return byEnding[ending?.toLowerCase() ?? ""] ?? "bytes";
}
