import { mkdtempSync, readdirSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { redeemInApp } from "../../../sandbox/server/gifts";
import { createSignature } from "../../../sandbox/server/Ranking";
import { startServices } from "../../../sandbox/services";
import type { HostGlobals } from "../../../src/core/config/HostGlobals";
import { setUpConfig } from "../../../src/core/config/MyGameConfig";
import { publicNameOf } from "../../../src/core/crypto/publicNameOf";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { NetModule } from "../../../src/core/net/NetModule";
import {
  type OpenIdReply,
  type SaveReply,
  ServerApi,
  type TokenReply,
} from "../../../src/core/net/ServerApi";
import { TimeMgr } from "../../../src/core/time/TimeMgr";
import { SyncArchiveModule } from "../../../src/data/save/SyncArchiveModule";
import type { Requests } from "../../../src/engine/device/Device";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { startEngine } from "../../../src/engine/Engine";
import { AndroidPlatform } from "../../../src/platform/adapters/AndroidPlatform";
import { IosPlatform } from "../../../src/platform/adapters/IosPlatform";
import { LuckyCoinTaskClient } from "../../../src/platform/LuckyCoinTaskClient";
import { OperationsModule } from "../../../src/platform/OperationsModule";
import { PlatformModule } from "../../../src/platform/PlatformModule";
import { DataHubModule } from "../../../src/platform/report/DataHubModule";

/** Sends requests over the real network. */
const send: Requests["send"] = async ({ url, method, body, headers }) => {
  const reply = await fetch(url, { method, headers, body: body as string });
  return { status: reply.status, text: await reply.text() };
};

const folder = mkdtempSync(join(tmpdir(), "services-"));
let services: Awaited<ReturnType<typeof startServices>>;
beforeAll(async () => {
  services = await startServices(folder);
});
afterAll(() => services.close());

beforeEach(() => {
  const device = new HeadlessDevice();
  startEngine(Object.assign(device, { requests: { send } }));
  device.now = () => 5; // the device's clock is wrong
  new NetModule().Init();
  ModuleCenter.PlatformModule = Object.assign(new PlatformModule(), {
    openId: "../o-1",
    userId: "7",
    token: "t",
  });
  Object.assign(ModuleCenter, {
    DataModule: { GetUser: () => ({ encodeUserData: () => "第3天", correctFutureTimes: () => false }) },
    LogModule: { Warn() {}, Error() {} },
  });
});

test("the game sets its time by the server's clock", async () => {
  setUpConfig({}, services.settings());
  TimeMgr.Init();
  TimeMgr.SyncServerTime();
  await expect.poll(() => TimeMgr.SyncSystemTimeFlag).toBe(true);
  expect(Math.abs(TimeMgr.SystemTime - Date.now())).toBeLessThan(5000);
});

test.each([
  ["Android", AndroidPlatform],
  ["iOS", IosPlatform],
] as const)("our own app on %s fetches the remote switches", async (os, App) => {
  setUpConfig({ nativeRuntime: { os } }, services.settings());
  const Parse = vi.fn();
  Object.assign(ModuleCenter.DataModule, { GetPlatform: () => ({ Parse }) });
  new App({}).LoadConfig();
  await expect.poll(() => Parse.mock.calls.length).toBe(1); // the configuration has a row for this host
});

test("config.json replaces the remote configuration", async () => {
  setUpConfig({}, services.settings());
  writeFileSync(join(folder, "config.json"), '{"KeyStr":"GameAudit"}');
  const reply = await new Promise((callApi) => ServerApi.User_GetConfig("and", {}, callApi, callApi));
  expect(reply).toMatchObject({ data: { Config: { KeyStr: "GameAudit" } } });
});

/** Logs a player in, as his host and the game do it. */
async function logIn(name: string) {
  const code = services.accounts.createCode(name);
  const reply = await callApi<OpenIdReply>((...tail) => ServerApi.User_GetOpenId(code, ...tail));
  const openId = (typeof reply.data === "string" ? reply.data : reply.data?.openId) ?? "";
  const login = await callApi<TokenReply>((...tail) => ServerApi.User_GetToken(openId, ...tail));
  return { code, openId, userId: "", token: "", reply, ...login.data };
}
const callApi = <Reply>(
  ask: (target: object, onReply: (reply: Reply) => void, onError: () => void) => void,
) => new Promise<Reply>((done, fail) => ask({}, done, fail));

/** Format of the answers, which differs between the two servers. */
const replyFormats: Record<string, (data: string, name: string) => object> = {
  TT: (data) => ({ status: 1, data }),
  WeChat: (data, name) => ({ code: 200, data: { [name]: data } }),
};
test.each<[string, HostGlobals]>([
  ["TT", { tt: {} }],
  ["WeChat", { wx: {} }],
])("a save is returned to its owner only: %s", async (host, globals) => {
  setUpConfig(globals, services.settings());
  const [first, second] = [await logIn(`${host} 1`), await logIn(`${host} 2`)];
  const wrap = replyFormats[host];
  expect(first.reply).toEqual(wrap(first.openId, "openId"));
  const ask = (player: object) => {
    Object.assign(ModuleCenter.PlatformModule, player);
    return callApi<SaveReply>((...tail) => ServerApi.User_GetUserData(...tail));
  };
  Object.assign(ModuleCenter.PlatformModule, first);
  await callApi<SaveReply>((...tail) => ServerApi.User_SaveUserData(...tail));
  expect([await ask(first), await ask(second)]).toEqual([wrap("第3天", "data"), wrap("", "data")]);
  expect(await ask({ openId: "o1", userId: first.userId, token: second.token })).toMatchObject({ status: 0 });
  expect(readdirSync(folder).join()).not.toContain(first.openId);
});

test("an archive can be downloaded until its owner deletes it", async () => {
  setUpConfig({ tt: {} }, services.settings());
  const player = (id: string) => {
    const archive = new SyncArchiveModule();
    archive.Init();
    archive.SetUserID(id);
    return archive;
  };
  const [own, other] = [player("Test1"), player("Test2")];
  const ask = (how: (...tail: [(data: unknown) => void, (reason: unknown) => void]) => void) =>
    new Promise(how);
  for (const day of [3, 4]) await ask((...tail) => own.UploadArchive({ day }, ...tail));
  const fetched = () => ask((...tail) => own.DownloadArchive(...tail));
  expect(await fetched()).toMatchObject([{ U: "Test1", D: '{"day":4}' }]);
  await ask((...tail) => other.DeleteArchive(...tail));
  expect(await fetched()).toHaveLength(1);
  await ask((...tail) => own.DeleteArchive(...tail));
  expect(await fetched()).toEqual([]);
});

test("a login code is valid once, and an account keeps its open id", async () => {
  setUpConfig({ wx: {} }, services.settings());
  const [first, again] = [await logIn("WeChat 1"), await logIn("WeChat 1")];
  expect(again.openId).toBe(first.openId);
  expect(again.token).not.toBe(first.token);
  expect(
    await callApi<OpenIdReply>((...tail) => ServerApi.User_GetOpenId(first.code, ...tail)),
  ).toMatchObject({
    code: 401,
  });
  const code = services.accounts.createCode("WeChat 1");
  const { openId } = first; // `User_JSCode` exchanges codes too
  expect(await callApi((...tail) => ServerApi.User_JSCode(code, ...tail))).toEqual({
    code: 200,
    data: { openId },
  });
});

const post = (path: string, body: object, headers = {}) =>
  fetch(`${services.settings().servers.developer}${path}`, {
    method: "POST",
    headers,
    body: JSON.stringify(body),
  });
const ask = async (path: string, body: object) => (await post(path, body)).json();

test("remote settings of the operators take effect", async () => {
  setUpConfig({ wx: {} }, services.settings());
  const operations = new OperationsModule();
  expect(operations.remoteSwitches.GridAdOnOff).toBe("0");
  operations.RequestRemote();
  await expect.poll(() => operations.GetShareStrategy("Energy")).toBe(true);
  await expect.poll(() => operations.remoteSwitches.GridAdOnOff).toBe("1");
});

test("friends who joined by a player's cards are counted", async () => {
  setUpConfig({ wx: {} }, services.settings());
  const [host, guest] = [await logIn("WeChat host"), await logIn("WeChat guest")];
  const invited = async ({ openId }: { openId: string }) => {
    const { PlatformModule } = ModuleCenter;
    PlatformModule.openId = openId;
    return new Promise<number>((callApi) => PlatformModule.LoadInviteCount(null, callApi));
  };
  expect(await invited(host)).toBe(0);
  const hub = new DataHubModule();
  hub.Init();
  hub.InitUserInfo(guest.openId);
  hub.Report_Login("1007", "", "", publicNameOf(host.openId));
  hub.Update();
  await expect.poll(() => invited(host)).toBe(1);
  expect(await invited(guest)).toBe(0);
});

test("the analytics module can request the open id itself", async () => {
  const code = services.accounts.createCode("WeChat 3");
  setUpConfig({ wx: { login: ({ success }) => success({ code }) } }, services.settings());
  const hub = new DataHubModule();
  hub.Init();
  hub.datahub.openID = "";
  const openId = await new Promise<string>((callApi) => hub.WX_InitUserInfo("wx1", 3, callApi));
  expect(openId).toBe(services.accounts.findOrCreate("WeChat 3").openId);
});

test("querying a red packet returns the progress without changing it", async () => {
  setUpConfig({ tt: {} }, services.settings());
  const { openId } = await logIn("TT 3");
  const packets = new LuckyCoinTaskClient({}, { appName: "Douyin" });
  const look = () => new Promise((callApi) => packets.QueryLuckyTask(openId, callApi, callApi));
  await new Promise((callApi) => packets.DoLuckyTask(openId, 7, callApi, callApi));
  await look();
  expect(await look()).toEqual({ enable: true, step_lucky_coin: 2, cur_progress: 7, finish_progress: 30 });
});

test("the ranking accepts only signed results, keeps the best, and hides other players' open ids", async () => {
  setUpConfig({ wx: {} }, services.settings());
  const [first, second] = [await logIn("WeChat 1"), await logIn("WeChat 2")];
  const send = ({ openId }: { openId: string }, aliveDays: number, sign = createSignature(aliveDays, 10)) =>
    ask("/rank/api/savePlayerInfo", {
      openId,
      name: "羊",
      icon: "Chuck",
      version: "wx20",
      aliveDays,
      aliveScore: 10,
      sign,
    });
  await send(first, 5);
  await send(first, 3);
  await send(second, 7);
  expect(await send(first, 999, createSignature(5, 10))).toEqual({ status: 0 });
  const { dayRank, myDayRank } = await ask("/rank/api/getRankInfo", {
    openId: first.openId,
    version: "wx20",
  });
  const known = dayRank.filter(({ name }: { name: string }) => name === "羊");
  expect(known).toMatchObject([
    { value: 7, openId: "" },
    { value: 5, openId: first.openId },
  ]);
  expect([myDayRank, known[1].rank]).toEqual([known[1], known[0].rank + 1]);
});

test("gift codes: valid, used, unknown", async () => {
  const redeem = async (CDKEY: string) =>
    (await ask("/gift", { CDKEY, ProjectID: "wechat_noboat", Version: "1" })).code;
  expect([await redeem("YIREN"), await redeem("YIREN"), await redeem("constructor")]).toEqual([1, 0, 0]);
  const inApp = (who: string) => redeemInApp("ZAOCAN", who, services.usedGifts);
  expect(inApp("android 1").items).toEqual([{ key: "Diamond", type: "diamond", count: 5 }]);
  expect([inApp("ios 1"), inApp("ios 1").code]).toEqual([
    { code: 0, items: [{ key: "diamond", count: 5 }] },
    4,
  ]);
});

test("simulated failures: refused and broken answers", async () => {
  const ask = (mood: string) => {
    setUpConfig({ tt: {} }, services.settings(mood));
    return new Promise((callApi) => ServerApi.User_GetUserData({}, callApi, callApi));
  };
  expect(await ask("refused")).toEqual({ code: 0, status: 0, data: "refused" });
  expect(String(await ask("broken"))).toMatch(/的回复无法读取$/);
});

test("requests from pages of other origins are refused", async () => {
  const [url] = services.settings().servers.clocks ?? [];
  const body = JSON.stringify({ ProjectID: "wechat_noboat", Version: "1" });
  const ask = (origin: string) => fetch(url, { method: "POST", body, headers: { origin } });
  expect((await ask("https://elsewhere.example")).status).toBe(403);
  expect((await ask("http://localhost:5173")).status).toBe(200);
});

/** Headers that the log store requires for a body of this size. */
const lines = (size: number) => ({
  ...{ "X-Lines-Version": "3", "X-Lines-Size": String(size) },
  "Content-Type": "application/json",
});
test.each<[what: string, path: string, body: object, words: string, headers?: object]>([
  ["a header", "/api/v1.index/getOpenId", { code: "c" }, "x-nebo-app-id, x-nebo-version"],
  ["a name", "/config", { ProjectID: "", Version: "1" }, "ProjectID"],
  ["a field", "/KAZ_HongBao/queryTask", { app_name: "Douyin", open_id: "o" }, "game_id"],
  ["the store's headers", "/a-v1/track", { __logs__: [], __tags__: {} }, "another version of the store"],
  ["a byte", "/a-v1/track", { __logs__: [], __tags__: { V: "岛" } }, "these are 37 bytes", lines(36)],
  ["quotation marks", "/a-v1/track", { __logs__: [{ T: 5 }], __tags__: {} }, "T is no text", lines(36)],
])(
  "a request without %s is refused with an error that names it",
  async (_, path, body, words, headers = {}) => {
    const reply = await post(path, body, headers);
    expect([reply.status, await reply.text()]).toEqual([400, expect.stringContaining(words)]);
  },
);

test("conversions are reported to the advertiser, and testers are recognised", async () => {
  setUpConfig({ wx: {} }, services.settings());
  Object.assign(ModuleCenter.PlatformModule, await logIn("WeChat 5"));
  const response = callApi((...tail) => ServerApi.User_RequestorData("clue", "1", ...tail));
  expect(await response).toEqual({ code: 200 });
  expect(services.journal.last(1)).toMatchObject([{ topic: "attribution", who: "WeChat 5" }]);
  expect(await callApi((...tail) => ServerApi.User_GmRequest(...tail))).toMatchObject({ code: 200 });
});
