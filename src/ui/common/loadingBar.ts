/**
 * Functions that the loading screen and the start splash share: the progress bar with its rolling coconut, and the age
 * rating notice.
 */
import type { LoadingUIComponent, StartUIComponent } from "../bindings/BaseUI";

/** Length of the coconut's path in px, and its rotation in degrees per px. */
const COCONUT_PATH_LENGTH = 468;
const COCONUT_DEGREES_PER_PX = 1.5;
/** Positions of the label, which is always on the side where the coconut isn't. */
const [LABEL_X_LEFT, LABEL_X_RIGHT] = [30, 414];

export function showProgress(view: LoadingUIComponent | StartUIComponent, fraction: number) {
  view.m_LoadingBar.fill = fraction;
  view.m_LoadingBar.visible = fraction > 0;
  view.m_loadingLable.text = `${Math.floor(fraction * 100)}%`;
  view.m_loadingLable.x = fraction < 0.65 ? LABEL_X_RIGHT : LABEL_X_LEFT;
  view.m_n43.x = 16 + COCONUT_PATH_LENGTH * fraction;
  view.m_n43.rotation = COCONUT_DEGREES_PER_PX * COCONUT_PATH_LENGTH * fraction;
}

/** Connects the buttons that open and close the age rating notice. */
export function wireAgeNotice(
  view: LoadingUIComponent | StartUIComponent,
  onToggle = (_open: boolean) => {},
) {
  const showPage = (page: "open" | "closed") => () => {
    view.m_Notice.page = page;
    onToggle(page === "open");
  };
  view.m_CadpaBtn.onClick(showPage("open"));
  view.m_querenBtn.onClick(showPage("closed"));
}
