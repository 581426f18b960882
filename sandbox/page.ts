/** Makes a page look like one of the hosts, before the game begins there: ?host=wechat. */
import type { MiniGameHost } from "../src/core/config/HostGlobals";
import { drawCapsule } from "./host/capsule";
import { useOwnStore } from "./host/store";
import { wanted } from "./host/wanted";
import { download, globalsOf, services } from "./hosts";

const miniGame: MiniGameHost = {
  ...services,
  getStorageSync: (key) => localStorage.getItem(key) ?? "",
  setStorageSync: (key, value) => localStorage.setItem(key, value),
  clearStorageSync: () => localStorage.clear(),
  loadSubpackage: ({ success, ...wanted }) =>
    download({
      ...wanted,
      success() {
        console.log("subRes loaded;");
        success();
      },
    }),
};

const { host } = wanted;
useOwnStore();
if (host) {
  // There are videos here, so they are watched; there is another game; and somebody reads what players do.
  const flags = { IsFreeVideo: false, ttappidList: ["another-game"], EnableDataReport: true };
  Object.assign(globalThis, globalsOf(host, miniGame), { flags });
  drawCapsule();
}
