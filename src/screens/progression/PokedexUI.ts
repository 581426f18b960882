/** The collection book: every thing of the island, found or still a shadow, by its kind. */
import { ResPath } from "../../core/res/ResPath";
import type { ItemRow } from "../../data/tables/rows";
import { type ColourMatrix, createColourFilter } from "../../engine/node/colours";
import { tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { Call, StatKey } from "../../rules/words";
import { type PokedexItemCom, PokedexUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

/** But for the first one, the first tag of the things in it. */
const typeList = ["All", "Material", "Drink", "Food", "Medicine", "Item", "Weapon"] as const;
type Kind = (typeof typeList)[number];
/** By quality, from 0 on. */
const linings = ["#efdab0", "#cfe6a2", "#bbdff0", "#dbc4f0", "#ffd0a6", "#ffb9ae"];

/** Flat, in the colour of dusk, with just enough left of the thing to want it. */
const DUSK: ColourMatrix = [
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
  /** One for all shadows. */
  private dusk: ReturnType<typeof createColourFilter> | null = null;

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
    if (view[`m_${kind}`].count === 0) this.fillShelf(view, kind); // once it is looked into
  }

  /** What was found comes first, the plain things before the rare ones. */
  private fillShelf(view: PokedexUIComponent, kind: Kind) {
    const { found } = this;
    const things = tables()
      .item.GetDatas()
      .filter(({ Tags }) => kind === "All" || Tags[0] === kind)
      .sort((a, b) => Number(found.has(b)) - Number(found.has(a)) || a.Quality - b.Quality);
    const shelf = view[`m_${kind}`];
    shelf.itemRenderer = (i, item) => this.onRenderItem(things[i], item);
    shelf.count = things.length;
  }

  onRenderItem(thing: ItemRow, item: PokedexItemCom) {
    const { ID, Quality, Width, Height, Res } = thing;
    const isHere = this.found.has(thing);
    item.m_c_state.page = isHere ? "found" : "missing";
    item.m_c_size.select(`${Width}_${Height}`);
    if (isHere) item.m_qualityPic.colour = linings[Quality];
    const icon = isHere ? item.m_icon : item.m_iconBack;
    icon.url = ResPath.GetIcon(Res);
    if (!isHere) {
      this.dusk ??= createColourFilter(DUSK);
      icon.node.colorFilters = [this.dusk];
    }
    item.onClick(() => GameHelper.ShowItemTipUI(ID));
  }
}
