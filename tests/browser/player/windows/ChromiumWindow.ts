/** Controls Chromium by Playwright; can also wrap a page that a test has opened. */
import { chromium, type Page } from "@playwright/test";
import { ensureChromium, findChromium } from "../../../../tools/run/chromium";
import { dragPath, type GameWindow, type Place, type Size } from "./GameWindow";

export class ChromiumWindow implements GameWindow {
  /** For drags, since Playwright itself can only tap. */
  private readonly session = this.page.context().newCDPSession(this.page);

  constructor(private readonly page: Page) {}

  static async launch(viewport: Size) {
    await ensureChromium();
    const baseURL = process.env.GAME_ADDRESS;
    const browser = await chromium.launch({ executablePath: findChromium() });
    return new ChromiumWindow(await browser.newPage({ baseURL, viewport, hasTouch: true, isMobile: true }));
  }

  async open(address: string) {
    await this.page.goto(address);
    await this.page.waitForFunction(() => "game" in window); // mini-games load their scripts later than a page
  }
  evaluate: GameWindow["evaluate"] = (run, given) =>
    this.page.evaluate(run as (given: unknown) => never, given);
  tap = (at: Place) => this.page.touchscreen.tap(...at);

  async drag(from: Place, to: Place, pass: () => Promise<unknown>) {
    const session = await this.session;
    const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...at: Place[]) =>
      session.send("Input.dispatchTouchEvent", { type, touchPoints: at.map(([x, y]) => ({ x, y })) });
    await touch("touchStart", from);
    for (const place of dragPath(from, to)) {
      await touch("touchMove", place);
      await pass();
    }
    await touch("touchEnd");
  }

  screenshot = (path: string) => this.page.screenshot({ path });
  async slowDown(rate: number) {
    await (await this.session).send("Emulation.setCPUThrottlingRate", { rate });
  }
  close = async () => this.page.context().browser()?.close();
}
