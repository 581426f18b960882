/** The two buttons that hosts lay over every game: a menu, which also tells what the game did, and the way out. */
import { button, element, show } from "./layer";
import { wanted } from "./wanted";

const listeners = { show: [] as (() => void)[], hide: [] as (() => void)[], low: [] as (() => void)[] };
export const onShow = (listen: () => void) => void listeners.show.push(listen);
export const onHide = (listen: () => void) => void listeners.hide.push(listen);
export const onMemoryWarning = (listen: (warning: { level: number }) => void) =>
  void listeners.low.push(() => listen({ level: 10 }));
const tell = (all: (() => void)[]) => {
  for (const listen of all) listen();
};

/** The game is in the background until the player comes back, by the button here or by one that calls `back`. */
export function leave(content: (string | Node)[], onReturn = () => {}) {
  tell(listeners.hide);
  const back = () => {
    cover.remove();
    tell(listeners.show);
  };
  const cover = show("all away", ...content);
  const go = () => {
    onReturn();
    back();
  };
  cover.append(button("回到游戏", go, "main"));
  return back;
}

const lines: string[] = [];
let list: HTMLElement | null = null;
/** Something that can't be seen: a vibration, a page that would open. */
export function note(line: string) {
  lines.push(line);
  list?.append(element("li", line));
}

export const menu = {
  /** What the menu's own button shares. */
  share: () => note("没有可以分享的"),
  /** What else this host may say at any time, by the button for it. */
  news: {} as Record<string, () => void>,
};

/** Where phones with a camera in their screen have it, in px. */
export const MENU = { top: 51, bottom: 83 };

/** Pages make no room for it, so there it lies as high as it can. */
export function drawCapsule(top = 8) {
  document.addEventListener("visibilitychange", () =>
    tell(document.hidden ? listeners.hide : listeners.show),
  );
  let open: HTMLElement | null = null;
  const toggle = () => {
    if (open) {
      open.remove();
      open = list = null;
      return;
    }
    list = element("ol");
    list.append(...lines.map((line) => element("li", line)));
    const servers = Object.assign(element("a", "服务器知道什么"), { href: "/servers/", target: "_blank" });
    open = show("menu", `${wanted.host}，玩家 ${wanted.player} `, servers, element("p"));
    open.append(
      button("转发", () => menu.share()),
      button("内存不足", () => tell(listeners.low)),
      ...Object.entries(menu.news).map(([words, say]) => button(words, say)),
      list,
    );
  };
  const capsule = show(
    "capsule",
    button("···", toggle),
    button("◎", () => leave(["游戏在后台"])),
  );
  capsule.style.top = `${top}px`;
}
