/** Hosts take so much and no more. What another file can stand in for stays away then; a server of the operator's has it. */

/** By path. */
export type Files = Map<string, Buffer>;

/** Bytes: 20 MB, as hosts count them, and 4 MB of what comes first. */
export const MOST = 20 * 1024 * 1024;
export const BEGINNING = 4 * 1024 * 1024;

const tuneOf = (path: string) => /CDN\/BGM\/(\w+)\.mp3$/.exec(path)?.[1];
/** Of games. */
const isMerry = (tune: string) => /Bgm|Pve/.test(tune);

/** Of all files, or of those in one folder. */
export const sizeOf = (files: Files, folder = "") =>
  [...files].reduce((sum, [path, data]) => (path.startsWith(folder) ? sum + data.length : sum), 0);

/** Gives what is used instead of what was left out: tunes, those of games first. */
export function makeRoom(files: Files) {
  const tunes = [...files.keys()]
    .filter((path) => !/^(Cover|Day|MiniGame)/.test(tuneOf(path) ?? "Cover"))
    .sort((a, b) => Number(isMerry(tuneOf(b) ?? "")) - Number(isMerry(tuneOf(a) ?? "")));
  const instead: Record<string, string> = {};
  for (const path of tunes) {
    if (sizeOf(files) <= MOST) break;
    const tune = tuneOf(path) ?? "";
    instead[`CDN/BGM/${tune}.mp3`] = `CDN/BGM/${isMerry(tune) ? "MiniGameBgm" : "DayBGM"}.mp3`;
    files.delete(path);
  }
  return instead;
}
