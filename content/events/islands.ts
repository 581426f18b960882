/** The list of islands with their own stories, and how their rules and stories are combined with the shared ones. */
import { type Event, event } from "./author";
import { dailyChallenges } from "./challenges";
import { alsoIf, and, type Island, only } from "./island";
import { offSeason } from "./map2";
import { postponed } from "./map3";
import { fullHouse } from "./map4";
import { refund } from "./map5";
import { space } from "./space";
import { stay } from "./stay";

/** All islands but the first one, 下周岛, whose stories are also told wherever these don't exclude them. */
export const islands: Island[] = [offSeason, postponed, fullHouse, refund, stay, space];

const notOn = (those: Island[]) => and(...those.map(({ id }) => `Sp(ChapterID!=${id})`));

/**
 * Inserts each island's rules into the shared day, and adds conditions to the shared rules that don't run everywhere.
 */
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
      withOwnOutcomes(exceptWhereLeftOut(shared, ID), ID),
      ...islands.flatMap(({ id, after }) => only(id, after?.[ID] ?? [])),
      ...(dailyChallenges.after[ID] ?? []),
    ];
  });
  if (named.size) throw new Error(`No row of the day is called ${[...named].join(", ")}`);
  return joined;
}

function exceptWhereLeftOut(shared: Event, ID: string): Event {
  const [first, ...outcomes] = shared.rows;
  const not = notOn(islands.filter(({ without }) => without?.includes(ID)));
  return { ...shared, rows: [{ ...first, Conditions: and(first.Conditions, not) }, ...outcomes] };
}

/** Adds each island's own outcomes behind the shared ones. Conditions decide which of them apply. */
function withOwnOutcomes(shared: Event, ID: string): Event {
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
      ...outcomes.map(when(notOn(own))),
      ...ownOutcomes.map((row, i) => ({ ...row, ChoiceID: `${outcomes.length + i + 1}_1` })),
    ],
  };
}

/** Stories of the first island that can be told on every island, since they need people and no particular place. */
const toldEverywhere = new Set([
  "Daily_EmptySeat",
  "Daily_EarlyReading",
  "Daily_Exam",
  "Daily_NightShop",
  "Daily_Sneeze",
  "Daily_Birthday",
  "Daily_Lamp",
  // Stories about single guests.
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
  // Gifts that come at night.
  "Qiyu_SameDream",
  "Qiyu_Checkup",
  "Daily_IllnessLeaves",
  // Mini-games and fights.
  "Qiyu_BottleShow",
  "Qiyu_Brochure",
  "Qiyu_ItemCollectionFish_1",
  "Qiyu_MouseNight",
  "OutSide_MiniGame_UnlockChest_1",
  "OutSide_MiniGame_Run_1",
  "OutSide_KeeperGull",
  "OutSide_LaterCart",
]);
/** Gives a story a longer cooldown where people stay for good (`RestsLonger`). */
const withLongerCooldown = (event: Event): Event => {
  const [first, ...answers] = event.rows;
  const Fun = first.Fun.replace(/^CD\(=\d+\)/, (rests) => `${rests};CD(+\${Sp(RestsLonger)})`);
  return { ...event, rows: [{ ...first, Fun }, ...answers] };
};
/** On an island's first `OwnDays` days only its own stories are told. */
const afterOwnDays = alsoIf("Sp(Day>${Sp(OwnDays)})");
export const ofFirstIsland = (events: Event[]) =>
  events.map((event) => {
    if (toldEverywhere.has(event.rows[0].ID)) return withLongerCooldown(afterOwnDays(event));
    const islandsWithout = islands.filter(({ shares }) => !shares?.(event));
    const limitedEvent = alsoIf(notOn(islandsWithout))(event);
    return islandsWithout.length < islands.length ? withLongerCooldown(limitedEvent) : limitedEvent;
  });
