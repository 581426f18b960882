/** Icons of other games on WeChat, one group at a time. Each is made when it is first wanted, and kept. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { PlatformType } from "../../core/config/PlatformType";
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import type { HostGrid } from "../HostServices";
import { DataHubModule } from "../report/DataHubModule";
import type { SystemInfo } from "../SystemInfo";

/** The host may fail once. */
const TRIES = 2;
/** Width of a whole row. */
const ROW = 288;

interface Spot {
  isRow?: true;
  left: number;
  top: number;
}
/** By the number that the host's settings give, in pixels; null where there is no room. All but the last go by the screen. */
function spotAt(place: number, info: SystemInfo): Spot | null {
  const { screenWidth: width, screenHeight: height, windowHeight } = info;
  const isLong = PlatformType.IsIPhoneXScreen;
  const spots: Partial<Record<number, Spot>> = {
    0: { left: 25, top: isLong ? 67 : 43 },
    1: { left: width - 65, top: height / 2 - (isLong ? 100 : 80) },
    3: { isRow: true, left: (width - ROW) / 2, top: isLong ? 100 : 40 },
    4: isLong ? { isRow: true, left: (width - ROW) / 2, top: height - 95 } : undefined,
    5: { left: 45, top: windowHeight / 2 - (isLong ? 120 : 100) },
  };
  return spots[place] ?? null;
}

export class Grids {
  private readonly loaded = new Map<number, HostGrid>();
  private wanted: number | null = null;

  constructor(
    private readonly host: MiniGameHost,
    private readonly window: SystemInfo,
  ) {}

  /** Null for none. */
  place(place: number | null) {
    if (this.wanted !== null) this.loaded.get(this.wanted)?.hide();
    this.wanted = place;
    if (place === null) return;
    const grid = this.loaded.get(place);
    if (grid) grid.show();
    else engine.clock.guard(() => this.make(place, TRIES));
  }

  private make(place: number, tries: number) {
    const spot = spotAt(place, this.window);
    const { WECHAT_grid, WECHAT_grids } = settings.ads;
    const adUnitId = spot?.isRow ? WECHAT_grids : WECHAT_grid;
    if (!spot || !adUnitId || !this.host.createCustomAd) return;
    const { left, top } = spot;
    const grid = this.host.createCustomAd({ adUnitId, adIntervals: 0, style: { left, top, fixed: false } });
    grid.onLoad(() => {
      if (this.loaded.has(place)) return;
      this.loaded.set(place, grid);
      DataHubModule.Instance.Report("AD_Custom_LoadSucc", `grid ${place}`);
      if (this.wanted === place) grid.show();
    });
    grid.onError((error) => {
      GameLog.Log("格子广告没有来", error);
      if (!this.loaded.has(place) && tries > 1) this.make(place, tries - 1);
    });
  }
}
