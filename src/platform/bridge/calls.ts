/**
 * What the game can ask of the shell of our own app. Android takes any number of values. iOS takes one text at most; the
 * name ends in ":" then.
 */
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import type { Os, Shell } from "./types";

type Value = string | number;
type Day = [round: number, day: number];
type Four = [string, string, string, string];

export function shellCalls(shell: Shell, os: Os, alert?: (message: string) => void) {
  const both = (name: string) => () => void shell.call(name);
  const android = (name: string, ...values: Value[]) =>
    os === "Android" ? shell.call(name, ...values) : undefined;
  const ios = (name: string, ...values: Value[]) => (os === "iOS" ? shell.call(name, ...values) : undefined);
  const toAndroid =
    <Values extends Value[]>(name: string) =>
    (...values: Values) =>
      void android(name, ...values);
  /** One text, which both want. */
  const withText = (name: string) => (text: Value) =>
    void shell.call(os === "Android" ? name : `${name}:`, String(text));
  const attempt = <T>(name: string, run: () => T) => {
    try {
      return run();
    } catch (error) {
      GameLog.Warn(`${name} 调用失败`, error);
      return null;
    }
  };

  return {
    /** In ms; iOS knows only a short and a long one. */
    nativeVibrate(ms: number) {
      android("vibrate", ms);
      ios(ms < 100 ? "nativeVibrate_short" : "nativeVibrate_long");
    },

    // Advertisements
    jsCallNative_ShowBanner: both("jsCallNative_ShowBanner"),
    jsCallNative_HideBanner: both("jsCallNative_HideBanner"),
    jsCallNative_showNativeAd: both("showNativeAd"),
    jsCallNatice_hideNativeAd: both("hideNativeAd"),
    jsCallNative_ShowInterstitialAd: both("jsCallNative_ShowInterstitialAd"),
    jsCallNative_ShowFullScreenVideoAd: both("jsCallNative_ShowFullScreenAd"),
    jsCallNative_ShowFlotIconAd: (heightRate: number, widthRate: number) =>
      void shell.call("jsCallNative_ShowFlotIconAd", heightRate, widthRate),
    jsCallNative_HideFlotIconAd: both("jsCallNative_HideFlotIconAd"),
    jsCallNative_VideoStart(place: Value) {
      android("watchVideo", place, 0);
      ios("jsCallNative_watchVideo:", String(place));
    },
    jsCallNative_videoAdIsReady: () =>
      attempt("videoAdIsReady", () => {
        const answer = shell.call("videoAdIsReady");
        return os === "Android" ? answer : answer === 1;
      }),
    /** The unit of the rewarded videos. */
    rit_id: () => settings.ads[os === "Android" ? "ANDROID_video" : "IOS_video"],
    rit_scene: () => 0,

    // Reports
    jsCallNative_logEvent: (id: string, json = "{}") =>
      void attempt("logEvent", () => {
        android("jsCallNative_logEvent", id, json);
        ios("jsCallNative_logEvent:", `${id}$$$${json}`);
      }),
    jsCallNative_stats: withText("jsCallNative_stats"),
    jsCallNative_game_init: toAndroid<[stage: number, text: string]>("jsCallNative_game_init"),
    jsCallNative_game_guide: toAndroid<[key: string, text: string]>("jsCallNative_game_guide"),
    jsCallNative_Button_Show: toAndroid<[place: string]>("jsCallNative_Button_Show"),
    jsCallNative_game_battlemap: toAndroid<
      [...Day, status: number, ending: string, end: string, ...people: Four]
    >("jsCallNative_game_battlemap"),
    jsCallNative_game_gameevent: toAndroid<
      [...Day, eventId: string, event: string, choiceId: string, choice: string, eventEnd: string]
    >("jsCallNative_game_gameevent"),
    jsCallNative_game_adventure: toAndroid<[id: string, ...Day, status: number, person: string]>(
      "jsCallNative_game_adventure",
    ),

    // Pages of the app
    jsCallNative_OpenUserFeedbackCallback: both("jsCallNative_OpenUserFeedbackCallback"),
    jsCallNative_PrivacySetting: both("jsCallNative_PrivacySetting"),
    jsCallNative_openUserProtocol: both("jsCallNative_openUserProtocol"),
    jsCallNative_openIdentifyProtocol: both("jsCallNative_openIdentifyProtocol"),
    jsCallNative_openUrl: withText("openUrl"),
    /** The system's own question for a rating. */
    jsCallIos_requestReview: both("requestReview"),
    nativeAlert(message: string) {
      if (os === "Android") alert?.(message);
    },

    // The player
    /** Seconds that the app was in the background. */
    jsCallNative_HideTime: () => Number(android("jsCallNative_HideTime") ?? 0),
    jsCallNative_isRealNameVerified: () => ios("jsCallNative_isRealNameVerified"),
    /** The answer comes as `nativeCallJs_VerifySensitiveWords`. */
    jsCallNative_verifySensitiveWords: withText("jsCallNative_verifySensitiveWords"),
    /** The answer comes as `nativeCallJs_confirmRedemptionCode`. */
    jsCallNative_InquireRedeemCode: withText("jsCallNative_InquireRedeemCode"),

    // What iOS keeps for the game, since it may empty the game's own store
    /** The answer comes as `iosCallJs_initStorage`. */
    jsCallIosInit: both("initData"),
    jsCallIos_getItem: (key: string) => shell.call("getItem:", key),
    jsCallIos_setItem: (key: string, value: string) => void shell.call("setItem:", `${key}___${value}`),
    jsCallIos_getAllKey: () => shell.call("getAllKey"),
    jsCallIos_clear: both("clear"),

    // The end
    nativeCallJs_RestartAPP: toAndroid<[]>("nativeCallJs_RestartAPP"),
    JsCallNative_ExitAPP: () => void ios("JsCallNative_ExitAPP"),
  };
}
