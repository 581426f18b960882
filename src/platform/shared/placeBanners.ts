/** Decides, whenever another screen lies on top, which advertisements stand beside it: the host's settings say where. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { late } from "../../core/late";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";

let decided = "";

/** `isForced` decides anew for the same screen. */
export function placeBanners(isForced = false, scale = 1) {
  const { platform } = ModuleCenter.PlatformModule;
  if (!platform || !ModuleCenter.UIModule) return;
  const screen = topScreen();
  if (screen === decided && !isForced) return;
  decided = screen;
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
  const diary = late.GetUI("DiaryUI");
  // In the morning it is there, but unseen until the player opens the day.
  return diary.isShown && diary.view?.visible ? "DiaryUI" : name;
}

/** On WeChat new players are left in peace for a day. */
export function isFirstDay() {
  if (MyGameConfig.Platform !== "WECHAT") return false;
  const save = ModuleCenter.DataModule?.GetUser().GetData();
  if (!save) return true;
  const day = (time: number) => new Date(time).toDateString();
  return day(save.registerTime) === day(TimeMgr.SystemTime);
}
