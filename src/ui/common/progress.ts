/** What the loading and the start screen have in common: the bar with its coconut, and the notice on ages. */
import type { LoadingUIComponent, StartUIComponent } from "../bindings/BaseUI";

/** How far the coconut goes, in px, and how much it turns on a px: it rolls. */
const WAY = 468;
const TURN = 1.5;
const [FREE_START, FREE_END] = [30, 414];

export function showProgress(view: LoadingUIComponent | StartUIComponent, fraction: number) {
  view.m_LoadingBar.fill = fraction;
  view.m_LoadingBar.visible = fraction > 0;
  view.m_loadingLable.text = `${Math.floor(fraction * 100)}%`;
  view.m_loadingLable.x = fraction < 0.65 ? FREE_END : FREE_START; // where the coconut isn't
  view.m_n43.x = 16 + WAY * fraction;
  view.m_n43.rotation = TURN * WAY * fraction;
}

export function wireNotice(view: LoadingUIComponent | StartUIComponent, onToggle = (_open: boolean) => {}) {
  const turn = (page: "open" | "closed") => () => {
    view.m_Notice.page = page;
    onToggle(page === "open");
  };
  view.m_CadpaBtn.onClick(turn("open"));
  view.m_querenBtn.onClick(turn("closed"));
}
