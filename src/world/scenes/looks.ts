/** How a beach can look: a picture behind scenery that has a clip for each hour, and the light that lies on both. */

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
export type Looks = Record<Hour, BeachLook>;
type Lights = Record<Hour, number>;

/** Changes nothing. */
export const WHITE = 0xffffff;

const byHour = (lookAt: (hour: Hour) => BeachLook): Looks => ({
  Day: lookAt("Day"),
  Dusk: lookAt("Dusk"),
  Night: lookAt("Night"),
});

/** Each hour is drawn in its own light. */
export const drawn = (place: string, ...life: string[]) =>
  byHour((hour) => ({
    clip: hour,
    fire: hour,
    backdrop: `CDN/Map/${place}_${hour}.webp`,
    light: WHITE,
    life: [place, ...life].map((name) => `Beach${name}`),
  }));

/** The same in another light. */
export const dimmed = (looks: Looks, lights: Lights) =>
  byHour((hour) => ({ ...looks[hour], light: lights[hour] }));

/** The first island: most who come from somewhere else know it by its beach. */
export const usual = byHour((hour) => ({
  clip: hour,
  fire: hour,
  backdrop: `CDN/Map/Beach_${hour}.webp`,
  light: WHITE,
  life: ["Beach"],
}));

/** There is one picture of it, in three lights. */
const snow: Lights = { Day: WHITE, Dusk: 0xffd2b8, Night: 0x8c97e6 };
export const snowed = byHour((hour) => ({
  ...usual[hour],
  clip: "Snow",
  fire: "Snow",
  backdrop: "CDN/Map/Beach_Snow.webp",
  light: snow[hour],
}));

/** Where clouds hide the sun: one picture in three lights again; only the fire knows how late it is. */
export const clouded = (sky: string, lights: Lights) =>
  byHour((hour) => ({
    clip: "Day",
    fire: hour,
    backdrop: `CDN/Map/Beach_${sky}.webp`,
    light: lights[hour],
    life: ["Beach"],
  }));

/** Seen through the ship's window before anything else has come. */
export const inSpace = byHour(() => ({
  clip: "Day",
  fire: "Day",
  backdrop: "CDN/Map/xingKong.jpg",
  light: WHITE,
}));
