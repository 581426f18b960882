/** Client for Douyin's red packets: valid, refused and malformed answers. */
import { beforeEach, expect, test, vi } from "vitest";
import { useSettings } from "../../../src/core/config/settings";
import { NetModule } from "../../../src/core/net/NetModule";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine, startEngine } from "../../../src/engine/Engine";
import { LuckyCoinTaskClient } from "../../../src/platform/LuckyCoinTaskClient";

beforeEach(() => {
  startEngine(new HeadlessDevice());
  new NetModule().Init();
  useSettings({ servers: { redPackets: "https://packets.example" } });
});

const task = { step_lucky_coin: 5, cur_progress: 2, finish_progress: 3 };
const createReply = (data: object, status_code = 0) =>
  JSON.stringify({ status: 1, data: { status_code, message: "later", data } });

test.each<[answer: string, expected: object]>([
  [
    createReply({ lucky_task_list: [task], lucky_coin: 40, incr_lucky_coin: 5 }),
    { ...task, lucky_coin: 40, incr_lucky_coin: 5 },
  ],
  [
    createReply({ lucky_task_list: null }),
    { step_lucky_coin: 0, cur_progress: 0, finish_progress: 0, lucky_coin: 0, incr_lucky_coin: 0 },
  ],
  [createReply({}, 3), { status_code: 3, message: "later" }],
  ['{"status":0}', { status_code: -1 }],
  ["<html>", { status_code: -1 }],
])("reporting progress, answered with %s", async (text, expected) => {
  const send = vi.spyOn(engine.requests, "send").mockResolvedValue({ status: 200, text });
  const answer = await new Promise<object>((resolve) =>
    new LuckyCoinTaskClient({}, { appName: "Douyin" }).DoLuckyTask("o 1", 2, resolve, resolve),
  );
  expect(answer).toMatchObject(expected);
  expect(JSON.parse(String(send.mock.lastCall?.[0].body))).toMatchObject({ open_id: "o 1", cur_progress: 2 });
});
