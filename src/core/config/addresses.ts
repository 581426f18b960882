/** By which names and addresses the services know the game on this host. */
import { fixed } from "./fixed";
import type { HostFlags } from "./hostFlags";
import type { HostName } from "./PlatformType";
import type { Settings } from "./settings";

export function addresses(flags: HostFlags, { servers }: Settings) {
  const LogStoreProject = logStoreProject(flags);
  const store = flags.ProjectOverseas ? servers.logStoreOverseas : servers.logStore;
  const logStore = (version: number) => at(store, `/${LogStoreProject}-v${version}/track`);
  const service = (name: string) => at(servers.functions, `/2016-08-15/proxy/${name}/`);
  return {
    ProjectID: projectId(flags),
    LogStoreProject,
    httpServerPath: servers.developer,
    DataHub_ServerPath: logStore(fixed.DataHub_Version),
    LogModule_ServerPath: logStore(fixed.LogModule_LogHubVersion),
    LogModule_AutoReport: store !== "",
    LogModule_LogHUbConfigPath: at(servers.logFilter, "/"),
    LogModule_LoadLogHubConfig: servers.logFilter !== "",
    SyncArchiveModule_UploadServerPath: logStore(fixed.SyncArchiveModule_HubVersion),
    SyncArchiveModule_DownloadServerPath: service("KAZ_UserArchive.LATEST/GetUserArchive"),
    SyncArchiveModule_DeleteServerPath: service("KAZ_UserArchive.LATEST/DelUserArchive"),
    WX_GetOpenIDPath: service("KAZ_OpenID.LATEST/WX_GetOpenID"),
  };
}

/** Without a server there is no address either, so nobody asks for half of one. */
export const at = (server: string, path: string) => server && server + path;

/** "tt_noboat"; WeChat's own id bears its whole name, and testers share one. */
function projectId({ Platform, IsInWebTest }: HostFlags) {
  const host = IsInWebTest ? "wx" : Platform === "KUAISHOU" ? "ks" : Platform;
  return `${host}_${fixed.ProjectCode}`.toLowerCase();
}

/** "kaz-qq-noboat"; editions of publishers have stores of their own. */
function logStoreProject({ Platform, IsInWebTest, ProjectSubCode }: HostFlags) {
  const short: Partial<Record<HostName, string>> = { WECHAT: IsInWebTest ? "test" : "wx", KUAISHOU: "ks" };
  const host = short[Platform] ?? Platform.toLowerCase();
  return ["kaz", host, fixed.ProjectCode, ProjectSubCode].filter(Boolean).join("-");
}
