/** The buildings that the camp's screen shows: when each of them is open, and which screen it opens. */
import type { GuideStep } from "../../data/save/GuideStep";
import { camp } from "../../rules/camp/Camp";
import { player } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import type { ScreenName } from "../../start/screens";

export interface Building {
  /** Name of its component in the camp's screen. */
  child: "m_Research" | "m_Workbench" | "m_BlackMarket" | "m_SpoilsWare" | "m_SafeBox" | "m_Formula";
  /** Begins the names of its pictures. */
  key: string;
  /** Type of the facility whose level the building shows; a building without one has level 0 or 1, by the number of runs. */
  type?: string;
  /** Key in the save that says that the player has seen the building open. */
  greeted?: GuideStep;
  /** Finished runs after which the building is shown as newly opened. */
  runs?: number;
  /** Key in the save that must be set before the player may enter. */
  needs?: GuideStep;
  screen: ScreenName;
  guide?: () => void;
}

export const buildings: Building[] = [
  {
    child: "m_Research",
    key: "Research",
    type: "Research",
    greeted: "UnlockResearch",
    runs: 2,
    needs: "UnlockResearch",
    screen: "ResearchUI",
  },
  {
    child: "m_Workbench",
    key: "Workbench",
    type: "Workbench",
    greeted: "UnlockWorkbench",
    runs: 2,
    needs: "UnlockResearch",
    screen: "WorkbenchUI",
    guide() {
      if (!Guides.Guidance_UseWorkbench) Guides.UseWorkbenchStep = 2;
    },
  },
  {
    child: "m_BlackMarket",
    key: "BlackMarket",
    type: "BlackMarket",
    greeted: "UnlockBlackMarket",
    runs: 3,
    needs: "UnlockBlackMarket",
    screen: "BlackMarketUI",
  },
  {
    child: "m_SpoilsWare",
    key: "SpoilsWare",
    type: "SpoilsWare",
    greeted: "UnlockSpoilsWare",
    runs: 1,
    needs: "UnlockSpoilsWare",
    screen: "SpoilsWareUI",
  },
  {
    child: "m_SafeBox",
    key: "SafeBox",
    type: "SafeBox",
    greeted: "UnlockSafeBox",
    runs: 1,
    screen: "SafeBoxWareUI",
  },
  {
    child: "m_Formula",
    key: "Entrust",
    greeted: "UnlockEntrust",
    runs: 5,
    needs: "UnlockEntrust",
    screen: "EntrustUI",
  },
];

/** Level of the building as it is shown; 0 means closed. */
export const levelOf = (building: Building) =>
  building.type
    ? camp.facility(building.type).level
    : Number(isOpen(building) || player().GetData().passGameTimes >= (building.runs ?? 0));
export const isOpen = ({ needs }: Building) => !needs || player().GetSaveKey(needs);
