/**
 * Through which screens the way of a new player leads: first the home, then the first day, then his diary. All pictures in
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
      ],
      pictures: [],
    },
    { screens: ["DiaryUIComponent"], pictures: ["pencilLine"] },
  ],
};
