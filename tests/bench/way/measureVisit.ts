/**
 * Measures how long a new player needs from the address to the home and to the first choice, if he begins a run at once, and
 * prints the result. Time for the processor is scaled to that of a phone; drawing isn't measured.
 */
import "../../../src/engine/device/headless";
import { readdirSync } from "node:fs";
import { DOMAdapter } from "pixi.js";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { engine } from "../../../src/engine/Engine";
import type { ScreenName } from "../../../src/start/screens";
import { start } from "../../../src/start/start";
import { findTouchTargets } from "../../../tools/play/screens/stageView";
import { type Net, SlowPhone } from "./SlowPhone";

export interface Moment {
  seconds: number;
  files: number;
  kB: number;
}
export interface Visit {
  home: Moment;
  choice: Moment;
}

/** A mid-range phone of four years ago is slower than this machine by this factor. */
const CPU_SLOWDOWN = 4;
const FRAME_MS = 1000 / 30;
/** Round trips until an encrypted connection is open. */
const HANDSHAKE_ROUND_TRIPS = 2;
const TIMEOUT_MS = 300_000;

const isScreenOpen = (name: ScreenName) => {
  const { UIModule } = ModuleCenter;
  return UIModule?.GetUI(name).isShown && !UIModule.GetUI("LoadingUI").isShown;
};
/** Processor time of this process in ms. */
function cpuTime() {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1000;
}
/** Loads the fonts before the measurement: that takes long here, but not in browsers. */
function preloadFonts() {
  const pen = DOMAdapter.get().createCanvas().getContext("2d") as CanvasRenderingContext2D;
  pen.font = "10px Title, Text";
  pen.measureText("船");
  pen.font = "10px Text";
  pen.measureText("船");
}
/** Waits until all tasks that are due have run. */
async function runPendingTasks() {
  for (let i = 0; i < 4; i++) await new Promise((goOn) => setImmediate(goOn));
}

async function visit(site: string, net: Net, isBack: boolean): Promise<Visit> {
  const phone = new SlowPhone(site, net, isBack);
  const moment = () => ({ seconds: phone.time / 1000, files: phone.files, kB: phone.bytes / 1000 });
  const script = readdirSync(`${site}/assets`).find((name) => name.startsWith("index-"));
  phone.pass(HANDSHAKE_ROUND_TRIPS * net.latency);
  let isUp = false;
  const open = async () => {
    await phone.readFile("index.html");
    phone.openPage();
    await phone.readFile(`assets/${script}`);
    await start(phone, {}, async () => {});
    isUp = true;
  };
  void open();
  let home: Moment | null = null;
  while (phone.time < TIMEOUT_MS) {
    const before = cpuTime();
    if (isUp) engine.tick(FRAME_MS);
    await runPendingTasks();
    phone.pass(Math.max(isUp ? FRAME_MS : 1, (cpuTime() - before) * CPU_SLOWDOWN));
    if (isScreenOpen("CoverUI")) {
      home ??= moment();
      const go = findTouchTargets().find(({ name }) => name.startsWith("btn_go"));
      if (!go) continue;
      engine.touch.press(1, go.x, go.y);
      engine.touch.release(1, go.x, go.y);
    } else if (home && isScreenOpen("EventChooseUI")) return { home, choice: moment() };
  }
  throw new Error(`The first choice never came; ${phone.files} files did`);
}

const [site, rate, latency, isBack] = process.argv.slice(2);
preloadFonts();
for (const method of ["log", "warn", "error"] as const) console[method] = () => {}; // only the result is printed
const result = await visit(site, { rate: Number(rate), latency: Number(latency) }, isBack === "back");
process.stdout.write(JSON.stringify(result), () => process.exit());
