/** Screen with the player's collection: all items by kind; those that he hasn't found yet are shown as shadows. */
import { ResPath } from "../../core/res/ResPath";
import type { ItemRow } from "../../data/tables/rows";
import { type ColourMatrix, createColourFilter } from "../../engine/node/colours";
import { tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { Call, StatKey } from "../../rules/words";
import { type PokedexItemCom, PokedexUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

/** Kinds of items, which are their first tags; "All" shows every item. */
const typeList = ["All", "Material", "Drink", "Food", "Medicine", "Item", "Weapon"] as const;
type Kind = (typeof typeList)[number];
/** Background colours by quality, from 0 on. */
const qualityColours = ["#efdab0", "#cfe6a2", "#bbdff0", "#dbc4f0", "#ffd0a6", "#ffb9ae"];

/** Turns an item's picture into a dark, nearly flat shadow, in which some details are left. */
const SHADOW_MATRIX: ColourMatrix = [
  0.1, 0.1, 0.05, 0, 0.19, 0.09, 0.1, 0.05, 0, 0.14, 0.1, 0.11, 0.06, 0, 0.28, 0, 0, 0, 1, 0,
];

const isFound = ({ ID }: ItemRow) =>
  ConditionMgr.IsOK(
    `${Call.StatGlobal}(${StatKey.AddItem_}${ID}>0)||${Call.StatGlobal}(${StatKey.MakeItem_}${ID}>0)`,
  );

export class PokedexUI extends Screen<PokedexUIComponent> {
  static override UIName = "PokedexUI";
  protected readonly Binding = PokedexUIComponent;
  chooseTypeIndex = 0;
  private found = new Set<ItemRow>();
  /** Filter that all shadows share; created for the first one. */
  private shadowFilter: ReturnType<typeof createColourFilter> | null = null;

  protected override wire(view: PokedexUIComponent) {
    const all = tables().item.GetDatas();
    this.found = new Set(all.filter(isFound));
    this.chooseTypeIndex = 0;
    view.m_closeBtn.onClick(() => this.Hide());
    view.m_progress.m_progressText.text = `收集进度:${this.found.size}/${all.length}`;
    view.m_TypeList.itemRenderer = (i, tab) => {
      const kind = ResPath.GetToolkit_Icon(`Kind_${typeList[i]}`);
      tab.m_typeIcon.url = tab.m_chooseType.url = kind;
      tab.m_c_state.page = i === this.chooseTypeIndex ? "choose" : "no";
      tab.onClick(() => this.choose(view, i));
    };
    this.choose(view, 0);
  }

  private choose(view: PokedexUIComponent, index: number) {
    this.chooseTypeIndex = index;
    view.m_TypeList.count = typeList.length;
    const kind = typeList[index];
    view.m_Type.page = kind;
    if (view[`m_${kind}`].count === 0) this.fillList(view, kind); // only when the kind is shown for the first time
  }

  /** Lists the items of a kind: found items come first, and common ones before rare ones. */
  private fillList(view: PokedexUIComponent, kind: Kind) {
    const { found } = this;
    const things = tables()
      .item.GetDatas()
      .filter(({ Tags }) => kind === "All" || Tags[0] === kind)
      .sort((a, b) => Number(found.has(b)) - Number(found.has(a)) || a.Quality - b.Quality);
    const list = view[`m_${kind}`];
    list.itemRenderer = (i, item) => this.onRenderItem(things[i], item);
    list.count = things.length;
  }

  onRenderItem(thing: ItemRow, item: PokedexItemCom) {
    const { ID, Quality, Width, Height, Res } = thing;
    const isFoundItem = this.found.has(thing);
    item.m_c_state.page = isFoundItem ? "found" : "missing";
    item.m_c_size.select(`${Width}_${Height}`);
    if (isFoundItem) item.m_qualityPic.colour = qualityColours[Quality];
    const icon = isFoundItem ? item.m_icon : item.m_iconBack;
    icon.url = ResPath.GetIcon(Res);
    if (!isFoundItem) {
      this.shadowFilter ??= createColourFilter(SHADOW_MATRIX);
      icon.node.colorFilters = [this.shadowFilter];
    }
    item.onClick(() => GameHelper.ShowItemTipUI(ID));
  }
}
