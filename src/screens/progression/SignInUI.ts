/** Seven days of coming back: each day the next reward, once. Days that were missed wait. */
import { ResPath } from "../../core/res/ResPath";
import { AwardItem } from "../../core/vocabulary/awards";
import type { SignInRow } from "../../data/tables/rows";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { player, tables } from "../../rules/data";
import { type SignInDayCom, SignInUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { GetSignInCDDay } from "../../ui/helper/redDots";
import { Screen } from "../../ui/view/Screen";

/** The pages of a day. */
const [LATER, NOW, OVER] = [0, 1, 2];

/** They move in on days that bring no guest. */
const neighbours = ["Dandan", "Bobo", "Chuichui", "Limei"];
/** The last window is so high. */
const LAST = 256;

/** Counted from 0. It is asked for anew with each tap: two of them may come at once, or one on each side of midnight. */
function stateOf(day: number) {
  const { signInTimes } = player().GetData();
  if (day < signInTimes) return OVER;
  return day === signInTimes && GetSignInCDDay() > 0 ? NOW : LATER;
}

const pictures: Record<string, string> = {
  Coin: ResPath.GetToolkit_Icon("Coin"),
  Diamond: ResPath.GetIcon("Diamonds"),
};
const pictureOf = ({ Type, Bonus }: SignInRow) =>
  pictures[Type] ?? ResPath.GetIcon(Type === "Hero" ? `Icon_${Bonus}` : Bonus);

export class SignInUI extends Screen<SignInUIComponent> {
  static override UIName = "SignInUI";
  static readonly GetSignInCDDay = GetSignInCDDay;
  override canBeTop = false;
  protected readonly Binding = SignInUIComponent;
  /** What the list says: one of the days can be had. */
  private isDue = false;

  protected override wire(view: SignInUIComponent) {
    for (const way of [view.m_Bg, view.m_CloseBtn]) way.onClick(() => this.Hide());
    view.m_DayList.itemRenderer = (day, item) => this.fillDay(day, item, view.m_DayList.width);
  }
  protected override fill() {
    this.Refresh();
  }

  Refresh() {
    this.isDue = GameHelper.SignInRedDot();
    if (this.view) this.view.m_DayList.count = tables().signIn.GetDatas().length;
  }
  /** Midnight may come while somebody looks, and the server's time a little after the start. */
  protected override frame() {
    if (this.isDue !== GameHelper.SignInRedDot()) this.Refresh();
  }

  private fillDay(day: number, item: SignInDayCom, row: number) {
    const days = tables().signIn.GetDatas();
    const reward = days[day];
    const state = stateOf(day);
    const hero = reward.Type === "Hero" ? tables().hero.GetByKey(reward.Bonus) : null;
    const isLast = day === days.length - 1;
    item.m_last.page = isLast ? "yes" : "no";
    item.setSize(isLast ? row : item.initWidth, isLast ? LAST : item.initHeight);
    item.m_DayText.text = `第${day + 1}天`;
    item.m_Icon.url = pictureOf(reward);
    item.m_guest.url = ResPath.GetIcon(`Icon_${hero?.ID ?? neighbours[day % neighbours.length]}`);
    item.m_Count.text = `x${reward.Amount}`;
    item.m_name.text = hero?.Name ?? "";
    item.m_decs.text = hero?.Decs ?? "";
    item.m_Status.select(state);
    item.m_KindCtrl.page = hero ? "Hero" : "Other";
    item.touchable = state !== OVER;
    item.onClick(() => this.tap(day));
  }

  private tap(day: number) {
    const state = stateOf(day);
    if (state === NOW) this.claim(day);
    else if (state === LATER)
      GameHelper.ShowTip(
        day === player().GetData().signInTimes ? "今天签过了，明天请早。" : "日子要一天一天过，先签前面的。",
      );
  }

  /** First it counts, then it is given: both stand in the same save. */
  private claim(day: number) {
    const { Type, Bonus, Amount } = tables().signIn.GetDatas()[day];
    player().SignIn();
    PublisherTracker.TrackSignIn(day + 1);
    GameHelper.GetAwardShow([new AwardItem(Bonus, Type, Amount)], true, SignInUI.UIName);
    this.Refresh();
  }
}
