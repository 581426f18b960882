/**
 * The lines between the entries of a diary page, and what each has brought and cost: at the right edge, on the middle of its
 * last row.
 */
import type { ListedThing } from "../../rules/text/pictures";
import type { Area } from "../../toolkit/Widget";
import type { Widget } from "../../toolkit/widgets";
import { DiaryLineCom, type DiaryPageSheet, DiaryThingCom } from "../../ui/bindings/InGameUI";

/** px between two things, and for the number behind one; and the least that is seen of each when there are many. */
const [GAP, NUMBER, LEAST] = [8, 36, 30];
/** px: the room for a line between two entries is as wide as no other picture. */
const LINE = 499;

export function layThings({ m_Text, m_Things }: DiaryPageSheet, entries: readonly ListedThing[][]) {
  for (const old of [...m_Things.children]) old.dispose();
  const lay = (view: Widget, { top, height }: Area, x = 0) => {
    m_Things.addChild(view);
    view.setPlace(x, top + height / 2 - view.height / 2);
  };
  const rows = m_Text.lineAreas;
  const isLine = (i: number) => rows[i].letters === Number.POSITIVE_INFINITY && rows[i].width > LINE;
  const ends = [...rows.keys()].filter((i) => !isLine(i) && (i === rows.length - 1 || isLine(i + 1)));
  for (const [i, row] of rows.entries()) if (isLine(i)) lay(DiaryLineCom.createInstance(), row);
  for (const [i, things] of entries.entries()) {
    const row = rows[ends[i]];
    if (!row || things.length === 0) continue;
    const views = things.map((thing) => viewOf(thing));
    const widths = things.map(({ count }, i) => views[i].width + GAP + (count > 1 ? NUMBER : 0));
    const all = widths.reduce((sum, width) => sum + width, -GAP);
    const closer = Math.max(0, all - m_Things.width) / Math.max(1, things.length - 1);
    let x = Math.max(0, m_Things.width - all);
    for (const [i, view] of views.entries()) {
      lay(view, row, x);
      x += Math.max(LEAST, widths[i] - closer);
    }
  }
}

function viewOf({ url, count, isLost }: ListedThing) {
  const view = DiaryThingCom.createInstance();
  view.m_is.page = isLost ? "lost" : "won";
  view.m_icon.url = url;
  view.m_count.text = count > 1 ? `×${count}` : "";
  return view;
}
