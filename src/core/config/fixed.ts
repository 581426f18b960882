/** What is the same on every host. */
export const fixed = {
  /** Everything ten times as fast. */
  speedMode: false,
  /** A test run begins without its choices, and every area can be chosen. */
  skipChoose: false,
  useRecord: false,
  /** Two players in one run. */
  useMatches: false,
  NewVer: true,
  ingameBtnHide: false,
  /** The game's clock may be set back. */
  allowTimeBackward: false,
  /** New players are guided. */
  GuidanceSW: true,
  /** A tablet's layout; the start measures the screen. */
  isIpad: false,

  logLevel: 0,
  /** Tags of the log lines that are wanted, with "|" between them; empty for all. */
  debugModule: "",

  /** Names the game in project ids and log stores. */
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
  /** What the log module takes from the console is still written there. */
  LogModule_ConsolePassThrough: true,
  LogModule_LogHubVersion: 1,
  LogModule_ReportCompress: false,
  LogModule_Test: false,

  SyncArchiveModule_HubVersion: 1,
  SyncArchiveModule_Test: false,

  DataHub_Version: 1,
  /** ms. */
  DataHub_FlushInterval: 30 * 1000,
  DataHub_OnlineInterval: 60 * 1000,
  DataHub_BatchBytes: 10 * 1024,
};
