/** Many runs of one player, on one save: how much of what the camp tells is new to him each time. */
import { EventType } from "../../src/core/vocabulary/events";
import { countForGood } from "../../src/rules/career";
import { player as savedPlayer, tables } from "../../src/rules/data";
import { StatKey } from "../../src/rules/words";
import { curious } from "./bots/curious";
import { startPlayer } from "./headlessGame";
import { chapterOf, playOn, type Story } from "./playRun";
import { sentencesIn, wornShare } from "./reading";

/** Who has been won after so many runs, by somebody who saves up for nothing else. */
const guests: Record<number, string> = { 2: "Chuck", 6: "Jizai", 7: "Alex" };

const isOfCamp = (id: string) => tables().event.GetEventCard(id)?.eventData.Type === EventType.Sp;

/** The last of the runs, with all that was asked in any, and the share of new stories in each. */
export function playAgain(seed: number, chapter: string, runs: number): Story {
  startPlayer();
  const player = curious();
  const known = new Set<string>();
  const news: number[] = [];
  const read: string[] = [];
  const asked: Story["asked"] = [];
  let story: Story | null = null;
  for (let run = 0; run < runs && !story?.fault; run++) {
    if (guests[run]) savedPlayer().GetData().unlockHeroList.push(guests[run]);
    countForGood(`${StatKey.StartChapter_}${chapterOf(chapter).chapter}+1`);
    story = playOn(seed * 1000 + run, chapter, player);
    const told = story.events.filter(isOfCamp);
    news.push(new Set(told.filter((id) => !known.has(id))).size / Math.max(1, told.length));
    for (const id of told) known.add(id);
    read.push(...sentencesIn(story.told));
    asked.push(...story.asked);
  }
  if (!story) throw new Error("There is one run at least");
  return { ...story, seed, asked, news, worn: wornShare(read) };
}
