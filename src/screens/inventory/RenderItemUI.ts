/** Shows a thing as large as its cells: its picture, what it does, how many there are, its price. */
import { ResPath } from "../../core/res/ResPath";
import type { ItemRow } from "../../data/tables/rows";
import { tables } from "../../rules/data";
import type { GridItem } from "../../rules/grid/GridItem";
import type { ShownValue } from "../../rules/grid/shownValues";
import type { BagItem } from "../../ui/bindings/InGameUI";

/** px of a cell. */
export const SlotSize = 89;

/** Room for the picture of a thing that stands upright, by its cells. */
const boxes: Record<string, [width: number, height: number]> = {
  "1x1": [64, 64],
  "1x2": [66, 144],
  "1x3": [66, 234],
  "2x2": [146, 142],
  "2x3": [150, 232],
};
/** Marks at the upper left push the picture down and make it smaller. */
const MARKED = { scale: 0.88, down: 7 };

/** By the state of a thing: how its price is written while it changes hands. */
const deals: Partial<Record<number, { sign: string; colour: string }>> = {
  2: { sign: "-", colour: "#ff4412" },
  3: { sign: "+", colour: "#a8ee5a" },
};

type Shown = Omit<GridItem, "posX" | "posY">;

export function RenderItemUI(view: BagItem, item: Shown, values: readonly ShownValue[]) {
  const { width, height, state, count, price } = item;
  const row = tables().item.GetByKey(item.id);
  view.setSize(width * SlotSize, height * SlotSize);
  view.greyed = state === 0;
  view.touchable = state !== 0;
  view.m_Quality.index = row?.Quality ?? 0;
  view.m_count.text = `x${count}`;
  view.m_count.visible = count > 1;

  const marks = showMarks(view, row, values);
  const isSmall = width * height === 1;
  placeIcon(view, item, marks > 0 ? MARKED : { scale: 1, down: 0 }, marks > 0 && isSmall ? 5 : 0);
  view.m_icon.url = ResPath.GetIcon(row?.Res ?? item.id);

  const deal = deals[state];
  for (const part of [view.m_priceText, view.m_coin, view.m_foot]) part.visible = price !== -1;
  view.m_priceText.text = `${deal?.sign ?? "x"}${price}`;
  view.m_priceText.colour = deal?.colour ?? "#4a2f1c";
  view.m_icon.alpha = deal ? 0.6 : 1;
  view.m_SlotBg.page = deal ? "Market" : "Default";
}

/** One that is wider than high lies on its side. */
function placeIcon(
  { m_icon }: BagItem,
  { width, height, price }: Shown,
  { scale, down }: typeof MARKED,
  right: number,
) {
  const lies = width > height;
  const [w, h] = (boxes[lies ? `${height}x${width}` : `${width}x${height}`] ?? boxes["1x1"]).map(
    (side) => side * scale,
  );
  // The price has the foot of the tile for itself.
  const [foot, fit] = price === -1 ? [0, 1] : [30, (height * SlotSize - 40) / (height * SlotSize)];
  m_icon.setSize(w * fit, h * fit);
  m_icon.rotation = lies ? 90 : 0;
  m_icon.setPlace(
    (width * SlotSize - m_icon.width) / 2 + right,
    (height * SlotSize - foot - m_icon.height) / 2 - 2 + down,
  );
}

function showMarks({ m_AttrList }: BagItem, row: ItemRow | null, values: readonly ShownValue[]) {
  const does = values.filter((kind) => kind !== "RecoMat" && (row?.[kind] ?? 0) > 0);
  m_AttrList.itemRenderer = (index, mark) => {
    mark.m_kind.page = does[index];
    mark.m_level.index = Math.min(2, Math.floor((row?.[does[index]] ?? 0) / 3));
  };
  m_AttrList.count = does.length;
  return does.length;
}
