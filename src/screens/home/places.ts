/** Where the ways to other screens stand: on the signpost, on the dock, in the corner. What isn't there leaves no gap. */
import type { Widget } from "../../toolkit/widgets";
import {
  CornerBtnCom,
  type CoverUIComponent,
  DockBtnCom,
  PlankLeftCom,
  PlankRightCom,
} from "../../ui/bindings/InGameUI";

/** More things than these take two rows, in which fourteen have room. With its shadow the dock is so high. */
const MOST = 6;
const heights = [0, 133, 235];
/** px of the whole board, what each thing takes of it (with fewer than four it is shorter), and its frame. */
const [BOARD, THING, FRAME] = [688, 165, 12];
/** px from row to row, from plank to plank, and from one to the next in the corner. */
const [ROW, PLANK, CORNER] = [102, 104, 92];
/** From the upper edge of the dock up to that of the green button, and of the crab beside it. */
const [GO, CRAB] = [148, 152];
/** From the foot of the signpost up to its last plank. */
const FOOT = 98;
/** A post with fewer planks than three shows so much more of its leg for each. */
const LEG = 34;
/** From the upper edge of the crab down to where the signpost stands behind it. */
const BEHIND = 24;

/** In the order in which the screen has them. */
const there = (view: CoverUIComponent, ...kinds: (new () => Widget)[]) =>
  view.children.filter((child) => child.node.visible && kinds.some((kind) => child instanceof kind));

/** Whatever shows or hides one of them calls it. */
export function standTogether(view: CoverUIComponent) {
  dock(view);
  signpost(view);
  const { m_settingBtn: first } = view;
  const inCorner = there(view, CornerBtnCom);
  for (const [i, button] of inCorner.entries())
    button.y = first.y + (i + Number(first.node.visible)) * CORNER;
}

function dock(view: CoverUIComponent) {
  const { m_dock: board, m_dividers: dividers } = view;
  const things = there(view, DockBtnCom);
  const rows = Math.min(2, Math.ceil(things.length / MOST));
  const columns = Math.ceil(things.length / rows);
  const foot = board.y + board.height;
  board.visible = rows > 0;
  board.height = heights[rows];
  board.y = foot - board.height;
  const middle = board.x + board.width / 2;
  board.width = Math.min(BOARD, BOARD - (4 - columns) * THING);
  board.x = middle - board.width / 2;
  const left = board.x + FRAME;
  const width = (board.width - 2 * FRAME) / columns;
  for (const [i, thing] of things.entries())
    thing.setPlace(
      left + ((i % columns) + 0.5) * width - thing.width / 2,
      board.y + 10 + Math.floor(i / columns) * ROW,
    );
  dividers.x = left;
  dividers.count = rows === 1 ? columns - 1 : 0;
  for (const divider of dividers.children) divider.width = width;
  view.m_btn_go.y = board.y - GO;
  view.m_crab.y = board.y - CRAB;
}

/** It stands behind the crab. */
function signpost(view: CoverUIComponent) {
  const { m_post: post, m_crab } = view;
  const planks = there(view, PlankLeftCom, PlankRightCom);
  const foot = m_crab.y + BEHIND;
  const leg = FOOT + Math.max(0, 3 - planks.length) * LEG;
  const top = foot - leg - (planks.length - 1) * PLANK;
  for (const [i, plank] of planks.entries()) plank.y = top + i * PLANK;
  post.visible = planks.length > 0;
  post.y = top - 12;
  post.height = foot - post.y;
}
