/** The results of endless runs: takes only what bears the game's sign, and keeps each player's best. */
import { createHash } from "node:crypto";
import { settings } from "../../src/core/config/settings";
import type { Kept } from "./Kept";

export interface Result {
  openId: string;
  /** Each edition of the game has a ranking of its own. */
  version: string;
  name: string;
  icon: string;
  aliveDays: number;
  aliveScore: number;
}
type Value = "aliveDays" | "aliveScore";

const { rankingDays, rankingScore } = settings.keys;
export const signOf = (days: number, score: number) =>
  createHash("md5").update(`${rankingDays}${days}${rankingScore}${score}`).digest("hex");

export class Ranking {
  /** `others` were there before anybody came. */
  constructor(
    readonly results: Kept<Result[]>,
    private readonly others: readonly Result[] = [],
  ) {}

  /** False when somebody made the numbers up. */
  add({ sign, ...given }: Result & { sign: string }) {
    const { openId, version, name, icon, aliveDays, aliveScore } = given;
    if (String(sign).toLowerCase() !== signOf(aliveDays, aliveScore)) return false;
    this.results.change((all) => {
      const own = all.find((one) => one.openId === openId && one.version === version);
      const best = {
        aliveDays: Math.max(aliveDays, own?.aliveDays ?? 0),
        aliveScore: Math.max(aliveScore, own?.aliveScore ?? 0),
      };
      if (own) Object.assign(own, { name, icon, ...best });
      else all.push({ openId, version, name, icon, ...best });
    });
    return true;
  }

  /** Other players' open ids are nobody's business: only one's own row has it. */
  rows(by: Value, version: string, openId: string) {
    const all = [...this.others, ...this.results.value.filter((one) => one.version === version)];
    return all
      .sort((a, b) => b[by] - a[by])
      .map((one, i) => ({
        openId: one.openId === openId ? openId : "",
        name: one.name,
        icon: one.icon,
        value: one[by],
        rank: i + 1,
      }));
  }
}
