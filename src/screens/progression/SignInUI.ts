/** Screen with the sign-in rewards of seven days. The player can claim one a day; missed days aren't lost. */
import { ResPath } from "../../core/res/ResPath";
import { AwardItem } from "../../core/vocabulary/awards";
import type { SignInRow } from "../../data/tables/rows";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { player, tables } from "../../rules/data";
import { type SignInDayCom, SignInUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { GetSignInCDDay } from "../../ui/helper/redDots";
import { Screen } from "../../ui/view/Screen";

/** Pages of a day in the list. */
const [LATER, CLAIMABLE, CLAIMED] = [0, 1, 2];

/** Survivors who are shown in the pictures of days whose reward isn't a survivor. */
const windowFigures = ["Dandan", "Bobo", "Chuichui", "Limei"];
/** px. */
const LAST_DAY_HEIGHT = 256;

/** `day` is counted from 0. Call it again for each tap: two taps may come at once, or midnight between them. */
function stateOf(day: number) {
  const { signInTimes } = player().GetData();
  if (day < signInTimes) return CLAIMED;
  return day === signInTimes && GetSignInCDDay() > 0 ? CLAIMABLE : LATER;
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
  /** The list shows a day that can be claimed. */
  private hasClaimableDay = false;

  protected override wire(view: SignInUIComponent) {
    for (const closer of [view.m_Bg, view.m_CloseBtn]) closer.onClick(() => this.Hide());
    view.m_DayList.itemRenderer = (day, item) => this.fillDay(day, item, view.m_DayList.width);
  }
  protected override fill() {
    this.Refresh();
  }

  Refresh() {
    this.hasClaimableDay = GameHelper.SignInRedDot();
    if (this.view) this.view.m_DayList.count = tables().signIn.GetDatas().length;
  }
  /** While the screen is shown, midnight may pass, or the server's time may arrive. */
  protected override frame() {
    if (this.hasClaimableDay !== GameHelper.SignInRedDot()) this.Refresh();
  }

  private fillDay(day: number, item: SignInDayCom, rowWidth: number) {
    const days = tables().signIn.GetDatas();
    const reward = days[day];
    const state = stateOf(day);
    const hero = reward.Type === "Hero" ? tables().hero.GetByKey(reward.Bonus) : null;
    const isLast = day === days.length - 1;
    item.m_last.page = isLast ? "yes" : "no";
    item.setSize(isLast ? rowWidth : item.initWidth, isLast ? LAST_DAY_HEIGHT : item.initHeight);
    item.m_DayText.text = `第${day + 1}天`;
    item.m_Icon.url = pictureOf(reward);
    item.m_guest.url = ResPath.GetIcon(`Icon_${hero?.ID ?? windowFigures[day % windowFigures.length]}`);
    item.m_Count.text = `x${reward.Amount}`;
    item.m_name.text = hero?.Name ?? "";
    item.m_decs.text = hero?.Decs ?? "";
    item.m_Status.select(state);
    item.m_KindCtrl.page = hero ? "Hero" : "Other";
    item.touchable = state !== CLAIMED;
    item.onClick(() => this.tap(day));
  }

  private tap(day: number) {
    const state = stateOf(day);
    if (state === CLAIMABLE) this.claim(day);
    else if (state === LATER)
      GameHelper.ShowTip(
        day === player().GetData().signInTimes ? "今天签过了，明天请早。" : "日子要一天一天过，先签前面的。",
      );
  }

  /** Counts the day and gives its reward in one step, so that both are in the same save. */
  private claim(day: number) {
    const { Type, Bonus, Amount } = tables().signIn.GetDatas()[day];
    player().SignIn();
    PublisherTracker.TrackSignIn(day + 1);
    GameHelper.GetAwardShow([new AwardItem(Bonus, Type, Amount)], true, SignInUI.UIName);
    this.Refresh();
  }
}
