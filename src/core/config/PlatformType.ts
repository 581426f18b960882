/** Names of the hosts, and checks for the one on which the game runs. */
import { findHost } from "./findHost";
import type { HostGlobals, MiniGameHost } from "./HostGlobals";

export class PlatformType {
  static readonly WEB = "WEB";
  static readonly WECHAT = "WECHAT";
  static readonly TT = "TT";
  static readonly QQ = "QQ";
  static readonly QQSPACE = "QQSPACE";
  static readonly OPPO = "OPPO";
  static readonly VIVO = "VIVO";
  static readonly MI = "MI";
  static readonly KUAISHOU = "KUAISHOU";
  static readonly BAIDU = "BAIDU";
  static readonly HUAWEI = "HUAWEI";
  static readonly H5 = "H5";
  static readonly JR = "JR";
  /** Our own app on iOS and Android. */
  static readonly IOS = "IOS";
  static readonly ANDROID = "ANDROID";

  /** Height of the screen divided by its width; measured at the start. */
  static screenRatio = 1.77;
  /** Objects that the host put into the global scope. */
  static globals: HostGlobals = {};
  static wx: MiniGameHost | null = null;
  static isWxPLATFORM = false;
  private static isWxChecked = false;

  static setGlobals(globals: HostGlobals) {
    PlatformType.globals = globals;
    PlatformType.isWxChecked = false;
  }

  /** Whether the screen is a long one. */
  static get IsIPhoneXScreen() {
    return PlatformType.screenRatio > 2;
  }
  /** Whether this is the edition of a publisher, and not our own. */
  static get ProjectSubCode() {
    return Boolean(PlatformType.globals.ProjectSubCode);
  }
  static get IS_VELMOR() {
    return PlatformType.globals.ProjectSubCode === "velmor";
  }
  static get IsKuaishouHost(): boolean {
    return findHost(PlatformType.globals) === PlatformType.KUAISHOU;
  }
  static get IS_Android() {
    return PlatformType.globals.nativeRuntime?.os === "Android";
  }
  static get IS_Ios() {
    return PlatformType.globals.nativeRuntime?.os === "iOS";
  }
  /** Douyin provides `wx`, too. Determined on the first call and kept. */
  static get IS_WECHAT_PLATFORM() {
    if (!PlatformType.isWxChecked) {
      PlatformType.isWxChecked = true;
      PlatformType.wx = PlatformType.globals.wx ?? null;
      PlatformType.isWxPLATFORM = PlatformType.wx !== null && !PlatformType.IsTtHost;
    }
    return PlatformType.isWxPLATFORM;
  }
  static get IsTtHost() {
    return PlatformType.globals.tt !== undefined;
  }
  static get IS_OPPO_PLATFORM() {
    return Boolean(PlatformType.globals.qg?.setLoadingProgress);
  }
  /** Also true on Xiaomi, which provides the same object. */
  static get IS_VIVO_PLATFORM() {
    return PlatformType.globals.qg !== undefined && !PlatformType.IS_OPPO_PLATFORM;
  }

  static get Tt() {
    return PlatformType.globals.tt;
  }
  static get WX() {
    return PlatformType.globals.wx;
  }
  static get qq() {
    return PlatformType.globals.qq;
  }
  static get Oppo() {
    return PlatformType.globals.qg;
  }
  static get VivoHost() {
    return PlatformType.globals.qg;
  }

  static VibrateShort() {
    if (PlatformType.IS_WECHAT_PLATFORM) PlatformType.wx?.vibrateShort?.({ type: "medium" });
  }
  /** Does nothing: no host lets the game trigger garbage collection. */
  static TriggerGC() {}
}

type Statics = typeof PlatformType;
/** Union of the host names: all static members above whose value is their own name. */
export type HostName = { [Name in keyof Statics]: Statics[Name] extends Name ? Name : never }[keyof Statics];
