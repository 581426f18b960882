/** An advertisement along the lower edge. When the host has none it is asked again a few times, and then left alone. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { PlatformType } from "../../core/config/PlatformType";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import type { HostBanner } from "../HostServices";
import type { SystemInfo } from "../SystemInfo";

const TRIES = 3;
/** Pixels of the window. */
const WIDTH = 300;
/** Below it. Long screens have round corners. */
const margin = () => (PlatformType.IsIPhoneXScreen ? 10 : 1);

export class Banner {
  private ad: HostBanner | null = null;
  private isWanted = false;
  private isLoaded = false;
  private failures = 0;

  constructor(
    private readonly host: MiniGameHost,
    private readonly adUnitId: string,
    private readonly window: SystemInfo,
    private readonly onLoaded: () => void = () => {},
  ) {}

  show() {
    this.isWanted = true;
    this.failures = 0;
    if (this.isLoaded) this.ad?.show();
    else this.create();
  }
  hide() {
    this.isWanted = false;
    this.ad?.hide();
    engine.clock.cancel(this, this.create);
  }

  private create() {
    if (!this.adUnitId || !this.host.createBannerAd) return;
    this.ad?.destroy();
    const { windowWidth, windowHeight } = this.window;
    const width = Math.min(windowWidth, WIDTH);
    const style = { left: (windowWidth - width) / 2, top: windowHeight - 100, width, height: 50 };
    const ad = this.host.createBannerAd({ adUnitId: this.adUnitId, style });
    this.ad = ad;
    ad.onLoad(() => {
      if (this.ad !== ad) return;
      this.isLoaded = true;
      const { realWidth = width, realHeight = 50 } = ad.style;
      ad.style.left = (windowWidth - realWidth) / 2;
      ad.style.top = windowHeight - realHeight - margin();
      if (this.isWanted) ad.show();
      this.onLoaded();
    });
    ad.onError((error) => {
      GameLog.Log("横幅没有来", error);
      if (this.ad !== ad || this.isLoaded) return;
      if (this.isWanted && ++this.failures <= TRIES) engine.clock.once(1000, this, this.create);
    });
  }
}
