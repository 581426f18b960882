/** Tells listeners of key presses, by the code of the key (such as "KeyA", "Space"). */
type Listener = (code: string) => void;

export class Keys {
  private readonly held = new Set<string>();
  private readonly listeners: Record<"down" | "up", Listener[]> = { down: [], up: [] };

  constructor(private readonly guard: (run: () => void) => void) {}

  on(event: "down" | "up", listener: Listener) {
    this.listeners[event].push(listener);
  }

  /** Ignores the repeated events of a key that is held down. */
  press(code: string) {
    if (this.held.has(code)) return;
    this.held.add(code);
    this.emit("down", code);
  }
  release(code: string) {
    if (this.held.delete(code)) this.emit("up", code);
  }
  /** To be called when the window loses the keyboard: the keys' own release events won't arrive. */
  releaseAll() {
    for (const code of [...this.held]) this.release(code);
  }

  private emit(event: "down" | "up", code: string) {
    for (const listener of this.listeners[event]) this.guard(() => listener(code));
  }
}
