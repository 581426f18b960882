/** Storage that is lost when the game ends: for tests, and for browsers that refuse to store anything. */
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
