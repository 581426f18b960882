import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { CallbackList } from "../../../src/core/CallbackList";
import { GameLog } from "../../../src/core/log/GameLog";
import { redact } from "../../../src/core/log/redact";

let lines: string[];
beforeEach(() => {
  lines = [];
  for (const method of ["log", "warn", "error"] as const)
    vi.spyOn(console, method).mockImplementation(
      (...line) => void lines.push(`${method}: ${line.join(" ")}`),
    );
});
afterEach(() => {
  vi.restoreAllMocks();
  GameLog.SetDebugFilter(0, "");
});

test.each([
  {
    level: 0,
    tags: "",
    shown: ["log: a", "log: [Net] b", "log: [Save] c", "log: [] d", "warn: e", "error: [UI] f"],
  },
  { level: 0, tags: "Net|UI", shown: ["log: a", "log: [Net] b", "log: [] d", "warn: e", "error: [UI] f"] },
  { level: 2, tags: "", shown: ["warn: e", "error: [UI] f"] },
  { level: 4, tags: "", shown: [] },
])("the filter with level $level and the tags '$tags'", ({ level, tags, shown }) => {
  GameLog.SetDebugFilter(level, tags);
  GameLog.WeakLog("a");
  GameLog.M_Log("Net", "b");
  GameLog.M_Log("Save", "c");
  GameLog.M_Log("", "d");
  GameLog.Warn("e");
  GameLog.M_Erro("UI", "f");
  expect(lines).toEqual(shown);
});

test.each([
  [
    { token: "abc", page: 1 },
    { token: "***", page: 1 },
  ],
  [
    { code: 200, data: { wxOpenId: "o-1" } },
    { code: 200, data: { wxOpenId: "***" } },
  ],
  ['{"open_id":"o-1","day":3}', '{"open_id":"***","day":3}'],
  [
    JSON.stringify({ body: JSON.stringify({ clue_token: "x9", day: 3 }) }),
    '{"body":"{\\"clue_token\\":\\"***\\",\\"day\\":3}"}',
  ],
  ["?id=3&openId=o-1&day=2", "?id=3&openId=***&day=2"],
  ['{"uid":"o-1","code":"0a3FkjhsdK9Kfjsdh2Q"}', '{"uid":"***","code":"***"}'],
  ['{"code":200,"data":{"token":"a\\/b=="}}', '{"code":200,"data":{"token":"***"}}'],
  ['"X-NEBO-TOKEN","abc","Content-Type"', '"X-NEBO-TOKEN","***","Content-Type"'],
  ['{"keys":{"clock":"LS0","save":"x"},"ads":{}}', '{"keys":***,"ads":{}}'],
  [
    ["获取本地openID", "o-1", "第", 3, "天"],
    ["获取本地openID", "***", "第", 3, "天"],
  ],
  ["keyboard: found", "keyboard: found"],
  // An object from a save, which has no prototype.
  [
    [Object.assign(Object.create(null), { token: "abc" }), 1],
    [{ token: "***" }, 1],
  ],
])("secrets are removed from a log line: %j", (line, shown) => {
  expect(redact(line)).toEqual(shown);
});

test("searching for secrets is fast for any text", () => {
  const begun = performance.now();
  redact("token-x-".repeat(400));
  expect(performance.now() - begun).toBeLessThan(1000);
});

test("Call includes callbacks that are added meanwhile, and skips the one after a removed one", () => {
  const list = new CallbackList();
  const heard: string[] = [];
  const add = (name: string, then = () => {}) => {
    const fun = () => {
      heard.push(name);
      then();
    };
    list.AddCallBack(heard, fun);
    return fun;
  };
  const first = add("first", () => list.RemoveCallBack(heard, first));
  add("second");
  add("third", () => heard.length < 4 && add("new"));
  list.Call();
  expect(heard).toEqual(["first", "third", "new"]);
  list.RemoveTargetCallBack(heard);
  list.Call();
  expect(heard).toHaveLength(3);
});
