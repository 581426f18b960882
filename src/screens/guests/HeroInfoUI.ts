/** The ticket of one guest: description, strength and weakness, and the draws until he arrives if he isn't unlocked yet. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { lottery } from "../../rules/camp/Lottery";
import { tables } from "../../rules/data";
import { HeroInfoUIComponent } from "../../ui/bindings/InGameUI";
import { Guest } from "../../ui/common/Guest";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { RoleSkinHelper } from "../../world/skins/RoleSkinHelper";
import { descriptionOf, drawsLeftText, quoteOf, weaknessOf } from "./guestTexts";

const rarities = ["普通", "高级", "稀有", "传奇", "史诗"];
const GUEST_SCALE = 1.92;
const MAX_GUEST_HEIGHT = 440;

/** Opens the ticket of a guest above the current screen. */
export function showHeroInfo(hero: string) {
  ModuleCenter.UIModule.GetUI("HeroInfoUI").setHeroId(hero);
  ModuleCenter.UIModule.ShowUI("HeroInfoUI");
}

export class HeroInfoUI extends Screen<HeroInfoUIComponent> {
  static override UIName = "HeroInfoUI";
  protected readonly Binding = HeroInfoUIComponent;
  heroId = "";

  /** To be called before the screen is shown. */
  setHeroId(id: string) {
    this.heroId = id;
  }

  protected override wire(view: HeroInfoUIComponent) {
    view.onClick(() => this.Hide());
    const hero = tables().hero.GetByKey(this.heroId);
    if (!hero) return;
    const colour = GameHelper.GetQualityColor(hero.Quality);
    view.m_RarityMark.colour = colour;
    view.m_ribbon.colour = colour;
    view.m_nameIcon.url = ResPath.GetGuest(`Name_${hero.ID}`);
    view.m_levelText.text = `稀有度:${rarities[hero.Quality - 1] ?? ""}`;
    view.m_infoText.text = descriptionOf(hero);
    view.m_goodFace.url = ResPath.GetIcon(`Glad_${hero.ID}`);
    view.m_good.text = hero.Decs;
    view.m_badFace.url = ResPath.GetIcon(`Worried_${hero.ID}`);
    view.m_bad.text = weaknessOf(hero);
    view.m_speech.m_words.text = quoteOf(hero);

    const next = lottery.nextGuaranteedHero;
    const isNext = next?.hero.ID === hero.ID;
    view.m_isHere.page = isNext ? "no" : "yes";
    view.m_seat.text = `${hero.Seat}`.padStart(2, "0");
    view.m_when.text = isNext ? `${drawsLeftText(next.draws)}，一定到。` : "";
    const hat = isNext ? null : RoleSkinHelper.ChosenHat(hero.ID);
    new Guest(view.m_HeroPic, GUEST_SCALE, MAX_GUEST_HEIGHT).show(hero.ID, { greets: true, hat });
  }
}
