import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { findHost } from "../../../src/core/config/findHost";

/** Loads the simulated hosts with these parameters in the page's address. */
async function open(search: string) {
  vi.stubGlobal("location", { search });
  vi.resetModules();
  return import("../../../sandbox/hosts");
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test("the game recognises every simulated host", async () => {
  const { createGlobals, hostApi } = await open("");
  const names = ["wechat", "tt", "qq", "kuaishou", "oppo", "mi", "vivo", "android", "ios"];
  for (const name of names) expect(findHost(createGlobals(name, hostApi))).toBe(name.toUpperCase());
});

test("&failedDownloads=1 lets the first download fail", async () => {
  const { simulateDownload } = await open("?host=wechat&failedDownloads=1");
  const load = () =>
    new Promise<string>((done) => {
      let seen = 0;
      const task = simulateDownload({
        name: "3DRes",
        success: () => done(`good at ${seen}`),
        fail: () => done(`failed at ${seen}`),
      });
      task?.onProgressUpdate(({ progress }) => {
        seen = progress;
      });
      vi.runAllTimers();
    });
  expect([await load(), await load()]).toEqual(["failed at 50", "good at 100"]);
});
