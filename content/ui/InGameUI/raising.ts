/** Corner of a store screen that shows its upgrade: what the next level brings, or the remaining time. */
import { type Child, component, pages, part, picture, rich, text } from "../author";
import { finishButton, hourglass, redDot, running, white, wordButton } from "../kit";
import type { Point } from "../kit/places";

export const raisingPages = () => pages("idle", "ready", "upgrade");
function during<M extends Record<string, Child<unknown>>>(pages: string[], members: M) {
  for (const member of Object.values(members)) member.only("m_UpgradeState", ...pages);
  return members;
}

const [WIDE, HIGH] = [348, 104];
const lines = { ...running(24), leading: 1.25, align: "center", valign: "middle" } as const;

const NothingToRaise = component("NothingToRaise", [WIDE, HIGH], {
  m_crab: picture("crab", [186, 4, 144, 84]),
  m_words: text("暂不可升级", [14, 10, 164, 76], lines),
});

export const raisingCorner = ([x, y]: Point) => ({
  m_corner: picture("raisingPaper", [x, y + 5, WIDE, 100]).on("m_UpgradeState", {
    upgrade: { url: "raisingPlan" },
  }),
  ...during(["idle", "ready"], {
    m_nothing: part(NothingToRaise, [x, y]),
    m_upLevelInfoText: rich("", [x + 8, y + 8, 164, 84], { ...lines, leading: 1.1 }),
    m_levelUpBtn: wordButton("green", "升级", [x + 170, y, 178, 98], 44),
  }),
  // Red dot only while something can be handed in.
  ...during(["ready"], { m_UpgradeReady: redDot([x + 340, y + 10]) }),
  ...during(["upgrade"], {
    m_glass: hourglass([x + 16, y + 14]),
    m_atWork: text("施工中", [x + 52, y + 12, 108, 36], white(28)),
    m_leftTimeText: text("", [x + 10, y + 48, 154, 38], { ...white(29), colour: "#ffe27a" }),
    m_finishOnceBtn: finishButton("马上好", [x + 170, y, 178, HIGH]),
  }),
});
