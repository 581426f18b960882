/** One name for all that screens, systems and hosts share; what belongs together stands in a file of its own. */
import { openScreens } from "./helper/openScreens";

export const GameHelper = { ...openScreens };
