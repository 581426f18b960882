import { afterEach, expect, test, vi } from "vitest";
import { findHost } from "../../../src/core/config/findHost";
import type { HostGlobals } from "../../../src/core/config/HostGlobals";

const scope: HostGlobals = globalThis as HostGlobals;

/** Opens a page with that address. */
async function open(search: string) {
  vi.stubGlobal("location", { search });
  vi.resetModules();
  await import("../../../sandbox/hosts");
}

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  for (const name of ["wx", "tt", "qq", "getAdapterInfo", "qg", "nativeRuntime"] as const) delete scope[name];
});

test.each([
  ["", "WEB"],
  ["?host=wechat", "WECHAT"],
  ["?host=tt", "TT"],
  ["?host=qq", "QQ"],
  ["?host=kuaishou", "KUAISHOU"],
  ["?host=oppo", "OPPO"],
  ["?host=mi", "MI"],
  ["?host=vivo", "VIVO"],
  ["?host=android", "ANDROID"],
  ["?host=ios", "IOS"],
])("the game takes a page with '%s' for %s", async (search, host) => {
  await open(search);
  expect(findHost(scope)).toBe(host);
});

test("WeChat's download fails as often as it is told to", async () => {
  vi.useFakeTimers();
  vi.spyOn(console, "log").mockImplementation(() => {});
  await open("?host=wechat&failedDownloads=1");
  const download = () =>
    new Promise<string>((done) => {
      let seen = 0;
      const task = scope.wx?.loadSubpackage?.({
        name: "3DRes",
        success: () => done(`good at ${seen}`),
        fail: () => done(`failed at ${seen}`),
      });
      task?.onProgressUpdate(({ progress }) => {
        seen = progress;
      });
      vi.runAllTimers();
    });
  expect([await download(), await download()]).toEqual(["failed at 50", "good at 100"]);
});
