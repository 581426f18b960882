/** Brings the game up on a device: settings, configuration, engine, and then the entry. */

import type { HostGlobals } from "../core/config/HostGlobals";
import { setUpConfig } from "../core/config/MyGameConfig";
import type { Device } from "../engine/device/Device";
import { startEngine } from "../engine/Engine";
import { installBridge } from "../platform/bridge/installBridge";
import { fillLate } from "./fillLate";
import { GameEntry } from "./GameEntry";

/** The operator's file, beside the page; without one the game speaks to no server. */
async function readSettings(device: Device): Promise<unknown> {
  const file = await device.readFile("settings.json").catch(() => null);
  return file ? JSON.parse(new TextDecoder().decode(file)) : {};
}

export async function start(device: Device, globals: HostGlobals, show: () => Promise<void>) {
  installBridge(globals);
  setUpConfig(globals, await readSettings(device));
  startEngine(device);
  await show();
  fillLate();
  new GameEntry();
}
