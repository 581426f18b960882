/** Ranking of endless runs: accepts only signed results, and keeps each player's best ones. */
import { createHash } from "node:crypto";
import { settings } from "../../src/core/config/settings";
import type { JsonFile } from "./JsonFile";

export interface Result {
  openId: string;
  /** Version of the game; each has a ranking of its own. */
  version: string;
  name: string;
  icon: string;
  aliveDays: number;
  aliveScore: number;
}
type RankedValue = "aliveDays" | "aliveScore";

const { rankingDays, rankingScore } = settings.keys;
export const createSignature = (days: number, score: number) =>
  createHash("md5").update(`${rankingDays}${days}${rankingScore}${score}`).digest("hex");

export class Ranking {
  /** `others`: fixed results of invented players. */
  constructor(
    readonly results: JsonFile<Result[]>,
    private readonly others: readonly Result[] = [],
  ) {}

  /** Adds a result. Returns false if the signature is wrong. */
  add({ sign, ...result }: Result & { sign: string }) {
    const { openId, version, name, icon, aliveDays, aliveScore } = result;
    if (String(sign).toLowerCase() !== createSignature(aliveDays, aliveScore)) return false;
    this.results.update((all) => {
      const own = all.find((item) => item.openId === openId && item.version === version);
      const best = {
        aliveDays: Math.max(aliveDays, own?.aliveDays ?? 0),
        aliveScore: Math.max(aliveScore, own?.aliveScore ?? 0),
      };
      if (own) Object.assign(own, { name, icon, ...best });
      else all.push({ openId, version, name, icon, ...best });
    });
    return true;
  }

  /** Ranking rows. Only the player's own row contains an open id. */
  rows(by: RankedValue, version: string, openId: string) {
    const all = [...this.others, ...this.results.value.filter((item) => item.version === version)];
    return all
      .sort((a, b) => b[by] - a[by])
      .map((item, i) => ({
        openId: item.openId === openId ? openId : "",
        name: item.name,
        icon: item.icon,
        value: item[by],
        rank: i + 1,
      }));
  }
}
