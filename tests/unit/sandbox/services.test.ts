import { mkdtempSync, readdirSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { startServices } from "../../../sandbox/services";
import type { HostGlobals } from "../../../src/core/config/HostGlobals";
import { setUpConfig } from "../../../src/core/config/MyGameConfig";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { NetModule } from "../../../src/core/net/NetModule";
import { type SaveReply, ServerApi } from "../../../src/core/net/ServerApi";
import { TimeMgr } from "../../../src/core/time/TimeMgr";
import type { Requests } from "../../../src/engine/device/Device";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { startEngine } from "../../../src/engine/Engine";
import { PlatformModule } from "../../../src/platform/PlatformModule";

/** Over the real network. */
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
  vi.spyOn(console, "log").mockImplementation(() => {});
  const device = new HeadlessDevice();
  startEngine(Object.assign(device, { requests: { send } }));
  device.now = () => 5; // it has lost its time
  new NetModule().Init();
  ModuleCenter.PlatformModule = Object.assign(new PlatformModule(), {
    openId: "../o-1",
    userId: "7",
    token: "t",
  });
  Object.assign(ModuleCenter, {
    DataModule: { GetUser: () => ({ encodeUserData: () => "第3天" }) },
    LogModule: { Warn() {}, Error() {} },
  });
});

test("the game reads the clock", async () => {
  setUpConfig({}, services.settings());
  TimeMgr.Init();
  TimeMgr.SyncServerTime();
  await vi.waitFor(() => expect(TimeMgr.SyncSystemTimeFlag).toBe(true));
  expect(Math.abs(TimeMgr.SystemTime - Date.now())).toBeLessThan(5000);
});

test("the remote configuration is what stands in the folder", async () => {
  setUpConfig({}, services.settings());
  writeFileSync(join(folder, "config.json"), '{"KeyStr":"GameAudit"}');
  const reply = await new Promise((hear) => ServerApi.User_GetConfig("and", {}, hear, hear));
  expect(reply).toMatchObject({ data: { Config: { KeyStr: "GameAudit" } } });
});

test.each<[string, HostGlobals, SaveReply]>([
  ["TT", { tt: {} }, { status: 1, data: "第3天" }],
  ["WeChat", { wx: {} }, { code: 200, data: { data: "第3天" } }],
])("a save comes back as it was: %s", async (_, globals, wanted) => {
  setUpConfig(globals, services.settings());
  await new Promise((hear) => ServerApi.User_SaveUserData({}, hear, hear));
  expect(await new Promise((hear) => ServerApi.User_GetUserData({}, hear, hear))).toEqual(wanted);
  expect(readdirSync(folder).join()).not.toContain("o-1");
});

test("answers can be refused, or broken", async () => {
  const ask = (mood: string) => {
    setUpConfig({ tt: {} }, services.settings(mood));
    return new Promise((hear) => ServerApi.User_GetUserData({}, hear, hear));
  };
  expect(await ask("refused")).toEqual({ code: 0, status: 0, data: "refused" });
  expect(String(await ask("broken"))).toMatch(/的回复无法读取$/);
});

test("pages from elsewhere get no answer", async () => {
  const [url] = services.settings().servers.clocks ?? [];
  const ask = (origin: string) => fetch(url, { method: "POST", body: "{}", headers: { origin } });
  expect((await ask("https://elsewhere.example")).status).toBe(403);
  expect((await ask("http://localhost:5173")).status).toBe(200);
});
