/** The places of the camp: what each of them needs to be open, and where it leads. */
import type { GuideStep } from "../../data/save/GuideStep";
import { camp } from "../../rules/camp/Camp";
import { player } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import type { ScreenName } from "../../start/screens";

export interface Facility {
  /** Of the screen's component. */
  child: "m_Research" | "m_Workbench" | "m_BlackMarket" | "m_SpoilsWare" | "m_SafeBox" | "m_Formula";
  /** Of its pictures. */
  key: string;
  /** Whose level opens it; without one the runs alone do. */
  type?: string;
  /** Kept when the player has seen it open, after so many runs. */
  greeted?: GuideStep;
  runs?: number;
  /** What must have been seen before anybody may go in. */
  needs?: GuideStep;
  screen: ScreenName;
  guide?: () => void;
}

export const facilities: Facility[] = [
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

/** Of its building; 0 is closed. */
export const levelOf = (facility: Facility) =>
  facility.type
    ? camp.facility(facility.type).level
    : Number(isOpen(facility) || player().GetData().passGameTimes >= (facility.runs ?? 0));
export const isOpen = ({ needs }: Facility) => !needs || player().GetSaveKey(needs);
