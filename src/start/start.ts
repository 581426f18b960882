/** Brings the game up on a device: settings, configuration, engine, and then the entry. */

import type { HostGlobals } from "../core/config/HostGlobals";
import { setUpConfig } from "../core/config/MyGameConfig";
import type { Device } from "../engine/device/Device";
import { startEngine } from "../engine/Engine";
import { installBridge } from "../platform/bridge/installBridge";
import { fillLate } from "./fillLate";
import { GameEntry } from "./GameEntry";

/** A file beside the game; `none` when it isn't there. */
async function readBeside<What>(device: Device, name: string, none: What): Promise<What> {
  const file = await device.readFile(name).catch(() => null);
  try {
    return file ? JSON.parse(new TextDecoder().decode(file)) : none;
  } catch (error) {
    throw new Error(`${name} holds no JSON: ${(error as Error).message}`);
  }
}

/** What a release knows of the way into the game. */
interface Ahead {
  /** Files that the home needs. */
  home: string[];
  /** A packet with those from there to the first choice. */
  next?: { url: string; files: string[] };
}

export async function start(device: Device, globals: HostGlobals, show: () => Promise<void>) {
  installBridge(globals);
  // Without versions the game asks for every file anew.
  const [versions, { home, next }] = await Promise.all([
    readBeside(device, "version.json", {}),
    readBeside<Ahead>(device, "first.json", { home: [] }),
  ]);
  const { loader } = startEngine(device);
  loader.source.versions = versions;
  loader.askAhead(home);
  if (next) loader.askNext(next.url, next.files);
  // Without the operator's settings it speaks to no server.
  setUpConfig(globals, await readBeside(device, "settings.json", {}));
  await show();
  fillLate();
  new GameEntry();
}
