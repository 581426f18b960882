import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { MyGameConfig, setUpConfig } from "../../../src/core/config/MyGameConfig";
import { SyncArchiveModule } from "../../../src/data/save/SyncArchiveModule";
import type { Request } from "../../../src/engine/device/Device";
import { sentMessages, startGame } from "./game";

const servers = { logStore: "https://logs.example.com", functions: "https://do.example.com" };

let archive: SyncArchiveModule;
let sent: Request[];
let answer: unknown;
/** Calls of the callbacks, with their values. */
let heard: [string, unknown][];
const callbacks = [
  (data: unknown) => void heard.push(["done", data]),
  (reason: unknown) => void heard.push(["failed", reason instanceof Error ? reason.message : reason]),
] as const;
const arrive = () => new Promise(setImmediate);

function start(globals: object) {
  setUpConfig(globals, { servers });
  MyGameConfig.GameDataCompressSW = false;
  const { device } = startGame();
  device.now = () => 1234;
  sent = [];
  heard = [];
  const reply = (request: Request) => {
    sent.push(request);
    if (answer instanceof Error) throw answer;
    return answer;
  };
  for (const server of Object.values(servers)) device.requests.answers[server] = reply;
  archive = new SyncArchiveModule();
  archive.Init();
}
beforeEach(() => start({ tt: {} }));
afterEach(() => {
  vi.restoreAllMocks();
  setUpConfig({});
});

test("an unchanged save is uploaded only once, unless the upload failed", async () => {
  archive.SetUserID(42);
  const save = { name: "方老师", coin: 5 };
  answer = new Error("no network");
  archive.UploadArchive(save, ...callbacks);
  await arrive();
  answer = "";
  for (let i = 0; i < 2; i++) {
    archive.UploadArchive(save, ...callbacks);
    await arrive();
  }
  expect([sent.length, heard.map(([what]) => what), sentMessages]).toEqual([
    2,
    ["failed", "done"],
    ["remote log: no network 上传存档出错！ true"],
  ]);
  const { url, headers, body } = sent[1];
  expect([url, JSON.parse(String(body))]).toEqual([
    "https://logs.example.com/kaz-tt-noboat-v1/track",
    {
      __topic__: "Archive",
      __source__: "42",
      __logs__: [{ U: "42", D: JSON.stringify(save), V: "1.2.2", T: "1234" }],
      __tags__: { V: "1" },
    },
  ]);
  expect(headers).toEqual({
    "Content-Type": "application/json",
    "X-Log-Version": "1",
    "X-Log-Size": String(String(body).length + 3),
  });
  expect(["ab", "a方", "\x80\x81"].map((text) => archive.getStrByteLen(text))).toEqual([2, 3, 3]);
});

test.each(["DownloadArchive", "DeleteArchive"] as const)("%s passes on the server's reply", async (ask) => {
  archive.SetUserID("p1");
  for (answer of [{ status: 1, data: ["save"] }, { data: "unknown" }, new Error("no network")]) {
    archive[ask](...callbacks);
    await arrive();
  }
  expect(heard).toEqual([
    ["done", ["save"]],
    ["failed", "unknown"],
    ["failed", "no network"],
  ]);
  expect(JSON.parse(String(sent[0].body))).toEqual({ P: "tt_noboat", U: "p1", V: "1.2.2" });
});

test("without a player's id, and on unsupported hosts, nothing is sent", async () => {
  archive.DownloadArchive(...callbacks);
  start({ qg: { getMenuButtonBoundingClientRect: () => {} } });
  archive.SetUserID("p1");
  archive.UploadArchive({ a: 1 }, ...callbacks);
  archive.DeleteArchive(...callbacks);
  await arrive();
  expect([sent, heard.map(([what]) => what)]).toEqual([[], ["failed", "failed"]]);
});
