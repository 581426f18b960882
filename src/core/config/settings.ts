/**
 * What each operator of the game fills in: addresses, accounts, keys. All of it is in one file, `settings.json`; what it
 * leaves out keeps the value below. Nothing is contacted whose address is empty.
 */

interface Setting<T> {
  standard: T;
  wants: string;
  fits(value: unknown): boolean;
}

const text = (standard = ""): Setting<string> => ({
  standard,
  wants: "a text",
  fits: (value) => typeof value === "string",
});

const whole = (standard: number): Setting<number> => ({
  standard,
  wants: "a whole number",
  fits: (value) => Number.isInteger(value) && Number(value) >= 0,
});

/** Servers of ours are reached over HTTPS alone; a stand-in on the developer's own machine may do without. */
const safe = (value: unknown) =>
  typeof value === "string" && /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1)[:/])[^\s]*[^\s/]$/.test(value);
const address: Setting<string> = {
  standard: "",
  wants: "empty, or an address that begins with https:// and doesn't end with a slash",
  fits: (value) => value === "" || safe(value),
};
const line: Setting<string> = {
  standard: "",
  wants: "empty, or an address that begins with wss://",
  fits: (value) =>
    typeof value === "string" && /^$|^(wss:\/\/|ws:\/\/(localhost|127\.0\.0\.1)[:/])\S+$/.test(value),
};
const addresses: Setting<string[]> = {
  standard: [],
  wants: "a list of addresses that begin with https:// and don't end with a slash",
  fits: (value) => Array.isArray(value) && value.every(safe),
};

const schema = {
  /** Where each host gets the game's files from; empty: from beside the game itself. */
  resources: {
    others: address,
    WECHAT: address,
    TT: address,
    QQ: address,
    OPPO: address,
    MI: address,
    VIVO: address,
  },
  /** The game's ids on the hosts. */
  appIds: { others: text(), TT: text(), QQ: text(), OPPO: text(), VIVO: text(), developerServer: text() },
  servers: {
    /** Sign-in, tokens, saves of WeChat players, reports. */
    developer: address,
    /** Exchanges a login code for an open id. */
    loginCode: address,
    /** Saves of all other players. */
    lightGame: address,
    /** The function service: remote configuration, open ids, archives. */
    functions: address,
    /** Any of them may be asked for the time; without one the device's own clock is used. */
    clocks: addresses,
    clocksOnQQ: addresses,
    configOnQQ: address,
    /** What the operators decide from day to day: switches, shares in place of videos, other games. */
    operations: address,
    logStore: address,
    logStoreOverseas: address,
    /** Folder of the files that say which logs are wanted. */
    logFilter: address,
    attribution: address,
    ranking: address,
    redPackets: address,
    /** Their page on the host, as the host names it. */
    redPacketsPage: text(),
    /** Begins with wss://. */
    matches: line,
    /** A page that tells more of the activity, for our own app. */
    activityPage: address,
  },
  /** How the log store calls the headers that it wants; its manual says so. */
  logStore: {
    versionHeader: text("X-Log-Version"),
    version: text("1"),
    /** Bytes of the lines, before they are deflated. */
    sizeHeader: text("X-Log-Size"),
    packedHeader: text("X-Log-Packed"),
  },
  keys: {
    /** Private key (PEM, written in Base64) that the time of the clocks is read with. */
    clock: text(),
    attributionAccount: text(),
    attributionToken: text(),
    matchGame: text(),
    matchSecret: text(),
    /** Saves are enciphered with it: whoever changes it loses them. */
    save: text("no-boat-today"),
    /** Stand before the days and the score in the text that signs a result. */
    rankingDays: text("day"),
    rankingScore: text("score"),
  },
  offers: {
    /** How often a day each offer for a video pays where there are no videos. */
    freeADay: whole(5),
  },
  /** Units of the ad services; without one there is no such ad. */
  ads: {
    WECHAT_video: text(),
    WECHAT_banner: text(),
    WECHAT_grid: text(),
    WECHAT_grids: text(),
    TT_video: text(),
    TT_banner: text(),
    TT_interstitial: text(),
    MI_video: text(),
    ANDROID_video: text(),
    IOS_video: text(),
  },
};

type Values<Section> = { [Name in keyof Section]: Section[Name] extends Setting<infer T> ? T : never };
export type Settings = { [Name in keyof typeof schema]: Values<(typeof schema)[Name]> };

/** What holds now. */
export const settings = readSettings({});

/** Puts what was read from the file in force. */
export function useSettings(given: unknown) {
  Object.assign(settings, readSettings(given));
}

/** Complete and checked. Throws a sentence that names the setting which is wrong, but never says its value. */
function readSettings(given: unknown): Settings {
  const sections = named(given, "", schema);
  const read = Object.entries(schema).map(([name, section]: [string, Record<string, Setting<unknown>>]) => {
    const values = named(sections[name] ?? {}, `${name}.`, section);
    const checked = Object.entries(section).map(([key, { standard, wants, fits }]) => {
      const value = values[key] ?? standard;
      if (!fits(value)) throw new Error(`settings.json: ${name}.${key} must be ${wants}`);
      return [key, value];
    });
    return [name, Object.fromEntries(checked)];
  });
  return Object.fromEntries(read);
}

/** The members of a section; each must be one that we know, or somebody would wonder why it does nothing. */
function named(given: unknown, section: string, known: object): Record<string, unknown> {
  if (given === null || typeof given !== "object" || Array.isArray(given))
    throw new Error(`settings.json: ${section ? section.slice(0, -1) : "it all"} must stand in { }`);
  for (const name of Object.keys(given))
    if (!Object.keys(known).includes(name))
      throw new Error(
        `settings.json: there is no setting ${section}${name}, only ${Object.keys(known).join(", ")}`,
      );
  return given as Record<string, unknown>;
}
