/**
 * Makes a page look like one of the hosts, before the game begins there: ?host=wechat. With &failedDownloads=2, the
 * first two downloads of a part of the package fail.
 */
import type { HostGlobals, MiniGameHost } from "../src/core/config/HostGlobals";
import type { Os } from "../src/platform/bridge/types";

const wanted = new URLSearchParams(location.search);
let failures = Number(wanted.get("failedDownloads"));

/** Plays the download of a part of the package, which only takes its time: the files are there anyway. */
export const download: NonNullable<MiniGameHost["loadSubpackage"]> = ({ name, success, fail }) => {
  let listener = (_: { progress: number }) => {};
  const isGood = failures-- <= 0;
  let progress = 0;
  const timer = setInterval(() => {
    progress += 10;
    listener({ progress });
    if (progress < (isGood ? 100 : 50)) return;
    clearInterval(timer);
    if (isGood) success();
    else fail({ errMsg: `loadSubpackage:fail ${name}` });
  }, 50);
  return {
    onProgressUpdate(listen) {
      listener = listen;
    },
  };
};

const miniGame: MiniGameHost = {
  getStorageSync: (key) => localStorage.getItem(key) ?? "",
  setStorageSync: (key, value) => localStorage.setItem(key, value),
  removeStorageSync: (key) => localStorage.removeItem(key),
  clearStorageSync: () => localStorage.clear(),

  getSystemInfo({ success }) {
    const info = {
      brand: "sandbox",
      model: "page",
      pixelRatio: devicePixelRatio,
      screenWidth: screen.width,
      screenHeight: screen.height,
      windowWidth: innerWidth,
      windowHeight: innerHeight,
      language: navigator.language,
      system: "sandbox 1.0",
      platform: "devtools",
    };
    setTimeout(() => success(info));
  },

  loadSubpackage: ({ success, ...wanted }) =>
    download({
      ...wanted,
      success() {
        console.log("subRes loaded;");
        success();
      },
    }),
};

/** Our own app. Its shell keeps nothing for the game, and says so when it is asked on iOS. */
const app = (os: Os): HostGlobals => ({
  nativeRuntime: { os },
  nativeClasses: {
    createClass: () => ({
      call(name) {
        if (name === "initData") setTimeout(() => (globalThis as HostGlobals).iosCallJs_initStorage?.(""));
      },
    }),
  },
});

/** By what each host is known: what it puts into the global scope. */
const hostsWith = (miniGame: MiniGameHost): Record<string, HostGlobals & { ks?: MiniGameHost }> => ({
  wechat: { wx: miniGame },
  tt: { tt: miniGame, wx: miniGame },
  qq: { qq: miniGame },
  /** It is asked how the stage fits the screen. */
  kuaishou: { ks: miniGame, getAdapterInfo: ({ width, height }) => ({ w: width, h: height }) },
  oppo: { qg: { ...miniGame, setLoadingProgress() {} } },
  mi: { qg: { ...miniGame, getMenuButtonBoundingClientRect() {} } },
  vivo: { qg: miniGame },
  android: app("Android"),
  ios: app("iOS"),
});

export function globalsOf(name: string, offered: MiniGameHost) {
  const hosts = hostsWith(offered);
  if (!hosts[name]) throw new Error(`There is no host ${name}, only ${Object.keys(hosts).join(", ")}`);
  return hosts[name];
}

const name = wanted.get("host");
if (name) Object.assign(globalThis, globalsOf(name, miniGame));
