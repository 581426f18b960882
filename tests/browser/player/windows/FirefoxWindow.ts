/** Controls Firefox by WebDriver BiDi. */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { WebSocket } from "ws";
import type { Size } from "./GameWindow";
import { openDisplay, Program } from "./Program";
import { RemoteWindow } from "./RemoteWindow";

const DEBIAN_PACKAGES = "firefox-esr xvfb libgl1-mesa-dri";
const settings = { "webgl.force-enabled": true, "browser.shell.checkDefaultBrowser": false };

interface Reply {
  id: number | null;
  result: unknown;
  error?: string;
  message?: string;
}

export class FirefoxWindow extends RemoteWindow {
  /** Id of the last command. */
  private lastId = 0;
  /** Callbacks for the replies, by the ids of their commands. */
  private readonly pendingReplies = new Map<number | null, (reply: Reply) => void>();
  private context = "";

  private constructor(
    private readonly socket: WebSocket,
    private readonly end: () => void,
  ) {
    super();
    socket.on("message", (text) => {
      const reply: Reply = JSON.parse(String(text));
      this.pendingReplies.get(reply.id)?.(reply);
      this.pendingReplies.delete(reply.id);
    });
  }

  static async launch(viewport: Size) {
    const { DISPLAY, end } = await openDisplay(viewport, DEBIAN_PACKAGES);
    const profile = mkdtempSync(join(tmpdir(), "firefox-"));
    const lines = Object.entries(settings).map(([name, value]) => `user_pref("${name}", ${value});\n`);
    writeFileSync(join(profile, "user.js"), lines.join(""));
    const args = ["--no-remote", "--remote-debugging-port=0", "--profile", profile, "about:blank"];
    const program = new Program(["firefox-esr", "firefox"], DEBIAN_PACKAGES, args, { DISPLAY });
    const socket = new WebSocket(`${await program.waitForOutput(/ws:\/\/[\w.:]+/)}/session`);
    await new Promise((open, fail) => socket.once("open", open).once("error", fail));
    const window = new FirefoxWindow(socket, () => {
      program.end();
      end();
      rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
    });
    await window.ask("session.new", { capabilities: {} });
    const { contexts } = await window.ask<{ contexts: { context: string }[] }>("browsingContext.getTree");
    window.context = contexts[0].context;
    await window.ask("browsingContext.setViewport", {
      context: window.context,
      viewport,
      devicePixelRatio: 1,
    });
    return window;
  }

  private async ask<Result>(method: string, params: object = {}) {
    const id = ++this.lastId;
    const coming = new Promise<Reply>((resolve) => this.pendingReplies.set(id, resolve));
    this.socket.send(JSON.stringify({ id, method, params }));
    const { result, error, message } = await coming;
    if (error) throw new Error(`${method}: ${message}`);
    return result as Result;
  }

  protected go = (url: string) =>
    this.ask("browsingContext.navigate", { context: this.context, url, wait: "complete" });
  protected async call(functionDeclaration: string) {
    const target = { context: this.context };
    const asked = { functionDeclaration, awaitPromise: true, target };
    return (await this.ask<{ result: { value: string } }>("script.callFunction", asked)).result.value;
  }
  protected act(actions: object[]) {
    return this.ask("input.performActions", { context: this.context, actions });
  }
  protected async picture() {
    const { context } = this;
    return (await this.ask<{ data: string }>("browsingContext.captureScreenshot", { context })).data;
  }
  close = async () => this.end();
}
