/** What is on or off on this host, where its ads stand, and what is shared. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { RandomPick } from "../../core/random/RandomPick";
import type { TableFile } from "./rows";
import { TableHandler } from "./TableHandler";

/** An ad on a screen. */
export class BannerPlacement {
  /** The screen's name. */
  uiId = "";
  uiOffset = 0;
  /** 0 for none. */
  bannerType = 0;
}

/** A picture and what is written under it. */
export class ShareEntry {
  path = "";
  shareTitle = "";
}

export class PlatformSettingDataHandler extends TableHandler<"PlatformSettingData"> {
  bannersettings: BannerPlacement[] = [];
  LongBannerSetting: BannerPlacement[] = [];
  gridsettings: BannerPlacement[] = [];
  LongGridSetting: BannerPlacement[] = [];
  shareList: ShareEntry[] = [];

  constructor() {
    super("PlatformSettingData");
  }

  /** The row of this host, which may be changed. */
  get PlatformData() {
    return this.Get(MyGameConfig.Platform);
  }

  /** Also called with what the host's own servers say. */
  override Parse(table: TableFile<"PlatformSettingData">) {
    if (ModuleCenter.PlatformModule.isConfigLoaded) {
      GameLog.Warn("平台设置已固定，忽略新的设置");
      return;
    }
    super.Parse(table);
    const row = this.PlatformData;
    this.bannersettings = placements(row?.BannerSetting);
    this.LongBannerSetting = placements(row?.LongBannerSetting);
    this.gridsettings = placements(row?.GridSetting);
    this.LongGridSetting = placements(row?.LongGridSetting);
    this.shareList = (row?.ShareList ?? []).map((text) => {
      const [path, shareTitle] = text.split("_");
      return { path, shareTitle };
    });
  }

  // All of them give 0 for a screen without an ad.
  GetBannerType(uiId: string) {
    return on(uiId, this.bannersettings).bannerType;
  }
  GetBannerType_Long(uiId: string) {
    return on(uiId, this.LongBannerSetting).bannerType;
  }
  GetGridType(uiId: string) {
    return on(uiId, this.gridsettings).bannerType;
  }
  GetGridType_Long(uiId: string) {
    return on(uiId, this.LongGridSetting).bannerType;
  }
  GetUIOffset(uiId: string) {
    return on(uiId, this.bannersettings).uiOffset;
  }
  GetUIPos(uiId: string) {
    return on(uiId, this.gridsettings).uiOffset;
  }
  GetUIPos_Long(uiId: string) {
    return on(uiId, this.LongGridSetting).uiOffset;
  }

  GetRandomShare(): ShareEntry | null {
    return RandomPick.RandomGet(this.shareList) ?? null;
  }
}

/** "DiaryUI_0_1|RankUI_0_1". */
function placements(text = ""): BannerPlacement[] {
  if (!text) return [];
  return text.split("|").map((entry) => {
    const [uiId, uiOffset, bannerType] = entry.split("_");
    return { uiId, uiOffset: Number(uiOffset), bannerType: Number(bannerType) };
  });
}

const on = (screen: string, list: BannerPlacement[]) =>
  list.find(({ uiId }) => uiId === screen) ?? new BannerPlacement();
