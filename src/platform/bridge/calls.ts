/**
 * Calls from the game to the native shell of our own app. Android takes any number of values; iOS takes at most one text,
 * and the name of such a call ends in ":".
 */
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import type { Os, Shell } from "./types";

type Value = string | number;
type RunAndDay = [round: number, day: number];
type PeopleNames = [string, string, string, string];

export function shellCalls(shell: Shell, os: Os, alert?: (message: string) => void) {
  const toBoth = (name: string) => () => void shell.call(name);
  const android = (name: string, ...values: Value[]) =>
    os === "Android" ? shell.call(name, ...values) : undefined;
  const ios = (name: string, ...values: Value[]) => (os === "iOS" ? shell.call(name, ...values) : undefined);
  const toAndroid =
    <Values extends Value[]>(name: string) =>
    (...values: Values) =>
      void android(name, ...values);
  /** A call with one text, which both systems support. */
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
    /** `ms`: duration. iOS has only a short and a long vibration. */
    nativeVibrate(ms: number) {
      android("vibrate", ms);
      ios(ms < 100 ? "nativeVibrate_short" : "nativeVibrate_long");
    },

    // Advertisements
    jsCallNative_ShowBanner: toBoth("jsCallNative_ShowBanner"),
    jsCallNative_HideBanner: toBoth("jsCallNative_HideBanner"),
    jsCallNative_showNativeAd: toBoth("showNativeAd"),
    jsCallNatice_hideNativeAd: toBoth("hideNativeAd"),
    jsCallNative_ShowInterstitialAd: toBoth("jsCallNative_ShowInterstitialAd"),
    jsCallNative_ShowFullScreenVideoAd: toBoth("jsCallNative_ShowFullScreenAd"),
    jsCallNative_ShowFlotIconAd: (heightRate: number, widthRate: number) =>
      void shell.call("jsCallNative_ShowFlotIconAd", heightRate, widthRate),
    jsCallNative_HideFlotIconAd: toBoth("jsCallNative_HideFlotIconAd"),
    jsCallNative_VideoStart(place: Value) {
      android("watchVideo", place, 0);
      ios("jsCallNative_watchVideo:", String(place));
    },
    jsCallNative_videoAdIsReady: () =>
      attempt("videoAdIsReady", () => {
        const answer = shell.call("videoAdIsReady");
        return os === "Android" ? answer : answer === 1;
      }),
    /** Ad unit of the rewarded videos. */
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
      [...RunAndDay, status: number, ending: string, end: string, ...people: PeopleNames]
    >("jsCallNative_game_battlemap"),
    jsCallNative_game_gameevent: toAndroid<
      [...RunAndDay, eventId: string, event: string, choiceId: string, choice: string, eventEnd: string]
    >("jsCallNative_game_gameevent"),
    jsCallNative_game_adventure: toAndroid<[id: string, ...RunAndDay, status: number, person: string]>(
      "jsCallNative_game_adventure",
    ),

    // Pages of the app
    jsCallNative_OpenUserFeedbackCallback: toBoth("jsCallNative_OpenUserFeedbackCallback"),
    jsCallNative_PrivacySetting: toBoth("jsCallNative_PrivacySetting"),
    jsCallNative_openUserProtocol: toBoth("jsCallNative_openUserProtocol"),
    jsCallNative_openIdentifyProtocol: toBoth("jsCallNative_openIdentifyProtocol"),
    jsCallNative_openUrl: withText("openUrl"),
    /** Opens the system's rating dialog. */
    jsCallIos_requestReview: toBoth("requestReview"),
    nativeAlert(message: string) {
      if (os === "Android") alert?.(message);
    },

    // The player
    /** Seconds that the app spent in the background; always 0 on iOS. */
    jsCallNative_HideTime: () => Number(android("jsCallNative_HideTime") ?? 0),
    jsCallNative_isRealNameVerified: () => ios("jsCallNative_isRealNameVerified"),
    /** The answer comes as `nativeCallJs_VerifySensitiveWords`. */
    jsCallNative_verifySensitiveWords: withText("jsCallNative_verifySensitiveWords"),
    /** The answer comes as `nativeCallJs_confirmRedemptionCode`. */
    jsCallNative_InquireRedeemCode: withText("jsCallNative_InquireRedeemCode"),

    // Storage of the shell on iOS, which may clear the game's own storage
    /** The answer comes as `iosCallJs_initStorage`. */
    jsCallIosInit: toBoth("initData"),
    jsCallIos_getItem: (key: string) => shell.call("getItem:", key),
    jsCallIos_setItem: (key: string, value: string) => void shell.call("setItem:", `${key}___${value}`),
    jsCallIos_getAllKey: () => shell.call("getAllKey"),
    jsCallIos_clear: toBoth("clear"),

    // Restart and exit
    nativeCallJs_RestartAPP: toAndroid<[]>("nativeCallJs_RestartAPP"),
    JsCallNative_ExitAPP: () => void ios("JsCallNative_ExitAPP"),
  };
}
