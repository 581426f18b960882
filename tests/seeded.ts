/**
 * Set-up for each test file: seeds `Math.random` before each test, so that failures can be repeated, also with this test alone.
 * An earlier test file in this process may have changed the configuration and the log's filter: both begin anew, with all log
 * lines turned on.
 */
import { beforeEach } from "vitest";
import { setUpConfig } from "../src/core/config/MyGameConfig";
import { GameLog } from "../src/core/log/GameLog";
import { seededRandom } from "../tools/play/seededRandom";

let random = seededRandom(1);
Math.random = () => random(); // modules that keep this function are seeded anew, too
beforeEach(() => {
  random = seededRandom(1);
});
setUpConfig({});
GameLog.SetDebugFilter(0, "");
