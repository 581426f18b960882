/** Which island a story belongs to. */
import { EventType } from "../../src/core/vocabulary/events";
import type { Event } from "./author";

/** What only comes when something calls it asks for no island, since that has asked already. */
const isCalled = ({ rows: [{ Type }] }: Event) => Type === EventType.None;

/** "&&" and "||" bind equally, so what all must hold stands last. */
const alsoIf =
  (condition: string) =>
  (event: Event): Event => {
    const [first, ...answers] = event.rows;
    const Conditions = [first.Conditions, condition].filter(Boolean).join("&&");
    return isCalled(event) ? event : { ...event, rows: [{ ...first, Conditions }, ...answers] };
  };

export const only = (island: string, events: Event[]) => events.map(alsoIf(`Sp(ChapterID=${island})`));

/** Islands with stories of their own. Everywhere else those of the first one are told. */
const others = ["Map2"];

/** These need people and no particular place, so they travel along. */
const travelling = new Set([
  "Daily_EarlyReading",
  "Daily_Exam",
  "Daily_NightShop",
  "Daily_Sneeze",
  "Daily_Birthday",
  "Daily_Lamp",
  // What the guests do wherever they are.
  "Daily_Auction",
  "Daily_WhichDay",
  "Daily_TomorrowSneeze",
  "Daily_SneezeLands",
  "Daily_OneBowl",
  "Daily_Courier",
  "Daily_Messages",
  "Daily_HouseNumbers",
  "Daily_HatOnly",
  "Daily_SadnessGone",
  "Daily_DinnerGone",
  "Daily_FaultFinder",
  "Daily_Snore",
  "Daily_Library",
  "Daily_Overdue",
  "Daily_Tutorial",
  "Daily_SaveGame",
  "Daily_LoadGame",
  "Daily_SadClaim",
  "Daily_RiskNotice",
  "Daily_BestBefore",
  "Daily_NotBad",
  "Daily_Stocktaking",
  "Daily_SilentDrill",
  "Daily_SkipToEnd",
  "Daily_LossForm",
  // Gifts that come in the night.
  "Qiyu_SameDream",
  "Qiyu_Checkup",
  "Daily_IllnessLeaves",
]);
export const ofFirstIsland = (events: Event[]) =>
  events.map((event) =>
    travelling.has(event.rows[0].ID)
      ? event
      : alsoIf(others.map((island) => `Sp(ChapterID!=${island})`).join("&&"))(event),
  );
