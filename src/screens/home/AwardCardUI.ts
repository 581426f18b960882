/** Shows what the player was given, card by card. It gives nothing: all of it is in the save already. */
import { Text_F1F2 } from "../../core/toolbox/text";
import { type AwardItem, AwardType } from "../../core/vocabulary/awards";
import { engine } from "../../engine/Engine";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { PictureLoader } from "../../toolkit/widgets";
import { AwardCardUIComponent } from "../../ui/bindings/InGameUI";
import { Guest } from "../../ui/common/Guest";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { greetingOf } from "../guests/sayings";
import { cards } from "./cards";

/** ms until things fly to their counters; they do so although the card is gone by then. */
const FLIGHT = 200;
/** Letters. */
const LINE = 13;
/** How large somebody new is on his card. */
const [GUEST, MOST] = [1.24, 286];
const flights: Partial<Record<string, (count: number) => void>> = {
  [AwardType.Diamond]: (count) => GameHelper.PlayDiamondGain(count),
  [AwardType.Coin]: (count) => GameHelper.PlayCoinGain(count),
  [AwardType.Energy]: (count) => GameHelper.ShowGetEnergy(count),
};

export class AwardCardUI extends Screen<AwardCardUIComponent> {
  static override UIName = "AwardCardUI";
  protected readonly Binding = AwardCardUIComponent;
  private readonly waiting: AwardItem[] = [];
  private guest: Guest | null = null;
  /** The screen that the awards come from. */
  nowTopUI = "";

  /** Before it is shown; they come after those that nobody has seen yet. Each id has one card, whatever its kinds are. */
  setAwardList(awards: readonly AwardItem[], from = "") {
    const isFirst = ({ id }: AwardItem, at: number) => awards.findIndex((award) => award.id === id) === at;
    this.waiting.push(...awards.filter(isFirst));
    this.nowTopUI = from;
  }

  protected override wire(view: AwardCardUIComponent) {
    view.m_SureBtn.onClick(() => {
      if (!view.m_cardAni.playing) this.showAwardCard(); // nobody has seen this one yet
    });
    view.m_fromUI.select(this.nowTopUI);
    this.showAwardCard();
  }

  /** The next one, or the end. */
  showAwardCard() {
    const { view } = this;
    const award = view && this.waiting.shift();
    if (!award) return this.Hide();
    view.m_cardAni.play();
    this.tell(view, award);
    const fly = flights[award.type];
    if (fly) engine.clock.once(FLIGHT, award, () => fly(award.count));
  }

  private tell(view: AwardCardUIComponent, award: AwardItem) {
    const { id, type, count } = award;
    const told = cards[type]?.(award) ?? { title: "" };
    const { title = "", amount, description = "", picture = "", isHeap, isPlace, isSingle } = told;
    const card = view.m_cardHolder.m_cardItem;
    GameHelper.LoadCardItem(card, id, type, 0);
    view.m_titleText.text = title;
    if (amount !== undefined) view.m_amountText.text = amount;
    view.m_amountText.visible = amount !== undefined;
    const isBuff = type === AwardType.GlobalBuff;
    view.m_countText.text = isSingle ? "" : `x${count}`;
    view.m_countText.visible = amount === undefined && !isBuff;
    view.m_descText.text = GameHelper.InTwoLines(description, LINE);

    view.m_Icon.url = view.m_view.url = picture;
    card.m_Icon.visible = picture === "";
    view.m_SureBtn.title = isPlace ? "到了" : "收下";
    view.m_picture.page = isHeap ? "heap" : isPlace ? "view" : picture ? "one" : "card";
    if (type === AwardType.Hero) this.welcome(view, id);
    for (const one of view.m_treasure.children) if (one instanceof PictureLoader) one.url = picture;

    view.m_getType.page = isSingle ? "NoCount" : "Get";
    const quality = RunHelper.GetAwardQuaility(type, id);
    view.m_cardQuality.select(quality);
    card.m_Quality.select(quality);
    card.m_QualityLabel.visible = type !== AwardType.Map;
    for (const line of [view.m_buffTittle, view.m_buffInfoText, view.m_unlockBuffInfoText])
      line.visible = isBuff;
    if (isBuff) tellBuff(view, id);
  }

  /** Somebody new comes alive, does what only he does, and says one sentence. */
  private welcome({ m_picture, m_cardHolder, m_newGuest }: AwardCardUIComponent, id: string) {
    const hero = tables().hero.GetByKey(id);
    if (!hero) return;
    m_picture.page = "guest";
    m_newGuest.m_speech.m_words.text = greetingOf(hero);
    m_newGuest.m_speech.alpha = 0; // until he is there
    this.guest ??= new Guest(m_newGuest.m_guest, GUEST, MOST);
    const onCome = () => {
      if (m_picture.page !== "guest") return; // the next card is there already
      m_cardHolder.m_cardItem.m_Icon.visible = false; // until then there was his face
      m_newGuest.m_speaks.play();
    };
    this.guest.show(id, { greets: true, onCome });
  }
  /** Whoever closes it has seen enough. */
  override Hide() {
    if (this.isShown) this.waiting.length = 0;
    super.Hide();
  }
  override UnLoad() {
    super.UnLoad();
    this.guest = null;
  }
}

/** "Hunger_3" */
function tellBuff(view: AwardCardUIComponent, id: string) {
  const { globalBuff } = tables();
  const row = globalBuff.GetByKey(id);
  if (!row) return;
  const [kind, level] = id.split("_");
  const next = Number.parseInt(level, 10) + 1;
  view.m_buffTittle.text = `${row.Name}Lv.${level}`;
  view.m_buffInfoText.text = Text_F1F2(row.Info, row.F1);
  if (globalBuff.HasKey(`${kind}_${next}`))
    view.m_unlockBuffInfoText.text = `接着研究，就是${row.Name}Lv.${next}`;
}
