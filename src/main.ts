/** The game's entry in a browser. */
import { browserDevice } from "./engine/device/browser";
import { showOnScreen } from "./engine/device/show";
import { engine } from "./engine/Engine";
import { start } from "./start/start";

// Testers have their buttons as long as the game is being made, and never in a release.
if (import.meta.env.DEV) Object.assign(globalThis, { flags: { IsGM: true } });

void start(browserDevice(), globalThis, () => showOnScreen(engine));
