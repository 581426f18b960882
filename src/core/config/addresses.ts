/** Server addresses and project ids, which depend on the host. */
import { commonConfig } from "./commonConfig";
import type { HostFlags } from "./hostFlags";
import type { HostName } from "./PlatformType";
import type { Settings } from "./settings";

export function addresses(flags: HostFlags, { servers }: Settings) {
  const LogStoreProject = logStoreProject(flags);
  const logServer = flags.ProjectOverseas ? servers.logStoreOverseas : servers.logStore;
  const logStore = (version: number) => joinAddress(logServer, `/${LogStoreProject}-v${version}/track`);
  const functionAddress = (name: string) => joinAddress(servers.functions, `/2016-08-15/proxy/${name}/`);
  return {
    ProjectID: projectId(flags),
    LogStoreProject,
    httpServerPath: servers.developer,
    DataHub_ServerPath: logStore(commonConfig.DataHub_Version),
    LogModule_ServerPath: logStore(commonConfig.LogModule_LogHubVersion),
    LogModule_AutoReport: logServer !== "",
    LogModule_LogHUbConfigPath: joinAddress(servers.logFilter, "/"),
    LogModule_LoadLogHubConfig: servers.logFilter !== "",
    SyncArchiveModule_UploadServerPath: logStore(commonConfig.SyncArchiveModule_HubVersion),
    SyncArchiveModule_DownloadServerPath: functionAddress("KAZ_UserArchive.LATEST/GetUserArchive"),
    SyncArchiveModule_DeleteServerPath: functionAddress("KAZ_UserArchive.LATEST/DelUserArchive"),
    WX_GetOpenIDPath: functionAddress("KAZ_OpenID.LATEST/WX_GetOpenID"),
  };
}

/** Adds a path to a server's address. "" when no server is configured, so that nobody requests a path alone. */
export const joinAddress = (server: string, path: string) => server && server + path;

/** Project id such as "tt_noboat". WeChat has the prefix "wechat", and testers' web pages share "wx". */
function projectId({ Platform, IsInWebTest }: HostFlags) {
  const host = IsInWebTest ? "wx" : Platform === "KUAISHOU" ? "ks" : Platform;
  return `${host}_${commonConfig.ProjectCode}`.toLowerCase();
}

/** Project name in the log store, such as "kaz-qq-noboat". Editions of publishers have projects of their own. */
function logStoreProject({ Platform, IsInWebTest, ProjectSubCode }: HostFlags) {
  const shortNames: Partial<Record<HostName, string>> = {
    WECHAT: IsInWebTest ? "test" : "wx",
    KUAISHOU: "ks",
  };
  const host = shortNames[Platform] ?? Platform.toLowerCase();
  return ["kaz", host, commonConfig.ProjectCode, ProjectSubCode].filter(Boolean).join("-");
}
