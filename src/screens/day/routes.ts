/** Which screen answers which kind of event, and what it is given. */
import { ChooseType } from "../../core/vocabulary/events";
import { ItemPick } from "../../rules/choices/ItemPick";
import { theRun } from "../../rules/run/now";
import type { MainDataComponent } from "../../rules/state/MainDataComponent";
import type { EventRecord } from "../../rules/state/records";
import { EventId, Id } from "../../rules/words";
import type { ScreenName, Screens } from "../../start/screens";

/** What a screen begins with; anything, as long as the screen isn't built. */
type Given<N extends ScreenName> = Screens[N] extends
  | { OpenWithEvent(...given: infer G): void }
  | { SetupWare(...given: infer G): void }
  | { Init(...given: infer G): void }
  ? G
  : unknown[];

interface How {
  /** It comes and goes with the player's leave to show events. Any other one, once seen, stays. */
  follows?: true;
  /** The player can ask for it before he opens the day. */
  isTool?: true;
  /** It is told what to show before it is shown. */
  initFirst?: true;
  /** The player first chooses where to go. */
  needsMap?: true;
}
export interface Route extends How {
  screen: ScreenName;
  /** Null when there is nothing to ask: then the event is over. */
  given(event: EventRecord, main: MainDataComponent): unknown[] | null;
}

const to = <N extends ScreenName>(
  screen: N,
  given: (event: EventRecord, main: MainDataComponent) => [...Given<N>] | null,
  how: How = {},
): Route => ({ screen, given, ...how });

const follows = { follows: true } as const;
const tool = { isTool: true } as const;
/** These look for their pictures before they can be seen. */
const searching = { initFirst: true } as const;

/** By the type of the event; or by its id, which is looked for first. */
export const routes: Partial<Record<string, Route>> = {
  [ChooseType.Diary]: to("DiaryUI", (event) => [event], follows),
  [ChooseType.SpacePrinter]: to("SpaceWorkshopUI", (_event, main) => [main.ware], tool),
  [ChooseType.SpaceRepair]: to("SpaceshipDetailsUI", () => [], tool),
  [ChooseType.End]: to("EndUI", (event) => [event]),
  [ChooseType.Single]: to("EventChooseUI", (event) => [event], follows),
  [ChooseType.ChooseCharBuff]: to("EventChooseUI", (event) => [event], follows),
  [ChooseType.ChooseCharDebuff]: to("EventChooseUI", (event) => [event], follows),
  [ChooseType.Ware]: to("HarvestAreaUI", (_event, main) => [main.ware, main.newItem], follows),
  [ChooseType.UseItem]: to(
    "EventItemPickUI",
    (event) => {
      const pick = new ItemPick(theRun(), event);
      return pick.items.length > 0 ? [pick] : null;
    },
    follows,
  ),
  [ChooseType.OutSide]: to("GoOutPrepareUI", (_event, main) => [main.ware], { ...follows, needsMap: true }),
  [ChooseType.GameRPS]: to("MiniGameRpsUI", (event) => [event]),
  [ChooseType.GameBottle]: to("MiniGame_BottleUI", (event) => [event, [`${Id.Can}+2`], 3, 5]),
  [ChooseType.GameKey]: to("MiniGameUnlockChestUI", (event) => [event]),
  [ChooseType.GameRun]: to("MiniGameRunUI", (event) => [event]),
  [ChooseType.GamePve]: to("MiniGame_Pve", (event) => [event, []]),
  /** An event of its own: nothing else is about mice. They are slower than those that testers get. */
  [EventId.Qiyu_MouseNight_Game]: to("MiniGame_MouseUI", (event, main) => [
    event,
    main.sceneCollection,
    350,
    20,
    10,
  ]),
  [ChooseType.GameItemCollection]: to("MiniGame_ItemCollection_UI", (event) => [event]),
  [ChooseType.GameFindItem]: to("MiniGameFindItemUI", (event) => [event], searching),
  [ChooseType.GameFindFault]: to("MiniGameFindFaultUI", (event) => [event], searching),
};
