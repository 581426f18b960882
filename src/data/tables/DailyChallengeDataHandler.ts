/** The table of daily challenges, one of which can be played each day. */
import { TableHandler } from "./TableHandler";

/** Goal of a challenge. Rows with other goals are disabled in the table. */
export const DailyChallengeKind = {
  RegionalSurvey: "RegionalSurvey",
  SearchRescue: "SearchRescue",
} as const;
export type DailyChallengeKind = (typeof DailyChallengeKind)[keyof typeof DailyChallengeKind];

export class DailyChallengeDataHandler extends TableHandler<"DailyChallengeData"> {
  constructor() {
    super("DailyChallengeData", { onlyEnabled: true });
  }

  /** Picks a challenge whose difficulty is at most `maxLevel`; `fraction` in [0, 1) determines which. */
  PickByLevel(maxLevel: number, fraction: number) {
    const challenges = this.datas.filter(({ Star }) => Star <= maxLevel);
    return challenges[Math.floor(challenges.length * fraction)] ?? null;
  }
}
