/** Store for the next runs, where the player arranges the items. Three guests look at it like at a shop window. */
import { CELL } from "../../art/grid";
import { component, part, picture } from "../author";
import { backButton } from "../kit";
import { itemToolRow } from "./itemCard";
import { GRID_X } from "./runGrids";
import { storeRoom } from "./storeRoom";

/** Column of cells that is being built. */
const PlannedColumn = component("PlannedColumn", [CELL, 4 * CELL], {
  m_cell1: picture("plannedCell", [0, 0]),
  m_cell2: picture("plannedCell", [0, CELL]),
  m_cell3: picture("plannedCell", [0, 2 * CELL]),
  m_cell4: picture("plannedCell", [0, 3 * CELL]),
});

const visitor = (who: "window1" | "window2" | "window3", x: number, y: number) =>
  picture(who, [x, y])
    .keep("bottom")
    .on("m_Type", { 1: { y: y + 92 } });

export const SpoilsWareUIComponent = component(
  "SpoilsWareUI",
  [720, 1280],
  {
    ...storeRoom("战利品箱", {
      m_plan: part(PlannedColumn, [GRID_X, 630], { touchable: false }).only("m_UpgradeState", "upgrade"),
      // The guests sink down when the tools need their place.
      m_visitor1: visitor("window1", 0, 1070),
      m_visitor2: visitor("window2", 240, 1084),
      m_visitor3: visitor("window3", 472, 1066).only("m_UpgradeState", "idle", "ready"),
      ...itemToolRow(1040),
    }),
    m_CloseBtn: backButton([620, 51]),
  },
  { solid: true },
);
