/**
 * The islands: one record of each with everything that the world and its screens must know of it. A new island needs a
 * record here. Its files are loaded only by players who go there.
 */
import { PrefabName } from "../../ecs/prefabs/PrefabName";
import type * as screens from "../../ui/bindings/InGameUI";
import {
  cloudyBeachLooks,
  firstIslandLooks,
  type Looks,
  looksDrawnByHour,
  snowyBeachLooks,
  spaceLooks,
  tintLooks,
} from "./looks";

/** Kinds of weather that have layers of their own over a beach. */
export type Falling = "Rain" | "Gale" | "Storm" | "Snow" | "Fog";
/** A screen of the searching mini-game, by the name of its component. */
type Room = {
  [K in keyof typeof screens]: K extends `FindItem${infer N}Com` ? `FindItem${N}` : never;
}[keyof typeof screens];

export interface Island {
  /** Part of the names of all files that only this island needs: some hosts download them together. */
  name: string;
  /** Prefab that marks the places of the scenery and of the people. */
  map: PrefabName;
  /** Prefab of the crossing to the island. */
  crossing: PrefabName;
  /** Picture behind the crossing. */
  sea: string;
  /** Skeleton on which the people sit during the crossing, with a joint for each place: "seat1" and so on. */
  raft: string;
  /** First part of the names of the people's skeletons. */
  people: string;
  /** Music of the camp. */
  music: string;
  looks: Looks;
  /** For each weather, by its name in the run: what falls, and how the beach looks meanwhile, if that is different. */
  weather: Partial<Record<string, { falls?: Falling; looks?: Looks }>>;
  /** Screens of the searching mini-game: the beach and its map. Null for islands where a room of the resort is searched. */
  search: [Room, Room] | null;
  /** Pictures of the places of outings, by area. */
  outings: Record<string, string>;
}

const dayPicture = (name: string) => `CDN/Map/${name}_Day.webp`;
const areas = ["Seafront", "Jungle", "Forest"];
const outingPictures = (name: string, ownAreas = areas) =>
  Object.fromEntries(ownAreas.map((area) => [area, dayPicture(name + area)]));

/** Weather of every island that doesn't change how the beach looks. */
const commonWeather: Island["weather"] = {
  Gale: { falls: "Gale" },
  Storm: { falls: "Storm" },
  Snow: { falls: "Snow" },
  Fog: { falls: "Fog" },
};

const firstIsland: Island = {
  name: "Day",
  map: PrefabName.Map_Map1_Map,
  crossing: PrefabName.Map_Map1_BeachBg,
  sea: dayPicture("Crossing"),
  raft: "Crossing",
  people: "Role1_",
  music: "DayBGM",
  looks: firstIslandLooks,
  weather: {
    ...commonWeather,
    Rain: {
      falls: "Rain",
      looks: cloudyBeachLooks("Rain", { Day: 0xb6b9d2, Dusk: 0xa987a6, Night: 0x4a5cb8 }),
    },
    Storm: {
      falls: "Storm",
      looks: cloudyBeachLooks("Storm", { Day: 0x7c7aa6, Dusk: 0x77608c, Night: 0x3a4690 }),
    },
  },
  search: null,
  outings: outingPictures(""),
};
/** The first island in the challenge that plays in winter: it has no rain. */
export const firstIslandInWinter: Island = { ...firstIsland, looks: snowyBeachLooks, weather: commonWeather };

/** An island with files of its own, which have its name in theirs. */
const createIsland = (name: string, record: Pick<Island, "map" | "crossing"> & Partial<Island>): Island => ({
  ...firstIsland,
  name,
  sea: dayPicture(`Crossing${name}`),
  music: `${name}BGM`,
  looks: looksDrawnByHour(name),
  weather: commonWeather,
  outings: outingPictures(name),
  ...record,
});

/** Tints of the beach by hour, in each weather. */
const rainyTints = { Day: 0xb9b4d6, Dusk: 0xc4a6c0, Night: 0xb4bcf0 };
const stormyTints = { Day: 0x8a82b0, Dusk: 0x8a6c9c, Night: 0x8890d0 };
const snowyTints = { Day: 0xb4c0dc, Dusk: 0xb2aed2, Night: 0xb0bcf0 };
const [offSeason, postponed] = [looksDrawnByHour("OffSeason", "Seal"), looksDrawnByHour("Postponed")];
const refund = looksDrawnByHour("Refund", "Goose", "Counter");

/** Islands by chapter. All other chapters are played on the first island. */
const islandsByChapter: Partial<Record<string, Island>> = {
  Map2: createIsland("OffSeason", {
    map: PrefabName.Map_Map1_Map2,
    crossing: PrefabName.Map_Map1_SnowBg,
    looks: offSeason,
    weather: {
      ...commonWeather,
      North: { falls: "Gale" },
      Snow: { falls: "Snow", looks: tintLooks(offSeason, snowyTints) },
    },
    search: ["FindItemOffSeason", "FindItemOffSeasonMap"],
  }),
  Map3: createIsland("Postponed", {
    map: PrefabName.Map_Map1_Map3,
    crossing: PrefabName.Map_Map1_DryBg,
    looks: postponed,
    weather: {
      ...commonWeather,
      Late: { looks: { ...postponed, Day: postponed.Night } }, // the sun rises only at noon
      Backlog: { falls: "Rain", looks: tintLooks(postponed, rainyTints) },
      Storm: { falls: "Storm", looks: tintLooks(postponed, stormyTints) },
    },
    search: ["FindItemPostponed", "FindItemPostponedMap"],
  }),
  Map4: createIsland("FullHouse", {
    map: PrefabName.Map_Map1_Map4,
    crossing: PrefabName.Map_Map1_HotelBg,
    looks: looksDrawnByHour("FullHouse", "Hedgehog"),
    search: ["FindItemFullHouse", "FindItemFullHouseMap"],
  }),
  Map5: createIsland("Refund", {
    map: PrefabName.Map_Map1_Map5,
    crossing: PrefabName.Map_Map1_PaperBg,
    looks: refund,
    weather: {
      ...commonWeather,
      None: { looks: { ...refund, Day: { ...refund.Day, backdrop: "CDN/Map/Refund_None.webp" } } }, // the weather has been cancelled
      Trial: { falls: "Gale" },
      Metered: { falls: "Rain", looks: tintLooks(refund, rainyTints) },
      Storm: { falls: "Storm", looks: tintLooks(refund, stormyTints) },
    },
    search: ["FindItemRefund", "FindItemRefundMap"],
  }),
  Map6: { ...firstIsland, name: "Homestead", music: "HomesteadBGM" },
  // The first island, whose outings lead to the back of its leaflet
  Map103: {
    ...firstIsland,
    outings: Object.fromEntries(areas.map((area) => [area, dayPicture("LeafletBack")])),
  },
  Map7: createIsland("Space", {
    map: PrefabName.Map_Map1_SpaceMap,
    crossing: PrefabName.Map_Map1_SpaceBg,
    sea: dayPicture("Boarding"),
    raft: "Boarding",
    people: "Space1_",
    looks: spaceLooks,
    weather: {},
    outings: outingPictures("Space", ["Planet_1", "Planet_2", "Planet_3", "Planet_4", "Planet_5"]),
  }),
};
export const islandOf = (chapter: string) => islandsByChapter[chapter] ?? firstIsland;
