/** Base of the windows that are controlled by WebDriver: touches, and calls of functions in the page. */
import { writeFile } from "node:fs/promises";
import { dragPath, type GameWindow, type Place } from "./GameWindow";

const moveTo = ([x, y]: Place) => ({ type: "pointerMove", x: Math.round(x), y: Math.round(y), duration: 0 });
const down = { type: "pointerDown", button: 0 };
const up = { type: "pointerUp", button: 0 };

export abstract class RemoteWindow implements GameWindow {
  abstract close(): Promise<unknown>;
  protected abstract go(address: string): Promise<unknown>;
  /** Calls a function without parameters that returns a string. */
  protected abstract call(source: string): Promise<string>;
  protected abstract act(sources: object[]): Promise<unknown>;
  /** A screenshot in base64. */
  protected abstract picture(): Promise<string>;

  open = (address: string) => this.go(new URL(address, process.env.GAME_ADDRESS).href);

  evaluate: GameWindow["evaluate"] = async (run, given) => {
    const answer = `Promise.resolve(${JSON.stringify(given)}).then(${run})`;
    const text = await this.call(
      `() => ${answer}.then((answer) => JSON.stringify({ answer }), (error) => JSON.stringify({ error: error + "\\n" + error.stack }))`,
    );
    const { answer: result, error } = JSON.parse(text);
    if (error) throw new Error(error);
    return result;
  };

  private touch(...actions: object[]) {
    return this.act([{ type: "pointer", id: "finger", parameters: { pointerType: "touch" }, actions }]);
  }
  tap = (at: Place) => this.touch(moveTo(at), down, up);
  async drag(from: Place, to: Place, pass: () => Promise<unknown>) {
    await this.touch(moveTo(from), down);
    for (const place of dragPath(from, to)) {
      await this.touch(moveTo(place));
      await pass();
    }
    await this.touch(up);
  }

  screenshot = async (path: string) => writeFile(path, await this.picture(), "base64");
}
