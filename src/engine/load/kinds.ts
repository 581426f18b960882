/** What a file can be loaded as. Its bytes and its JSON can be had whatever it was loaded as, except of pictures and fonts. */
export type FileKind =
  | "picture"
  /** A picture that the graphics card gets when somebody shows it, not before. */
  | "page"
  | "sound"
  /** Its family is the file's name: "fonts/Title.woff2" is "Title". */
  | "font"
  /** Read at once, so that a broken file is told to the batch that asked for it. */
  | "json"
  | "bytes"
  /** Its files are kept as if each had been loaded from the folder where the package lies. */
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
