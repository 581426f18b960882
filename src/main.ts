/** The game's entry in a browser. */
import { browserDevice } from "./engine/device/browser";
import { showOnScreen } from "./engine/device/show";
import { engine } from "./engine/Engine";
import { start } from "./start/start";

void start(browserDevice(), globalThis, () => showOnScreen(engine));
