/** Plays many runs on one save, and measures how much of the camp's stories is new to the player each time. */
import { EventType } from "../../src/core/vocabulary/events";
import { countForGood } from "../../src/rules/career";
import { player as savedPlayer, tables } from "../../src/rules/data";
import { StatKey } from "../../src/rules/words";
import { curious } from "./bots/curious";
import { startPlayer } from "./headlessGame";
import { chapterOf, playOn, type RunSummary } from "./playRun";
import { repeatedShareOf, sentencesIn } from "./reading";

/** Survivors whom a player who spends on nothing else has unlocked, by the number of finished runs. */
const unlockedAfterRuns: Record<number, string> = { 2: "Chuck", 6: "Jizai", 7: "Alex" };

const isCampStory = (id: string) => tables().event.GetEventCard(id)?.eventData.Type === EventType.Sp;

/** Returns the summary of the last run, with the questions of all runs, and the share of new stories in each. */
export function playAgain(seed: number, chapter: string, runs: number): RunSummary {
  startPlayer();
  const bot = curious();
  const knownStories = new Set<string>();
  const newStoryShares: number[] = [];
  const sentences: string[] = [];
  const questions: RunSummary["questions"] = [];
  let summary: RunSummary | null = null;
  for (let run = 0; run < runs && !summary?.fault; run++) {
    if (unlockedAfterRuns[run]) savedPlayer().GetData().unlockHeroList.push(unlockedAfterRuns[run]);
    countForGood(`${StatKey.StartChapter_}${chapterOf(chapter).chapter}+1`);
    summary = playOn(seed * 1000 + run, chapter, bot);
    const campStories = summary.events.filter(isCampStory);
    newStoryShares.push(
      new Set(campStories.filter((id) => !knownStories.has(id))).size / Math.max(1, campStories.length),
    );
    for (const id of campStories) knownStories.add(id);
    sentences.push(...sentencesIn(summary.texts));
    questions.push(...summary.questions);
  }
  if (!summary) throw new Error("There is one run at least");
  return { ...summary, seed, questions, newStoryShares, repeatedShare: repeatedShareOf(sentences) };
}
