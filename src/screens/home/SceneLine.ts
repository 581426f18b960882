/** The islands hang on a washing line: the one in front is large and tells its name, its neighbours swing aside. */
import { ResPath } from "../../core/res/ResPath";
import { Text_Number } from "../../core/toolbox/text";
import type { MapScenesRow } from "../../data/tables/rows";
import type { SceneItemCom, ScenesUICom } from "../../ui/bindings/InGameUI";

/** px from one to the next. */
export const PAGE = 390;
/** How much smaller, and how crooked (in degrees), a neighbour hangs. */
const [SMALLER, CROOKED] = [0.07, 2.5];
/** Where the line is by the place on it: how high its ends hang, and how much lower its middle. */
const [ENDS, SAG] = [37, 33];
/** The caption, when it is to be read, and below its window. */
const [READ, GONE] = [18, 190];
/** The padlock, in front and on a neighbour, of whom only the nearer side is seen. */
const [LOCK, NEARER] = [131, 100];
/** Strands of the rope come round after so many px. */
const STRAND = 17;

const firstSentence = (text: string) => text.slice(0, text.indexOf("。") + 1);

export class SceneLine {
  private shown = -1;

  constructor(private readonly panel: ScenesUICom) {}

  fill(rows: readonly MapScenesRow[], farthest: number) {
    const { m_list } = this.panel;
    m_list.itemRenderer = (i, item) => {
      const isLocked = i > farthest;
      const { m_item: card } = item;
      item.m_c_type.select(isLocked ? 2 : 1);
      item.m_nap.visible = i === 0;
      card.m_c_unlock.select(isLocked ? 1 : 0);
      card.m_picture.url = ResPath.GetToolkit_Icon(`Map${i}_icon`);
      const { m_caption } = card.m_window;
      m_caption.m_chapter.title = `第${Text_Number(i + 1)}章`;
      m_caption.m_text_title.text = rows[i].Name;
      m_caption.m_info.text = isLocked ? `先从${rows[i - 1].Name}回来` : firstSentence(rows[i].Info);
    };
    m_list.count = rows.length;
    this.shown = -1;
  }

  get position() {
    return this.panel.m_list.scrollPosition;
  }
  goTo(index: number, softly = false) {
    this.panel.m_list.scrollToItem(index, { softly, first: true });
  }

  /** To be called every frame: everything follows the finger. */
  hang() {
    const { position } = this;
    if (position === this.shown) return;
    this.shown = position;
    this.panel.m_rope.x = -30 - (position % STRAND);
    for (const [i, item] of this.panel.m_list.children.entries())
      hangOne(item as SceneItemCom, i - position / PAGE);
  }
}

/** `away` is its distance from the middle, in pages. */
function hangOne({ m_item: card }: SceneItemCom, away: number) {
  const aside = Math.max(-1, Math.min(1, away));
  const far = Math.abs(aside);
  card.scaleX = card.scaleY = 1 - SMALLER * far;
  card.rotation = -CROOKED * aside;
  card.y = ENDS + SAG * (1 - aside * aside);
  card.m_lock.x = LOCK - NEARER * aside;
  card.m_window.m_caption.y = READ + (GONE - READ) * Math.min(1, 2 * far);
}
