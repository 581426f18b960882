/**
 * Lines about people's needs in the words of an island: `Status_M3_Thirst` replaces `Status_Thirst` half of the time.
 */
import { outcome } from "../author";
import { texts } from "../texts";
import { dailyForEach } from "./rule";

/** Diary field for each state. */
const diaryFields = {
  Thirst: "ThirstInfo",
  Dry: "ThirstInfo",
  Hunger: "HungerInfo",
  Starved: "HungerInfo",
  Cold: "ColdInfo",
  Frozen: "ColdInfo",
  Ill: "HpInfo",
  Better: "HpInfo",
  Low: "extraInfo1",
  Sad: "extraInfo1",
  Mad: "extraInfo1",
} as const;

/** These rows must come after the guests' own lines (`guests/lines.ts`), which only replace the usual ones. */
export const ownWords = (
  isle: string,
  states: (keyof typeof diaryFields)[],
  how: "half" | "always" = "half",
) =>
  states.map((state) =>
    dailyForEach(
      `Status_${isle}_${state}`,
      { if: `Man(isDead=0,${diaryFields[state]}=Status_${state})` as string },
      ...(how === "half" ? [outcome("", "")] : []),
      outcome("", `Man(${diaryFields[state]}=Status_${isle}_${state})` as string),
    ),
  );

/**
 * Lines of the shared text `id` that fit an island: those that mention something it doesn't have (`unless`) are left
 * out.
 */
export const sharedLines = (id: string, unless: RegExp) => texts[id].filter((line) => !unless.test(line));
