import { beforeAll, expect, test } from "vitest";
import { ModuleCenter } from "../../../../src/core/modules/ModuleCenter";
import { engine } from "../../../../src/engine/Engine";
import { player } from "../../../../src/rules/data";
import { AddMode, EventQueue } from "../../../../src/rules/events/EventQueue";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { Comparison, type Slot } from "../../../../src/screens/minigames/findFault/Comparison";
import { ItemSearch, type Spot } from "../../../../src/screens/minigames/findItem/ItemSearch";
import { seededRandom } from "../../../../tools/play/seededRandom";
import { goToTheIsland, isSeen, pass, tap, ui, until } from "../day/headlessGame";

beforeAll(goToTheIsland);

// ---------- the rules ----------

const FRAME_SECONDS = 1 / 10;
const sizes = ["1x1", "1x2", "1x3", "2x2", "2x3"];
const oneOf = <T>(list: readonly T[], chance: () => number) => list[Math.floor(chance() * list.length)];

test("10,000 random searches end in time, with the items that were found", () => {
  const chance = seededRandom(7);
  const spots = [1, 2].flatMap((half) =>
    [5, 3, 2, 1, 1].flatMap((many, i) =>
      Array.from({ length: many }, (): Spot => ({ half: half as 1 | 2, size: sizes[i] })),
    ),
  );
  for (let round = 0; round < 10_000; round++) {
    const things = Array.from({ length: Math.floor(chance() * 12) }, (_, i) => ({
      id: `${i % 9}`,
      count: 1 + (i % 3),
      size: oneOf(sizes, chance),
    }));
    let [ends, time] = [0, 0];
    const watcher = { onSecond() {}, onHint() {}, onEnd: () => ends++ };
    const search = new ItemSearch(things, spots, 15, watcher, chance, chance() < 0.1);
    const places = search.hidden.map(({ spot }) => spot);
    expect(new Set(places).size).toBe(places.length);
    search.start();
    const isQuick = chance();
    for (; search.state !== "over" && time < 20; time += FRAME_SECONDS) {
      search.step(FRAME_SECONDS);
      if (chance() < 0.05) search.turnTo(chance() < 0.5 ? 1 : 2);
      const thing = oneOf(search.hidden, chance);
      if (thing && chance() < isQuick / 3) search.take(thing);
    }
    const taken = search.hidden.filter(({ isFound }) => isFound);
    expect([ends, time <= 15 + FRAME_SECONDS, search.found.length]).toEqual([1, true, taken.length]);
  }
});

test("10,000 random comparisons end in time, and win at least two of the prizes for differences", () => {
  const chance = seededRandom(3);
  const slots = Array.from(
    { length: 15 },
    (_, i): Slot => ({
      name: `${i}`,
      x: (i % 5) * 130,
      y: Math.floor(i / 5) * 140,
      width: 88 + i * 4,
      height: 100,
    }),
  );
  const things = ["Egg", "Apple", "Shell", "Water", "Can", "Rope", "Wood"].map((id) => ({ id, count: 1 }));
  for (let round = 0; round < 10_000; round++) {
    const isNew = chance() < 0.2;
    let [ends, time] = [0, 0];
    const watcher = { onFind() {}, onHint() {}, onEnd: () => ends++ };
    const game = new Comparison(slots, things, 40, watcher, chance, isNew);
    expect(game.faults).toHaveLength(isNew ? 3 : 5);
    game.start();
    const skill = chance() / 10;
    for (; game.state !== "over" && time < 50; time += FRAME_SECONDS) {
      if (chance() < skill) game.find(oneOf(slots, chance).name);
      if (chance() < 0.01) game.miss();
      if (chance() < 0.0005) {
        game.skip();
        expect([game.left, game.won.length]).toEqual([0, things.length]);
      }
      game.step(FRAME_SECONDS);
    }
    const gifts = things.length - 5;
    expect([ends, time <= 40 + FRAME_SECONDS]).toEqual([1, true]);
    expect(game.won.length).toBeGreaterThanOrEqual(gifts + 2);
    expect(game.won.length).toBeLessThanOrEqual(things.length);
  }
});

test.each([
  ["the first second of a search is short", 15, [14, 13]],
  ["a search without time ends at once", 0, [0]],
])("%s", (_, countDown, calledWith) => {
  const seconds: number[] = [];
  const watcher = { onSecond: (left: number) => seconds.push(left), onHint() {}, onEnd() {} };
  const search = new ItemSearch(
    [{ id: "Can", count: 1, size: "1x1" }],
    [{ half: 1, size: "1x1" }],
    countDown,
    watcher,
    () => 0,
  );
  search.start();
  for (let i = 0; i < 20; i++) search.step(0.09);
  expect(seconds).toEqual(calledWith);
});

test("a touch beside all differences costs ten seconds, and a double tap no more", () => {
  const watcher = { onFind() {}, onHint() {}, onEnd() {} };
  const slot = { name: "1", x: 0, y: 0, width: 88, height: 88 };
  const game = new Comparison([slot], [{ id: "Egg", count: 1 }], 40, watcher, () => 0);
  game.start();
  expect([game.miss(), game.miss(), game.seconds]).toEqual([true, false, 30]);
  game.step(0.3);
  expect([game.miss(), Math.round(game.seconds)]).toEqual([true, 20]);
  game.step(0.3);
  game.isPaused = true; // while a video is on, the clock stands still: so does everything else
  game.find("1");
  expect([game.miss(), game.left]).toEqual([false, 1]);
});

// ---------- the screens, and the stories that they belong to ----------

const begin = (event: string) => {
  RunHelper.isOpenDeal = true;
  const deal = RunHelper.GetEventDealCom();
  if (deal) deal.startDeal = true;
  EventQueue.AddNewEvent(event, "Main", -1, AddMode.now, true);
};
const music = () => ModuleCenter.AudioModule.nowMusic;
const waiting = () => RunHelper.GetMainCom()?.newItem.length ?? 0;

test("a new player is shown three items and the button to the other half, and gets all found items", async () => {
  const [song, before] = [music(), waiting()];
  RunHelper.GetMainCom()?.sceneCollection.splice(0);
  for (const effect of ["Can", "Water", "Coconut", "Can", "Shell"])
    RunHelper.GetMainCom()?.sceneCollection.push(`${effect}+1`);
  RunHelper.Fun_Sp("SceneCollection_CountDown=40");
  begin("StartEvent_SceneCollections");
  await until("the lobby", () => isSeen("MiniGameFindItemUI"));
  const game = ui("MiniGameFindItemUI");
  const { view, search } = game;
  pass(1000);
  tap(view?.m_GuideTipUI.m_GuideTipConfirmBtn);
  await until("all can be seen", () => search?.state === "running");
  const here = () =>
    search?.hidden.filter(({ spot, isFound }) => spot.half === search.half && !isFound) ?? [];
  for (const half of [3, 2]) {
    expect(here()).toHaveLength(half);
    while (here().length > 0) {
      const isGuided = Number(search?.found.length) < 3;
      expect([view?.m_finger.visible, view?.m_ChangeMap2.visible]).toEqual([isGuided, false]);
      tap(game.pointed ?? here()[0].spot.widget);
    }
    if (half === 3) tap(view?.m_ChangeMap2);
    pass(500);
  }
  await until("the prizes", () => isSeen("GetRewardUI"));
  expect(player().GetSaveKey("oneFindItem")).toBe(true);
  tap(ui("GetRewardUI").view?.m_btn_close);
  await until("the day goes on", () => !isSeen("MiniGameFindItemUI") && waiting() > before + 4);
  expect([music(), waiting()]).toEqual([song, before + 5]);
});

test("a player who finds no difference gets two prizes, and the day's music plays again", async () => {
  const [song, before] = [music(), waiting()];
  begin("Qiyu_Brochure");
  await until("the question", () => isSeen("EventChooseUI"));
  tap(ui("EventChooseUI").btnList[0]);
  await until("the blackboard", () => isSeen("MiniGameFindFaultUI"));
  const { view, game } = ui("MiniGameFindFaultUI");
  pass(1000);
  tap(view?.m_GuideTipUI.m_GuideTipConfirmBtn);
  await until("all can be seen", () => game?.state === "running");
  pass(5500);
  expect(view?.m_TipFinger.visible).toBe(true);
  // No picture has a difference in its lower left corner.
  const corner = view?.m_FindFaultCom1.toStage(3, 438) ?? { x: 0, y: 0 };
  engine.touch.press(1, corner.x, corner.y);
  engine.touch.release(1, corner.x, corner.y);
  pass(300);
  expect([view?.m_wrong.alpha, Math.round(game?.seconds ?? 0) < 31]).toEqual([1, true]);
  // A phone call hides the page for a minute.
  const left = game?.seconds ?? 0;
  engine.tick(60_000);
  expect(left - (game?.seconds ?? 0)).toBeLessThan(0.2);
  pass(42_000);
  expect(view?.m_Mode.page).toBe("Result");
  tap(view?.m_ConfirmBtn);
  await until("the day goes on", () => !isSeen("MiniGameFindFaultUI") && waiting() > before);
  expect([music(), waiting()]).toEqual([song, before + 2]);
});
