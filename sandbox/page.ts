/** Installs a simulated host in the page before the game starts: ?host=wechat. */
import type { MiniGameHost } from "../src/core/config/HostGlobals";
import { drawCapsule } from "./host/capsule";
import { options } from "./host/options";
import { usePlayerStorage } from "./host/playerStorage";
import { createGlobals, hostApi, simulateDownload } from "./hosts";

const miniGameApi: MiniGameHost = {
  ...hostApi,
  getStorageSync: (key) => localStorage.getItem(key) ?? "",
  setStorageSync: (key, value) => localStorage.setItem(key, value),
  clearStorageSync: () => localStorage.clear(),
  loadSubpackage: ({ success, ...rest }) =>
    simulateDownload({
      ...rest,
      success() {
        console.log("subRes loaded;");
        success();
      },
    }),
};

const { host } = options;
usePlayerStorage();
if (host) {
  // Settings for the simulated services: videos must be watched, there is another game to link to, and events are reported.
  const flags = { IsFreeVideo: false, ttappidList: ["another-game"], EnableDataReport: true };
  Object.assign(globalThis, createGlobals(host, miniGameApi), { flags });
  drawCapsule();
}
