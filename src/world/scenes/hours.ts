/** How the beach looks: by the hour and the weather, which the day's events set, and by the island that it belongs to. */
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { RunKey } from "../../rules/words";
import { looksOf } from "./islands";

export type Hour = "Day" | "Dusk" | "Night";
export interface BeachLook {
  /** Of the scenery. */
  clip: string;
  /** Of what shines by itself. */
  fire: string;
  /** The picture behind it. */
  backdrop: string;
  /** Colours both. */
  light: number;
  /** Skeletons of what lives there behind people, and of signs; back to front. */
  life?: string[];
}

/** Changes nothing. */
export const WHITE = 0xffffff;
const [SUNSET, MOON] = [0xffd2b8, 0x8c97e6];
const look = (clip: Hour | "Snow", light = WHITE): BeachLook => ({
  clip,
  fire: clip,
  backdrop: backdrop(clip),
  light,
  life: ["Beach"],
});
const backdrop = (name: string) => `CDN/Map/Beach_${name}.webp`;
const usual: Record<Hour, BeachLook> = { Day: look("Day"), Dusk: look("Dusk"), Night: look("Night") };
/** There is one picture of it, in three lights. */
const snow: typeof usual = { Day: look("Snow"), Dusk: look("Snow", SUNSET), Night: look("Snow", MOON) };
/** Seen through the ship's window before anything else has come. */
const inSpace: BeachLook = { clip: "Day", fire: "Day", backdrop: "CDN/Map/xingKong.jpg", light: WHITE };
/** By chapter: 淡季岛 has a beach of its own, and the others have suns of their own. */
const islands: Record<string, typeof usual> = {
  Map2: looksOf("OffSeason", "Seal"),
  Map3: looksOf("Postponed"),
  Map4: looksOf("FullHouse", "Hedgehog"),
  Map5: looksOf("Refund", "Goose", "Counter"),
  Map7: { Day: inSpace, Dusk: inSpace, Night: inSpace },
};

/** One picture in three lights again; only the fire knows how late it is. */
const under = (sky: string, lights: Record<Hour, number>): typeof usual => {
  const at = (hour: Hour) => ({ clip: "Day", fire: hour, backdrop: backdrop(sky), light: lights[hour] });
  return { Day: at("Day"), Dusk: at("Dusk"), Night: at("Night") };
};
/** Where clouds hide the sun. Fog lets it through: it is laid over everything. */
const clouded: Record<string, typeof usual> = {
  Rain: under("Rain", { Day: 0xb6b9d2, Dusk: 0xa987a6, Night: 0x4a5cb8 }),
  Storm: under("Storm", { Day: 0x7c7aa6, Dusk: 0x77608c, Night: 0x3a4690 }),
};

/** The same in another light. */
const dimmed = (looks: typeof usual, { Day, Dusk, Night }: Record<Hour, number>): typeof usual => ({
  Day: { ...looks.Day, light: Day },
  Dusk: { ...looks.Dusk, light: Dusk },
  Night: { ...looks.Night, light: Night },
});
const rainy: Record<Hour, number> = { Day: 0xb9b4d6, Dusk: 0xc4a6c0, Night: 0xb4bcf0 };
const stormy: Record<Hour, number> = { Day: 0x8a82b0, Dusk: 0x8a6c9c, Night: 0x8890d0 };
const snowy: Record<Hour, number> = { Day: 0xb4c0dc, Dusk: 0xb2aed2, Night: 0xb0bcf0 };
/** Under their own weather, by chapter. */
const ownWeather: Partial<Record<string, typeof clouded>> = {
  Map2: { Snow: dimmed(islands.Map2, snowy) },
  // The sun may come at noon.
  Map3: {
    Late: { ...islands.Map3, Day: islands.Map3.Night },
    Backlog: dimmed(islands.Map3, rainy),
    Storm: dimmed(islands.Map3, stormy),
  },
  // Or somebody has cancelled it.
  Map5: {
    None: { ...islands.Map5, Day: { ...islands.Map5.Day, backdrop: "CDN/Map/Refund_None.webp" } },
    Metered: dimmed(islands.Map5, rainy),
    Storm: dimmed(islands.Map5, stormy),
  },
};

const islandNow = () =>
  RunHelper.GetSpValue(RunKey.Theme) === "Snow" ? snow : (islands[RunHelper.chapterID] ?? usual);
/** Clouds and rain are painted for the usual beach: where snow lies, it falls already. */
export const canRain = () => islandNow().Day.backdrop === usual.Day.backdrop;
/** Stories are told before the sun goes down, and some of them have happened later. */
export function hourNow(): Hour {
  const hour = (RunHelper.GetSpValue(RunKey.Hour) || "Day") as Hour;
  if (hour !== "Day" || !RunHelper.isOpenDeal) return hour;
  const told = tables().event.GetEventCard(RunHelper.GetNowEvent()?.id ?? "")?.eventData.Tags ?? [];
  return (["Dusk", "Night"] as const).find((later) => told.includes(later)) ?? hour;
}
export const weatherNow = () => String(RunHelper.GetSpValue(RunKey.Weather) || "");

/** By the hour. */
export const looksHere = () => {
  const looks = islandNow();
  const own = ownWeather[RunHelper.chapterID];
  if (own && looks === islands[RunHelper.chapterID]) return own[weatherNow()] ?? looks;
  return (canRain() && clouded[weatherNow()]) || looks;
};
/** Those of a clear day, too: the weather changes over night, and an evening has no time to wait for a picture. */
export const backdropsHere = () => [
  ...new Set(
    [looksHere(), islandNow()].flatMap((looks) => Object.values(looks)).map(({ backdrop }) => backdrop),
  ),
];
export const lookNow = () => looksHere()[hourNow()];
