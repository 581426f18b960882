/** All analytics events that `DataHubModule` can report, each with the names of its fields. */

interface EventSchema<Fields extends readonly string[] = readonly string[]> {
  /** Names of the event's values, in the order in which `Report` takes them. */
  fields: Fields;
  /** Sent within a second, because the player may leave soon. */
  isUrgent?: boolean;
  /** A new event replaces queued ones of the same name. */
  isLatest?: boolean;
  /** Field by which consecutive events are merged: a repeated one only increases the `count` of the last. */
  countedBy?: Fields[number];
  /** Maximum length of each value, for events with free text. */
  maxLengths?: number[];
}

const event = <const Fields extends readonly string[]>(
  fields: Fields,
  more: Omit<EventSchema<Fields>, "fields"> = {},
) => ({ fields, ...more }) as EventSchema<Fields>;
const [urgent, latest] = [{ isUrgent: true }, { isLatest: true }];

export const eventSchemas = {
  CustomEvent: event(["name", "value"], { maxLengths: [50, 1024] }),
  UserAttr: event(["attributes"], { ...latest, maxLengths: [51_200] }),

  // Origin and device of the player
  Invite: event(["sceneID", "channelID", "referrer", "inviter", "invitePos"], urgent),
  Login: event(["sceneID", "channelID", "referrer", "inviter", "extra"], urgent),
  DeviceInfo: event(
    [
      ...(["platform", "system", "version", "sdkVersion", "benchmarkLevel"] as const),
      ...(["brand", "model", "pixelRatio"] as const),
      ...(["screenWidth", "screenHeight", "windowWidth", "windowHeight"] as const),
    ],
    urgent,
  ),
  Region: event(["region"], urgent),
  MemoryWarning: event(["level"], urgent),
  /** Duration in the foreground, in ms. */
  OnlineDuration: event(["duration"]),

  // Advertisements; `pos` is the place in the game
  RewardBtn_Show: event(["pos"]),
  RewardBtn_Click: event(["pos"]),
  AD_Video_Load: event(["pos"], { ...urgent, ...latest }),
  AD_Video_LoadFail: event(["pos", "error"], { ...urgent, ...latest }),
  AD_Video_Play: event(["pos"], urgent),
  AD_Video_Skip: event(["pos"], urgent),
  AD_Video_Reward: event(["pos"], urgent),
  AD_Video_Close: event(["pos"], urgent),
  AD_Banner_Load: event(["pos", "count"], { countedBy: "pos" }),
  AD_Banner_LoadSucc: event(["pos"]),
  AD_Banner_LoadFail: event(["pos", "error"]),
  AD_Interstitial_Load: event(["pos", "count"], { countedBy: "pos" }),
  AD_Interstitial_LoadSucc: event(["pos"]),
  AD_Interstitial_LoadFail: event(["pos", "err"]),
  AD_Interstitial_Show: event(["pos"], urgent),
  AD_Interstitial_Close: event(["pos"]),
  AD_Grid_Load: event(["pos", "count"], { countedBy: "pos" }),
  AD_Grid_LoadSucc: event(["pos"]),
  AD_Grid_LoadFail: event(["pos", "error"]),
  AD_Custom_Load: event(["pos", "count"], { countedBy: "pos" }),
  AD_Custom_LoadSucc: event(["pos"]),
  AD_Custom_LoadFail: event(["pos", "error"]),

  // Sharing, and links to our other games
  Share_Call: event(["pos"]),
  Share_Reward: event(["pos"], urgent),
  Extension_Show: event(["name", "appid", "pos"]),
  Extension_Click: event(["name", "appid", "pos", "count"], { countedBy: "appid" }),
  Extension_Success: event(["name", "appid", "pos"], urgent),

  // Gameplay
  LoadRes_Start: event(["id"], urgent),
  LoadRes_Complete: event(["id", "duration"], urgent),
  Level_Start: event(["level"], urgent),
  Level_End: event(["level", "result", "duration", "avgFPS"], urgent),
  Prop_Change: event(["id", "kind", "delta", "sum"]),
  Prop_Obtain: event(["id", "method", "amount", "sum"]),
  Prop_LevelUp: event(["id", "kind", "amount", "sum"]),
  UI_Enter: event(["id", "extra"], latest),
  UI_Click: event(["id"], latest),
};

export type EventName = keyof typeof eventSchemas;
/** Values of an event, in the order of its fields. `count` is left out, because it starts with 1. */
export type Values<E extends EventName> = ValueOf<(typeof eventSchemas)[E]["fields"]>;
type ValueOf<Fields extends readonly string[]> = Fields extends readonly [
  infer First,
  ...infer More extends string[],
]
  ? First extends "count" | undefined
    ? ValueOf<More>
    : [value: string | number, ...ValueOf<More>]
  : [];

export const schemaOf = (event: EventName): EventSchema => eventSchemas[event];
