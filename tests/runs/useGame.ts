import { afterAll, beforeAll } from "vitest";
import { RunHelper } from "../../src/rules/RunHelper";
import { openGame, quietLog } from "../../tools/play/headlessGame";

/** The real tables and rules, for all tests of a file; chance is given back after them. */
export function useGame() {
  const { random } = Math;
  beforeAll(async () => {
    quietLog();
    await openGame();
  });
  afterAll(() => {
    Math.random = random;
    RunHelper.isOnInGame = false;
  });
}
