/** Screen on which the player chooses what the ship's workshop makes. It is the museum's gift shop, with four shelves. */
import { playSound } from "../../core/audio/playSound";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import type { ItemRow } from "../../data/tables/rows";
import { tables } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { GetThemeShowItemAttrList } from "../../rules/grid/shownValues";
import { Workshop } from "../../rules/space/Workshop";
import type { List } from "../../toolkit/widgets";
import { type GoodsItemCom, SpaceSynthesisSelectUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { RenderItemUI } from "../inventory/RenderItemUI";
import { resourcePoints, showNotEnoughPoints } from "./shipState";
import { showCrew } from "./showCrew";

/** `key` is the tag of the items on the shelf. */
const shelves = [
  { key: "Supply", title: "食物" },
  { key: "Equipment", title: "装备" },
  { key: "Medicine", title: "医疗" },
  { key: "Item", title: "道具" },
] as const;
type Shelf = (typeof shelves)[number]["key"];
/** Index of the shelf that opens while a new player is guided. */
const GUIDED_SHELF = 1;
/** Small items are shown up to this many times as large as in a grid. */
const MAX_ITEM_SCALE = 1.3;

export class SpaceSynthesisSelectUI extends Screen<SpaceSynthesisSelectUIComponent> {
  static override UIName = "SpaceSynthesisSelectUI";
  protected readonly Binding = SpaceSynthesisSelectUIComponent;
  private workshop: Workshop | null = null;
  /** Index of the shown shelf; kept until the next visit. */
  private shelf = 0;

  protected override wire(view: SpaceSynthesisSelectUIComponent) {
    this.workshop = new Workshop();
    const isGuided = Guides.getSpaceModeSynthesisGuide();
    if (isGuided) this.shelf = GUIDED_SHELF;
    this.refreshResourcePoint(view);
    this.renderTabs(view);
    for (const { key } of shelves) this.renderGoods(listOf(view, key), key);
    view.m_EquipmentSeletList.touchScroll = !isGuided;
    showCrew("LooksIn", view.m_crewLeft, view.m_crewRight);
    view.m_CloseOuterBtn.onClick(() => this.leave());
  }

  refreshResourcePoint(view: SpaceSynthesisSelectUIComponent) {
    view.m_MaterialCount.title = resourcePoints();
  }

  private renderTabs(view: SpaceSynthesisSelectUIComponent) {
    view.m_GoodsTypeCtrl.page = shelves[this.shelf].key;
    view.m_TypeList.itemRenderer = (i, tab) => {
      tab.title = shelves[i].title;
      tab.icon = ResPath.GetToolkit_Icon(`Goods_${shelves[i].key}`);
      tab.m_state.page = i === this.shelf ? "choose" : "no";
      tab.onClick(() => {
        this.shelf = i;
        this.renderTabs(view);
      });
    };
    view.m_TypeList.count = shelves.length;
  }

  private renderGoods(list: List<GoodsItemCom>, shelf: Shelf) {
    const goods = tables()
      .item.GetDatas()
      .filter(({ MakeMat, Tags }) => MakeMat > 0 && Tags.includes(shelf));
    list.itemRenderer = (i, item) => this.renderGood(item, goods[i]);
    list.count = goods.length;
  }
  private renderGood(view: GoodsItemCom, good: ItemRow) {
    const cost = this.workshop?.costOf(good) ?? 0;
    const { ID, Name, Info, Width, Height, MakeTime } = good;
    view.m_nameTxt.text = Name;
    view.m_infoTxt.text = Info;
    view.m_dayTxt.text = `需要${MakeTime}天`;
    const isFree = Guides.getSpaceModeSynthesisGuide();
    view.m_SureBtn.m_ConsumeTxt.text = isFree ? "免费" : `x${cost}`;
    view.m_SureBtn.m_enough.page = isFree || cost <= Number(resourcePoints()) ? "yes" : "no";
    const { m_card: card, m_well: well } = view;
    const shown = { id: ID, width: Width, height: Height, state: 1, count: 1, price: -1 };
    RenderItemUI(card, shown, GetThemeShowItemAttrList());
    card.scaleX = card.scaleY = Math.min(
      MAX_ITEM_SCALE,
      (well.width - 8) / card.width,
      (well.height - 8) / card.height,
    );
    card.setPosition(
      well.x + (well.width - card.width * card.scaleX) / 2,
      well.y + (well.height - card.height * card.scaleY) / 2,
    );
    view.m_Item.onClick(() => GameHelper.ShowItemTipUI(ID));
    view.m_SureBtn.onClick(() => this.make(good, cost));
  }

  /** Begins to make an item. The first one is free, as part of the guide. */
  private make(good: ItemRow, cost: number) {
    const isGuided = Guides.getSpaceModeSynthesisGuide();
    if (isGuided) Guides.finish("SpaceModeSynthesisGuide");
    else if (Number(resourcePoints()) < cost) return showNotEnoughPoints();
    const screen = ModuleCenter.UIModule.GetUI("SpaceWorkshopUI");
    if (isGuided) screen.FillMakeSlot(good, undefined, false);
    else screen.FillMakeSlot(good);
    playSound("Pop");
    this.leave();
  }
  private leave() {
    this.Hide();
    ModuleCenter.UIModule.GetUI("SpaceWorkshopUI").SetShow(true);
  }
}

const listOf = (view: SpaceSynthesisSelectUIComponent, shelf: Shelf) => view[`m_${shelf}SeletList`];
