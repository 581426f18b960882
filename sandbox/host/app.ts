/** Simulated native shell of our own app on Android and iOS: the game and the shell call each other's functions by name. */
import type { HostGlobals } from "../../src/core/config/HostGlobals";
import type { Os, Shell } from "../../src/platform/bridge/types";
import { createBannerAd, createCustomAd, playVideo } from "./ads";
import { logAction, menu, onHide, onShow } from "./capsule";
import { accountName, fetchIdentity } from "./login";
import { options, simulateAnswer } from "./options";

const game = globalThis as HostGlobals;

/** Word that the check for sensitive words refuses. */
const FORBIDDEN_WORD = "讨厌";

/** Creates an ad on first use. */
const lazy = <Ad>(create: () => Ad) => {
  let ad: Ad | null = null;
  return () => {
    ad ??= create();
    return ad;
  };
};
const banner = lazy(() =>
  createBannerAd({
    adUnitId: "app-banner",
    style: { left: (innerWidth - 300) / 2, top: innerHeight - 87, width: 300 },
  }),
);

/** All data that the iOS shell stores for the game, as "key|value" lines. */
const dumpStorage = (storage: Storage) =>
  Array.from({ length: storage.length }, (_, i) => storage.key(i) ?? "")
    .filter((key) => key.startsWith("shell/"))
    .map((key) => `${key.slice(6)}|${storage.getItem(key)}`)
    .join("\n");

/**
 * Creates the shell's function that plays a video. For a watched video, the reward's callback comes last, after the one
 * for closing.
 */
function createVideoPlayer(os: Os) {
  let isFirst = true;
  const play = () => {
    // On iOS, only the first video is announced by `nativeCallJs_isReady`.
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
  return () => simulateAnswer("video", play, () => game.nativeCallJs_isReady?.("false"), play);
}

/** JSON with all other characters than ASCII escaped, as real shells write it. */
const toAsciiJson = (content: object) =>
  JSON.stringify(content).replace(
    /[^\0-\x7f]/g,
    (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
async function redeemGift(os: Os, code: string) {
  const {
    code: status,
    message,
    items,
  } = await (await fetch(`/host/gift?${new URLSearchParams({ code, who: accountName })}`)).json();
  // For a used code, iOS also lists the items that it has brought.
  const content = status && os === "iOS" ? { error_code: status, message, items } : { items };
  game.nativeCallJs_confirmRedemptionCode?.(
    `${status}|${status && os === "Android" ? message : toAsciiJson(content)}`,
  );
}

export function createShell(os: Os): HostGlobals {
  onShow(() => game.nativeCallJs_OnShow?.());
  onHide(() => game.nativeCallJs_OnHide?.());
  const error = { code: 20001, message: "no ad" };
  menu.events = {
    要求重启: () => game.nativeCallJs_RestartAPPTip?.(),
    送钻石: () => (os === "Android" ? game.AndroidPlatform : game.IosPlatform)?.GrantDiamondReward(1),
    视频没装好: () => game.onVideoLoadErr?.(error),
    横幅没装好: () => game.onBannerLoadErr?.(error),
    插屏没装好: () => game.onInterstitialAdLoadErr?.(error),
  };
  const playVideoForReward = createVideoPlayer(os);
  const checkWords = (_: string, words: string | number) =>
    void setTimeout(
      () => game.nativeCallJs_VerifySensitiveWords?.(String(words).includes(FORBIDDEN_WORD) ? 2 : 1),
      50,
    );
  const redeem = (_: string, code: string | number) => redeemGift(os, String(code));
  let icon: ReturnType<typeof createCustomAd> | null = null;
  const hideIcon = () => icon?.hide();
  const calls: Record<string, Shell["call"]> = {
    getProjectSubCode: () => options.edition,
    jsCallNative_ShowBanner: () => banner().show(),
    jsCallNative_HideBanner: () => banner().hide(),
    jsCallNative_ShowFlotIconAd(_, height, width) {
      hideIcon();
      const [left, top] = [Number(width) * innerWidth, Number(height) * innerHeight];
      const style = { left, top, width: 60, fixed: true };
      icon = createCustomAd({ adUnitId: "app-icon", adIntervals: 0, style });
      icon.show();
    },
    jsCallNative_HideFlotIconAd: hideIcon,
    videoAdIsReady: () => 1,
    /** Called by the game when it is ready for callbacks. */
    jsLoadOk() {
      const sendOpenId = () => fetchIdentity().then(({ openId }) => game.setOpenId?.(openId));
      simulateAnswer(
        "login",
        () => void sendOpenId(),
        () => {},
      );
    },
    jsCallNative_verifySensitiveWords: checkWords,
    "jsCallNative_verifySensitiveWords:": checkWords,
    jsCallNative_InquireRedeemCode: redeem,
    "jsCallNative_InquireRedeemCode:": redeem,
    jsCallNative_isRealNameVerified: () => 1,
    jsCallNative_OpenUserFeedbackCallback: () => logAction("打开意见反馈"),
    requestReview: () => logAction("请求评分"),
    watchVideo: playVideoForReward,
    "jsCallNative_watchVideo:": playVideoForReward,
    "getItem:": (_, key) => localStorage.getItem(`shell/${key}`),
    getAllKey: () => dumpStorage(localStorage).replace(/\|.*/g, ""),
    initData: () => void setTimeout(() => game.iosCallJs_initStorage?.(dumpStorage(localStorage))),
    "setItem:"(_, entry) {
      const [key] = String(entry).split("___", 1);
      localStorage.setItem(`shell/${key}`, String(entry).slice(key.length + 3));
    },
    nativeCallJs_RestartAPP: () => location.reload(),
    JsCallNative_ExitAPP: () => location.reload(),
    vibrate: (_, ms) => logAction(`震动 ${ms} 毫秒`),
    nativeVibrate_short: () => logAction("短震动"),
    nativeVibrate_long: () => logAction("长震动"),
  };
  return {
    nativeRuntime: { os },
    // All other calls are only logged, such as pages that would open, and reports to the publisher.
    nativeClasses: {
      createClass: () => ({
        call: (name, ...values) =>
          calls[name] ? calls[name](name, ...values) : logAction([name, ...values].join(" ")),
      }),
    },
  };
}
