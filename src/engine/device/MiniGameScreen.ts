/** The screen of a mini-game: one canvas that the host stretches over its whole window. */
import type { Screen, ScreenListener, WritingField } from "./Device";
import type { MiniGameHost } from "./MiniGameHost";

export class MiniGameScreen implements Screen {
  readonly canvas: HTMLCanvasElement;
  readonly fillsWindow = true;
  /** ms since the start, and what the device's clock said in the last frame. */
  private time = 0;
  private lastFrame = Date.now();

  constructor(private readonly host: MiniGameHost) {
    this.canvas = host.createCanvas();
    this.canvas.addEventListener ??= () => {}; // PixiJS would hear there when the graphics card is taken away
  }

  size() {
    const { windowWidth, windowHeight, pixelRatio } = this.host.getSystemInfoSync();
    const { bottom: covered = 0 } = this.host.getMenuButtonBoundingClientRect?.() ?? {};
    return { width: windowWidth, height: windowHeight, density: pixelRatio, covered };
  }

  place() {}

  nextFrame(run: (time: number) => void) {
    requestAnimationFrame(() => {
      const now = Date.now(); // what hosts pass on differs
      this.time += Math.max(0, now - this.lastFrame); // the clock may have been set back
      this.lastFrame = now;
      run(this.time);
    });
  }

  listen({ press, move, release, cancel, resize, visible }: ScreenListener) {
    const { host } = this;
    type Hear = (id: number, x: number, y: number, button: "primary") => void;
    const each =
      (hear?: Hear): Parameters<MiniGameHost["onTouchStart"]>[0] =>
      ({ changedTouches }) => {
        // Touch 0 is the mouse.
        for (const { identifier, clientX, clientY } of Array.from(changedTouches))
          hear?.(identifier + 1, clientX, clientY, "primary");
      };
    host.onTouchStart(each(press));
    host.onTouchMove(each(move));
    host.onTouchEnd(each(release));
    host.onTouchCancel(each(cancel));
    host.onWindowResize?.(() => resize?.());
    host.onShow(() => visible?.(true));
    host.onHide(() => visible?.(false));
  }

  write({ text, most, lines, onWrite, onLeave }: WritingField) {
    const { host } = this;
    const hear = ({ value }: { value: string }) => onWrite(value);
    const leave = (last: { value: string }) => {
      host.offKeyboardInput(hear);
      host.offKeyboardComplete(leave);
      hear(last);
      onLeave();
    };
    host.onKeyboardInput(hear);
    host.onKeyboardComplete(leave);
    host.showKeyboard({
      defaultValue: text,
      maxLength: most,
      multiple: lines === "many",
      confirmHold: false,
    });
  }
}
