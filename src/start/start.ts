/** Brings the game up on a device: settings, configuration, engine, and then the entry. */

import type { HostGlobals } from "../core/config/HostGlobals";
import { setUpConfig } from "../core/config/MyGameConfig";
import type { Device } from "../engine/device/Device";
import { startEngine } from "../engine/Engine";
import { installBridge } from "../platform/bridge/installBridge";
import { fillLate } from "./fillLate";
import { GameEntry } from "./GameEntry";

/** A file beside the game, or nothing when there is none. */
async function readBeside(device: Device, name: string) {
  const file = await device.readFile(name).catch(() => null);
  try {
    return file ? JSON.parse(new TextDecoder().decode(file)) : {};
  } catch (error) {
    throw new Error(`${name} holds no JSON: ${(error as Error).message}`);
  }
}

export async function start(device: Device, globals: HostGlobals, show: () => Promise<void>) {
  installBridge(globals);
  // Without the operator's settings the game speaks to no server; without versions it asks for every file anew.
  const [settings, versions] = await Promise.all(
    ["settings.json", "version.json"].map((name) => readBeside(device, name)),
  );
  setUpConfig(globals, settings);
  startEngine(device).loader.versions = versions;
  await show();
  fillLate();
  new GameEntry();
}
