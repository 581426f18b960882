/**
 * Rolls the player's save back when a day of a run is played again. Closing the game during a day returns the run to its
 * saved morning, but the player's save already holds what that day has counted, which would then count twice. So the
 * counts are restored to that morning. Hats and achievements that were won stay. Rewards of videos and guides that were
 * lost with the day are given again for free.
 */
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { deepCopy, newMap } from "../../data/save/savedJson";
import { player } from "../data";
import type { MainDataComponent } from "../state/MainDataComponent";
import { recentVariants } from "../text/variants";
import { nowRun } from "./now";

const copyEntry = <Entry>(entry: Entry) => (entry && typeof entry === "object" ? deepCopy(entry) : entry);

/** Makes this morning the earliest one that the run can return to: everything counted and told before it is final. */
export function setCheckpoint({ day, toldVariants }: MainDataComponent) {
  resetDay(day);
  player().GetData().toldVariants = recentVariants(toldVariants);
}
function resetDay(morning: number) {
  const save = player().GetData();
  const { owed } = save.unsavedDay;
  save.unsavedDay = { morning, counts: newMap(), achievements: [], videos: [], lessons: [], owed };
}
/**
 * Whether the checkpoint is older than the run's saved morning: the game was closed after the run had been saved, and
 * before the player's save was.
 */
export function isCheckpointBehind(morning: number) {
  const { unsavedDay } = player().GetData();
  return unsavedDay.morning >= 0 && unsavedDay.morning < morning;
}

/** Keeps a count as it was this morning, before an event of today changes it. */
export function backUpCount(key: string) {
  const { globalStat, unsavedDay } = player().GetData();
  if (!(key in unsavedDay.counts)) unsavedDay.counts[key] = copyEntry(globalStat[key] ?? null);
}
function restoreCounts() {
  const { globalStat, unsavedDay } = player().GetData();
  for (const [key, entry] of Object.entries(unsavedDay.counts)) {
    if (entry === null) delete globalStat[key];
    else globalStat[key] = copyEntry(entry);
  }
}

const { InGame_ExpandWareSlot, InGame_TemporaryWareSlot } = VideoAdPlace;
const videoKinds = [
  VideoAdPlace.InGameChoose_,
  InGame_ExpandWareSlot,
  VideoAdPlace.InGame_SpaceUnlockMakeSlot,
  VideoAdPlace.InGame_SpaceUnlockResolveSlot,
  VideoAdPlace.InGame_FindFaultSkip,
];
/**
 * The kind of a video whose reward is lost with the day, or "" for other videos. Videos in events are one kind, and so
 * are those for cells of the store.
 */
const videoKindOf = (place: string) =>
  place === InGame_TemporaryWareSlot
    ? InGame_ExpandWareSlot
    : (videoKinds.find((kind) => place.startsWith(kind)) ?? "");

/** Notes a video that was watched, or that was accepted in place of one. */
export function recordVideo(place: string) {
  const kind = nowRun()?.isPlayed && videoKindOf(place);
  if (kind) player().GetData().unsavedDay.videos.push(kind);
}
/** Whether the reward of such a video was lost with a day, so that the next one is free. */
export const isVideoOwed = (place: string) => player().GetData().unsavedDay.owed.includes(videoKindOf(place));
export function takeOwedVideo(place: string) {
  const { owed } = player().GetData().unsavedDay;
  const at = owed.indexOf(videoKindOf(place));
  return owed.splice(at, at < 0 ? 0 : 1).length > 0;
}

/**
 * The current day is lost, because it is played again or its run was given up: its videos are owed, and its guides come
 * again.
 */
function discardDay() {
  const { saveKey, unsavedDay } = player().GetData();
  const { videos, lessons, owed } = unsavedDay;
  for (const step of lessons) delete saveKey[step];
  Object.assign(unsavedDay, { videos: [], lessons: [], owed: [...owed, ...videos] });
}

/**
 * Prepares the player's save for playing the saved morning's day again. The game may be closed once more before the next
 * morning.
 */
export function replayDay({ unlockAchievementIDList }: MainDataComponent) {
  discardDay();
  restoreCounts();
  unlockAchievementIDList.push(...player().GetData().unsavedDay.achievements);
  player().Save(true); // saves the payment for the journey as well
}
/** Prepares the player's save for a new run. If the previous run never reached its second morning, its counts are undone. */
export function startFirstDay() {
  discardDay();
  if (player().GetData().unsavedDay.morning === 0) restoreCounts();
  resetDay(0);
}
