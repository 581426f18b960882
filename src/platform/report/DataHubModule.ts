/**
 * Analytics: reports player events to the log store. Events are queued in the device's storage and sent in batches, every
 * half minute, or within a second when one is urgent. A batch that fails is sent again with the next one.
 */
import { hostCan } from "../../core/config/hostAbilities";
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { GameLog } from "../../core/log/GameLog";
import { ModuleBase } from "../../core/modules/ModuleBase";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { byteLength, sendLines } from "../../core/net/logStore";
import { engine } from "../../engine/Engine";
import { hostObject } from "../hostObject";
import type { SystemInfo } from "../SystemInfo";
import { type EventName, schemaOf, type Values } from "./eventSchemas";

/** Version of the event format. */
const FORMAT_VERSION = "1";
/** Maximum length of the queue. When a player is offline for long, the oldest events are dropped. */
const MAX_QUEUED_EVENTS = 500;
/** ms until the player's id is requested again after a failure. */
const RETRY_DELAY_MS = 3000;
/** Memory warning level that is reported when the host gives none. */
const DEFAULT_MEMORY_WARNING_LEVEL = 15;

interface Entry {
  /** Name of the event. */
  _e: EventName;
  /** Version of the game. */
  _v: string;
  _sdk: string;
  /** How often the game was started before this session. */
  _lc: number;

  /** Time of the event in ms, and its serial number in this session. */
  _ts: number;
  _sn: number;
  /** The event's values, by field. */
  _d: Record<string, string | number>;
}

/** State that is kept in the device's storage. */
class DataHubStore {
  openID = "";
  launches = 0;
  logQueue: Entry[] = [];
  /** Whether the player's origin and his device were reported already. */
  hasRegister = false;
  hasSystemInfo = false;
}

export class DataHubModule extends ModuleBase {
  /** Until `Init` an instance that reports nothing, so that callers need no check. */
  static Instance = new DataHubModule();
  override ModuleName = "数据上报模块";
  enabled = false;
  isGameShow = true;
  datahub = new DataHubStore();
  /** Region that was reported in this session; "" for none. */
  private region = "";
  private readonly loadResStartTS = new Map<string, number>();
  private serial = 0;
  private isUrgent = false;
  /** Time of the last batch on the engine's clock, which never runs backwards. */
  private lastFlush = 0;
  /** Time until which the online duration has been reported. */
  private reportedUntil = 0;
  /** Number of events at the head of the queue that are being sent now. */
  private sendingCount = 0;

  override Init() {
    DataHubModule.Instance = this;
    this.InitOver();
    const { EnableDataReport, DataHub_ServerPath, IsInWebTest } = MyGameConfig;
    this.enabled = EnableDataReport && DataHub_ServerPath !== "" && !IsInWebTest && hostCan("report events");
    if (!this.enabled)
      return GameLog.Log(hostCan("report events") ? "数据上报没有打开" : "数据上报：平台暂未实现");
    this.load();
    this.reportedUntil = this.now;
    engine.clock.repeat(1000, this, this.Update);
  }

  /** Sets the player's id. No event is sent before that. */
  InitUserInfo(openId: string) {
    if (!this.enabled) return;
    this.datahub.openID = openId;
    this.save();
  }

  /**
   * Determines the open id without the developer's server: the host gives a code, and the cloud function service
   * exchanges it.
   */
  WX_InitUserInfo(
    appid: string,
    attempts = 3,
    onSuccess: ((openId: string) => void) | null = null,
    onFail: (() => void) | null = null,
  ) {
    if (!this.enabled) return;
    if (this.datahub.openID) return onSuccess?.(this.datahub.openID);
    if (attempts <= 0) return onFail?.();
    const fail = (reason: unknown) => {
      GameLog.Log("还不知道是谁在玩", reason);
      engine.clock.once(RETRY_DELAY_MS, {}, () =>
        this.WX_InitUserInfo(appid, attempts - 1, onSuccess, onFail),
      );
    };
    const onReply = ({ status, data }: { status?: number; data?: string }) => {
      if (!status || !data) return fail(status);
      this.InitUserInfo(data);
      onSuccess?.(data);
    };
    const exchange = (code = "") =>
      ModuleCenter.NetModule.Request({ appid, code }, MyGameConfig.WX_GetOpenIDPath, this, onReply, fail);
    hostObject()?.login?.({ fail, success: (answer) => exchange(answer?.code) });
  }

  /** Queues an event; its values are given in the order of the fields in eventSchemas.ts. */
  Report<E extends EventName>(event: E, ...values: Values<E>) {
    if (!this.enabled) return;
    const { fields, isUrgent, isLatest, countedBy, maxLengths } = schemaOf(event);
    const allValues: readonly (string | number)[] = countedBy ? [...values, 1] : values;
    const truncate = (value: string | number, maxLength?: number) =>
      maxLength === undefined ? value : String(value).slice(0, maxLength);
    const data = Object.fromEntries(fields.map((name, i) => [name, truncate(allValues[i], maxLengths?.[i])]));
    const { logQueue } = this.datahub;
    const last = this.sendingCount ? undefined : logQueue.at(-1);
    const isRepeated = last?._e === event && countedBy && last._d[countedBy] === data[countedBy];
    if (isRepeated) last._d.count = Number(last._d.count) + 1;
    else {
      if (isLatest) this.removeQueued((entry) => entry._e === event);
      logQueue.push({
        _e: event,
        _v: MyGameConfig.v,
        _sdk: FORMAT_VERSION,
        _lc: this.datahub.launches,
        _ts: this.now,
        _sn: ++this.serial,
        _d: data,
      });
      if (logQueue.length > MAX_QUEUED_EVENTS) this.removeQueued((_, i) => i === this.sendingCount);
    }
    if (isUrgent) this.isUrgent = true;
    this.save();
  }

  /** Reports the login; the first one on this device also as an invitation, which tells where the player came from. */
  Report_Login(scene: string, channel: string, referrer: string, inviter: string) {
    if (!this.datahub.hasRegister) this.Report("Invite", scene, channel, referrer, inviter, "");
    this.datahub.hasRegister = true;
    this.Report("Login", scene, channel, referrer, inviter, "");
  }
  IsNeedReport_SystemInfo() {
    return this.enabled && !this.datahub.hasSystemInfo;
  }
  Report_SystemInfo(info: SystemInfo) {
    if (!this.IsNeedReport_SystemInfo()) return;
    this.datahub.hasSystemInfo = true;
    // iPhones don't report a benchmark: the oldest count as slow, all others as fast.
    const speed = info.platform === "ios" ? (/iPhone [45]/.test(info.model) ? 0 : 20) : info.benchmarkLevel;
    this.Report(
      "DeviceInfo",
      ...([info.platform, info.system, info.version, info.SDKVersion, speed] as const),
      ...([info.brand, info.model, info.pixelRatio] as const),
      ...([info.screenWidth, info.screenHeight, info.windowWidth, info.windowHeight] as const),
    );
  }

  IsNeedReport_Region() {
    return this.enabled && this.region === "";
  }
  Report_Region(region: string, district = "") {
    this.region = district ? `${region}|${district}` : region;
    this.Report("Region", this.region);
  }
  OnMemoryWarning(warning?: { level?: number }) {
    this.Report("MemoryWarning", warning?.level || DEFAULT_MEMORY_WARNING_LEVEL);
  }

  Report_LoadRes_Start(id: string) {
    this.loadResStartTS.set(id, this.now);
    this.Report("LoadRes_Start", id);
  }
  Report_LoadRes_Complete(id: string) {
    this.Report("LoadRes_Complete", id, this.now - (this.loadResStartTS.get(id) ?? this.now));
  }

  OnShow() {
    this.isGameShow = true;
    this.reportedUntil = this.now;
  }
  /** Sends everything at once, since a hidden game may never come back. */
  OnHide() {
    if (!this.enabled) return;
    this.Report_OnlineDuration(true);
    this.isGameShow = false;
    this.isUrgent = true;
    this.Update();
  }

  private Report_OnlineDuration(force: boolean) {
    const { DataHub_OnlineInterval: maxDuration } = MyGameConfig;
    const passed = this.now - this.reportedUntil;
    if (!this.isGameShow || (!force && passed <= maxDuration)) return;
    this.reportedUntil = this.now;
    const duration = Math.min(maxDuration, Math.max(0, passed));
    const last = this.sendingCount ? undefined : this.datahub.logQueue.at(-1);
    if (last?._e === "OnlineDuration") {
      last._d.duration = Number(last._d.duration) + duration;
      this.save();
    } else this.Report("OnlineDuration", duration);
  }

  /** Runs every second: sends the queue when it is due. */
  Update() {
    this.Report_OnlineDuration(false);
    const { openID, logQueue } = this.datahub;
    if (this.sendingCount || !openID) return;
    if (!logQueue.length) this.lastFlush = engine.clock.real;
    else if (this.isUrgent || engine.clock.real - this.lastFlush > MyGameConfig.DataHub_FlushInterval)
      void this.flush();
  }

  private async flush() {
    this.lastFlush = engine.clock.real;
    this.isUrgent = false;
    const { openID, logQueue } = this.datahub;
    const lines: Record<string, string>[] = [];
    let bytesLeft = MyGameConfig.DataHub_BatchBytes;
    while (bytesLeft > 0 && lines.length < logQueue.length) {
      const { _d, ...entry } = logQueue[lines.length];
      const texts = Object.entries({ ...entry, _u: openID, _d: JSON.stringify(_d) });
      lines.push(Object.fromEntries(texts.map(([name, value]) => [name, String(value)])));
      bytesLeft -= byteLength(JSON.stringify(lines.at(-1)));
    }
    this.sendingCount = lines.length;
    try {
      const path = MyGameConfig.DataHub_ServerPath;
      const reply = await sendLines(path, MyGameConfig.DataProjectName, openID, lines, { v: FORMAT_VERSION });
      if (reply) throw new Error("日志库没有收下");
      logQueue.splice(0, this.sendingCount);
      this.isUrgent ||= bytesLeft <= 0; // the batch was full, so the next one follows at once
      this.save();
    } catch (error) {
      GameLog.Log("数据上报失败!", (error as Error).message);
    }
    this.sendingCount = 0;
  }

  private removeQueued(shouldRemove: (entry: Entry, i: number) => boolean) {
    const { logQueue } = this.datahub;
    for (let i = logQueue.length - 1; i >= 0; i--) {
      if (!shouldRemove(logQueue[i], i)) continue;
      logQueue.splice(i, 1);
      if (i < this.sendingCount) this.sendingCount--;
    }
  }

  private get now() {
    return engine.device.now();
  }
  private readonly key = `DataHub_${MyGameConfig.v_releaseMark}`;
  private load() {
    try {
      const stored = JSON.parse(engine.storage.get(this.key) || "{}");
      if (Array.isArray(stored.logQueue)) {
        Object.assign(this.datahub, stored);
        this.datahub.launches++;
      }
    } catch (error) {
      GameLog.Warn("上报记录无法读取，重新开始", error);
    }
    this.save();
  }
  /** When the device's storage is full, the queue lives only in memory. */
  private save() {
    try {
      engine.storage.set(this.key, JSON.stringify(this.datahub));
    } catch {
      GameLog.WeakLog("上报记录没有存下");
    }
  }
}
