/** Videos and gift codes in our own app, whose native shell is simulated. */
import { beforeEach, expect, test, vi } from "vitest";
import type { HostGlobals } from "../../../src/core/config/HostGlobals";
import { lateImports } from "../../../src/core/lateImports";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import type { AwardItem } from "../../../src/core/vocabulary/awards";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine, startEngine } from "../../../src/engine/Engine";
import { AndroidPlatform } from "../../../src/platform/adapters/AndroidPlatform";
import { IosPlatform } from "../../../src/platform/adapters/IosPlatform";
import { installBridge } from "../../../src/platform/bridge/installBridge";
import { escapeMarkup } from "../../../src/toolkit/markup";

type Os = "Android" | "iOS";

/** Tips and rewards that the player has got, and calls to the shell. */
let [shown, shellCalls]: [string[], string[]] = [[], []];
/** Tips and rewards at the time when the save was written. */
let shownBeforeSave: string[] = [];

beforeEach(() => {
  [shown, shellCalls, shownBeforeSave] = [[], [], []];
  startEngine(new HeadlessDevice());
  Object.assign(ModuleCenter, {
    AudioModule: { StopMusic() {}, PlayMusicAgain() {} },
    UIModule: { GetNowTopUIName: () => "CDKUI" },
    DataModule: {
      GetUser: () => ({ Save: (isAtOnce: boolean) => isAtOnce && shownBeforeSave.push(...shown) }),
    },
  });
  const GetAwardShow = (list: AwardItem[]) =>
    void shown.push(...list.map(({ type, count }) => `${type} ${count}`));
  const GameHelper = {
    ShowShortWait() {},
    HideShortWait() {},
    GetAwardShow,
    ShowTip: (tip: string) => shown.push(tip),
  };
  const before = lateImports.GameHelper;
  Object.assign(lateImports, { GameHelper });
  return () => {
    lateImports.GameHelper = before;
    vi.restoreAllMocks();
  };
});

function startOn(os: Os) {
  const call = (name: string) => void shellCalls.push(name);
  const app: HostGlobals = { nativeRuntime: { os }, nativeClasses: { createClass: () => ({ call }) } };
  installBridge(app);
  shellCalls = [];
  return { app, platform: os === "Android" ? new AndroidPlatform(app) : new IosPlatform(app) };
}

test.each<[Os, answer: string, told: string]>([
  ["Android", '0|{"items":[{"key":"Diamond","type":"diamond","count":"5"}]}', "Diamond 5"],
  ["Android", '0|{"items":[{"key":"Wood","type":"thing","count":3},null]}', "Coin 3"],
  ["Android", "3|没有[b]这个[/b]码", "[3]没有[b]这个[/b]码"],
  ["iOS", '0|{"items":[{"key":"diamond","count":5}]}', "Diamond 5"],
  [
    "iOS",
    '-3|{"error_code":-3,"message":"\\u5df2\\"\\u7528\\"","items":[{"key":"diamond","count":5}]}',
    '[-3]已"用"',
  ],
  ["iOS", '3|{"why":{"error_code":3},"items":[{"key":"diamond","count":5}]}', "礼包在路上散了，请再试一次。"],
  ["iOS", "0|<html>", "礼包在路上散了，请再试一次。"],
])("on %s the shell answers a gift code with %s", (os, answer, message) => {
  const { app, platform } = startOn(os);
  for (let taps = 0; taps < 5; taps++) platform.Redeem("VIP");
  app.nativeCallJs_confirmRedemptionCode?.(answer);

  expect([shellCalls.length, shown]).toEqual([1, [escapeMarkup(message)]]);
  expect(shownBeforeSave).toEqual(/^\w+ \d+$/.test(message) ? [message] : []); // saved at once, because the shell doesn't repeat its gifts
  platform.Redeem("VIP");
  engine.tick(8000);
  expect([shellCalls.length, shown.length]).toEqual([2, 2]); // the timeout shows a tip
});

test("a video pays once, whatever the order of the shell's callbacks, and a timeout doesn't block the next request", () => {
  const { app, platform } = startOn("iOS");
  const watch = (what: string) => platform.WatchVideo(() => shown.push(what), what);
  watch("coins");
  watch("energy"); // blocked by the waiting overlay
  app.nativeCallJs_VideoPlaying?.();
  expect(engine.sound.music.volume).toBe(0);
  app.nativeCallJs_VideoClose?.();
  expect(engine.sound.music.volume).toBe(1);
  app.nativeCallJs_VideoComplete?.();
  app.nativeCallJs_VideoComplete?.();
  expect(shown.splice(0)).toEqual(["coins"]);

  watch("energy");
  app.nativeCallJs_VideoCancel?.();
  watch("diamonds");
  engine.tick(8000);
  expect([shellCalls.length, shown.splice(0)]).toEqual([3, ["这会儿没有片子可放，过会儿再来。"]]);
  watch("coins");
  app.nativeCallJs_isReady?.("true");
  app.nativeCallJs_VideoComplete?.();
  expect([shellCalls.length, shown]).toEqual([3, ["coins"]]);
});
