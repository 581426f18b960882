/** Setup shared by all tests of whole runs. */
import { afterAll, beforeAll } from "vitest";
import { setRun } from "../../src/rules/run/now";
import { openGame, quietLog } from "../../tools/play/headlessGame";

/** Opens the game with its real tables and rules for all tests of a file. */
export function useGame() {
  beforeAll(async () => {
    quietLog();
    await openGame();
  });
  afterAll(() => setRun(null));
}
