/** The looks of beaches: a backdrop, the clips of the scenery before it, and a tint for both. */

export type Hour = "Day" | "Dusk" | "Night";
export interface BeachLook {
  /** Clip of the scenery. */
  clip: string;
  /** Clip of the fire, which isn't tinted. */
  fire: string;
  /** Picture behind the scenery. */
  backdrop: string;
  /** Tint of scenery and backdrop. */
  light: number;
  /** Skeletons of the scenery behind people, such as animals and signs; back to front. */
  life?: string[];
}
export type Looks = Record<Hour, BeachLook>;
type TintsByHour = Record<Hour, number>;

/** A tint that changes nothing. */
export const WHITE = 0xffffff;

const byHour = (lookAt: (hour: Hour) => BeachLook): Looks => ({
  Day: lookAt("Day"),
  Dusk: lookAt("Dusk"),
  Night: lookAt("Night"),
});

/** Looks of an island whose backdrop and scenery are drawn for each hour, and need no tint. */
export const looksDrawnByHour = (place: string, ...life: string[]) =>
  byHour((hour) => ({
    clip: hour,
    fire: hour,
    backdrop: `CDN/Map/${place}_${hour}.webp`,
    light: WHITE,
    life: [place, ...life].map((name) => `Beach${name}`),
  }));

/** Copies of the looks with other tints. */
export const tintLooks = (looks: Looks, tints: TintsByHour) =>
  byHour((hour) => ({ ...looks[hour], light: tints[hour] }));

/** The beach of the first island on a clear day. */
export const firstIslandLooks = byHour((hour) => ({
  clip: hour,
  fire: hour,
  backdrop: `CDN/Map/Beach_${hour}.webp`,
  light: WHITE,
  life: ["Beach"],
}));

/** The snowy beach has one picture, tinted for each hour. */
const snowTints: TintsByHour = { Day: WHITE, Dusk: 0xffd2b8, Night: 0x8c97e6 };
export const snowyBeachLooks = byHour((hour) => ({
  ...firstIslandLooks[hour],
  clip: "Snow",
  fire: "Snow",
  backdrop: "CDN/Map/Beach_Snow.webp",
  light: snowTints[hour],
}));

/** The first island under clouds: one picture, tinted for each hour; only the fire has clips for the hours. */
export const cloudyBeachLooks = (sky: string, tints: TintsByHour) =>
  byHour((hour) => ({
    clip: "Day",
    fire: hour,
    backdrop: `CDN/Map/Beach_${sky}.webp`,
    light: tints[hour],
    life: ["Beach"],
  }));

/** The stars behind the ship's window, until its picture of them is loaded. */
export const spaceLooks = byHour(() => ({
  clip: "Day",
  fire: "Day",
  backdrop: "CDN/Map/xingKong.jpg",
  light: WHITE,
}));
