/** A bag that may be longer than its visible part: a button scrolls on by some rows. */
import type { GridBag } from "../../rules/grid/GridBag";
import type { GridItem } from "../../rules/grid/GridItem";
import type { Button, List } from "../../toolkit/widgets";
import type { GridLayer } from "../../ui/bindings/InGameUI";
import { GridBagPanel } from "./GridBagPanel";
import { SlotSize } from "./RenderItemUI";

export interface BagView {
  readonly m_Bag: List<GridLayer>;
  readonly m_MoreBtn: Button;
}

const ROWS_PER_TAP = 3;

export class ScrollingBag {
  readonly panel: GridBagPanel;

  constructor(
    private readonly view: BagView,
    bag: GridBag,
  ) {
    this.panel = new GridBagPanel(view.m_Bag);
    this.panel.slotBgType = "canvas";
    this.panel.Show(bag);
    view.m_MoreBtn.node.countsEveryTap = true;
    view.m_MoreBtn.onClick(() =>
      view.m_Bag.scrollTo(this.isAtEnd ? 0 : view.m_Bag.scrollPosition + ROWS_PER_TAP * SlotSize, true),
    );
  }

  private get maxScroll() {
    return this.panel.itemLayer.height - this.view.m_Bag.height;
  }
  private get isAtEnd() {
    return this.view.m_Bag.scrollPosition > this.maxScroll - 1;
  }
  /** Scrolls to the first place where an item of this size would fit. */
  scrollToRoomFor({ width, height }: Pick<GridItem, "width" | "height">) {
    const place = this.panel.container.FindPlace(width, height);
    if (!place) return;
    const { m_Bag } = this.view;
    const [top, maxScroll] = [place.y * SlotSize, (place.y + place.h) * SlotSize];
    const nearest = Math.min(top, Math.max(m_Bag.scrollPosition, maxScroll - m_Bag.height));
    if (nearest !== m_Bag.scrollPosition) m_Bag.scrollTo(nearest, true);
  }
  Update() {
    const { m_MoreBtn } = this.view;
    m_MoreBtn.visible = this.maxScroll > 0;
    m_MoreBtn.title = this.isAtEnd ? "回上面" : "往下翻";
  }
}
