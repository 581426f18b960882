/** Fills the view of an item, as large as its cells: picture, effects, count and price. */
import { ResPath } from "../../core/res/ResPath";
import type { ItemRow } from "../../data/tables/rows";
import { tables } from "../../rules/data";
import type { GridItem } from "../../rules/grid/GridItem";
import type { ShownValue } from "../../rules/grid/shownValues";
import type { BagItem } from "../../ui/bindings/InGameUI";

/** Width and height of a cell in px. */
export const SlotSize = 89;

/** px: size of an item's picture, by its columns and rows when it stands upright. */
const pictureSizes: Record<string, [width: number, height: number]> = {
  "1x1": [64, 64],
  "1x2": [66, 144],
  "1x3": [66, 234],
  "2x2": [146, 142],
  "2x3": [150, 232],
};
/** Effect marks at the upper left push the picture down and make it smaller. */
const MARKED_ICON_LAYOUT = { scale: 0.88, down: 7 };

/** Sign and colour of an item's price, by the state of an item that is being bought or sold. */
const priceStyles: Partial<Record<number, { sign: string; colour: string }>> = {
  2: { sign: "-", colour: "#ff4412" },
  3: { sign: "+", colour: "#a8ee5a" },
};

type ShownItem = Omit<GridItem, "posX" | "posY">;

export function RenderItemUI(view: BagItem, item: ShownItem, values: readonly ShownValue[]) {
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
  placeIcon(view, item, marks > 0 ? MARKED_ICON_LAYOUT : { scale: 1, down: 0 }, marks > 0 && isSmall ? 5 : 0);
  view.m_icon.url = ResPath.GetIcon(row?.Res ?? item.id);

  const priceStyle = priceStyles[state];
  for (const part of [view.m_priceText, view.m_coin, view.m_foot]) part.visible = price !== -1;
  view.m_priceText.text = `${priceStyle?.sign ?? "x"}${price}`;
  view.m_priceText.colour = priceStyle?.colour ?? "#4a2f1c";
  view.m_icon.alpha = priceStyle ? 0.6 : 1;
  view.m_SlotBg.page = priceStyle ? "Market" : "Default";
}

/** Places the picture. An item that is wider than high lies on its side. */
function placeIcon(
  { m_icon }: BagItem,
  { width, height, price }: ShownItem,
  { scale, down }: typeof MARKED_ICON_LAYOUT,
  right: number,
) {
  const isLying = width > height;
  const [pictureWidth, pictureHeight] = (
    pictureSizes[isLying ? `${height}x${width}` : `${width}x${height}`] ?? pictureSizes["1x1"]
  ).map((side) => side * scale);
  // The picture leaves the lower edge of the tile to the price.
  const [priceHeight, fitScale] =
    price === -1 ? [0, 1] : [30, (height * SlotSize - 40) / (height * SlotSize)];
  m_icon.setSize(pictureWidth * fitScale, pictureHeight * fitScale);
  m_icon.rotation = isLying ? 90 : 0;
  m_icon.setPosition(
    (width * SlotSize - m_icon.width) / 2 + right,
    (height * SlotSize - priceHeight - m_icon.height) / 2 - 2 + down,
  );
}

function showMarks({ m_AttrList }: BagItem, row: ItemRow | null, values: readonly ShownValue[]) {
  const effects = values.filter((kind) => kind !== "RecoMat" && (row?.[kind] ?? 0) > 0);
  m_AttrList.itemRenderer = (index, mark) => {
    mark.m_kind.page = effects[index];
    mark.m_level.index = Math.min(2, Math.floor((row?.[effects[index]] ?? 0) / 3));
  };
  m_AttrList.count = effects.length;
  return effects.length;
}
