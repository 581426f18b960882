/** Sums up the results of many runs on a page of text. */
import { ChooseType, EventType } from "../../src/core/vocabulary/events";
import type { EventRow } from "../../src/data/tables/rows";
import { player, tables } from "../../src/rules/data";
import { Chapter } from "../../src/rules/run/chapters";
import { RunMode } from "../../src/rules/words";
import { routes } from "../../src/screens/day/routes";
import { cardsOf } from "./eventChapters";
import type { RunSummary } from "./playRun";
import { morningsOf } from "./TapCounter";

const MAX_LISTED_STORIES = 30;

const percent = (part: number, all: number) => `${((100 * part) / Math.max(1, all)).toFixed(1)}%`;

/** `fraction`: 0.5 for the median. */
function quantile(values: readonly number[], fraction: number) {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.min(sorted.length - 1, Math.floor(fraction * sorted.length))] ?? 0;
}
const spread = (values: readonly number[]) =>
  `${quantile(values, 0.5)} (${quantile(values, 0.1)} to ${quantile(values, 0.9)})`;

const mean = (values: readonly number[]) =>
  (values.reduce((sum, value) => sum + value, 0) / Math.max(1, values.length)).toFixed(1);

/** Each word with its number, the most frequent first. */
function countWords(words: readonly string[]) {
  const counts = new Map<string, number>();
  for (const word of words) counts.set(word, (counts.get(word) ?? 0) + 1);
  return [...counts].sort(([, a], [, b]) => b - a);
}

export function report(summaries: readonly RunSummary[], chapter: string) {
  const saved = summaries.filter(({ isSaved }) => isSaved);
  const deaths = summaries.flatMap((summary) => summary.deaths);
  const firstDeaths = summaries.flatMap((summary) => summary.deaths.slice(0, 1).map(({ day }) => day));
  const endings = countWords(summaries.map(({ ending }) => ending || "none"));
  const metEvents = new Set(summaries.flatMap(({ events }) => events));
  const takenAnswers = new Set(summaries.flatMap(({ answers }) => answers));
  const { missed, untaken } = findUnseen(metEvents, takenAnswers, chapter);
  return [
    `${summaries.length} runs; half of them, and 10% to 90%, lasted to day ${spread(summaries.map(({ days }) => days))}`,
    `coins ${spread(summaries.map(({ coins }) => coins))}, supply packs ${spread(summaries.map(({ packs }) => packs))}`,
    `endings: ${endings.map(([id, count]) => `${id} ${percent(count, summaries.length)}`).join(", ")}`,
    `saved ${percent(saved.length, summaries.length)}; with ${savedWith(summaries)}`,
    `with everybody ${percent(saved.filter(({ deaths }) => deaths.length === 0).length, saved.length)} of these`,
    `first death on day ${spread(firstDeaths)}, none in ${percent(summaries.length - firstDeaths.length, summaries.length)}`,
    `died of: ${countWords(deaths.map(({ cause }) => cause))
      .map(([cause, count]) => `${cause} ${percent(count, deaths.length)}`)
      .join(", ")}`,
    `seen coming: ${percent(deaths.filter(({ wasWarned }) => wasWarned).length, deaths.length)} of the deaths`,
    `taps a day ${mean(summaries.map(({ taps }) => taps.all))}, ${mean(summaries.map(({ taps }) => taps.meaningful))} of them meaningful: ${tapsOf(summaries)}`,
    morningsLine(summaries),
    eveningsOf(summaries),
    `presents that make ill: ${badGiftsOf(summaries) || "none"}`,
    `games: ${gamesOf(summaries)}`,
    picturesOf(summaries),
    ...newsOf(summaries),
    `never met (${missed.length}): ${missed.join(", ") || "none"}`,
    `never taken (${untaken.length}): ${untaken.join(", ") || "none"}`,
  ].join("\n");
}

/** Average number of taps a day by their purpose. */
const tapsOf = (summaries: readonly RunSummary[]) =>
  summaries[0].taps.kinds
    .map(([kind], i) => `${kind} ${mean(summaries.map(({ taps }) => taps.kinds[i][1]))}`)
    .join(", ");

const morningsLine = (summaries: readonly RunSummary[]) =>
  morningsOf(summaries.flatMap(({ taps }) => taps.mornings))
    .map(
      ({ size, onePage, manyTaps }) =>
        `on a phone with ${size}, the diary has one page on ${percent(onePage, 1)} of the mornings, and ${percent(manyTaps, 1)} ask for more than three taps before the first decision`,
    )
    .join("; ");

/** Share of evenings with many questions about drinks and meals, and how many of these the player has wanted. */
function eveningsOf(summaries: readonly RunSummary[]) {
  const sumOf = (kind: "evenings" | "fullEvenings" | "wantedEvenings") =>
    summaries.reduce((sum, { taps }) => sum + taps[kind], 0);
  const [all, full, wanted] = [sumOf("evenings"), sumOf("fullEvenings"), sumOf("wantedEvenings")];
  return `more than two questions about drinks and meals on ${percent(full, all)} of the evenings from day 8 on; without those on which the player chose for each: ${percent(full - wanted, all)}`;
}

const badGiftsOf = (summaries: readonly RunSummary[]) =>
  countWords(summaries.flatMap(({ badGifts }) => badGifts))
    .map(([id, count]) => `${id} ${count}`)
    .join(", ");

/** Share of questions for which the scene showed a picture; and the most frequent ones without. */
function picturesOf(summaries: readonly RunSummary[]) {
  const questions = summaries.flatMap((summary) => summary.questions);
  const unseen = questions.filter(([, isSeen]) => !isSeen).map(([id]) => id);
  const list = countWords(unseen).map(([id, count]) => `${id} ${count}`);
  return `asked with a picture: ${percent(questions.length - unseen.length, questions.length)}; without: ${list.slice(0, MAX_LISTED_STORIES).join(", ") || "none"}`;
}

/** How much of the texts is new; only for players who have played several runs. */
function newsOf(summaries: readonly RunSummary[]) {
  const careers = summaries.flatMap(({ newStoryShares }) => (newStoryShares ? [newStoryShares] : []));
  if (careers.length === 0) return [];
  const shares = careers[0].map((_, run) => {
    const ofRun = careers.flatMap((newShares) => newShares[run] ?? []);
    return percent(
      ofRun.reduce((sum, share) => sum + share, 0),
      ofRun.length,
    );
  });
  const repeatedShares = summaries.flatMap((summary) => summary.repeatedShare ?? []);
  return [
    `new stories in the camp, run by run: ${shares.join(", ")}`,
    `read five times or more: ${percent(
      repeatedShares.reduce((sum, share) => sum + share, 0),
      repeatedShares.length,
    )} of all sentences`,
  ];
}

/** Share of saved runs by survivor: one that stands out is too strong, or too weak. */
function savedWith(summaries: readonly RunSummary[]) {
  const heroes = [...new Set(summaries.flatMap(({ team }) => team))].sort();
  return heroes
    .map((id) => {
      const runsWithHero = summaries.filter(({ team }) => team.includes(id));
      return `${id} ${percent(runsWithHero.filter(({ isSaved }) => isSaved).length, runsWithHero.length)}`;
    })
    .join(", ");
}

/** Share of runs in which each mini-game was met, by its screen. */
function gamesOf(summaries: readonly RunSummary[]) {
  const screenByEvent = new Map(
    tables()
      .event.GetEventCards()
      .filter(({ eventData }) => eventData.ChooseType.startsWith("游戏"))
      .map(({ eventData }) => [
        eventData.ID,
        (routes[eventData.ID] ?? routes[eventData.ChooseType])?.screen ?? eventData.ChooseType,
      ]),
  );
  const met = summaries.flatMap(({ events }) => [
    ...new Set(events.flatMap((id) => screenByEvent.get(id) ?? [])),
  ]);
  return countWords(met)
    .map(([kind, count]) => `${kind} ${percent(count, summaries.length)}`)
    .join(", ");
}

/**
 * Events that never came, and answers that were never given, among those that this kind of run can have: other modes and
 * places have events of their own, and some events need survivors who aren't unlocked.
 */
function findUnseen(met: ReadonlySet<string>, taken: ReadonlySet<string>, chapter: string) {
  const { unlockHeroList } = player().GetData();
  const lockedHeroes = tables()
    .hero.GetDatas()
    .filter(({ ID }) => !unlockHeroList.includes(ID));
  const isOpen = ({ Conditions }: EventRow) =>
    !lockedHeroes.some(({ ID }) => Conditions.includes(`(${ID},`) || Conditions.includes(`=${ID})`));
  const mode = chapter === Chapter.space ? RunMode.Space : RunMode.Normal;
  const cards = cardsOf(chapter, tables().event.GetEventCards()).filter(
    ({ eventData: { Mode, Type } }) => (!Mode.length || Mode.includes(mode)) && Type !== EventType.SaveMan,
  );
  const missed = cards
    .filter(({ eventData }) => !met.has(eventData.ID) && isOpen(eventData))
    .map(({ eventData }) => eventData.ID);
  const untaken = cards
    .filter(({ eventData }) => met.has(eventData.ID) && eventData.ChooseType === ChooseType.Single)
    .flatMap(({ eventData, allChoose }) =>
      allChoose
        .filter((row) => !taken.has(`${eventData.ID} ${row.ID}`) && isOpen(row))
        .map(({ ID, Choose }) => `${eventData.ID} “${Choose.split("{")[0]}” ${ID}`),
    );
  return { missed, untaken };
}
