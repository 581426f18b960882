/**
 * Settings of the game's operator: server addresses, accounts, keys. They are read from the file `settings.json`; a
 * setting that is missing there has the default value below. A service whose address is empty is never contacted.
 */

interface Setting<T> {
  defaultValue: T;
  /** Completes the error message "… must be". */
  requirement: string;
  isValid(value: unknown): boolean;
}

const textSetting = (defaultValue = ""): Setting<string> => ({
  defaultValue,
  requirement: "a text",
  isValid: (value) => typeof value === "string",
});

const wholeNumberSetting = (defaultValue: number): Setting<number> => ({
  defaultValue,
  requirement: "a whole number",
  isValid: (value) => Number.isInteger(value) && Number(value) >= 0,
});

/** Servers must use HTTPS; only a test server on the developer's own machine may use HTTP. */
const isSafeAddress = (value: unknown) =>
  typeof value === "string" && /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1)[:/])[^\s]*[^\s/]$/.test(value);
const addressSetting: Setting<string> = {
  defaultValue: "",
  requirement: "empty, or an address that begins with https:// and doesn't end with a slash",
  isValid: (value) => value === "" || isSafeAddress(value),
};
const webSocketSetting: Setting<string> = {
  defaultValue: "",
  requirement: "empty, or an address that begins with wss://",
  isValid: (value) =>
    typeof value === "string" && /^$|^(wss:\/\/|ws:\/\/(localhost|127\.0\.0\.1)[:/])\S+$/.test(value),
};
const addressListSetting: Setting<string[]> = {
  defaultValue: [],
  requirement: "a list of addresses that begin with https:// and don't end with a slash",
  isValid: (value) => Array.isArray(value) && value.every(isSafeAddress),
};

const schema = {
  /** Address from which each host loads the game's files; empty to load them from beside the game. */
  resources: {
    others: addressSetting,
    WECHAT: addressSetting,
    TT: addressSetting,
    QQ: addressSetting,
    OPPO: addressSetting,
    MI: addressSetting,
    VIVO: addressSetting,
  },
  /** Ids of the game on the hosts. */
  appIds: {
    others: textSetting(),
    TT: textSetting(),
    QQ: textSetting(),
    OPPO: textSetting(),
    VIVO: textSetting(),
    developerServer: textSetting(),
  },
  servers: {
    /** Login, tokens, saves of WeChat players, reports. */
    developer: addressSetting,
    /** Exchanges a login code for an open id. */
    loginCode: addressSetting,
    /** Saves of players on all other hosts. */
    lightGame: addressSetting,
    /** Cloud functions: remote configuration, open ids, copies of saves. */
    functions: addressSetting,
    /** Time servers, one of which is chosen at random. Without any, the device's clock is used. */
    clocks: addressListSetting,
    clocksOnQQ: addressListSetting,
    configOnQQ: addressSetting,
    /** Service for daily decisions of the operators: switches, sharing in place of videos, links to other games. */
    operations: addressSetting,
    logStore: addressSetting,
    logStoreOverseas: addressSetting,
    /** Folder of the files that select which log lines are uploaded. */
    logFilter: addressSetting,
    attribution: addressSetting,
    ranking: addressSetting,
    redPackets: addressSetting,
    /** Page of the red packets on the host, in the host's notation. */
    redPacketsPage: textSetting(),
    /** WebSocket address of the match server. */
    matches: webSocketSetting,
    /** Web page about the current activity, for our own app. */
    activityPage: addressSetting,
  },
  /** Header names that the log store requires; see its manual. */
  logStore: {
    versionHeader: textSetting("X-Log-Version"),
    version: textSetting("1"),
    /** Header for the size of the lines in bytes, before compression. */
    sizeHeader: textSetting("X-Log-Size"),
    packedHeader: textSetting("X-Log-Packed"),
  },
  keys: {
    /** Private RSA key (PEM, encoded in Base64) that decrypts the replies of the time servers. */
    clock: textSetting(),
    attributionAccount: textSetting(),
    attributionToken: textSetting(),
    matchGame: textSetting(),
    matchSecret: textSetting(),
    /** Saves are encrypted with this key. When it is changed, existing saves can't be read any more. */
    save: textSetting("no-boat-today"),
    /** Prefixes of the days and of the score in the text from which a result's signature is computed. */
    rankingDays: textSetting("day"),
    rankingScore: textSetting("score"),
  },
  offers: {
    /** How often per day each video offer can be used on hosts without videos. */
    freeADay: wholeNumberSetting(5),
  },
  /** Ad unit ids; an ad without an id isn't shown. */
  ads: {
    WECHAT_video: textSetting(),
    WECHAT_banner: textSetting(),
    WECHAT_grid: textSetting(),
    WECHAT_grids: textSetting(),
    TT_video: textSetting(),
    TT_banner: textSetting(),
    TT_interstitial: textSetting(),
    MI_video: textSetting(),
    ANDROID_video: textSetting(),
    IOS_video: textSetting(),
  },
};

type Values<Section> = { [Name in keyof Section]: Section[Name] extends Setting<infer T> ? T : never };
export type Settings = { [Name in keyof typeof schema]: Values<(typeof schema)[Name]> };

/** The current settings. */
export const settings = readSettings({});

/** Applies the content of settings.json. */
export function useSettings(given: unknown) {
  Object.assign(settings, readSettings(given));
}

/**
 * Checks the settings and adds the default values. The error of an invalid setting names the setting, but never its
 * value, which may be secret.
 */
function readSettings(given: unknown): Settings {
  const sections = checkNames(given, "", schema);
  const read = Object.entries(schema).map(([name, section]: [string, Record<string, Setting<unknown>>]) => {
    const values = checkNames(sections[name] ?? {}, `${name}.`, section);
    const checked = Object.entries(section).map(([key, { defaultValue, requirement, isValid }]) => {
      const value = values[key] ?? defaultValue;
      if (!isValid(value)) throw new Error(`settings.json: ${name}.${key} must be ${requirement}`);
      return [key, value];
    });
    return [name, Object.fromEntries(checked)];
  });
  return Object.fromEntries(read);
}

/** Checks that a section is an object without unknown settings, since a misspelt one would silently do nothing. */
function checkNames(given: unknown, section: string, known: object): Record<string, unknown> {
  if (given === null || typeof given !== "object" || Array.isArray(given))
    throw new Error(`settings.json: ${section ? section.slice(0, -1) : "it all"} must stand in { }`);
  for (const name of Object.keys(given))
    if (!Object.keys(known).includes(name))
      throw new Error(
        `settings.json: there is no setting ${section}${name}, only ${Object.keys(known).join(", ")}`,
      );
  return given as Record<string, unknown>;
}
