/**
 * Through which screens the way of a new player leads: first the home, then the first day up to his diary. All pictures in
 * them lie on pages of their own, which come before all others: nobody waits for pictures that he doesn't see yet.
 * `tests/unit/start/way.test.ts` walks to the first choice, and tells what is missing here.
 */
interface Step {
  /** As code names them. */
  screens: string[];
  /** Those that code puts there. */
  pictures: string[];
}

/** By package. */
export const steps: Partial<Record<string, Step[]>> = {
  InGameUI: [
    {
      screens: ["CoverUIComponent", "TopBarUIComponent"],
      pictures: ["Map0_icon", "Map1_icon"],
    },
    {
      screens: [
        "BgUIComponent",
        "GameStartUIComponent",
        "DayStatusModeComponent",
        "CharStateLayerCom",
        "EventChooseCom",
        "InGameEventsCom",
        "DiaryUIComponent",
      ],
      pictures: ["pencilLine"],
    },
  ],
};

/**
 * Screens that nobody opens during a run. What only they show lies on pages of its own, which the phone needn't hold while
 * people are away from home.
 */
export const isAtHome = (screen: string) =>
  /^(Achieve|BaseCamp|BlackMarket|ContinueGame|CurrencyGet|Energy|Entrust|Feedback|Formula|GlobalBuff|HeroInfo|Institute|Lottery|MemberList|Notice|OperationGuide|OutsideTalent|Pokedex|Rate|Research|SafeBoxWare|SceneNew|SignIn|Skin|SpoilsWare|Talent|Task|VideoGift|Workbench|YsJCXX)/.test(
    screen,
  );
