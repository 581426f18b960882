/**
 * What a test puts in the place of the release's script: the same game, which tells what can be seen and touched,
 * and whose time passes only when the test lets it, if that is wanted. Touches come from the page, as a finger makes them.
 */
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { engine } from "../../../src/engine/Engine";
import { startRendering } from "../../../src/engine/render/startRendering";
import { player } from "../../../src/rules/data";
import { resultSign } from "../../../src/rules/end/resultSign";
import { RunHelper } from "../../../src/rules/RunHelper";
import { nowRun } from "../../../src/rules/run/now";
import { DragScreen } from "../../../src/screens/inventory/DragScreen";
import { hand } from "../../../src/screens/inventory/hand";
import { describeRun } from "../../../src/screens/testers/describeRun";
import { bring, jump } from "../../../src/screens/testers/jump";
import { savedPlayer } from "../../../src/screens/testers/savedPlayers";
import { type ScreenName, screens } from "../../../src/start/screens";
import { start } from "../../../src/start/start";
import { GameHelper } from "../../../src/ui/GameHelper";
import type { UIViewBase } from "../../../src/ui/view/UIViewBase";
import { chanceFrom } from "../../../tools/play/chance";
import { progress } from "../../../tools/play/screens/progress";
import { type Target, targets, wordsIn } from "../../../tools/play/screens/sight";
import { isUsual } from "../../../tools/play/screens/usual";
import { HeldTime } from "./HeldTime";
import { RealTime } from "./RealTime";

/** Whether it passes only when a test lets it, or by itself; "late" is a slow phone's, on which pictures take theirs. */
export type TimeKind = "held" | "real" | "late";

export interface Sight {
  /** The screen that lies on top, with its page where it has several. */
  screen: string;
  /** How far the game is. */
  moment: string;
  /** Of the game, since the player opened it first. */
  seconds: number;
  /** In pixels of the page, as the rest. */
  targets: Target[];
  /** ms for which something that should be seen has been missing by now. */
  holes: number;
  /** What the console was told of them since the last look. */
  faults: string[];
  /** Grids in which something can be put. */
  grids: { name: string; things: number; x: number; y: number; width: number; height: number }[];
}

const ui = <N extends ScreenName>(name: N) => ModuleCenter.UIModule.GetUI(name);

/** They are there all the time, or leave by themselves. */
const besides = ["BgUI", "DayStatusHud", "CharStateLayerUI", "GameStartUI", "GuidanceUI", "InGameEventsUI"];
const alwaysThere = [...besides, "GmEntryUI", "TopBarUI", "TipUI"];

/** The guests are still being chosen. */
const isBeforeStart = () => RunHelper.GetMainCom()?.day === 0;

/** Of screens that look different from time to time. */
const pages: Partial<Record<string, () => string>> = {
  DiaryUI() {
    const [diary, book] = [ui("DiaryUI"), ui("DiaryUI").GetFocusBook()];
    const isPacks = book?.pages[book.nowPage - 1]?.includes("[SupplyPackProgress]");
    return `${isPacks ? "Packs" : book?.type}${diary.isEvent ? "" : "-again"}`;
  },
  EventChooseUI: () => (isBeforeStart() ? "start" : ""),
  EndUI: () => (ui("EndUI").pageIndex < ui("EndUI").pageStrList.length ? "" : "title"),
  MiniGame_Pve: () => ui("MiniGame_Pve").view?.m_page.page ?? "",
  MiniGameUnlockChestUI: () => ui("MiniGameUnlockChestUI").view?.m_page.page ?? "",
  GameResultUI: () => ui("GameResultUI").view?.m_Type.page ?? "",
  MiniGame_BottleUI: () => ui("MiniGame_BottleUI").view?.m_c_type.page ?? "",
  MiniGame_ItemCollection_UI: () => ui("MiniGame_ItemCollection_UI").view?.m_Type.page ?? "",
  MiniGame_MouseUI: () => ui("MiniGame_MouseUI").view?.m_c_type.page ?? "",
};

const isSeen = (name: string) => {
  const screen: UIViewBase & { view?: { visible: boolean } | null } = ui(name as ScreenName);
  return screen.isShown && screen.view?.visible !== false;
};
function topScreen() {
  if (!ModuleCenter.UIModule) return "";
  if (ui("GmEntryUI").view?.m_Notice.visible) return "GmEntryUI";
  const names = [...screens.mainWindow, ...screens.top].map(({ UIName }) => UIName);
  const name = names.findLast((one) => !alwaysThere.includes(one) && isSeen(one));
  if (!name) return RunHelper.isOnInGame ? (isBeforeStart() ? "start" : "day") : "";
  const page = hand.isInEdit ? "card" : pages[name]?.();
  return page ? `${name}-${page}` : name;
}

function grids() {
  const open = screens.mainWindow.map(({ UIName }) => ui(UIName as ScreenName) as unknown);
  return open
    .flatMap((screen) => (screen instanceof DragScreen && screen.isShown ? screen.panels : []))
    .filter(({ allowDragIn }) => allowDragIn)
    .map(({ rootUI, container }) => {
      const [from, to] = [rootUI.toStage(0, 0), rootUI.toStage(rootUI.width, rootUI.height)];
      return {
        name: rootUI.name,
        things: container.GetItemIDList().length,
        ...onPage(from),
        width: (to.x - from.x) * scale(),
        height: (to.y - from.y) * scale(),
      };
    });
}

const scale = () => engine.stage.fitted.scale;
const onPage = ({ x, y }: { x: number; y: number }) => {
  const { left, top } = engine.stage.fitted;
  return { x: left + x * scale(), y: top + y * scale() };
};

/** Not every engine tells its driver what the console hears. */
function hearFaults() {
  const faults: string[] = [];
  for (const kind of ["warn", "error"] as const) {
    const tell = console[kind];
    console[kind] = (...words) => {
      const text = words.map((word) => (word instanceof Error ? word.stack : word)).join(" ");
      if (!isUsual(text)) faults.push(`${kind}: ${text}`);
      tell.apply(console, words);
    };
  }
  addEventListener("error", ({ message, error }) => faults.push(`error: ${error?.stack ?? message}`));
  addEventListener("unhandledrejection", ({ reason }) => faults.push(`error: ${reason?.stack ?? reason}`));
  return faults;
}

export class Game {
  /** Null before it is opened. */
  time: HeldTime | RealTime | null = null;
  private readonly faults = hearFaults();

  /** A page that is opened again goes on where time was. */
  async open({ seed, kind }: { seed: number; kind: TimeKind }) {
    Math.random = chanceFrom(seed);
    const age = Number(sessionStorage.getItem("age"));
    const time = kind === "held" ? new HeldTime(age) : new RealTime(age, kind === "late" ? seed : null);
    this.time = time;
    await time.until(start(time.device, globalThis, () => startRendering(engine)));
  }

  /** After so many frames. */
  async look(frames: number): Promise<Sight> {
    const { time } = this;
    if (!time) throw new Error("The game isn't open yet");
    await time.pass(frames);
    const { age, holes } = time;
    sessionStorage.setItem("age", String(age));
    return {
      screen: topScreen(),
      moment: progress(),
      seconds: age / 1000,
      holes,
      faults: this.faults.splice(0),
      targets: targets().map((target) => ({ ...target, ...onPage(target) })),
      grids: grids(),
    };
  }

  /** All that should be seen is there afterwards, unless time is real. */
  async draw() {
    await this.time?.draw();
  }

  /** The camp, where players get one, isn't built yet. */
  giveSafeBox() {
    player().GetData().research.SafeBox = 1;
  }

  /** A run without an end is over, and can be shown to others. */
  queueUp(days: number) {
    GameHelper.OpenRankUpload(days, days * 100, resultSign(days, days * 100));
  }
  /** Who stands in the queue for the boat, as the open screen has it. */
  queue() {
    const { List, myData } = ui("RankUI");
    return { rows: List.map(({ name, value }) => `${name} ${value}`), own: myData?.rank };
  }
  /** What outlives a run, as this window knows it. */
  owned() {
    const { passGameTimes: runs, signInTimes: signs } = player().GetData();
    return { coins: player().coin, energy: player().energy, runs, signs };
  }

  /** Coins for whoever tells a friend of the game. */
  payForSharing(coins: number) {
    GameHelper.WatchVideoOrShare(1, () => player().AddCoin(coins));
  }

  /** Asks the host for something that no screen offers, by its name. True when the first of its two outcomes came. */
  askHost(what: string) {
    const { platform } = ModuleCenter.PlatformModule;
    const ask = Reflect.get(platform ?? {}, what) as (yes: () => void, no: () => void) => void;
    return new Promise<boolean>((tell) =>
      ask.call(
        platform,
        () => tell(true),
        () => tell(false),
      ),
    );
  }

  /** All that can be read. */
  words() {
    return wordsIn(engine.stage).join(" ");
  }
  jump(words: string) {
    jump(words);
  }
  /** Somebody with that much behind him; the page must be opened again. */
  become(index: number) {
    player().Play();
    player().LoadUserData(savedPlayer(index));
    player().Save(true);
  }
  /** What players can't see of their run. */
  run() {
    const run = nowRun();
    return run ? describeRun(run) : "There is no run.";
  }
  /** Something happens at once. */
  ask(event: string) {
    bring(event);
  }
}

export const game = new Game();
Object.assign(globalThis, { game });
