/** The shell of our own app, as Android and iOS have it: the game calls it by name, and is called back by name. */
import type { HostGlobals } from "../../src/core/config/HostGlobals";
import type { Os, Shell } from "../../src/platform/bridge/types";
import { createBannerAd, createCustomAd, playVideo } from "./ads";
import { note, onHide, onShow } from "./capsule";
import { identity, who } from "./people";
import { answer } from "./wanted";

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

export function app(os: Os): HostGlobals {
  onShow(() => game.nativeCallJs_OnShow?.());
  onHide(() => game.nativeCallJs_OnHide?.());
  const watch = () => {
    const none = () => game.nativeCallJs_isReady?.("false");
    const play = () => {
      game.nativeCallJs_isReady?.("true");
      playVideo((isWatched) => {
        if (isWatched === null) return game.nativeCallJs_VideoError?.();
        if (isWatched) game.nativeCallJs_VideoComplete?.();
        game.nativeCallJs_VideoClose?.();
      });
    };
    answer("video", play, none, play);
  };
  const checkWords = (_: string, words: string | number) =>
    void setTimeout(() => game.nativeCallJs_VerifySensitiveWords?.(String(words).includes(RUDE) ? 2 : 1), 50);
  const askForGift = async (_: string, code: string | number) => {
    const query = new URLSearchParams({ code: String(code), who });
    const { code: status, message } = await (await fetch(`/host/gift?${query}`)).json();
    const refusal = JSON.stringify({ error_code: status, message });
    const answer = os === "Android" ? `${status}|${message}` : `${code}|${status ? refusal : message}`;
    game.nativeCallJs_confirmRedemptionCode?.(answer);
  };
  let icon: ReturnType<typeof createCustomAd> | null = null;
  const hideIcon = () => icon?.hide();
  const calls: Record<string, Shell["call"]> = {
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
    jsCallNative_InquireRedeemCode: askForGift,
    "jsCallNative_InquireRedeemCode:": askForGift,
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
