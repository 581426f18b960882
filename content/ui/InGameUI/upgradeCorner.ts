/** Corner of a store screen that shows its upgrade: what the next level brings, or the remaining time. */
import { type Child, component, pages, part, picture, rich, text } from "../author";
import { bodyText, finishButton, hourglass, redDot, white, wordButton } from "../kit";
import type { Point } from "../kit/places";

export const upgradePages = () => pages("idle", "ready", "upgrade");
function whileState<M extends Record<string, Child<unknown>>>(pages: string[], members: M) {
  for (const member of Object.values(members)) member.only("m_UpgradeState", ...pages);
  return members;
}

const [WIDTH, HEIGHT] = [348, 104];
const lines = { ...bodyText(24), leading: 1.25, align: "center", valign: "middle" } as const;

const NothingToRaise = component("NothingToRaise", [WIDTH, HEIGHT], {
  m_crab: picture("crab", [186, 4, 144, 84]),
  m_words: text("暂不可升级", [14, 10, 164, 76], lines),
});

export const upgradeCorner = ([x, y]: Point) => ({
  m_corner: picture("raisingPaper", [x, y + 5, WIDTH, 100]).on("m_UpgradeState", {
    upgrade: { url: "raisingPlan" },
  }),
  ...whileState(["idle", "ready"], {
    m_nothing: part(NothingToRaise, [x, y]),
    m_upLevelInfoText: rich("", [x + 8, y + 8, 164, 84], { ...lines, leading: 1.1 }),
    m_levelUpBtn: wordButton("green", "升级", [x + 170, y, 178, 98], 44),
  }),
  // Red dot only while something can be handed in.
  ...whileState(["ready"], { m_UpgradeReady: redDot([x + 340, y + 10]) }),
  ...whileState(["upgrade"], {
    m_glass: hourglass([x + 16, y + 14]),
    m_atWork: text("施工中", [x + 52, y + 12, 108, 36], white(28)),
    m_leftTimeText: text("", [x + 10, y + 48, 154, 38], { ...white(29), colour: "#ffe27a" }),
    m_finishOnceBtn: finishButton("马上好", [x + 170, y, 178, HEIGHT]),
  }),
});
