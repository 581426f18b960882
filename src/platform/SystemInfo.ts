/** The device and its user, as far as the host has told. Until then it is a phone like many. */
export class SystemInfo {
  userId = "";
  userIcon = "";
  userBirthday = "";
  brand = "未知";
  model = "";
  pixelRatio = 1;
  screenWidth = 540;
  screenHeight = 960;
  /** What of the screen the game has. */
  windowWidth = 540;
  windowHeight = 960;
  language = "";
  /** The operating system, with its version. */
  system = "";
  platform = "";
  /** Of the host's app, and of what it offers to games. */
  version = "Unknow";
  SDKVersion = "Unknow";
  /** How fast the device is, up to 50; -1 where the host doesn't know. */
  benchmarkLevel = -1;
  /** Height by width. */
  screenRatio = 1.78;
  appName = "Douyin";
}
