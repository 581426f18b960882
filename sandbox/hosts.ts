/** The hosts: what each puts into the global scope of its games. */
import type { HostGlobals, HostSystemInfo, MiniGameHost } from "../src/core/config/HostGlobals";
import {
  createBannerAd,
  createCustomAd,
  createInterstitialAd,
  createQuietVideoAd,
  createResizingBannerAd,
  createRewardedVideoAd,
} from "./host/ads";
import { app } from "./host/app";
import { createGameClubButton, createMoreGamesButton } from "./host/buttons";
import { MENU, note, onHide, onMemoryWarning, onShow } from "./host/capsule";
import { showModal, showToast } from "./host/dialogs";
import { addShortcut, checkShortcut, getSetting, openAwemeUserProfile, openSetting } from "./host/pages";
import { createUserInfoButton, getUserInfo, login } from "./host/people";
import { getGameRecorderManager, onShareAppMessage, shareAppMessage } from "./host/sharing";
import { answer, wanted } from "./host/wanted";

/** With &failedDownloads=2 the first two fail. */
let failures = wanted.failedDownloads;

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

/** All but the device: that is the page's, or the one in miniGame/object.ts. */
export const services: MiniGameHost = {
  getLaunchOptionsSync: () => ({ scene: 1001, query: wanted.query }),
  getSystemInfo: ({ success }) =>
    answer(
      "info",
      () => success(systemInfo()),
      () => {},
    ),
  getAppBaseInfo: () => ({ SDKVersion: "3.0.0" }),
  setKeepScreenOn() {},
  onShow,
  onHide,
  login,
  getUserInfo,
  createUserInfoButton,
  createRewardedVideoAd,
  createBannerAd,
  createInterstitialAd,
  createCustomAd,
  createGameClubButton,
  createMoreGamesButton,
  updateShareMenu() {},
  showShareMenu() {},
  onShareAppMessage,
  shareAppMessage,
  getGameRecorderManager,
  getSetting,
  openSetting,
  addShortcut,
  checkShortcut,
  openAwemeUserProfile,
  onMemoryWarning,
  showModal,
  showToast,
  vibrateShort: () => note("短震动"),
  vibrateLong: () => note("长震动"),
  openCustomerServiceConversation: () => note("打开客服"),
  navigateToMiniProgram({ appId, path, success }) {
    note(`去另一个小游戏：${appId} ${path}`);
    success({});
  },
  openSchema({ schema, success }) {
    note(`打开 ${schema}`);
    success({});
  },
  restartMiniProgram: () => location.reload(),
  onError: (listen) => addEventListener("error", ({ error }) => listen(error)),
};

const systemInfo = (): HostSystemInfo => ({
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
  version: "8.0.0",
  SDKVersion: "3.0.0",
  benchmarkLevel: 30,
  appName: "Douyin",
});

/** Of an advertiser on Douyin. */
const partnerAds: HostGlobals["partnerAds"] = {
  init: () => note("合作方的广告准备好了"),
  checkVideoReport: () => note("告诉合作方：看完了"),
  checkVideoFailReport: () => note("告诉合作方：没看完"),
};

const menu = { getMenuButtonBoundingClientRect: () => MENU };

/** By what each host is known: what it puts into the global scope. */
const hosts: Record<string, (offered: MiniGameHost) => HostGlobals & { ks?: MiniGameHost }> = {
  wechat: (wx) => ({ wx: { ...wx, ...menu } }),
  tt(offered) {
    const tt = { ...offered, createBannerAd: createResizingBannerAd };
    return { tt: { ...tt, ...menu }, wx: tt, partnerAds };
  },
  qq: (qq) => ({ qq: { ...qq, ...menu } }),
  /** It is asked how the stage fits the screen. */
  kuaishou: (ks) => ({
    ks: { ...ks, ...menu },
    getAdapterInfo: ({ width, height }) => ({ w: width, h: height }),
  }),
  oppo: (qg) => ({ qg: { ...qg, setLoadingProgress() {} } }),
  mi: (qg) => ({ qg: { ...qg, ...menu, createRewardedVideoAd: createQuietVideoAd } }),
  vivo: (qg) => ({ qg }),
  android: () => app("Android"),
  ios: () => app("iOS"),
};

export function globalsOf(name: string, offered: MiniGameHost) {
  if (!hosts[name]) throw new Error(`There is no host ${name}, only ${Object.keys(hosts).join(", ")}`);
  return hosts[name](offered);
}
