/** Table of the screens that answer each kind of event, and of the arguments that they are opened with. */
import { ChooseType } from "../../core/vocabulary/events";
import { ItemPick } from "../../rules/choices/ItemPick";
import { theRun } from "../../rules/run/now";
import type { MainDataComponent } from "../../rules/state/MainDataComponent";
import type { EventRecord } from "../../rules/state/records";
import { EventId, Id } from "../../rules/words";
import type { ScreenName, Screens } from "../../start/screens";

/** Types of the arguments that a screen is opened with. */
type OpenArgs<N extends ScreenName> = Screens[N] extends
  | { OpenWithEvent(...args: infer G): void }
  | { SetupWare(...args: infer G): void }
  | { Init(...args: infer G): void }
  ? G
  : unknown[];

interface RouteOptions {
  /** The screen is shown and hidden with `RunHelper.isOpenDeal`. Any other screen stays once it was shown. */
  followsOpenDeal?: true;
  /** The screen can be opened before the player opens the day. */
  isTool?: true;
  /** The screen gets its arguments before it is shown, not after that. */
  initFirst?: true;
  /** The player first chooses a place on the map. */
  needsMap?: true;
}
export interface Route extends RouteOptions {
  screen: ScreenName;
  /** Arguments for the screen; null when there is nothing to ask: then the event is over. */
  args(event: EventRecord, main: MainDataComponent): unknown[] | null;
}

const route = <N extends ScreenName>(
  screen: N,
  args: (event: EventRecord, main: MainDataComponent) => [...OpenArgs<N>] | null,
  options: RouteOptions = {},
): Route => ({ screen, args, ...options });

const followsOpenDeal = { followsOpenDeal: true } as const;
const isTool = { isTool: true } as const;
/** For games that look for their pictures before they are shown. */
const initFirst = { initFirst: true } as const;

/** Routes by event id or by event type. The id is looked up first. */
export const routes: Partial<Record<string, Route>> = {
  [ChooseType.Diary]: route("DiaryUI", (event) => [event], followsOpenDeal),
  [ChooseType.SpacePrinter]: route("SpaceWorkshopUI", (_event, main) => [main.ware], isTool),
  [ChooseType.SpaceRepair]: route("SpaceshipDetailsUI", () => [], isTool),
  [ChooseType.End]: route("EndUI", (event) => [event]),
  [ChooseType.Single]: route("EventChooseUI", (event) => [event], followsOpenDeal),
  [ChooseType.ChooseCharBuff]: route("EventChooseUI", (event) => [event], followsOpenDeal),
  [ChooseType.ChooseCharDebuff]: route("EventChooseUI", (event) => [event], followsOpenDeal),
  [ChooseType.Ware]: route("HarvestAreaUI", (_event, main) => [main.ware, main.newItem], followsOpenDeal),
  [ChooseType.UseItem]: route(
    "EventItemPickUI",
    (event) => {
      const pick = new ItemPick(theRun(), event);
      return pick.items.length > 0 ? [pick] : null;
    },
    followsOpenDeal,
  ),
  [ChooseType.OutSide]: route("GoOutPrepareUI", (_event, main) => [main.ware], {
    ...followsOpenDeal,
    needsMap: true,
  }),
  [ChooseType.GameRPS]: route("MiniGameRpsUI", (event) => [event]),
  [ChooseType.GameBottle]: route("MiniGame_BottleUI", (event) => [event, [`${Id.Can}+2`], 3, 5]),
  [ChooseType.GameKey]: route("MiniGameUnlockChestUI", (event) => [event]),
  [ChooseType.GameRun]: route("MiniGameRunUI", (event) => [event]),
  [ChooseType.GamePve]: route("MiniGame_Pve", (event) => [event, []]),
  // The mice are slower than those that testers get.
  [EventId.Qiyu_MouseNight_Game]: route("MiniGame_MouseUI", (event, main) => [
    event,
    main.sceneCollection,
    350,
    20,
    10,
  ]),
  [ChooseType.GameItemCollection]: route("MiniGame_ItemCollection_UI", (event) => [event]),
  [ChooseType.GameFindItem]: route("MiniGameFindItemUI", (event) => [event], initFirst),
  [ChooseType.GameFindFault]: route("MiniGameFindFaultUI", (event) => [event], initFirst),
};
