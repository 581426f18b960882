/**
 * The way of a hurried player into a release, who sets out as soon as the home lets him. Prints when he is where. The
 * processor's work counts as it would on a phone; what a graphics card does isn't there.
 */
import "../../../src/engine/device/headless";
import { readdirSync } from "node:fs";
import { DOMAdapter } from "pixi.js";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { engine } from "../../../src/engine/Engine";
import type { ScreenName } from "../../../src/start/screens";
import { start } from "../../../src/start/start";
import { targets } from "../../../tools/play/screens/sight";
import { type Net, Phone } from "./Phone";

export interface Moment {
  seconds: number;
  files: number;
  kB: number;
}
export interface Visit {
  home: Moment;
  choice: Moment;
}

/** A middle-class phone of four years ago is so many times slower than this machine. */
const SLOWNESS = 4;
const FRAME = 1000 / 30;
/** Until an encrypted connection stands, a phone and a server talk so often. */
const GREETINGS = 2;
/** ms */
const PATIENCE = 300_000;

const isOpen = (name: ScreenName) => {
  const { UIModule } = ModuleCenter;
  return UIModule?.GetUI(name).isShown && !UIModule.GetUI("LoadingUI").isShown;
};
/** ms that this process has worked. */
function worked() {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1000;
}
/** Here letters are measured by the font files, which take their time: browsers have better ways. */
function readFonts() {
  const pen = DOMAdapter.get().createCanvas().getContext("2d") as CanvasRenderingContext2D;
  pen.font = "10px Title, Text";
  pen.measureText("船");
  pen.font = "10px Text";
  pen.measureText("船");
}
/** Lets everything happen that can happen by now. */
async function settle() {
  for (let i = 0; i < 4; i++) await new Promise((goOn) => setImmediate(goOn));
}

async function visit(site: string, net: Net, isBack: boolean): Promise<Visit> {
  const phone = new Phone(site, net, isBack);
  const moment = () => ({ seconds: phone.time / 1000, files: phone.files, kB: phone.bytes / 1000 });
  const script = readdirSync(`${site}/assets`).find((name) => name.startsWith("index-"));
  phone.pass(GREETINGS * net.latency);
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
  while (phone.time < PATIENCE) {
    const before = worked();
    if (isUp) engine.tick(FRAME);
    await settle();
    phone.pass(Math.max(isUp ? FRAME : 1, (worked() - before) * SLOWNESS));
    if (isOpen("CoverUI")) {
      home ??= moment();
      const go = targets().find(({ name }) => name.startsWith("btn_go"));
      if (!go) continue;
      engine.touch.press(1, go.x, go.y);
      engine.touch.release(1, go.x, go.y);
    } else if (home && isOpen("EventChooseUI")) return { home, choice: moment() };
  }
  throw new Error(`The first choice never came; ${phone.files} files did`);
}

const [site, rate, latency, isBack] = process.argv.slice(2);
readFonts();
for (const way of ["log", "warn", "error"] as const) console[way] = () => {}; // only the answer is to be heard
const answer = await visit(site, { rate: Number(rate), latency: Number(latency) }, isBack === "back");
process.stdout.write(JSON.stringify(answer), () => process.exit());
