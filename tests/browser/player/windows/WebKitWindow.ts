/** Controls WebKit, the engine of every iPhone, by the WebDriver of its GTK port. */
import { type AddressInfo, createServer } from "node:net";
import { setTimeout as sleep } from "node:timers/promises";
import type { Size } from "./GameWindow";
import { openDisplay, Program } from "./Program";
import { RemoteWindow } from "./RemoteWindow";

const DEBIAN_PACKAGES = "webkit2gtk-driver xvfb libgl1-mesa-dri";
/** px. The browser's window can't be narrower: that of a phone is enlarged as a whole, and the game scales with it. */
const MIN_WINDOW_WIDTH = 450;
/** px on the display for the window's title bar. */
const TITLE_BAR_HEIGHT = 100;

async function request<Value>(method: "POST" | "GET", address: string, body?: object) {
  const reply = await fetch(address, { method, body: body && JSON.stringify(body) });
  const { value } = (await reply.json()) as { value: Value & { error?: string; message?: string } };
  if (!reply.ok) throw new Error(`${value.error}: ${value.message}`);
  return value as Value;
}

function freePort() {
  return new Promise<number>((resolve) => {
    const server = createServer().listen(0, "127.0.0.1", () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => resolve(port));
    });
  });
}

async function waitForServer(address: string) {
  while (!(await fetch(address).catch(() => null))) await sleep(50);
}

export class WebKitWindow extends RemoteWindow {
  private constructor(
    private readonly session: string,
    private readonly end: () => void,
  ) {
    super();
  }

  static async launch({ width, height }: Size) {
    const scale = Math.max(1, MIN_WINDOW_WIDTH / width);
    const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
    const { DISPLAY, end } = await openDisplay(
      { width: size.width, height: size.height + TITLE_BAR_HEIGHT },
      DEBIAN_PACKAGES,
    );
    const port = await freePort();
    const driver = new Program(["WebKitWebDriver"], DEBIAN_PACKAGES, [`--port=${port}`], { DISPLAY });
    const address = `http://127.0.0.1:${port}`;
    await waitForServer(`${address}/status`);
    const { sessionId } = await request<{ sessionId: string }>("POST", `${address}/session`, {
      capabilities: {},
    });
    const window = new WebKitWindow(`${address}/session/${sessionId}`, () => {
      driver.end();
      end();
    });
    await window.command("timeouts", { script: 3_600_000 }); // callers have timeouts of their own
    await window.resize(size);
    return window;
  }

  private command(name: string, parameters: object) {
    return request<never>("POST", `${this.session}/${name}`, parameters);
  }
  /** Sets the size of the page; the window is higher by its bar. */
  private async resize({ width, height }: Size) {
    await this.command("window/rect", { x: 0, y: 0, width, height });
    const bar = height - (await this.evaluate(() => innerHeight));
    await this.command("window/rect", { x: 0, y: 0, width, height: height + bar });
  }

  /** Waits for the page, since the driver may answer before it is loaded. */
  protected go = async (url: string) => {
    await this.command("url", { url });
    const isLoaded = (url: string) => location.href === url && document.readyState === "complete";
    while (!(await this.evaluate(isLoaded, url))) await sleep(50);
  };
  protected call(source: string): Promise<string> {
    return this.command("execute/async", { script: `(${source})().then(arguments[0])`, args: [] });
  }
  protected act(actions: object[]) {
    return this.command("actions", { actions });
  }
  protected picture() {
    return request<string>("GET", `${this.session}/screenshot`);
  }
  close = async () => this.end();
}
