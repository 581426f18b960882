/** The game's entry in a browser. */
import type { HostGlobals } from "./core/config/HostGlobals";
import { browserDevice } from "./engine/device/browser";
import { engine } from "./engine/Engine";
import { startRendering } from "./engine/render/startRendering";
import { start } from "./start/start";

// Testers have their buttons as long as the game is being made, and never in a release.
const scope: HostGlobals = globalThis;
if (import.meta.env.DEV) scope.flags = { ...scope.flags, IsGM: true };

void start(browserDevice(), scope, () => startRendering(engine));
