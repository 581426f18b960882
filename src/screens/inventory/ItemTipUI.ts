/** Describes one item: its name, its effects, and its sources. */
import { tables } from "../../rules/data";
import { ItemTipUIComponent } from "../../ui/bindings/InGameUI";
import { centre } from "../../ui/common/centre";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { RenderItemUI } from "./RenderItemUI";
import { ShowItemEffectInfo } from "./ShowItemEffectInfo";

const CHARACTERS_PER_LINE = 16;
const MAX_EFFECTS_IN_ROW = 4;
const sourcesHeading = "[size=30][color=#983712]哪儿能弄到[/color][/size]\n";

export class ItemTipUI extends Screen<ItemTipUIComponent> {
  static override UIName = "ItemTipUI";
  override canBeTop = false;
  protected readonly Binding = ItemTipUIComponent;

  protected override wire({ m_OkBtn, m_CloseBtn }: ItemTipUIComponent) {
    for (const button of [m_OkBtn, m_CloseBtn]) button.onClick(() => this.Hide());
  }

  Init(id: string) {
    const { view } = this;
    const row = tables().item.GetByKey(id);
    if (!view || !row) return;
    view.m_name.text = row.Name;
    view.m_Info.text = GameHelper.InTwoLines(row.Info, CHARACTERS_PER_LINE);
    view.m_SourceInfo.text = row.SourceInfo.length
      ? sourcesHeading + row.SourceInfo.map((one) => `·${one}\n`).join("")
      : "";
    view.m_Quality.index = row.Quality;
    ShowItemEffectInfo(view.m_ItemEffectList, id);
    centre(view.m_ItemEffectList, MAX_EFFECTS_IN_ROW);
    view.m_does.page = view.m_ItemEffectList.count > 0 ? "something" : "nothing";
    const { m_Item: item, m_ItemShowPoint: ground } = view;
    RenderItemUI(item, { id, width: row.Width, height: row.Height, state: 1, count: 1, price: -1 }, []);
    item.setPosition(ground.x + (ground.width - item.width) / 2, ground.y + ground.height / 2 - item.height);
  }
}
