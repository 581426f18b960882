/** Top bar over all screens: energy, coins and diamonds, short messages, and unlock notices. */
import {
  button,
  type Child,
  component,
  list,
  moves,
  pages,
  part,
  picture,
  rich,
  text,
  track,
} from "../author";
import { card, heading, pill, plain, white } from "../kit";
import type { PictureName } from "../pictures";

// ---------- counters ----------

const [TALL, TOP] = [88, 17];
/** Animation of a counter's icon when its amount grows. */
const hop = (name: string) =>
  moves(
    track(name, "scaleX", [0, 1, "out"], [0.06, 1.22, "back"], [0.2, 1]),
    track(name, "scaleY", [0, 1, "out"], [0.06, 1.22, "back"], [0.2, 1]),
  );
const ground = (width: number) => pill([16, TOP, width - 20, 54]);
const thing = (name: PictureName) => picture(name, [0, 12, 64, 64]);
/** Not in the title font, where a single 0 looks like 口. */
const amount = (width: number) =>
  text("", [66, TOP, width - 106, 54], { ...plain(28, "#fff7e0"), font: "Text" });
const more = (width: number) => picture("plus", [width - 40, 28, 32, 32]);

const counters = { energy: 188, coin: 198, diamond: 182 };
const EnergyCounter = button("EnergyCounter", [counters.energy, TALL], {
  m_bg: ground(counters.energy),
  m_energyIcon: thing("energy"),
  m_energyCountText: amount(counters.energy),
  m_more: more(counters.energy),
  m_popAni: hop("m_energyIcon"),
});
const CoinCounter = button("CoinCounter", [counters.coin, TALL], {
  m_bg: ground(counters.coin),
  m_coin: thing("coin"),
  m_CoinCountText: amount(counters.coin),
  m_more: more(counters.coin),
  m_popAni: hop("m_coin"),
});
const DiamondCounter = button("DiamondCounter", [counters.diamond, TALL], {
  m_bg: ground(counters.diamond),
  m_Diamond: thing("diamond"),
  m_diamondcountText: amount(counters.diamond),
  m_more: more(counters.diamond),
  m_popAni: hop("m_Diamond"),
});

// ---------- unlock notices ----------

const [WIDE, HIGH] = [440, 96];
const sign = (name: PictureName, kind: string) => picture(name, [18, 14, 60, 60]).only("m_c_kind", kind);
export const UnlockAchieveCom = component("UnlockAchieve", [WIDE, HIGH], {
  m_c_kind: pages("0", "1", "2"),
  m_bg: card([0, 0, WIDE, HIGH - 8]),
  m_achievement: sign("achievements", "0"),
  m_task: sign("tasks", "1"),
  m_formula: sign("formula", "2"),
  m_nameText: heading("", [92, 10, WIDE - 110, 40], 32, { align: "left" }),
  m_detailText: text("", [92, 47, WIDE - 110, 32], { ...plain(24), align: "left" }),
  m_popAni: moves(track("m_achievement", "turn", [0, 0], [0.3, -14], [0.42, 12], [0.54, -7], [0.66, 0])),
});
/** Slides in from the side, stays for three seconds, and slides out. */
export const UnlockTipCom = component("UnlockTip", [WIDE, HIGH + 8], {
  m_UnlockAchieveItem: part(UnlockAchieveCom, [0, 0]),
  m_popAni: moves(
    track("m_UnlockAchieveItem", "x", [0, WIDE + 60, "back"], [0.35, 0], [3.2, 0, "in"], [3.5, WIDE + 60]),
    track("m_UnlockAchieveItem", "alpha", [0, 0], [0.12, 1], [3.3, 1], [3.5, 0]),
  ),
});

const quiet = <W>(child: Child<W>) => {
  child.file.look.touchable = false;
  return child;
};
/** Not solid: most of it is empty, and lets touches through. */
export const TopBarUIComponent = component("TopBarUI", [720, 1280], {
  m_energyBtn: part(EnergyCounter, [18, 49]),
  m_coinBtn: part(CoinCounter, [216, 49]),
  m_diamondBtn: part(DiamondCounter, [424, 49]),
  m_unlockList: quiet(list(UnlockTipCom, [264, 150, WIDE, 4 * (HIGH + 8)], { flow: "down" })),
  // In the upper half, so that a message covers neither faces nor the windows that it is about.
  m_messageBg: quiet(picture("sign", [70, 290, 580, 112], { alpha: 0 }).keep("middle")),
  m_messageText: quiet(
    rich("", [96, 292, 528, 102], { ...plain(31, "#fff0cf"), lines: "wrap", alpha: 0 }).keep("middle"),
  ),
  m_reduceCoinText: quiet(text("", [262, 122, 130, 44], { ...white(34), colour: "#ff9d7a", alpha: 0 })),
  m_messageAni: moves(
    ...["m_messageBg", "m_messageText"].flatMap((name) => [
      track(name, "alpha", [0, 0], [0.1, 1], [1.9, 1], [2.2, 0]),
      track(name, "y", [0, 46, "back"], [0.28, 0], [1.9, 0, "in"], [2.2, -40]),
    ]),
  ),
  m_reduceCoinAni: moves(
    track("m_reduceCoinText", "alpha", [0, 0], [0.08, 1], [0.8, 1], [1.2, 0]),
    track("m_reduceCoinText", "y", [0, -24, "out"], [0.25, 0], [0.8, 0], [1.2, 22]),
  ),
});
