/** The shell of our own app, as Android and iOS have it: the game calls it by name, and is called back by name. */
import type { HostGlobals } from "../../src/core/config/HostGlobals";
import type { Os, Shell } from "../../src/platform/bridge/types";
import { createBannerAd, createCustomAd, playVideo } from "./ads";
import { menu, note, onHide, onShow } from "./capsule";
import { identity, who } from "./people";
import { answer, wanted } from "./wanted";

const game = globalThis as HostGlobals;

/** Nobody may be called so. */
const RUDE = "讨厌";

/** Made when they are first wanted. */
const once = <Ad>(make: () => Ad) => {
  let ad: Ad | null = null;
  return () => {
    ad ??= make();
    return ad;
  };
};
const banner = once(() =>
  createBannerAd({
    adUnitId: "app-banner",
    style: { left: (innerWidth - 300) / 2, top: innerHeight - 87, width: 300 },
  }),
);

/** What iOS keeps for the game. */
const kept = (store: Storage) =>
  Array.from({ length: store.length }, (_, i) => store.key(i) ?? "")
    .filter((key) => key.startsWith("shell/"))
    .map((key) => `${key.slice(6)}|${store.getItem(key)}`)
    .join("\n");

/** What the shell says of a video. Of a watched one it says last that it pays, when it is closed already. */
function watcher(os: Os) {
  let isFirst = true;
  const play = () => {
    // On iOS the second one begins without a word that there is one.
    if (os === "Android" || isFirst) game.nativeCallJs_isReady?.("true");
    if (os === "iOS") game.nativeCallJs_VideoPlaying?.();
    isFirst = false;
    playVideo((isWatched) => {
      if (isWatched === null) return game.nativeCallJs_VideoError?.();
      if (!isWatched) return game.nativeCallJs_VideoCancel?.();
      game.nativeCallJs_VideoClose?.();
      setTimeout(() => game.nativeCallJs_VideoComplete?.(), 50);
    });
  };
  return () => answer("video", play, () => game.nativeCallJs_isReady?.("false"), play);
}

/** JSON as such shells write it, in ASCII alone. */
const json = (content: object) =>
  JSON.stringify(content).replace(
    /[^\0-\x7f]/g,
    (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
async function askForGift(os: Os, code: string) {
  const {
    code: status,
    message,
    items,
  } = await (await fetch(`/host/gift?${new URLSearchParams({ code, who })}`)).json();
  // iOS also says what a used code has brought.
  const content = status && os === "iOS" ? { error_code: status, message, items } : { items };
  game.nativeCallJs_confirmRedemptionCode?.(
    `${status}|${status && os === "Android" ? message : json(content)}`,
  );
}

export function app(os: Os): HostGlobals {
  onShow(() => game.nativeCallJs_OnShow?.());
  onHide(() => game.nativeCallJs_OnHide?.());
  const error = { code: 20001, message: "no ad" };
  menu.news = {
    要求重启: () => game.nativeCallJs_RestartAPPTip?.(),
    送钻石: () => (os === "Android" ? game.AndroidPlatform : game.IosPlatform)?.GrantDiamondReward(1),
    视频没装好: () => game.onVideoLoadErr?.(error),
    横幅没装好: () => game.onBannerLoadErr?.(error),
    插屏没装好: () => game.onInterstitialAdLoadErr?.(error),
  };
  const watch = watcher(os);
  const checkWords = (_: string, words: string | number) =>
    void setTimeout(() => game.nativeCallJs_VerifySensitiveWords?.(String(words).includes(RUDE) ? 2 : 1), 50);
  const redeem = (_: string, code: string | number) => askForGift(os, String(code));
  let icon: ReturnType<typeof createCustomAd> | null = null;
  const hideIcon = () => icon?.hide();
  const calls: Record<string, Shell["call"]> = {
    getProjectSubCode: () => wanted.edition,
    jsCallNative_ShowBanner: () => banner().show(),
    jsCallNative_HideBanner: () => banner().hide(),
    jsCallNative_ShowFlotIconAd(_, height, width) {
      hideIcon();
      const style = { left: Number(width) * innerWidth, top: Number(height) * innerHeight, fixed: true };
      icon = createCustomAd({ adUnitId: "app-icon", adIntervals: 0, style });
      icon.show();
    },
    jsCallNative_HideFlotIconAd: hideIcon,
    videoAdIsReady: () => 1,
    /** The game can be called now. */
    jsLoadOk() {
      const tell = () => identity().then(({ openId }) => game.setOpenId?.(openId));
      answer(
        "login",
        () => void tell(),
        () => {},
      );
    },
    jsCallNative_verifySensitiveWords: checkWords,
    "jsCallNative_verifySensitiveWords:": checkWords,
    jsCallNative_InquireRedeemCode: redeem,
    "jsCallNative_InquireRedeemCode:": redeem,
    jsCallNative_isRealNameVerified: () => 1,
    jsCallNative_OpenUserFeedbackCallback: () => note("打开意见反馈"),
    requestReview: () => note("请求评分"),
    watchVideo: watch,
    "jsCallNative_watchVideo:": watch,
    "getItem:": (_, key) => localStorage.getItem(`shell/${key}`),
    getAllKey: () => kept(localStorage).replace(/\|.*/g, ""),
    initData: () => void setTimeout(() => game.iosCallJs_initStorage?.(kept(localStorage))),
    "setItem:"(_, entry) {
      const [key] = String(entry).split("___", 1);
      localStorage.setItem(`shell/${key}`, String(entry).slice(key.length + 3));
    },
    nativeCallJs_RestartAPP: () => location.reload(),
    JsCallNative_ExitAPP: () => location.reload(),
    vibrate: (_, ms) => note(`震动 ${ms} 毫秒`),
    nativeVibrate_short: () => note("短震动"),
    nativeVibrate_long: () => note("长震动"),
  };
  return {
    nativeRuntime: { os },
    // All else can't be seen: pages that would open, and what the publisher counts.
    nativeClasses: {
      createClass: () => ({
        call: (name, ...values) =>
          calls[name] ? calls[name](name, ...values) : note([name, ...values].join(" ")),
      }),
    },
  };
}
