/** The table of host settings: enabled features, placement of ads, and texts for sharing. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { RandomPick } from "../../core/random/RandomPick";
import type { TableFile } from "./rows";
import { TableHandler } from "./TableHandler";

/** Placement of an ad on a screen. */
export class BannerPlacement {
  /** Name of the screen. */
  uiId = "";
  uiOffset = 0;
  /** Type of the ad; 0 for none. */
  bannerType = 0;
}

/** A picture to share, and its title. */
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

  /** The current host's row. It may be changed. */
  get PlatformData() {
    return this.Get(MyGameConfig.Platform);
  }

  /** Reads the table. Also called with settings from the host's servers. */
  override Parse(table: TableFile<"PlatformSettingData">) {
    if (ModuleCenter.PlatformModule.isConfigLoaded) {
      GameLog.Warn("平台设置已固定，忽略新的设置");
      return;
    }
    super.Parse(table);
    const row = this.PlatformData;
    this.bannersettings = parsePlacements(row?.BannerSetting);
    this.LongBannerSetting = parsePlacements(row?.LongBannerSetting);
    this.gridsettings = parsePlacements(row?.GridSetting);
    this.LongGridSetting = parsePlacements(row?.LongGridSetting);
    this.shareList = (row?.ShareList ?? []).map((text) => {
      const [path, shareTitle] = text.split("_");
      return { path, shareTitle };
    });
  }

  // All of the following functions give 0 for a screen without an ad.
  GetBannerType(uiId: string) {
    return findPlacement(uiId, this.bannersettings).bannerType;
  }
  GetBannerType_Long(uiId: string) {
    return findPlacement(uiId, this.LongBannerSetting).bannerType;
  }
  GetGridType(uiId: string) {
    return findPlacement(uiId, this.gridsettings).bannerType;
  }
  GetGridType_Long(uiId: string) {
    return findPlacement(uiId, this.LongGridSetting).bannerType;
  }
  GetUIOffset(uiId: string) {
    return findPlacement(uiId, this.bannersettings).uiOffset;
  }
  GetUIPos(uiId: string) {
    return findPlacement(uiId, this.gridsettings).uiOffset;
  }
  GetUIPos_Long(uiId: string) {
    return findPlacement(uiId, this.LongGridSetting).uiOffset;
  }

  GetRandomShare(): ShareEntry | null {
    return RandomPick.RandomGet(this.shareList) ?? null;
  }
}

/** Parses a text such as "DiaryUI_0_1|RankUI_0_1": screen, offset and type of each ad. */
function parsePlacements(text = ""): BannerPlacement[] {
  if (!text) return [];
  return text.split("|").map((entry) => {
    const [uiId, uiOffset, bannerType] = entry.split("_");
    return { uiId, uiOffset: Number(uiOffset), bannerType: Number(bannerType) };
  });
}

const findPlacement = (screen: string, list: BannerPlacement[]) =>
  list.find(({ uiId }) => uiId === screen) ?? new BannerPlacement();
