/** Shows the banner and grid ads that the host's settings give for the topmost screen. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { lateImports } from "../../core/lateImports";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { engine } from "../../engine/Engine";

/** Screen that the ads were placed for last. */
let placedFor = "";

/** `isForced`: places the ads again even if the topmost screen is the same. */
export function placeBanners(isForced = false, scale = 1) {
  const { platform } = ModuleCenter.PlatformModule;
  if (!platform || !ModuleCenter.UIModule) return;
  const screen = topScreen();
  if (screen === placedFor && !isForced) return;
  placedFor = screen;
  const settings = ModuleCenter.DataModule.GetPlatform();
  const isLong = PlatformType.IsIPhoneXScreen;
  const hasGrid = isLong ? settings.GetGridType_Long(screen) : settings.GetGridType(screen);
  const place = isLong ? settings.GetUIPos_Long(screen) : settings.GetUIPos(screen);
  platform.GridAdPlace(hasGrid ? place : null);
  if (isLong ? settings.GetBannerType_Long(screen) : settings.GetBannerType(screen))
    platform.BannerAdShow(scale);
  else platform.BannerAdHide();
}

function topScreen() {
  const name = ModuleCenter.UIModule.GetNowTopUIName();
  if (name !== "InGameEventsUI") return name;
  const diary = lateImports.GetUI("DiaryUI");
  // In the morning the diary is open but invisible until the player starts the day.
  return diary.isShown && diary.view?.visible ? "DiaryUI" : name;
}

/**
 * Whether it is the player's first day, on which WeChat shows no ads. The save was made by the device's clock, and then corrected by
 * the time server if that clock was ahead, but not if it was behind: so either of the two may tell the day.
 */
export function isFirstDay() {
  if (MyGameConfig.Platform !== "WECHAT") return false;
  const save = ModuleCenter.DataModule?.GetUser().GetData();
  if (!save) return true;
  const dateOf = (time: number) => new Date(time).toDateString();
  return [engine.device.now(), TimeMgr.SystemTime].some((now) => dateOf(now) === dateOf(save.registerTime));
}
