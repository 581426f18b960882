/** Signature that the ranking checks, so that results can't be made up. */
import { settings } from "../../core/config/settings";
import { Md5 } from "../../core/crypto/Md5";

export function resultSign(days: number, score: number) {
  const { rankingDays, rankingScore } = settings.keys;
  return Md5.Hex(`${rankingDays}${days}${rankingScore}${score}`);
}
