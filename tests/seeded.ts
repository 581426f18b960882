/**
 * Set-up for each test file: seeds `Math.random`, so that failures can be repeated. An earlier test file in this process may
 * have changed the configuration and the log's filter: both begin anew, with all log lines turned on.
 */
import { setUpConfig } from "../src/core/config/MyGameConfig";
import { GameLog } from "../src/core/log/GameLog";
import { seededRandom } from "../tools/play/seededRandom";

Math.random = seededRandom(1);
setUpConfig({});
GameLog.SetDebugFilter(0, "");
