/** The islands with stories of their own, and how they share the day of all. */
import { type Event, event } from "./author";
import { dailyChallenges } from "./challenges";
import { alsoIf, and, type Island, only } from "./island";
import { offSeason } from "./map2";
import { postponed } from "./map3";
import { fullHouse } from "./map4";
import { refund } from "./map5";
import { space } from "./space";
import { stay } from "./stay";

/** Everywhere else the stories of the first island are told. */
export const islands: Island[] = [offSeason, postponed, fullHouse, refund, stay, space];

const elsewhere = (those: Island[]) => and(...those.map(({ id }) => `Sp(ChapterID!=${id})`));

/** Puts the rows of each island into the day of all, and takes out what doesn't come there. */
export function withIslands(day: Event[]): Event[] {
  const named = new Set(
    islands.flatMap(({ after = {}, without = [], instead = {} }) => [
      ...Object.keys(after),
      ...without,
      ...Object.keys(instead),
    ]),
  );
  for (const ID of Object.keys(dailyChallenges.after)) named.add(ID);
  const joined = day.flatMap((shared) => {
    const [{ ID }] = shared.rows;
    if (!named.delete(ID)) return [shared];
    return [
      inWordsOfEach(comesTo(shared, ID), ID),
      ...islands.flatMap(({ id, after }) => only(id, after?.[ID] ?? [])),
      ...(dailyChallenges.after[ID] ?? []),
    ];
  });
  if (named.size) throw new Error(`No row of the day is called ${[...named].join(", ")}`);
  return joined;
}

function comesTo(shared: Event, ID: string): Event {
  const [first, ...outcomes] = shared.rows;
  const not = elsewhere(islands.filter(({ without }) => without?.includes(ID)));
  return { ...shared, rows: [{ ...first, Conditions: and(first.Conditions, not) }, ...outcomes] };
}

/** Each island's own outcomes stand behind those of all others. */
function inWordsOfEach(shared: Event, ID: string): Event {
  const own = islands.filter(({ instead }) => instead?.[ID]);
  if (!own.length) return shared;
  const when = (condition: string) => (row: Event["rows"][number]) => ({
    ...row,
    Conditions: and(row.Conditions, condition),
  });
  const [first, ...outcomes] = shared.rows;
  const ownOutcomes = own.flatMap(({ id, instead }) =>
    event(shared.table, { ID }, instead?.[ID] ?? [])
      .rows.slice(1)
      .map(when(`Sp(ChapterID=${id})`)),
  );
  return {
    ...shared,
    rows: [
      first,
      ...outcomes.map(when(elsewhere(own))),
      ...ownOutcomes.map((row, i) => ({ ...row, ChoiceID: `${outcomes.length + i + 1}_1` })),
    ],
  };
}

/** These need people and no particular place, so they travel along. */
const travelling = new Set([
  "Daily_EmptySeat",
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
  "Daily_Spoiler",
  "Daily_BeepHush",
  "Daily_ShopKeeper",
  "Daily_SixtyPoints",
  "Daily_Incident",
  "Daily_LastSpoon",
  "Daily_ParcelGone",
  // Gifts that come in the night.
  "Qiyu_SameDream",
  "Qiyu_Checkup",
  "Daily_IllnessLeaves",
  // What is played, and whoever wants a fight.
  "Qiyu_BottleShow",
  "Qiyu_Brochure",
  "Qiyu_ItemCollectionFish_1",
  "Qiyu_MouseNight",
  "OutSide_MiniGame_UnlockChest_1",
  "OutSide_MiniGame_Run_1",
  "OutSide_KeeperGull",
  "OutSide_LaterCart",
]);
/** Where people stay for good, what they know from elsewhere rests longer. */
const rested = (event: Event): Event => {
  const [first, ...answers] = event.rows;
  const Fun = first.Fun.replace(/^CD\(=\d+\)/, (rests) => `${rests};CD(+\${Sp(RestsLonger)})`);
  return { ...event, rows: [{ ...first, Fun }, ...answers] };
};
/** A new island introduces itself: `OwnDays` so many belong to its own stories. */
const later = alsoIf("Sp(Day>${Sp(OwnDays)})");
export const ofFirstIsland = (events: Event[]) =>
  events.map((event) => {
    if (travelling.has(event.rows[0].ID)) return rested(later(event));
    const strangers = islands.filter(({ shares }) => !shares?.(event));
    const told = alsoIf(elsewhere(strangers))(event);
    return strangers.length < islands.length ? rested(told) : told;
  });
