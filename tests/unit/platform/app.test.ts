/** What the shell of our own app says of videos and gift codes, and what the player gets of it. */
import { beforeEach, expect, test, vi } from "vitest";
import type { HostGlobals } from "../../../src/core/config/HostGlobals";
import { late } from "../../../src/core/late";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import type { AwardItem } from "../../../src/core/vocabulary/awards";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine, startEngine } from "../../../src/engine/Engine";
import { AndroidPlatform } from "../../../src/platform/adapters/AndroidPlatform";
import { IosPlatform } from "../../../src/platform/adapters/IosPlatform";
import { installBridge } from "../../../src/platform/bridge/installBridge";
import { escapeMarkup } from "../../../src/toolkit/markup";

type Os = "Android" | "iOS";

let [said, asked]: [string[], string[]] = [[], []];
/** What the player had got when his save was written. */
let saved: string[] = [];

beforeEach(() => {
  [said, asked, saved] = [[], [], []];
  startEngine(new HeadlessDevice());
  Object.assign(ModuleCenter, {
    AudioModule: { StopMusic() {}, PlayMusicAgain() {} },
    UIModule: { GetNowTopUIName: () => "CDKUI" },
    DataModule: { GetUser: () => ({ Save: (isAtOnce: boolean) => isAtOnce && saved.push(...said) }) },
  });
  const GetAwardShow = (list: AwardItem[]) =>
    void said.push(...list.map(({ type, count }) => `${type} ${count}`));
  const GameHelper = {
    ShowShortWait() {},
    HideShortWait() {},
    GetAwardShow,
    ShowTip: (tip: string) => said.push(tip),
  };
  const before = late.GameHelper;
  Object.assign(late, { GameHelper });
  return () => {
    late.GameHelper = before;
    vi.restoreAllMocks();
  };
});

function open(os: Os) {
  const call = (name: string) => void asked.push(name);
  const app: HostGlobals = { nativeRuntime: { os }, nativeClasses: { createClass: () => ({ call }) } };
  installBridge(app);
  asked = [];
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
])("on %s a gift code is answered with %s", (os, answer, told) => {
  const { app, platform } = open(os);
  for (let taps = 0; taps < 5; taps++) platform.Redeem("VIP");
  app.nativeCallJs_confirmRedemptionCode?.(answer);

  expect([asked.length, said]).toEqual([1, [escapeMarkup(told)]]);
  expect(saved).toEqual(/^\w+ \d+$/.test(told) ? [told] : []); // no shell gives it twice
  platform.Redeem("VIP");
  engine.tick(8000);
  expect([asked.length, said.length]).toEqual([2, 2]); // nobody has answered
});

test("a video pays once, in whatever order the shell tells of it, and a silent one closes no other offer", () => {
  const { app, platform } = open("iOS");
  const watch = (what: string) => platform.WatchVideo(() => said.push(what), what);
  watch("coins");
  watch("energy"); // the sign lies over all else
  app.nativeCallJs_VideoPlaying?.();
  expect(engine.sound.music.volume).toBe(0);
  app.nativeCallJs_VideoClose?.();
  expect(engine.sound.music.volume).toBe(1);
  app.nativeCallJs_VideoComplete?.();
  app.nativeCallJs_VideoComplete?.();
  expect(said.splice(0)).toEqual(["coins"]);

  watch("energy");
  app.nativeCallJs_VideoCancel?.();
  watch("diamonds");
  engine.tick(8000);
  expect([asked.length, said.splice(0)]).toEqual([3, ["这会儿没有片子可放，过会儿再来。"]]);
  watch("coins");
  app.nativeCallJs_isReady?.("true");
  app.nativeCallJs_VideoComplete?.();
  expect([asked.length, said]).toEqual([3, ["coins"]]);
});
