/** Device and user, as reported by the host; until then, the defaults describe a common phone. */
export class SystemInfo {
  userId = "";
  userIcon = "";
  userBirthday = "";
  brand = "未知";
  model = "";
  pixelRatio = 1;
  screenWidth = 540;
  screenHeight = 960;
  /** Part of the screen that the game fills, in px. */
  windowWidth = 540;
  windowHeight = 960;
  language = "";
  /** The operating system, with its version. */
  system = "";
  platform = "";
  /** Versions of the host's app, and of the API that it offers to games. */
  version = "Unknow";
  SDKVersion = "Unknow";
  /** How fast the device is, up to 50; -1 where the host doesn't know. */
  benchmarkLevel = -1;
  /** Height by width. */
  screenRatio = 1.78;
  appName = "Douyin";
}
