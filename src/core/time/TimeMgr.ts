/** Game time: length of a frame, speed of the game, and the current date and time. */
import { engine } from "../../engine/Engine";
import { MyGameConfig } from "../config/MyGameConfig";
import { GameLog } from "../log/GameLog";
import { ModuleCenter } from "../modules/ModuleCenter";
import { ServerConfig } from "../net/ServerConfig";
import { requestServerTime } from "./serverClock";

/** Delay before the server is asked for the time again. */
const RETRY_DELAY_MS = 10 * 1000;
/** After a frame of this length the device must have been asleep, and the time is requested again. */
const SLEEP_THRESHOLD_MS = 60 * 1000;

export class TimeMgr {
  /** Speed of game time; 0 pauses the game. */
  static TimeScale = 1;
  /** Length of a fixed step in seconds. */
  static readonly FixedTime = 0.0333333;
  /** Number of world updates per frame. */
  static readonly ExUpDateCount = 1;

  /** Time that was accepted last, in ms since 1970; 0 before the first one. */
  static serverTimeBase = 0;
  /** Seconds since `serverTimeBase` was accepted. */
  static elapsedTime = 0;
  /** Start of the last time request, in ms of the device's clock. */
  static lastSyncTime = 0;
  /** Whether a time was accepted since the last request. */
  static SyncSystemTimeFlag = false;
  /** Time of the device's clock in the previous frame, in ms. */
  private static lastFrameTime = 0;

  /**
   * Seconds since the previous frame, at most 0.1, independent of `TimeScale`. For screens, sounds and animations that
   * continue while the game is paused.
   */
  static get TimeDeltaNoScale() {
    return Math.min(engine.clock.delta * 0.001, 0.1);
  }
  /** Seconds of game time since the previous frame. */
  static get TimeDelta() {
    return engine.clock.delta * 0.001 * TimeMgr.TimeScale;
  }
  /** `TimeDelta`, but at most 0.033. */
  static get LimitTimeDelta() {
    return Math.min(TimeMgr.TimeDelta, 0.033);
  }
  /** Seconds of game time in a fixed step. */
  static get FixedTimeDelta() {
    return TimeMgr.FixedTime * TimeMgr.TimeScale;
  }

  /** Current time in ms since 1970. It never goes back, so that players gain nothing by changing the device's clock. */
  static get SystemTime() {
    if (!TimeMgr.serverTimeBase) return engine.device.now();
    return TimeMgr.serverTimeBase + Math.floor(TimeMgr.elapsedTime * 1000);
  }

  /** Starts the clock when the game starts. */
  static Init() {
    TimeMgr.TimeScale = 1;
    TimeMgr.serverTimeBase = 0;
    TimeMgr.elapsedTime = 0;
    TimeMgr.lastSyncTime = TimeMgr.lastFrameTime = engine.device.now();
    TimeMgr.SyncSystemTimeFlag = false;
    engine.clock.everyFrame(TimeMgr, TimeMgr.checkClock);
  }

  private static checkClock() {
    const { delta } = engine.clock;
    const now = engine.device.now();
    // The engine's clock stands still while nothing can be drawn, so only the device's clock shows every sleep.
    const gap = Math.max(delta, now - TimeMgr.lastFrameTime);
    TimeMgr.lastFrameTime = now;
    if (gap > SLEEP_THRESHOLD_MS) {
      GameLog.Log("时钟停过一段时间，重新校时");
      TimeMgr.SyncServerTime();
      return;
    }
    TimeMgr.elapsedTime += delta / 1000;
    // abs(), because the device's clock may have been set back meanwhile.
    if (!TimeMgr.SyncSystemTimeFlag && Math.abs(now - TimeMgr.lastSyncTime) > RETRY_DELAY_MS)
      TimeMgr.SyncServerTime();
  }

  /** Sets the time. An earlier time than the current one is ignored, except the first one. */
  static SetSystemTime(ms: number) {
    const isEarlier = TimeMgr.serverTimeBase > 0 && ms < TimeMgr.SystemTime;
    if (isEarlier && !MyGameConfig.allowTimeBackward) return;
    TimeMgr.serverTimeBase = ms;
    TimeMgr.elapsedTime = 0;
  }

  /** Requests the time from the server. Without a time server, the device's clock is used. */
  static SyncServerTime() {
    TimeMgr.lastSyncTime = engine.device.now();
    if (!MyGameConfig.SyncServerTimeSW || !ServerConfig.GetClock()) {
      TimeMgr.applyTime(engine.device.now());
      return;
    }
    GameLog.Log("向服务器校时");
    TimeMgr.SyncSystemTimeFlag = false;
    requestServerTime((ms) => {
      // If the device's clock was ahead when the game started, the server's earlier time must be accepted.
      if (ModuleCenter.DataModule?.GetUser().correctFutureTimes(ms)) TimeMgr.serverTimeBase = 0;
      TimeMgr.applyTime(ms);
    });
  }

  private static applyTime(ms: number) {
    TimeMgr.SyncSystemTimeFlag = true;
    TimeMgr.SetSystemTime(ms);
    GameLog.Log("校时完成", new Date(ms).toISOString());
  }
}
