/** Makes the panels of a run's store and safe box, which several screens show. */
import { facilityLevel } from "../../rules/career";
import type { GridBag } from "../../rules/grid/GridBag";
import type { Component, Controller, List } from "../../toolkit/widgets";
import type { GridLayer, PageBtn } from "../../ui/bindings/InGameUI";
import { GridBagPanel } from "./GridBagPanel";

interface StoreView {
  readonly m_Ware: List<GridLayer>;
  readonly m_PageBtnList: Component & { readonly m_List: List<PageBtn> };
}
export function storePanel({ m_Ware, m_PageBtnList }: StoreView, store: GridBag) {
  const panel = new GridBagPanel(m_Ware, m_PageBtnList.m_List, "0");
  panel.Show(store);
  return panel;
}

interface SafeView {
  readonly m_SafeBox: List<GridLayer>;
  readonly m_isShowSafeBox: Controller;
}
/** Panel of the safe box, which stays hidden until the player has researched it. */
export function safePanel({ m_SafeBox, m_isShowSafeBox }: SafeView, safeBox: GridBag) {
  const isUnlocked = facilityLevel("SafeBox") > 0;
  m_isShowSafeBox.page = String(isUnlocked);
  const panel = new GridBagPanel(m_SafeBox);
  panel.slotBgType = "steel";
  panel.allowDragIn = isUnlocked;
  panel.Show(safeBox);
  return panel;
}
