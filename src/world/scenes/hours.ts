/** How the beach looks: by the hour, which the day's events set, and by the island that it belongs to. */
import { RunHelper } from "../../rules/RunHelper";
import { RunKey } from "../../rules/words";

export type Hour = "Day" | "Dusk" | "Night";
export interface BeachLook {
  /** Of the scenery. */
  clip: string;
  /** The picture behind it. */
  backdrop: string;
  /** Colours both. */
  light: number;
}

/** Changes nothing. */
export const WHITE = 0xffffff;
const [SUNSET, MOON] = [0xffd2b8, 0x8c97e6];
const look = (clip: Hour | "Snow", light = WHITE): BeachLook => ({
  clip,
  backdrop: `CDN/Map/Beach_${clip}.jpg`,
  light,
});
const usual: Record<Hour, BeachLook> = { Day: look("Day"), Dusk: look("Dusk"), Night: look("Night") };
/** There is one picture of it, in three lights. */
const snow: typeof usual = { Day: look("Snow"), Dusk: look("Snow", SUNSET), Night: look("Snow", MOON) };
/** By chapter: 淡季岛 lies under snow, and the others have suns of their own. */
const islands: Record<string, typeof usual> = {
  Map2: snow,
  Map3: { ...usual, Day: look("Day", 0xfff1d4) },
  Map4: { ...usual, Day: look("Day", 0xe9f4dc) },
  Map5: { ...usual, Day: look("Day", 0xdae2ef) },
};

/** By the hour. */
export const looksHere = () =>
  RunHelper.GetSpValue(RunKey.Theme) === "Snow" ? snow : (islands[RunHelper.chapterID] ?? usual);

export const lookNow = () => looksHere()[(RunHelper.GetSpValue(RunKey.Hour) || "Day") as Hour];
