/** Configuration values that are the same on every host. */
export const commonConfig = {
  /** The game runs ten times as fast. */
  speedMode: false,
  /** For tests: runs begin without the opening choices, and every area can be chosen. */
  skipChoose: false,
  /** Not used at present. */
  useRecord: false,
  /** Multiplayer: two players in one run. */
  useMatches: false,
  /** Not used at present. */
  NewVer: true,
  /** Not used at present. */
  ingameBtnHide: false,
  /** The game's clock may be set back. */
  allowTimeBackward: false,
  /** New players see the guides. */
  GuidanceSW: true,
  /** Whether the tablet layout is used; set by the start, which measures the screen. */
  isIpad: false,

  logLevel: 0,
  /** Tags of the log lines to show, separated by "|"; empty for all. */
  debugModule: "",

  /** Name of the game in project ids and log stores. */
  ProjectCode: "noboat",
  DataProjectName: "NoBoatToday",

  /** Keys of the remote configuration. */
  MpCheckChannelKey: "MpCheckChannel",
  GameAuditSwitchKey: "GameAuditSwitch",
  vivoLineKey: "vivoLine",
  GameAuditKey: "GameAudit",
  VersionKey: "Version",

  LogModuleSW: true,
  LogModule_CollectConsoleContext: true,
  /** Lines that the log module collects from the console are still written to it. */
  LogModule_ConsolePassThrough: true,
  LogModule_LogHubVersion: 1,
  LogModule_ReportCompress: false,
  LogModule_Test: false,

  SyncArchiveModule_HubVersion: 1,
  SyncArchiveModule_Test: false,

  DataHub_Version: 1,
  /** Interval between uploads of analytics events, in ms. */
  DataHub_FlushInterval: 30 * 1000,
  /** Interval between reports of the online time, in ms. */
  DataHub_OnlineInterval: 60 * 1000,
  /** Maximum size of an upload. */
  DataHub_BatchBytes: 10 * 1024,
};
