/** Islands that have a beach and a tune of their own. What belongs to them is loaded by those who go there. */
import { PrefabName } from "../../ecs/prefabs/PrefabName";
import type { BeachLook, Hour } from "./hours";

interface Island {
  /** Marks the places of its scenery and its people. */
  map: PrefabName;
  /** The way there, and the picture behind its raft unless it is the usual one. */
  crossing: PrefabName;
  sea?: string;
  /** On what they sit on the way there: a skeleton with a joint for each place, "seat1" and so on. */
  raft?: string;
  /** Begins the names of its people's skeletons, where they wear something else. */
  people?: string;
  /** Played in the camp. */
  music: string;
}

const first: Island = {
  map: PrefabName.Map_Map1_Map,
  crossing: PrefabName.Map_Map1_BeachBg,
  music: "DayBGM",
};
const others: Record<string, Island> = {
  Map2: {
    map: PrefabName.Map_Map1_Map2,
    crossing: PrefabName.Map_Map1_SnowBg,
    sea: "CDN/Map/CrossingOffSeason_Day.webp",
    music: "OffSeasonBGM",
  },
  Map3: {
    map: PrefabName.Map_Map1_Map3,
    crossing: PrefabName.Map_Map1_DryBg,
    sea: "CDN/Map/CrossingPostponed_Day.webp",
    music: "PostponedBGM",
  },
  Map4: {
    map: PrefabName.Map_Map1_Map4,
    crossing: PrefabName.Map_Map1_HotelBg,
    sea: "CDN/Map/CrossingFullHouse_Day.webp",
    music: "FullHouseBGM",
  },
  Map5: {
    map: PrefabName.Map_Map1_Map5,
    crossing: PrefabName.Map_Map1_PaperBg,
    sea: "CDN/Map/CrossingRefund_Day.webp",
    music: "RefundBGM",
  },
  Map6: { ...first, music: "HomesteadBGM" },
  Map7: {
    map: PrefabName.Map_Map1_SpaceMap,
    crossing: PrefabName.Map_Map1_SpaceBg,
    sea: "CDN/Map/Boarding_Day.webp",
    raft: "Boarding",
    people: "Space1_",
    music: "SpaceBGM",
  },
};
export const islandOf = (chapter: string) => others[chapter] ?? first;

/** Each hour is drawn in its own light. */
export const looksOf = (place: string, ...life: string[]): Record<Hour, BeachLook> => {
  const at = (clip: Hour) => ({
    clip,
    fire: clip,
    backdrop: `CDN/Map/${place}_${clip}.webp`,
    light: 0xffffff,
    life: [place, ...life].map((name) => `Beach${name}`),
  });
  return { Day: at("Day"), Dusk: at("Dusk"), Night: at("Night") };
};
