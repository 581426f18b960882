/** Plays the first days of a run by taps, and measures the time of every frame and every tap. */
import { existsSync, readFileSync } from "node:fs";
import { engine } from "../../src/engine/Engine";
import { RunHelper } from "../../src/rules/RunHelper";
import { theRun } from "../../src/rules/run/now";
import { DealState } from "../../src/rules/state/EventDealComponent";
import { ScreenGame } from "../../tools/play/screens/ScreenGame";
import { findTouchTargets, type Target } from "../../tools/play/screens/stageView";

/** Processor time of this thread in ms. On other systems than Linux the other threads of the process count, too. */
const cpuTime = ((): (() => number) => {
  const file = `/proc/self/task/${process.pid}/schedstat`;
  if (existsSync(file)) return () => Number.parseInt(readFileSync(file, "latin1"), 10) / 1e6;
  return () => (process.cpuUsage().user + process.cpuUsage().system) / 1000;
})();

/** Processor time of a call in ms, so that other programs on the machine don't count. */
export function cost(work: () => void) {
  const [from, before] = [performance.now(), cpuTime()];
  work();
  return Math.min(performance.now() - from, cpuTime() - before);
}

/** Thrown out of a frame to stop the game. */
const stopSignal = new Error("enough");
/** The diary of a new day can be opened. */
const isMorning = () => RunHelper.GetEventDealCom()?.state === DealState.waiting && !RunHelper.isOpenDeal;

function tap({ x, y }: Target) {
  engine.touch.press(1, x, y);
  engine.touch.release(1, x, y);
}

/** The cost of a frame or tap. */
export interface Moment {
  what: string;
  ms: number;
}

/** Plays until the morning of a day, and returns the costs of the run's frames and taps. A seed always gives the same ones. */
export async function playUntil(day: number, seed = 3): Promise<Moment[]> {
  const game = new ScreenGame();
  const restoreConsole = game.interceptConsole();
  const { random } = Math;
  const moments: Moment[] = [];
  const measure = (what: () => string, work: () => void) => {
    const ms = cost(work);
    if (RunHelper.isOnInGame) moments.push({ what: what(), ms });
  };
  try {
    await game.start(seed);
    const { tick } = engine;
    const { tapper } = game;
    const { act } = tapper;
    engine.tick = (ms) => {
      measure(
        () => `day ${RunHelper.GetMainCom()?.day}, ${RunHelper.GetNowEvent()?.id}`,
        () => tick.call(engine, ms),
      );
      if (RunHelper.GetMainCom()?.day === day && isMorning()) throw stopSignal;
    };
    tapper.act = () => {
      // Turning page after page leads through the diary quickly.
      const page = findTouchTargets().find(({ name }) => name.startsWith("NextPageBtn"));
      measure(
        () => `a tap on ${page?.name ?? tapper.past.at(-1)}`,
        () => (page ? tap(page) : act.call(tapper)),
      );
    };
    await game.playRun();
  } catch (error) {
    if (error !== stopSignal) throw error;
  } finally {
    restoreConsole();
    Math.random = random;
    Reflect.deleteProperty(engine, "tick");
  }
  if (game.faults.length > 0) throw new Error(game.faults[0]);
  return moments;
}

/** Changes the camp to that of a later day, with all finds on the beach. */
export function fillCamp() {
  const run = theRun();
  run.main.day = 9;
  run.watcher.onSceneChange();
  const frame = () => engine.tick(1000 / 60);
  for (let i = 0; i < 240; i++) frame(); // until it is day
  return { people: RunHelper.GetUnits().length, frame };
}
