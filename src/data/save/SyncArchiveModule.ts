/** Uploads copies of saves to the log store, by the player's id. Currently only its own test uses it. */
import { hostCan } from "../../core/config/hostAbilities";
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { Md5 } from "../../core/crypto/Md5";
import { GameLog } from "../../core/log/GameLog";
import { ModuleBase } from "../../core/modules/ModuleBase";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { byteLength, createLogBody, createLogHeaders } from "../../core/net/logStore";
import { engine } from "../../engine/Engine";

type Callback = ((data: unknown) => void) | null;

export class SyncArchiveModule extends ModuleBase {
  static Instance: SyncArchiveModule | null = null;
  /** Version of the archive format. */
  static readonly Version = "1";

  override ModuleName = "同步存档模块";
  enabled = false;
  userID = "";
  /** Digest of the save that was last sent, so that an unchanged one isn't sent again. */
  lastSyncArchiveMD5 = "";

  override Init() {
    SyncArchiveModule.Instance = this;
    this.InitOver();
    this.enabled = hostCan("archive saves");
    if (!this.enabled) GameLog.Warn("这个平台不同步存档", MyGameConfig.Platform);
    if (MyGameConfig.SyncArchiveModule_Test) engine.clock.once(2000, this, this.Test);
  }

  SetUserID(id: string | number) {
    this.userID = String(id);
  }

  UploadArchive(archive: object, onSuccess: Callback = null, onFailure: Callback = null) {
    if (!this.isReady(onFailure)) return;
    const text = JSON.stringify(archive);
    const digest = Md5.Hex(text);
    if (digest === this.lastSyncArchiveMD5) return;
    const log = { U: this.userID, D: text, V: MyGameConfig.v, T: String(engine.device.now()) };
    const body = createLogBody("Archive", this.userID, [log], { V: SyncArchiveModule.Version });
    const path = MyGameConfig.SyncArchiveModule_UploadServerPath;
    if (MyGameConfig.isTestLog) GameLog.Log("上传存档", path, log);
    const onReply = (reply: string) => {
      this.lastSyncArchiveMD5 = digest;
      GameLog.Log("上传存档成功!");
      onSuccess?.(reply);
    };
    post(path, body, createLogHeaders(body), onReply, reportFailure("上传存档出错！", onFailure));
  }

  DownloadArchive(onSuccess: Callback = null, onFailure: Callback = null) {
    if (!this.isReady(onFailure)) return;
    const onReply = (data: unknown) => {
      if (MyGameConfig.isTestLog) GameLog.Log("下载存档成功!", data);
      onSuccess?.(data);
    };
    const path = MyGameConfig.SyncArchiveModule_DownloadServerPath;
    this.request(path, onReply, reportFailure("下载存档出错！", onFailure));
  }

  DeleteArchive(onSuccess: Callback = null, onFailure: Callback = null) {
    if (!this.isReady(onFailure)) return;
    const path = MyGameConfig.SyncArchiveModule_DeleteServerPath;
    GameLog.Log("删除存档", path);
    const onError = (error: unknown) => {
      GameLog.Erro("删除存档出错!", error);
      onFailure?.(error);
    };
    this.request(path, (data) => onSuccess?.(data), onError);
  }

  getStrByteLen(text: string) {
    return byteLength(text);
  }

  /** Uploads the player's save and downloads it again. */
  Test() {
    this.SetUserID("Test1");
    const onDownload = (list: unknown) => {
      if (Array.isArray(list) && list.length) GameLog.Log("读取存档成功!", list);
    };
    this.UploadArchive(ModuleCenter.DataModule.GetUser().GetData());
    this.DownloadArchive(onDownload);
  }

  /** Whether requests are possible. If not, logs the reason and passes it to the callback. */
  private isReady(onFailure: Callback) {
    if (this.enabled && this.userID) return true;
    const reason = this.enabled ? "还不知道玩家是谁，不同步存档" : "这个平台不同步存档";
    GameLog.Warn(reason);
    onFailure?.(reason);
    return false;
  }

  /** Sends a request about the player's archive. */
  private request(path: string, onSuccess: (data: unknown) => void, onFailure: (reason: unknown) => void) {
    const body = JSON.stringify({ P: MyGameConfig.ProjectID, U: this.userID, V: MyGameConfig.v });
    const onReply = (reply: string) => {
      const { status, data } = JSON.parse(reply);
      (status ? onSuccess : onFailure)(data);
    };
    post(path, body, {}, onReply, onFailure);
  }
}

/** Creates a callback that logs a failure, also remotely, and passes it on. */
const reportFailure = (title: string, then: Callback) => (reason: unknown) => {
  const text = reason instanceof Error ? reason.message : JSON.stringify(reason);
  GameLog.Erro(title, reason);
  ModuleCenter.LogModule.Error(text, title, true);
  then?.(reason);
};

/** Sends a POST request. Passes on the reply as a text, or the reason for the failure. */
function post(
  url: string,
  body: string,
  extraHeaders: Record<string, string>,
  onReply: (reply: string) => void,
  onError: (reason: unknown) => void,
) {
  const send = async () => {
    if (!url) throw new Error("没有配置存档服务器");
    const headers = { "Content-Type": "application/json", ...extraHeaders };
    const { status, text } = await engine.requests.send({ url, method: "POST", headers, body });
    if (status >= 400) throw new Error(`存档服务器回复${status}`);
    return text;
  };
  send()
    .then(onReply)
    .catch(onError)
    .catch((error) => engine.clock.onError(error));
}
