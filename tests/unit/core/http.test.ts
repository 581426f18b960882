import { beforeEach, expect, test, vi } from "vitest";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { HttpClient } from "../../../src/core/net/HttpClient";
import { NetModule } from "../../../src/core/net/NetModule";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { type Engine, startEngine } from "../../../src/engine/Engine";

let engine: Engine;
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  const device = new HeadlessDevice();
  device.requests.answers["https://good"] = () => ({ code: 200 });
  engine = startEngine(device);
  new NetModule().Init();
});

test("replies and errors are passed to the target, and finished requests are removed from the list", async () => {
  const target = { heard: [] as unknown[] };
  type Target = typeof target;
  const recordOutcome = function (this: Target, outcome: unknown) {
    this.heard.push(outcome);
  };
  const stumble = () => {
    throw new Error("in the callback");
  };
  const { NetModule } = ModuleCenter;
  NetModule.Request({}, "https://good", target, recordOutcome, recordOutcome);
  NetModule.Request({}, "https://away", target, recordOutcome, recordOutcome);
  NetModule.Request({}, "https://good", target, stumble, recordOutcome);
  NetModule.Request({}, "https://good", null, recordOutcome, recordOutcome);
  NetModule.Request({}, "", target, recordOutcome, recordOutcome);
  expect(HttpClient.liveRequests).toHaveLength(5);
  await settle();
  expect(HttpClient.liveRequests).toEqual([]);
  expect(target.heard).toHaveLength(4);
  expect(target.heard).toEqual(
    expect.arrayContaining([
      { code: 200 },
      new Error("https://away doesn't answer"),
      new Error("in the callback"),
      new Error("没有配置服务器地址"),
    ]),
  );
});

test.each([
  [{ status: 503, text: "{}" }, "https://good 返回了 503"],
  [{ status: 200, text: "<html>" }, "https://good 的回复无法读取"],
])("the reply %j is an error, whose message doesn't contain the query", async (reply, message) => {
  vi.spyOn(engine.requests, "send").mockResolvedValue(reply);
  const onError = vi.fn();
  ModuleCenter.NetModule.Request({}, "https://good?token=x", {}, null, onError);
  await settle();
  expect(onError).toHaveBeenCalledExactlyOnceWith(new Error(message));
});
