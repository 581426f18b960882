/** Each file of tests draws the same chance again, so what fails once fails always. */
import { chanceFrom } from "../tools/play/chance";

Math.random = chanceFrom(1);
