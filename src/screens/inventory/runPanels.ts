/** The store and the safe box of a run, as all its screens show them. */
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
/** Until it was researched there is none. */
export function safePanel({ m_SafeBox, m_isShowSafeBox }: SafeView, safeBox: GridBag) {
  const isThere = facilityLevel("SafeBox") > 0;
  m_isShowSafeBox.page = String(isThere);
  const panel = new GridBagPanel(m_SafeBox);
  panel.slotBgType = "steel";
  panel.allowDragIn = isThere;
  panel.Show(safeBox);
  return panel;
}
