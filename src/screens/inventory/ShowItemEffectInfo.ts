/** Lists the effects of using an item, such as "+3" beside a drop, in the colour for good or bad ones. */
import { tables } from "../../rules/data";
import { GetThemeShowItemAttrList } from "../../rules/grid/shownValues";
import type { List } from "../../toolkit/widgets";
import type { ItemEffectCom } from "../../ui/bindings/InGameUI";

const colourPages = { good: 0, bad: 1, cold: 2 };

export function ShowItemEffectInfo(list: List<ItemEffectCom>, id: string) {
  const row = tables().item.GetByKey(id);
  const effects = row ? GetThemeShowItemAttrList().filter((kind) => row[kind] !== 0) : [];
  list.itemRenderer = (index, effect) => {
    const kind = effects[index];
    const value = row?.[kind] ?? 0;
    effect.m_kind.page = kind;
    // Less cold is good news.
    effect.m_Color.index =
      kind === "Cold" ? colourPages.cold : value > 0 ? colourPages.good : colourPages.bad;
    effect.m_text.text = value > 0 ? `+${value}` : `${value}`;
  };
  list.count = effects.length;
}
