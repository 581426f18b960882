/** The host in which the whole game runs as a mini-game: its device, and its global objects in the form that the game knows. */
import { apiNames, findHost } from "../core/config/findHost";
import type { HostGlobals } from "../core/config/HostGlobals";
import { translateHost } from "../engine/device/hosts/translateHost";
import { miniGameDevice } from "../engine/device/miniGame";

export function miniGameHost(own: HostGlobals) {
  const { parts = [], endings } = own;
  const hostName = findHost(own);
  const apiName = apiNames[hostName] ?? "wx";
  const host = translateHost(hostName, own[apiName] ?? {});
  /** Scripts of others go on using the host's own object. */
  const globals: HostGlobals = Object.create(own, { [apiName]: { value: host } });
  return { device: miniGameDevice(host, parts, endings), globals };
}
