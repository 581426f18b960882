/**
 * The order in which a new player meets the screens: the home, the first day, then the diary. The pictures of each step lie
 * on atlas pages of their own, which are loaded before all others, so that no screen waits for pictures of a later one.
 * `tests/unit/start/firstChoice.test.ts` plays to the first choice, and tells which picture is missing here.
 */
interface Step {
  /** Names of component classes. */
  screens: string[];
  /** Pictures that code adds to these screens. */
  pictures: string[];
}

/** Steps by UI package. */
export const atlasOrder: Partial<Record<string, Step[]>> = {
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
      ],
      pictures: [],
    },
    { screens: ["DiaryUIComponent"], pictures: ["pencilLine"] },
  ],
};
