import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { TimeMgr } from "../../../../src/core/time/TimeMgr";
import { engine } from "../../../../src/engine/Engine";
import { AddMode, EventQueue } from "../../../../src/rules/events/EventQueue";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { Chase, type ChaseWatcher } from "../../../../src/screens/minigames/Chase";
import { layTrack } from "../../../../src/screens/minigames/runTrack";
import { goToTheIsland, isSeen, pass, tap, ui, until } from "../day/headlessGame";

beforeAll(goToTheIsland);
afterEach(() => vi.restoreAllMocks());

// ---------- the rules ----------

const FRAME_SECONDS = 1 / 60;
const layout = {
  playerX: 230,
  bossX: -20,
  playerWidth: 100,
  screenWidth: 720,
  groundWidth: 7920,
  doorWidth: 230,
};

const silent: ChaseWatcher = {
  onJump() {},
  onLand() {},
  onPickUp() {},
  onBump() {},
  onHint() {},
  onCaught() {},
  onArrive() {},
};

/** Runs to the end, and returns the events but for jumps and landings; `jumpAt`: px before each obstacle. */
function play(
  props: number[],
  obstacles: number[],
  jumpAt: number | null,
  { isNew = false, frame = FRAME_SECONDS } = {},
) {
  const events: string[] = [];
  const record = (event: string) => (index?: number) => events.push(`${event.slice(2)}${index ?? ""}`);
  const watcher = Object.fromEntries(
    ["onJump", "onLand", "onPickUp", "onBump", "onHint", "onCaught", "onArrive"].map((event) => [
      event,
      record(event),
    ]),
  ) as unknown as ChaseWatcher;
  const track = { props: props.map((x) => ({ x, reward: 0 })), obstacles };
  const run = new Chase(layout, track, watcher);
  run.isNew = isNew;
  run.state = "running";
  for (let time = 0; time < 40 && run.state === "running"; time += frame) {
    const next = obstacles[run.nowBombIndex] - (layout.playerX - run.groundX);
    if (jumpAt !== null && next <= jumpAt && next > jumpAt - 20) run.jump();
    run.step(frame);
  }
  return { run, events: events.filter((event) => event !== "Jump" && event !== "Land") };
}

test.each([
  [
    "without jumps the third obstacle ends the game",
    [],
    [1000, 2000, 3000],
    null,
    "Bump0 Bump1 Bump2 Caught",
  ],
  ["late jumps clear obstacles at the smallest distance", [], [1000, 1400, 1800], 170, "Arrive"],
  ["early jumps clear them, too", [], [1000, 1400, 1800], 340, "Arrive"],
  [
    "items on the ground are picked up, unless the player jumps over them",
    [800, 1000, 1300],
    [1000],
    230,
    "PickUp0 PickUp2 Arrive",
  ],
  ["a jump right before the obstacle is too late", [], [1000], 110, "Bump0 Arrive"],
])("%s", (_, props, obstacles, jumpAt, events) => {
  for (const frame of [1 / 120, FRAME_SECONDS, 0.033])
    expect(play(props, obstacles, jumpAt, { frame }).events.join(" ")).toBe(events);
});

test("10 000 random games end", () => {
  for (let i = 0; i < 10_000; i++) {
    const { props, obstacles } = layTrack(layout.groundWidth, i % 8, i % 9, [1, 1]);
    const { run } = play(
      props.map(({ x }) => x),
      obstacles,
      60 + (i % 40) * 10,
      { frame: 1 / 30 },
    );
    if (run.state === "running") throw new Error(`${obstacles} never end`);
  }
});

test("a bump throws the player back by 58 px, and meanwhile he can't jump", () => {
  const { run } = play([], [1000], null);
  const other = play([], [], null).run;
  expect(other.playerX - run.playerX - (other.bossX - run.bossX)).toBeCloseTo(58);

  const onJump = vi.fn();
  const watcher = { ...silent, onJump, onBump: () => thrown.jump() };
  const thrown: Chase = new Chase(layout, { props: [], obstacles: [400] }, watcher);
  thrown.state = "running";
  for (let time = 0; time < 1; time += FRAME_SECONDS) thrown.step(FRAME_SECONDS);
  expect(thrown.nowBombIndex).toBe(1);
  expect(onJump).not.toHaveBeenCalled();
});

test("taps during a jump have no effect, not even after landing", () => {
  const onJump = vi.fn();
  const watcher = { ...silent, onJump };
  const run = new Chase(layout, { props: [], obstacles: [] }, watcher);
  run.state = "running";
  run.jump();
  let highest = 0;
  for (let time = 0; time < 0.8; time += FRAME_SECONDS) {
    run.step(FRAME_SECONDS);
    highest = Math.max(highest, run.height);
  }
  expect(highest).toBeCloseTo(242, 0);
  run.jump();
  for (let time = 0; time < 0.1; time += FRAME_SECONDS) run.step(FRAME_SECONDS);
  expect([onJump.mock.calls.length, run.height]).toEqual([1, 0]);
});

test("one thing less than asked for is placed, with room to land after each obstacle", () => {
  for (let i = 0; i < 200; i++) {
    const { props, obstacles } = layTrack(7920, 3, 4, [1, 0, 3]);
    expect([props.length + obstacles.length, props.length <= 3, obstacles.length <= 4]).toEqual([
      6,
      true,
      true,
    ]);
    expect(props.some(({ reward }) => reward === 1)).toBe(false);
    const all = [...props.map(({ x }) => x), ...obstacles].sort((a, b) => a - b);
    for (const x of obstacles) expect((all[all.indexOf(x) + 1] ?? 7420) - x).toBeGreaterThanOrEqual(400);
  }
});

// ---------- the screen, and the story that it belongs to ----------

const game = () => ui("MiniGameRunUI");
const runner = () => RunHelper.GetUnits()[0];

/** Opens the event, and chooses its first answer, which is to run. */
async function runAway() {
  RunHelper.isOpenDeal = true;
  const deal = RunHelper.GetEventDealCom();
  if (deal) deal.startDeal = true;
  EventQueue.AddNewEvent("OutSide_MiniGame_Run_1", runner().id, -1, AddMode.now, true);
  await until("the cassowary clears her throat", () => isSeen("EventChooseUI"));
  tap(ui("EventChooseUI").btnList[0]);
  await until("the meadow", () => isSeen("MiniGameRunUI"));
  tap(game().view?.m_tipCom.m_btn_start);
  await until("everything can be seen", () => game().view?.m_c_type.page === "Play");
  pass(1100);
}
const press = () => {
  const button = game().view?.m_btn_jump2;
  const { x, y } = button?.toStage(180, 200) ?? { x: 0, y: 0 };
  engine.touch.press(1, x, y);
  engine.touch.release(1, x, y);
};
const hasEventCome = (part: string) =>
  RunHelper.GetEventDealCom()?.dealtEvents.some(({ id }) => id === `OutSide_MiniGame_Run_1_${part}`);

test("a new player is shown when to jump, and gets the items that he has picked up", async () => {
  await runAway();
  const before = runner().bag.length;
  press();
  expect(game().run?.height).toBe(0); // not yet
  pass(12_000);
  expect(game().view?.m_c_guidance.page).toBe("shown");
  pass(500);
  press();
  expect([TimeMgr.TimeScale, game().view?.m_player.m_c_state.page]).toEqual([1, "jump"]);
  const { run } = game();
  for (let i = 0; i < 4000 && run?.state === "running"; i++) {
    const at = (game().view?.m_player.x ?? 0) - run.groundX;
    if (game().bombs.some(({ x }) => x - at > 180 && x - at < 230)) press();
    engine.tick(16);
  }
  expect(run?.state).toBe("won");
  pass(1200);
  const found = game().rewards.reduce((sum, { count }) => sum + count, 0);
  expect(found).toBeGreaterThan(0);
  tap(game().view?.m_btn_close);
  await until("the story ends well", () => hasEventCome("Reward") === true);
  expect([runner().bag.length - before, game().isShown]).toEqual([found + 1, false]); // and the egg that he ran off with
});

test("a player who never jumps is caught, and gets nothing", async () => {
  await runAway();
  const before = runner().bag.length;
  pass(20_000);
  expect(game().view?.m_c_type.page).toBe("Lost");
  tap(game().view?.m_btn_close);
  await until("the story ends badly", () => hasEventCome("Fail") === true);
  expect(runner().bag.length).toBe(before);
});
