/**
 * All that the world and its screens must know of an island: whoever makes one fills in a record here. What belongs to it is
 * loaded by those who go there.
 */
import { PrefabName } from "../../ecs/prefabs/PrefabName";
import type * as screens from "../../ui/bindings/InGameUI";
import { clouded, dimmed, drawn, inSpace, type Looks, snowed, usual } from "./looks";

/** What can fall, blow or lie over a beach. */
export type Falling = "Rain" | "Gale" | "Storm" | "Snow" | "Fog";
/** Half of a search, by the name of its component. */
type Room = {
  [K in keyof typeof screens]: K extends `FindItem${infer N}Com` ? `FindItem${N}` : never;
}[keyof typeof screens];

export interface Island {
  /** Is in the names of all files that only this island needs: some hosts download them together. */
  name: string;
  /** Marks the places of its scenery and its people. */
  map: PrefabName;
  /** The way there, the picture behind it, and on what they sit: a skeleton with a joint for each place, "seat1" and so on. */
  crossing: PrefabName;
  sea: string;
  raft: string;
  /** Begins the names of its people's skeletons. */
  people: string;
  /** Played in the camp. */
  music: string;
  /** How its beach looks. */
  looks: Looks;
  /** By the name that the run has for it: what comes down, and how the beach looks meanwhile, if that is different. */
  weather: Partial<Record<string, { falls?: Falling; looks?: Looks }>>;
  /** What can be searched when the sea has brought something: the beach and its map. Else it is a room of the resort. */
  search: [Room, Room] | null;
  /** Pictures of where outings lead, by area. */
  outings: Record<string, string>;
}

const picture = (name: string) => `CDN/Map/${name}_Day.webp`;
const areas = ["Seafront", "Jungle", "Forest"];
const outings = (name: string, own = areas) =>
  Object.fromEntries(own.map((area) => [area, picture(name + area)]));

/** Comes everywhere, and lets the light through. */
const weather: Island["weather"] = {
  Gale: { falls: "Gale" },
  Storm: { falls: "Storm" },
  Snow: { falls: "Snow" },
  Fog: { falls: "Fog" },
};

const first: Island = {
  name: "Day",
  map: PrefabName.Map_Map1_Map,
  crossing: PrefabName.Map_Map1_BeachBg,
  sea: picture("Crossing"),
  raft: "Crossing",
  people: "Role1_",
  music: "DayBGM",
  looks: usual,
  weather: {
    ...weather,
    Rain: { falls: "Rain", looks: clouded("Rain", { Day: 0xb6b9d2, Dusk: 0xa987a6, Night: 0x4a5cb8 }) },
    Storm: { falls: "Storm", looks: clouded("Storm", { Day: 0x7c7aa6, Dusk: 0x77608c, Night: 0x3a4690 }) },
  },
  search: null,
  outings: outings(""),
};
/** The same one in a challenge that plays in winter: rain doesn't fall where snow lies. */
export const inWinter: Island = { ...first, looks: snowed, weather };

/** An island with files of its own, called after it. */
const own = (name: string, record: Pick<Island, "map" | "crossing"> & Partial<Island>): Island => ({
  ...first,
  name,
  sea: picture(`Crossing${name}`),
  music: `${name}BGM`,
  looks: drawn(name),
  weather,
  outings: outings(name),
  ...record,
});

const rainy = { Day: 0xb9b4d6, Dusk: 0xc4a6c0, Night: 0xb4bcf0 };
const stormy = { Day: 0x8a82b0, Dusk: 0x8a6c9c, Night: 0x8890d0 };
const snowy = { Day: 0xb4c0dc, Dusk: 0xb2aed2, Night: 0xb0bcf0 };
const [offSeason, postponed] = [drawn("OffSeason", "Seal"), drawn("Postponed")];
const refund = drawn("Refund", "Goose", "Counter");

/** By chapter. All others are told on the first one. */
const others: Partial<Record<string, Island>> = {
  Map2: own("OffSeason", {
    map: PrefabName.Map_Map1_Map2,
    crossing: PrefabName.Map_Map1_SnowBg,
    looks: offSeason,
    weather: {
      ...weather,
      North: { falls: "Gale" },
      Snow: { falls: "Snow", looks: dimmed(offSeason, snowy) },
    },
    search: ["FindItemOffSeason", "FindItemOffSeasonMap"],
  }),
  Map3: own("Postponed", {
    map: PrefabName.Map_Map1_Map3,
    crossing: PrefabName.Map_Map1_DryBg,
    looks: postponed,
    weather: {
      ...weather,
      Late: { looks: { ...postponed, Day: postponed.Night } }, // the sun may come at noon
      Backlog: { falls: "Rain", looks: dimmed(postponed, rainy) },
      Storm: { falls: "Storm", looks: dimmed(postponed, stormy) },
    },
    search: ["FindItemPostponed", "FindItemPostponedMap"],
  }),
  Map4: own("FullHouse", {
    map: PrefabName.Map_Map1_Map4,
    crossing: PrefabName.Map_Map1_HotelBg,
    looks: drawn("FullHouse", "Hedgehog"),
    search: ["FindItemFullHouse", "FindItemFullHouseMap"],
  }),
  Map5: own("Refund", {
    map: PrefabName.Map_Map1_Map5,
    crossing: PrefabName.Map_Map1_PaperBg,
    looks: refund,
    weather: {
      ...weather,
      None: { looks: { ...refund, Day: { ...refund.Day, backdrop: "CDN/Map/Refund_None.webp" } } }, // cancelled
      Trial: { falls: "Gale" },
      Metered: { falls: "Rain", looks: dimmed(refund, rainy) },
      Storm: { falls: "Storm", looks: dimmed(refund, stormy) },
    },
    search: ["FindItemRefund", "FindItemRefundMap"],
  }),
  Map6: { ...first, name: "Homestead", music: "HomesteadBGM" },
  // The same island, whose outings lead to the back of its leaflet
  Map103: { ...first, outings: Object.fromEntries(areas.map((area) => [area, picture("LeafletBack")])) },
  Map7: own("Space", {
    map: PrefabName.Map_Map1_SpaceMap,
    crossing: PrefabName.Map_Map1_SpaceBg,
    sea: picture("Boarding"),
    raft: "Boarding",
    people: "Space1_",
    looks: inSpace,
    weather: {},
    outings: outings("Space", ["Planet_1", "Planet_2", "Planet_3", "Planet_4", "Planet_5"]),
  }),
};
export const islandOf = (chapter: string) => others[chapter] ?? first;
