import { beforeEach, expect, test, vi } from "vitest";
import type { HostGlobals } from "../../../src/core/config/HostGlobals";
import { installBridge } from "../../../src/platform/bridge/installBridge";
import type { AndroidListener, IosListener, Os } from "../../../src/platform/bridge/types";

let log: unknown[];
let shellCalls: unknown[][];

/** Installs the bridge in new globals; `answers` are the shell's, by the name of the call. */
function openBridge(os: Os, answers: Record<string, unknown> = {}) {
  const call = (...given: [name: string, ...values: unknown[]]) => {
    shellCalls.push(given);
    const answer = answers[given[0]];
    if (answer instanceof Error) throw answer;
    return answer;
  };
  const globals: HostGlobals = { nativeRuntime: { os }, nativeClasses: { createClass: () => ({ call }) } };
  installBridge(globals);
  shellCalls = [];
  return globals;
}

beforeEach(() => {
  log = [];
  shellCalls = [];
  for (const method of ["log", "warn"] as const)
    vi.spyOn(console, method).mockImplementation((...line) => void log.push(line));
});

test("the bridge sets the publisher's edition, and does nothing on other hosts", () => {
  expect(
    openBridge("Android", { getProjectSubCode: "zelt", jsLoadOk: new Error("old shell") }),
  ).toMatchObject({
    ProjectSubCode: "zelt",
    ProjectOverseas: true,
  });
  expect(openBridge("iOS")).toMatchObject({ ProjectSubCode: "", ProjectOverseas: false, OpenId: "" });
  const page: HostGlobals = { document: {} };
  installBridge(page);
  expect(Object.keys(page)).toEqual(["document"]);
});

// biome-ignore format: a table
const calls: [what: string, ask: (app: HostGlobals) => void, android: unknown[], ios: unknown[]][] = [
  ["a short vibration", (app) => app.nativeVibrate?.(99), ["vibrate", 99], ["nativeVibrate_short"]],
  ["a long one", (app) => app.nativeVibrate?.(100), ["vibrate", 100], ["nativeVibrate_long"]],
  ["a video", (app) => app.jsCallNative_VideoStart?.("Coin"), ["watchVideo", "Coin", 0], ["jsCallNative_watchVideo:", "Coin"]],
  ["an event", (app) => app.jsCallNative_logEvent?.("day"), ["jsCallNative_logEvent", "day", "{}"], ["jsCallNative_logEvent:", ["day", "{}"].join("$$$")]],
  ["a number", (app) => app.jsCallNative_stats?.(7), ["jsCallNative_stats", "7"], ["jsCallNative_stats:", "7"]],
  ["a gift code", (app) => app.jsCallNative_InquireRedeemCode?.("VIP"), ["jsCallNative_InquireRedeemCode", "VIP"], ["jsCallNative_InquireRedeemCode:", "VIP"]],
  ["a page", (app) => app.jsCallNative_openUrl?.("https://a"), ["openUrl", "https://a"], ["openUrl:", "https://a"]],
  ["the start", (app) => app.jsCallNative_game_init?.(0, "打开APP"), ["jsCallNative_game_init", 0, "打开APP"], []],
  ["the end", (app) => app.JsCallNative_ExitAPP?.(), [], ["JsCallNative_ExitAPP"]],
];

test.each(calls)("calls differ between Android and iOS: %s", (_, ask, android, ios) => {
  for (const [os, wanted] of [["Android", android], ["iOS", ios]] as const) {
    ask(openBridge(os));
    expect(shellCalls).toEqual(wanted.length ? [wanted] : []);
  } // biome-ignore format: a short list
});

test("answers are converted, and a failing report doesn't throw", () => {
  const ready = {
    videoAdIsReady: 1,
    jsCallNative_HideTime: "12",
    "jsCallNative_logEvent:": new Error("no net"),
  };
  const [android, ios] = [openBridge("Android", ready), openBridge("iOS", ready)];
  expect([android.jsCallNative_HideTime?.(), ios.jsCallNative_HideTime?.()]).toEqual([12, 0]);
  expect(ios.jsCallNative_videoAdIsReady?.()).toBe(true);
  expect(() => ios.jsCallNative_logEvent?.("day")).not.toThrow();
  ios.jsCallIos_setItem?.("Music", "true");
  expect(shellCalls.at(-1)).toEqual(["setItem:", "Music___true"]);
});

test("the shell's callbacks reach the adapter", () => {
  const heard: string[] = [];
  const recordCall =
    (_: object, name: string) =>
    (...values: unknown[]) =>
      heard.push([name, ...values].join(" "));
  const android = openBridge("Android");
  android.nativeCallJs_VideoComplete?.(); // no adapter is registered yet
  android.AndroidPlatform = new Proxy({} as AndroidListener, { get: recordCall as never });
  android.nativeCallJs_isReady?.("false");
  android.nativeCallJs_isReady?.("true");
  android.nativeCallJs_VideoComplete?.();
  android.nativeCallJs_VideoCancel?.();
  android.nativeCallJs_VerifySensitiveWords?.(2);
  android.nativeCallJs_confirmRedemptionCode?.('0|{"items":"a|b"}');
  android.nativeCallJs_confirmRedemptionCode?.("3|{}");
  const ios = openBridge("iOS");
  ios.IosPlatform = new Proxy({} as IosListener, { get: recordCall as never });
  ios.nativeCallJs_VideoPlaying?.();
  ios.nativeCallJs_confirmRedemptionCode?.("0|{}");
  expect(heard).toEqual([
    "LoadVideoError",
    "LoadVideoSuccess",
    "OnCloseWatchVideo",
    "LoadVideoStop",
    "VerifySensitiveWords 2",
    'ConfirmRedemptionSuccess 0 {"items":"a|b"}',
    "ConfirmRedemptionError 3 {}",
    "VideoPlaying_velmor",
    "confirmRedemptionResult 0|{}",
  ]);
});

test("the player's open id is stored, but not logged", () => {
  const app = openBridge("Android");
  app.setOpenId?.("o-123");
  expect(app.OpenId).toBe("o-123");
  expect(JSON.stringify(log)).not.toContain("o-123");
});
