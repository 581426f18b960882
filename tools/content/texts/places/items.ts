/** Texts of the items: on their own page, and on the card beside a grid. */
import type { ItemRow } from "../../../../src/data/tables/rows";
import { engine } from "../../../../src/engine/Engine";
import { tables } from "../../../../src/rules/data";
import { emptyGrid } from "../../../../src/rules/grid/bags";
import type { GridBag } from "../../../../src/rules/grid/GridBag";
import type { GridItem } from "../../../../src/rules/grid/GridItem";
import type { GoOutPrepareUI } from "../../../../src/screens/inventory/GoOutPrepareUI";
import { SlotSize } from "../../../../src/screens/inventory/RenderItemUI";
import type { WareUI } from "../../../../src/screens/inventory/WareUI";
import { openScreen, type TestRun } from "../openGame";
import { rowName, type ShownText } from "../shownText";

const columns = {
  name: "Name",
  EditInfo: "Name",
  Info: "Info",
  ItemInfoText: "Info",
  SourceInfo: "SourceInfo",
};

const STORE_SIZE = [7, 4] as const;

export function* itemTexts({ deal }: TestRun): Generator<ShownText> {
  deal.events = []; // an event would be shown beside the items
  const rows = tables().item.GetDatas();
  for (const row of rows) yield { source: rowName("ItemData", row), columns, show: () => onItsPage(row) };
  for (const name of ["WareUI", "GoOutPrepareUI"] as const)
    for (const store of stores(rows)) {
      const ui = () => openScreen(name);
      let isOpen = false;
      for (const item of store.items.filter((one) => one !== null))
        yield {
          source: rowName("ItemData", { ID: item.id }),
          columns,
          show() {
            if (!isOpen) ui().Init(store.ToJson());
            isOpen = true;
            return onItsCard(ui(), item);
          },
        };
    }
}

function onItsPage({ ID }: ItemRow) {
  const ui = openScreen("ItemTipUI");
  ui.Init(ID);
  return ui.view;
}

/** Puts all items into as few bags as possible. */
function stores(rows: readonly ItemRow[]) {
  const all: GridBag[] = [];
  for (const { ID, Width, Height } of rows) {
    if (all.at(-1)?.AutoAddItem(ID, Width, Height)) continue;
    const store = emptyGrid(...STORE_SIZE);
    store.AutoAddItem(ID, Width, Height);
    all.push(store);
  }
  return all;
}

/** Taps an item, which shows its text on a card. */
function onItsCard(ui: WareUI | GoOutPrepareUI, { posX, posY }: GridItem) {
  const middle = (cell: number) => (cell + 0.5) * SlotSize;
  const { x, y } = ui.view?.m_Ware.toStage(middle(posX), middle(posY)) ?? { x: 0, y: 0 };
  engine.touch.press(1, x, y);
  engine.touch.release(1, x, y);
  ui.onUpdate();
  return ui.view;
}
