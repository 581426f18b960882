import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { findHost } from "../../../src/core/config/findHost";

/** The hosts, on a page with that address. */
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

test("the game takes each host for what it is", async () => {
  const { globalsOf, services } = await open("");
  const names = ["wechat", "tt", "qq", "kuaishou", "oppo", "mi", "vivo", "android", "ios"];
  for (const name of names) expect(findHost(globalsOf(name, services))).toBe(name.toUpperCase());
});

test("WeChat's download fails as often as it is told to", async () => {
  const { download } = await open("?host=wechat&failedDownloads=1");
  const load = () =>
    new Promise<string>((done) => {
      let seen = 0;
      const task = download({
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
