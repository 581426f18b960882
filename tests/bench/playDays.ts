/** Plays the first days of a run by taps, and measures every frame and every touch on the way. */
import { existsSync, readFileSync } from "node:fs";
import { engine } from "../../src/engine/Engine";
import { RunHelper } from "../../src/rules/RunHelper";
import { theRun } from "../../src/rules/run/now";
import { DealState } from "../../src/rules/state/EventDealComponent";
import { ScreenGame } from "../../tools/play/screens/ScreenGame";
import { type Target, targets } from "../../tools/play/screens/sight";

/** ms that this thread has worked so far. Only Linux tells; elsewhere the helpers of the same process count, too. */
const worked = ((): (() => number) => {
  const file = `/proc/self/task/${process.pid}/schedstat`;
  if (existsSync(file)) return () => Number.parseInt(readFileSync(file, "latin1"), 10) / 1e6;
  return () => (process.cpuUsage().user + process.cpuUsage().system) / 1000;
})();

/** ms of processor time: what other programs do in between doesn't count. */
export function cost(work: () => void) {
  const [from, before] = [performance.now(), worked()];
  work();
  return Math.min(performance.now() - from, worked() - before);
}

/** Thrown out of a frame to stop playing. */
const enough = new Error("enough");
/** The diary lies there, and nobody has opened it. */
const isMorning = () => RunHelper.GetEventDealCom()?.state === DealState.waiting && !RunHelper.isOpenDeal;

function tap({ x, y }: Target) {
  engine.touch.press(1, x, y);
  engine.touch.release(1, x, y);
}

export interface Moment {
  what: string;
  ms: number;
}

/** Until the morning of that day, from the moment in which the player sets out. The same seed gives the same moments. */
export async function playUntil(day: number, seed = 3): Promise<Moment[]> {
  const game = new ScreenGame();
  const giveBack = game.takeConsole();
  const { random } = Math;
  const moments: Moment[] = [];
  const measure = (what: () => string, work: () => void) => {
    const ms = cost(work);
    if (RunHelper.isOnInGame) moments.push({ what: what(), ms });
  };
  try {
    await game.start(seed);
    const { tick } = engine;
    const { finger } = game;
    const { act } = finger;
    engine.tick = (ms) => {
      measure(
        () => `day ${RunHelper.GetMainCom()?.day}, ${RunHelper.GetNowEvent()?.id}`,
        () => tick.call(engine, ms),
      );
      if (RunHelper.GetMainCom()?.day === day && isMorning()) throw enough;
    };
    finger.act = () => {
      // Who reads page after page comes to its end.
      const page = targets().find(({ name }) => name.startsWith("NextPageBtn"));
      measure(
        () => `a tap on ${page?.name ?? finger.past.at(-1)}`,
        () => (page ? tap(page) : act.call(finger)),
      );
    };
    await game.playRun();
  } catch (error) {
    if (error !== enough) throw error;
  } finally {
    giveBack();
    Math.random = random;
    Reflect.deleteProperty(engine, "tick");
  }
  if (game.faults.length > 0) throw new Error(game.faults[0]);
  return moments;
}

/** The camp of somebody who has been here for a while: all the tide's finds lie on the beach. */
export function settleIn() {
  const run = theRun();
  run.main.day = 9;
  run.watcher.changes();
  const frame = () => engine.tick(1000 / 60);
  for (let i = 0; i < 240; i++) frame(); // the night goes
  return { people: RunHelper.GetUnits().length, frame };
}
