/** Grid ads on WeChat: icons of other games, one group at a time. Each group is created on first use, and kept. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { PlatformType } from "../../core/config/PlatformType";
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import type { HostGrid } from "../HostServices";
import { DataHubModule } from "../report/DataHubModule";
import type { SystemInfo } from "../SystemInfo";

/** How often the host is asked to create a group. */
const MAX_ATTEMPTS = 2;
/** Widths of a row of icons and of a single one, in px. */
const ROW_WIDTH = 288;
const ICON_WIDTH = 60;

interface GridPosition {
  isRow?: true;
  left: number;
  top: number;
}
/**
 * Position of a group by its place number in the host's settings; null where the screen has no room. All are relative
 * to the screen, only place 5 to the window. In px.
 */
function positionOf(place: number, info: SystemInfo): GridPosition | null {
  const { screenWidth: width, screenHeight: height, windowHeight } = info;
  const isLong = PlatformType.IsIPhoneXScreen;
  const positions: Partial<Record<number, GridPosition>> = {
    0: { left: 25, top: isLong ? 67 : 43 },
    1: { left: width - 65, top: height / 2 - (isLong ? 100 : 80) },
    3: { isRow: true, left: (width - ROW_WIDTH) / 2, top: isLong ? 100 : 40 },
    4: isLong ? { isRow: true, left: (width - ROW_WIDTH) / 2, top: height - 95 } : undefined,
    5: { left: 45, top: windowHeight / 2 - (isLong ? 120 : 100) },
  };
  return positions[place] ?? null;
}

export class GridAds {
  private readonly loaded = new Map<number, HostGrid>();
  /** Place of the group that is shown, or will be once it is loaded. */
  private shownPlace: number | null = null;

  constructor(
    private readonly host: MiniGameHost,
    private readonly window: SystemInfo,
  ) {}

  /** Shows the group at this place, and hides the one before; null shows none. */
  show(place: number | null) {
    if (this.shownPlace !== null) this.loaded.get(this.shownPlace)?.hide();
    this.shownPlace = place;
    if (place === null) return;
    const grid = this.loaded.get(place);
    if (grid) grid.show();
    else engine.clock.guard(() => this.create(place, MAX_ATTEMPTS));
  }

  private create(place: number, attempts: number) {
    const position = positionOf(place, this.window);
    const { WECHAT_grid, WECHAT_grids } = settings.ads;
    const adUnitId = position?.isRow ? WECHAT_grids : WECHAT_grid;
    if (!position || !adUnitId || !this.host.createCustomAd) return;
    const { left, top } = position;
    const style = { left, top, width: position.isRow ? ROW_WIDTH : ICON_WIDTH, fixed: false };
    const grid = this.host.createCustomAd({ adUnitId, adIntervals: 0, style });
    grid.onLoad(() => {
      if (this.loaded.has(place)) return;
      this.loaded.set(place, grid);
      DataHubModule.Instance.Report("AD_Custom_LoadSucc", `grid ${place}`);
      if (this.shownPlace === place) grid.show();
    });
    grid.onError((error) => {
      GameLog.Log("格子广告没有来", error);
      if (!this.loaded.has(place) && attempts > 1) this.create(place, attempts - 1);
    });
  }
}
