/** The challenges, one of which can be played each day. */
import { TableHandler } from "./TableHandler";

/** What is to be done; rows of other kinds are switched off. */
export const DailyChallengeKind = {
  RegionalSurvey: "RegionalSurvey",
  SearchRescue: "SearchRescue",
} as const;
export type DailyChallengeKind = (typeof DailyChallengeKind)[keyof typeof DailyChallengeKind];

export class DailyChallengeDataHandler extends TableHandler<"DailyChallengeData"> {
  constructor() {
    super("DailyChallengeData", { onlyEnabled: true });
  }

  /** `fraction` [0, 1) picks one of those that aren't harder than that. */
  PickByLevel(maxLevel: number, fraction: number) {
    const open = this.datas.filter(({ Star }) => Star <= maxLevel);
    return open[Math.floor(open.length * fraction)] ?? null;
  }
}
