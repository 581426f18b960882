/** Lists what using a thing does, good or bad: "+3" beside a drop. */
import { tables } from "../../rules/data";
import { GetThemeShowItemAttrList } from "../../rules/grid/shownValues";
import type { List } from "../../toolkit/widgets";
import type { ItemEffectCom } from "../../ui/bindings/InGameUI";

const colours = { good: 0, bad: 1, cold: 2 };

export function ShowItemEffectInfo(list: List<ItemEffectCom>, id: string) {
  const row = tables().item.GetByKey(id);
  const does = row ? GetThemeShowItemAttrList().filter((kind) => row[kind] !== 0) : [];
  list.itemRenderer = (index, effect) => {
    const kind = does[index];
    const value = row?.[kind] ?? 0;
    effect.m_kind.page = kind;
    // Less cold is good news.
    effect.m_Color.index = kind === "Cold" ? colours.cold : value > 0 ? colours.good : colours.bad;
    effect.m_text.text = value > 0 ? `+${value}` : `${value}`;
  };
  list.count = does.length;
}
