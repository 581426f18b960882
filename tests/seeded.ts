/** Each file of tests draws the same chance again, so what fails once fails always; and it hears the whole log. */
import { GameLog } from "../src/core/log/GameLog";
import { seededRandom } from "../tools/play/seededRandom";

Math.random = seededRandom(1);
GameLog.SetDebugFilter(0, ""); // files share what they load, and some want silence
