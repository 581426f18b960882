/** Keeps the player's texts as long as the game runs: for tests, and where a browser stores nothing. */
import type { KeyStore } from "./Device";

export class MemoryStore implements KeyStore {
  private readonly texts = new Map<string, string>();

  get(key: string) {
    return this.texts.get(key) ?? "";
  }
  set(key: string, value: string) {
    this.texts.set(key, value);
  }
  clear() {
    this.texts.clear();
  }
}
