/** All that is reported of a player's game: one line each, with the names of what it tells. */

interface Row<Fields extends readonly string[] = readonly string[]> {
  fields: Fields;
  /** Sent within a second: the player may be gone soon. */
  isUrgent?: boolean;
  /** Only the last one counts. */
  isLatest?: boolean;
  /** The same again only counts up, as long as nothing else was reported: by what it is the same. */
  countedBy?: Fields[number];
  /** Letters that are kept of each, where texts may be of any length. */
  longest?: number[];
}

const row = <const Fields extends readonly string[]>(
  fields: Fields,
  more: Omit<Row<Fields>, "fields"> = {},
) => ({ fields, ...more }) as Row<Fields>;
const [urgent, latest] = [{ isUrgent: true }, { isLatest: true }];

export const eventSchemas = {
  CustomEvent: row(["name", "value"], { longest: [50, 1024] }),
  UserAttr: row(["attributes"], { ...latest, longest: [51_200] }),

  // Where players come from, and what they play on
  Invite: row(["sceneID", "channelID", "referrer", "inviter", "invitePos"], urgent),
  Login: row(["sceneID", "channelID", "referrer", "inviter", "extra"], urgent),
  DeviceInfo: row(
    [
      ...(["platform", "system", "version", "sdkVersion", "benchmarkLevel"] as const),
      ...(["brand", "model", "pixelRatio"] as const),
      ...(["screenWidth", "screenHeight", "windowWidth", "windowHeight"] as const),
    ],
    urgent,
  ),
  Region: row(["region"], urgent),
  MemoryWarning: row(["level"], urgent),
  /** ms in the foreground. */
  OnlineDuration: row(["duration"]),

  // Advertisements: `pos` is where
  RewardBtn_Show: row(["pos"]),
  RewardBtn_Click: row(["pos"]),
  AD_Video_Load: row(["pos"], { ...urgent, ...latest }),
  AD_Video_LoadFail: row(["pos", "error"], { ...urgent, ...latest }),
  AD_Video_Play: row(["pos"], urgent),
  AD_Video_Skip: row(["pos"], urgent),
  AD_Video_Reward: row(["pos"], urgent),
  AD_Video_Close: row(["pos"], urgent),
  AD_Banner_Load: row(["pos", "count"], { countedBy: "pos" }),
  AD_Banner_LoadSucc: row(["pos"]),
  AD_Banner_LoadFail: row(["pos", "error"]),
  AD_Interstitial_Load: row(["pos", "count"], { countedBy: "pos" }),
  AD_Interstitial_LoadSucc: row(["pos"]),
  AD_Interstitial_LoadFail: row(["pos", "err"]),
  AD_Interstitial_Show: row(["pos"], urgent),
  AD_Interstitial_Close: row(["pos"]),
  AD_Grid_Load: row(["pos", "count"], { countedBy: "pos" }),
  AD_Grid_LoadSucc: row(["pos"]),
  AD_Grid_LoadFail: row(["pos", "error"]),
  AD_Custom_Load: row(["pos", "count"], { countedBy: "pos" }),
  AD_Custom_LoadSucc: row(["pos"]),
  AD_Custom_LoadFail: row(["pos", "error"]),

  // Friends, and other games of ours
  Share_Call: row(["pos"]),
  Share_Reward: row(["pos"], urgent),
  Extension_Show: row(["name", "appid", "pos"]),
  Extension_Click: row(["name", "appid", "pos", "count"], { countedBy: "appid" }),
  Extension_Success: row(["name", "appid", "pos"], urgent),

  // The game itself
  LoadRes_Start: row(["id"], urgent),
  LoadRes_Complete: row(["id", "duration"], urgent),
  Level_Start: row(["level"], urgent),
  Level_End: row(["level", "result", "duration", "avgFPS"], urgent),
  Prop_Change: row(["id", "kind", "delta", "sum"]),
  Prop_Obtain: row(["id", "method", "amount", "sum"]),
  Prop_LevelUp: row(["id", "kind", "amount", "sum"]),
  UI_Enter: row(["id", "extra"], latest),
  UI_Click: row(["id"], latest),
};

export type EventName = keyof typeof eventSchemas;
/** In the order of the fields; what is counted begins with 1 by itself. */
export type Values<E extends EventName> = ValueOf<(typeof eventSchemas)[E]["fields"]>;
type ValueOf<Fields extends readonly string[]> = Fields extends readonly [
  infer First,
  ...infer More extends string[],
]
  ? First extends "count" | undefined
    ? ValueOf<More>
    : [value: string | number, ...ValueOf<More>]
  : [];

export const schemaOf = (event: EventName): Row => eventSchemas[event];
