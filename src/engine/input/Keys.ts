/** Key presses, by the code of the key (such as "KeyA", "Space"). */
type Listener = (code: string) => void;

export class Keys {
  private readonly held = new Set<string>();
  private readonly listeners: Record<"down" | "up", Listener[]> = { down: [], up: [] };

  constructor(private readonly guard: (run: () => void) => void) {}

  on(event: "down" | "up", listener: Listener) {
    this.listeners[event].push(listener);
  }

  /** A key that repeats while it is held counts as one press. */
  press(code: string) {
    if (this.held.has(code)) return;
    this.held.add(code);
    this.emit("down", code);
  }
  release(code: string) {
    if (this.held.delete(code)) this.emit("up", code);
  }
  /** The window lost the keyboard: no key stays down. */
  releaseAll() {
    for (const code of [...this.held]) this.release(code);
  }

  private emit(event: "down" | "up", code: string) {
    for (const listener of this.listeners[event]) this.guard(() => listener(code));
  }
}
