/** The dressing room: the player goes through his unlocked guests, and chooses their hats. */
import { ResPath } from "../../core/res/ResPath";
import type { SkinRow } from "../../data/tables/rows";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { player, tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { StatKey } from "../../rules/words";
import { type SkinItemCom, SkinUIComponent } from "../../ui/bindings/InGameUI";
import { Guest } from "../../ui/common/Guest";
import { Screen } from "../../ui/view/Screen";
import { NO_HAT, RoleSkinHelper } from "../../world/skins/RoleSkinHelper";

const ANY_HAT = "Rand";
const GUEST_SCALE = 1.9;
const specialChoices: Record<string, { type: "None" | "Random"; name: string; info: string }> = {
  [NO_HAT]: { type: "None", name: "不戴", info: "头发也想见见太阳。" },
  [ANY_HAT]: { type: "Random", name: "随便", info: "每次出发，抓到哪顶是哪顶。" },
};

/** Replaces the text of the random choice as long as the player has no hat for the guest. */
const NO_HATS_TEXT = "架子还空着。补给包里有帽子，抽奖开了也有。";

const statOf = StatGlobalCondition.GetStatGlobal;
const newHats = () => statOf(StatKey.NewSkins) as string[];

export class SkinUI extends Screen<SkinUIComponent> {
  static override UIName = "SkinUI";
  protected readonly Binding = SkinUIComponent;
  unlockHeroList: readonly string[] = [];
  nowHeroIndex = 0;
  /** Choices for the shown guest: no hat, a random one, and each hat that the player has for him. */
  skinList: string[] = [];
  private guest: Guest | null = null;

  private get hero() {
    return this.unlockHeroList[this.nowHeroIndex];
  }

  protected override wire(view: SkinUIComponent) {
    this.unlockHeroList = player().GetData().unlockHeroList;
    this.nowHeroIndex = 0;
    this.guest = new Guest(view.m_heroPic, GUEST_SCALE);
    view.m_closeBtn.onClick(() => this.Hide());
    view.m_PrevBtn.onClick(() => this.showNextGuest(view, -1));
    view.m_NextBtn.onClick(() => this.showNextGuest(view, 1));
    view.m_List.itemRenderer = (i, item) => this.fillHat(view, this.skinList[i], item);
    this.ChangeHero(view);
  }
  override Show() {
    super.Show();
    this.HideUI("CoverUI");
  }
  override Hide() {
    const { isShown } = this;
    super.Hide();
    if (isShown) this.ShowUI("CoverUI");
  }

  private showNextGuest(view: SkinUIComponent, by: number) {
    const { length } = this.unlockHeroList;
    this.nowHeroIndex = (this.nowHeroIndex + by + length) % length;
    this.ChangeHero(view);
    view.m_turns.play();
  }

  ChangeHero(view: SkinUIComponent) {
    const { hero } = this;
    const hats = tables().skin.GetDatas();
    const isOwn = ({ ID, Hero }: SkinRow) => Hero === hero && Number(statOf(StatKey.Unlock_Skin_ + ID)) > 0;
    this.skinList = [NO_HAT, ANY_HAT, ...hats.filter(isOwn).map(({ ID }) => ID)];
    view.m_name.text = tables().hero.GetByKey(hero)?.Name ?? "";
    this.guest?.show(hero, { hat: RoleSkinHelper.ChosenHat(hero), greets: true });
    this.RefreshSkinList(view);
    view.m_List.scrollToItem(this.skinList.indexOf(this.GetNowSkinID()));
  }

  /** Id of the chosen hat; a random one until the player has chosen. */
  GetNowSkinID() {
    const choice = statOf(StatKey.RoleSkin_Hat_ + this.hero);
    return typeof choice === "string" && choice !== "" ? choice : ANY_HAT;
  }

  private RefreshSkinList(view: SkinUIComponent) {
    const worn = this.GetNowSkinID();
    if (newHats().includes(worn)) RunHelper.StatGlobal(`${StatKey.View_Skin_}${worn}=1`);
    view.m_List.count = this.skinList.length;
    const isBare = worn === ANY_HAT && this.skinList.every((id) => id in specialChoices);
    view.m_info.text = isBare
      ? NO_HATS_TEXT
      : (specialChoices[worn]?.info ?? tables().skin.GetByKey(worn)?.Info ?? "");
    this.UpdateBtnRedDot(view);
  }

  private fillHat(view: SkinUIComponent, id: string, item: SkinItemCom) {
    const hat = id in specialChoices ? null : tables().skin.GetByKey(id);
    item.m_selected.select(id === this.GetNowSkinID() ? 1 : 0);
    item.m_Type.page = specialChoices[id]?.type ?? "Skin";
    item.m_Quality.select(hat?.Quality ?? 0);
    item.m_icon.url = hat ? ResPath.GetSkinIcon(hat.Res) : "";
    item.m_title.text = specialChoices[id]?.name ?? hat?.Name ?? "";
    item.m_redDot.visible = newHats().includes(id);
    item.onClick(() => this.choose(view, id));
  }

  /** Chooses a hat, which the guest wears at once, here and on the home's beach, and in the next run. */
  private choose(view: SkinUIComponent, id: string) {
    if (id === this.GetNowSkinID()) return;
    RunHelper.StatGlobal(`${StatKey.RoleSkin_Hat_}${this.hero}=${id}`);
    RoleSkinHelper.ChangeHat(this.hero);
    this.guest?.wear(RoleSkinHelper.ChosenHat(this.hero), true);
    this.RefreshSkinList(view);
  }

  /** Shows a red dot when another guest has a new hat. */
  UpdateBtnRedDot({ m_heroRedDot }: SkinUIComponent) {
    m_heroRedDot.visible = newHats().some((id) => tables().skin.GetByKey(id)?.Hero !== this.hero);
  }
}
