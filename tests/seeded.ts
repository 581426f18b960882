/** Set-up for each test file: seeds `Math.random`, so that failures can be repeated, and turns on all log lines. */
import { GameLog } from "../src/core/log/GameLog";
import { seededRandom } from "../tools/play/seededRandom";

Math.random = seededRandom(1);
GameLog.SetDebugFilter(0, ""); // an earlier test file in this process may have set a filter
